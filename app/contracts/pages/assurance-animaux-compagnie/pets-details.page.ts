/*
 * Builds the data behind the page of a pet contract: the card, the tabs, the lines about contract
 * and animal, the guarantees and the things to manage. The contract number comes from the route,
 * and the store gives the contract's detail and its summary under that number. Nearly everything
 * else is computed from those signals, so blocks fill in one by one as the data arrives and give
 * an empty list or undefined before that. The one method here that acts is the request for a
 * reimbursement, which records the action and then opens a form through the store.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { shortDate } from 'app/core/formats/calendar-date';
import { phoneLink } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { DocumentListComponent } from 'app/documents/widgets/documents-list/documents-list.component';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { InfoLine, InfoLinesComponent, whenSet } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { contractCard } from '../../rules/contract-card';
import { formsOfContract } from '../../rules/contract-helper';
import { contractPageView } from '../../rules/contract-page-view';
import { ContractTabId, contractTabs } from '../../rules/contract-tabs';
import { datesLine } from '../../rules/dates-line';
import { formItem, otherRequest } from '../../rules/manage-item';
import { ContractDetailsService } from '../../state/contract-details.service';
import { contractFromRoute } from '../../state/contract-from-route';
import { contractSummary, petsContractDetail } from '../../state/contract.selectors';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { PetsClaimsReimbursementListComponent } from './pets-claims-reimbursement-list.component';

const PAGE = 'chiens_chats';

/** Shows the insurance of a dog or a cat. Its tabs have no URLs of their own. */
@Component({
  selector: 'ecl-pets-details-page',
  imports: [
    ContactRowComponent,
    ContractBankComponent,
    ContractFrameComponent,
    DocumentListComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    PetsClaimsReimbursementListComponent,
    SectionComponent,
    TranslatePipe,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    lx-list-item-top {
      --lx-list-item-top-min-height: 0;
    }
  `,
  templateUrl: './pets-details.page.html',
})
export class PetsDetailsPage {
  private readonly details = inject(ContractDetailsService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  /**
   * Has to stand above the quick actions and the assistance rows, whose initialisers call it while
   * the page is being created.
   */
  private readonly text = translator();

  protected readonly route = contractFromRoute();
  protected readonly number = this.route.number;
  protected readonly contract = this.route.contract;
  /**
   * The selectors are built once with the number read at creation, so this signal and the summary
   * stay tied to that one contract.
   */
  protected readonly detail = this.store.selectSignal(petsContractDetail(this.number));
  private readonly summary = this.store.selectSignal(contractSummary(this.number));
  /**
   * Shared starting point for the formula, the animal, its owner and the guarantees. It is
   * undefined until the detail is there, so its readers use optional chaining or a fallback.
   */
  private readonly risk = computed(() => this.detail()?.dtoContrat?.ensembleRisque);

  /**
   * Undefined means that no tab has been chosen yet.
   */
  protected readonly tab = signal<ContractTabId | undefined>(undefined);
  protected readonly tabs = computed(() =>
    contractTabs(this.contract(), { key: 'pets', words: PAGE, isOnePage: true }, ['contract', 'guaranties', 'reimbursements', 'documents']),
  );
  protected readonly pageView = computed(() => this.contract() && contractPageView(this.contract()!, [PAGE]));

  protected readonly card = computed(() => {
    const contract = this.contract();
    return (
      contract &&
      contractCard(contract, {
        overline: contract.libelle1Contrat?.toUpperCase(),
        title: contract.libelle2Contrat?.toUpperCase(),
        numberLabel: 'contract.myContract',
      })
    );
  });

  /**
   * Translated once at creation, unlike the computed lists below, since it depends on no contract
   * data.
   */
  protected readonly quickActions = [{ id: 1, icon: 'assets/img/icons/d05-saving.svg', text: this.text('pets.reimbursementRequest') }];
  /**
   * The phone number is itself a translated text: the same string is shown and turned into the
   * link.
   */
  protected readonly assistance = [
    buildListItemWithUrl(this.text('contract.assistance.text'), '', false),
    buildListItemWithUrl(this.text('contract.assistance.PETS_PHONE'), phoneLink(this.text('contract.assistance.PETS_PHONE')), true),
  ];

  /**
   * The lines come from two sources: the contract gives title and dates, the summary gives premium
   * and payment. Without a contract the list is empty. With a contract but no summary the premium
   * shows "-", while the payment has no value.
   */
  protected readonly contractLines = computed<InfoLine[]>(() => {
    const [contract, summary] = [this.contract(), this.summary()];
    if (!contract) return [];
    // The yearly amount with tax, divided by 12 for display: 306 gives "25.50" followed by the
    // translated "per month" text.
    const premium = summary?.montantCotisationTTC;
    const perMonth = this.text('contract.payment.perMonth');
    // The label "-" is turned into undefined further down, so that an unknown payment method
    // counts as a line without a value.
    const payment = summary && this.details.getPaymentMethodLabel(contract, summary.modePaiement);
    return [
      { label: 'pets.contrat.title', value: contract.libelle2Contrat },
      datesLine(contract.dateEffet, contract.dateEcheancePrincipale),
      { label: 'pets.details.animal.formule', value: this.risk()?.option?.libelleFormule },
      { label: 'contract.cotisation', value: summary ? whenSet(premium, (yearly) => `${(yearly / 12).toFixed(2)} ${perMonth}`) : '-' },
      { label: 'contract.payment', value: payment === '-' ? undefined : payment },
    ];
  });

  /**
   * The empty object as fallback keeps the destructuring from throwing while there is no risk; the
   * lines then exist but have no values.
   */
  protected readonly animalLines = computed<InfoLine[]>(() => {
    const { animal, proprietaire } = this.risk() ?? {};
    // Falsy values (undefined, false, 0, empty text) become undefined and the rest become text. A
    // dog therefore has no value for "isInterior", because the comparison with "CHAT" gives false.
    const line = (name: string, value: unknown) => ({ label: `pets.details.animal.${name}`, value: value ? String(value) : undefined });
    return [
      line('breed', animal?.libelleRace),
      line('birthday', animal?.dateNaissance && shortDate(animal.dateNaissance)),
      line('numTattoo', animal?.identifiantReconnaissance),
      line('sex', animal?.codeSexe),
      line('castrated', animal?.castreOuSterilise),
      line('isInterior', animal?.codeTypeAnimal === 'CHAT' && animal.animalDInterieur),
      line('residence', proprietaire?.codePostal),
    ];
  });
  protected readonly animalName = computed(() => this.risk()?.animal?.nom);

  /** The included guarantees come first. None is active once the contract has ended. */
  protected readonly guarantees = computed(() => {
    // Two filters rather than a sort: within each group the order of the contract is kept. With A
    // not included and B and C included, the result is B, C, A.
    const all = this.risk()?.option?.garanties ?? [];
    return [...all.filter(({ souscrite }) => souscrite), ...all.filter(({ souscrite }) => !souscrite)].map(
      ({ libelleGarantie, souscrite }) => ({ title: libelleGarantie, isActive: !!souscrite && !!this.contract()?.actif }),
    );
  });

  /**
   * Depends on the contract alone, not on the detail, so these items can show before the detail is
   * loaded. The general request comes after the specific forms.
   */
  protected readonly manageItems = computed(() => {
    const contract = this.contract();
    return contract
      ? [
          ...this.details.getFormsItems(formsOfContract(contract).management, contract),
          otherRequest('contracts.pets.acts.other', this.route.family(), contract.numero, 'pets.acts.other'),
        ]
      : [];
  });

  /**
   * The translated title serves both as the form's title and as the name in the tracking event, so
   * changing the translation also changes what is tracked.
   */
  protected requestReimbursement(): void {
    const title = this.text('forms.pets.reimbursementRequest');
    this.tracking.sendTrackEvent('contracts.pets.quick_action', { quick_action_name: title });
    // The item is built only for its action, which is dispatched at once instead of being put in a
    // list.
    this.store.dispatch(formItem(this.route.family(), title, this.number).open);
  }
}
