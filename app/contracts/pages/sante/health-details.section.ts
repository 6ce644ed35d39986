/*
 * Builds the main tab of a health contract page: facts about the contract, the people it insures,
 * the forms the customer may ask for and the linked services. The contract number from the route
 * drives everything: the constructor dispatches two load actions with it, and store selectors
 * keyed by the same number feed signals that the computed values turn into rows for the template.
 * Nothing is returned by the loading itself, so each computed value must cope with data that has
 * not arrived. Contract status decides how many facts appear, and a separate eligibility rule
 * decides whether forms appear.
 */
import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { HEALTH_ROUTE, SERVICES_ROUTE } from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { euro } from 'app/core/formats/amounts';
import { shortDate } from 'app/core/formats/calendar-date';
import { formatSocialSecurityNumber } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import type { HealthBeneficiary } from 'app/health/api/health-records';
import { FamilyLink, RecipientStatus } from 'app/health/rules/health-codes';
import { GetHealthDetailsPlan, GetHealthDetailsRecipients } from 'app/health/state/health.actions';
import { HealthState } from 'app/health/state/health.state';
import { FAST_FORMS_BY_PRODUCT_FAMILY, FormSections } from 'app/online-forms/rules/form-tables';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { formsOfContract, isActiveContract, isHealthContractWithReimbursementCta } from '../../rules/contract-helper';
import { datesLine } from '../../rules/dates-line';
import { ManageItem, otherRequest } from '../../rules/manage-item';
import * as Eligibility from '../../rules/service-eligibility';
import { ContractDetailsService } from '../../state/contract-details.service';
import { contractFromRoute } from '../../state/contract-from-route';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';

/**
 * Each row holds an eligibility test, the end of a translation key and the page to open. Two rows
 * can share a name because they lead to different pages, one for individual and one for company
 * contracts. The order here is the display order, since the rows are only filtered and mapped.
 * Without "as const" the rows would lose their tuple types and the destructuring in services would
 * no longer type-check.
 */
const SERVICES = [
  [Eligibility.isPulsariaAffiliateEligible, 'pulsaria', AreaConstants.PULSARIA_SERVICE_ROUTE],
  [Eligibility.isTeleconsultationIndividualEligible, 'teleconsultation', AreaConstants.INDIVIDUAL_TELECONSULTATION_ROUTE],
  [Eligibility.isTeleconsultationCompanyEligible, 'teleconsultation', AreaConstants.COMPANY_TELECONSULTATION_ROUTE],
  [Eligibility.isWhiteCardIndividualEligible, 'white.card', AreaConstants.INDIVIDUAL_WHITE_CARD_ROUTE],
  [Eligibility.isWhiteCardCompanyEligible, 'white.card', AreaConstants.COMPANY_WHITE_CARD_ROUTE],
] as const;

/** Shows the costs of the contract, the insured persons and what the customer can request. */
@Component({
  selector: 'ecl-health-details-section',
  imports: [
    AccordionGroupDirective,
    AccordionRowComponent,
    ContractBankComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    SectionComponent,
    StateBoxComponent,
    TranslatePipe,
  ],
  templateUrl: './health-details.section.html',
})
export class HealthDetailsSectionComponent {
  private readonly details = inject(ContractDetailsService);
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * Must stay above the selectors below: field initialisers run in order, and they read the
   * route's number at once to build their selectors.
   */
  protected readonly route = contractFromRoute();
  private readonly plan = this.store.selectSignal(HealthState.plan(this.route.number));
  private readonly activeRecipients = this.store.selectSignal(HealthState.activeRecipients(this.route.number));
  /**
   * Tells a count that is known from one that is still loading or has failed, which the list of
   * active recipients alone does not show.
   */
  protected readonly recipientsStatus = this.store.selectSignal(HealthState.recipientsStatus(this.route.number));
  private readonly customer = this.store.selectSignal(CustomerInfoState.visionClient);

  /**
   * False as long as the route has no contract, so the rows reserved for active contracts stay
   * hidden until it is there.
   */
  protected readonly isActive = computed(() => !!this.route.contract() && isActiveContract(this.route.contract()!));

  /** Whether online forms are offered: not to employees whose contract another company manages for the insurer. */
  private readonly hasForms = computed(() => !!this.route.contract() && isHealthContractWithReimbursementCta(this.route.contract()!));

  /**
   * Gives no rows without a contract, three rows for one that is no longer active, and seven for
   * an active one. A value that is absent reads "-", and so does a cotisation of zero, because the
   * test is on truthiness. The number of recipients is read only once their status is "loaded";
   * before that the row also reads "-".
   */
  protected readonly lines = computed<InfoLine[]>(() => {
    const contract = this.route.contract();
    if (!contract) return [];
    const { cotisation, modePaiement } = contract;
    const plan = this.plan();
    return [
      { label: 'contract.contract', value: contract.libelle1Contrat ?? '-' },
      { label: 'contract.contractNumber', value: contract.numero },
      datesLine(contract.dateEffet, contract.dateEcheancePrincipale, '-'),
      ...(this.isActive()
        ? [
            {
              label: 'contract.numberOfRecipient',
              value: this.recipientsStatus() === 'loaded' ? String(this.activeRecipients()?.length) : '-',
            },
            {
              label: 'contract.annual.cotisation',
              value: cotisation ? this.text('contract.payment.perYear', { amount: euro(cotisation) }) : '-',
            },
            { label: 'contract.payment', value: this.details.getPaymentMethodLabel(contract, modePaiement) },
            { label: 'contract.plan', value: plan ? plan.nomCommercialiseDeLaFormule : '-' },
          ]
        : []),
    ];
  });

  /**
   * Starts from the full list of recipients, not the active ones, so people whose cover has ended
   * are listed too and isCovered tells them apart. Empty name parts are dropped before joining:
   * without a first name, "Roy" comes out with no leading space.
   */
  protected readonly recipients = computed(() =>
    (this.store.selectSignal(HealthState.recipients(this.route.number))() ?? []).map((recipient) => ({
      name: [recipient.prenom, recipient.nom].filter(Boolean).join(' '),
      isInsured: recipient.lienFamilial === FamilyLink.ADHERENT,
      isCovered: isCovered(recipient),
      lines: this.linesOf(recipient),
    })),
  );

  protected readonly recipientForms = this.forms('recipients');
  protected readonly benefits = this.forms('benefits');
  private readonly cardForms = this.forms('thirdPartyCard');
  /**
   * The link to the third-party card comes first and does not depend on hasForms, so the list has
   * at least this entry even when no form is offered.
   */
  protected readonly cards = computed<ManageItem[]>(() => [
    { label: 'contract.health.viewThirdPartyCard', open: new Navigate(['/', HEALTH_ROUTE, AreaConstants.THIRD_PARTY_CARD_ROUTE]) },
    ...this.cardForms(),
  ]);

  /**
   * The contract can be asserted as present because hasForms is true only with one. The "other
   * request" entry is added only behind at least one form; with none, the whole list is empty
   * rather than holding that entry alone.
   */
  protected readonly manageItems = computed<ManageItem[]>(() => {
    const contract = this.route.contract();
    const forms = this.hasForms() ? this.details.getFormsItems(formsOfContract(contract!).management, contract!) : [];
    return forms.length ? [...forms, otherRequest('contracts.health.acts.other', this.route.family(), this.route.number)] : [];
  });

  /**
   * Reads the customer signal inside the filter, so the list is worked out again when the
   * customer's data changes. The undefined argument of Navigate stands for the query parameters,
   * which have to be skipped to reach the extras with the navigation state.
   */
  protected readonly services = computed<ManageItem[]>(() =>
    SERVICES.filter(([isEligible]) => isEligible(this.customer())).map(([, name, page]) => ({
      label: `contract.health.healthServices.${name}`,
      open: new Navigate(['/', SERVICES_ROUTE, page], undefined, { state: { allowBack: true } }),
    })),
  );

  constructor() {
    this.load();
  }

  /**
   * Kept apart from the constructor so that loading can be started again. The plan and the
   * recipients are requested together, and their results come back through the selectors, not
   * through this method.
   */
  protected load(): void {
    const contract = { contractNumber: this.route.number };
    this.store.dispatch([new GetHealthDetailsPlan(contract), new GetHealthDetailsRecipients(contract)]);
  }

  /** Returns the forms of a section. Employees have the same ones as other customers. */
  private forms(section: keyof FormSections) {
    // Returns a signal rather than a list, because the method runs during field initialisation,
    // when the contract may not be known yet. The body runs on first read and again when the
    // contract changes. The assertion on the contract holds because hasForms already requires one.
    return computed(() => {
      const contract = this.route.contract();
      return this.hasForms() ? this.details.getFormsItems(FAST_FORMS_BY_PRODUCT_FAMILY['sante']?.[section], contract!) : [];
    });
  }

  /**
   * Only the insured person's own family link is translated; other links are shown as the data
   * gives them. The end date is left undefined for a covered person and is formatted for the
   * others.
   */
  private linesOf(recipient: HealthBeneficiary): InfoLine[] {
    const { dateFinDroits, dateNaissance, lienFamilial, numeroSecuriteSociale } = recipient;
    const texts = 'contract.health.recipients';
    return [
      { label: `${texts}.birthDate`, value: shortDate(dateNaissance), icon: 'g15-appointment' },
      {
        label: `${texts}.socialSecurityNumber`,
        value: numeroSecuriteSociale ? formatSocialSecurityNumber(numeroSecuriteSociale) : '-',
        icon: 'f39-i-d',
      },
      {
        label: `${texts}.kinship`,
        value: lienFamilial === FamilyLink.ADHERENT ? this.text(`${texts}.principal.insured`) : (lienFamilial ?? '-'),
        icon: 'e14-family-3',
      },
      { label: `${texts}.endDate`, value: isCovered(recipient) ? undefined : shortDate(dateFinDroits), icon: 'g14-closed' },
    ];
  }
}

/**
 * Goes by the status alone and does not compare the end date with today. Being a constant, it
 * exists only once the module has run to this point; the class above may use it because its
 * computed values run later.
 */
const isCovered = ({ status }: HealthBeneficiary) => status === RecipientStatus.ACTIVE;
