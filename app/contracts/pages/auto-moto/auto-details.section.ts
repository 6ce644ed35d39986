/*
 * Prepares the texts, lines and actions shown for a motor contract. Its data comes from the motor
 * contract of the route, which offers the contract, its detail and the vehicles as signals. The
 * contract may be known before its detail, so the computed lists have stages: empty without a
 * contract, reduced without a detail, complete with both. Actions are not run here: each item
 * carries a store action that the block showing it can dispatch.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { CLAIMS_FAMILY_AUTO } from 'app/claims/rules/claim-families';
import {
  NavigateToClaimsContractsPage,
  NavigateToClaimsCustomerInfosPage,
  NavigateToClaimsPage,
} from 'app/claims/state/claims-navigation.actions';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { euro } from 'app/core/formats/amounts';
import { phoneLink } from 'app/core/formats/string-utils';
import { translator } from 'app/core/i18n/translator';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { formsOfContract } from '../../rules/contract-helper';
import { datesLine } from '../../rules/dates-line';
import { ManageItem, otherRequest } from '../../rules/manage-item';
import { ProductFamily } from '../../rules/product-family';
import { ContractDetailsService } from '../../state/contract-details.service';
import { AutoDetailsSectionRedirectToInformationReportPage, NavigateContractAutoPartnerGaragePage } from '../../state/contract.actions';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { motorContractFromRoute } from './motor-contract';
import { VehicleDetailsComponent } from './vehicle-details.component';

/** Shows the assistance, the costs and the vehicles of the contract, and what the customer can do about it. */
@Component({
  selector: 'ecl-auto-details-section',
  imports: [
    SCREEN_IMPORTS,
    AccordionGroupDirective,
    AccordionRowComponent,
    ContactRowComponent,
    ContractBankComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    SectionComponent,
    StateBoxComponent,
    VehicleDetailsComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './auto-details.section.html',
})
export class AutoDetailsSectionComponent {
  private readonly details = inject(ContractDetailsService);
  private readonly text = translator();
  /**
   * Read once from the environment; it becomes the link of the middle row of the online towing
   * offer.
   */
  private readonly towingSite = inject(EnvironmentService).environment.digitalAssistanceUrl;

  protected readonly motor = motorContractFromRoute();

  /**
   * Two groups of rows: one for calling, one for ordering help online. Rows built with an empty
   * link and false are plain text around the row that can be followed.
   */
  protected readonly assistance = computed(() => {
    // Only the family AUTO_MOTO takes the first number; any other family gets the one for
    // professionals. The translated number is both the row's text and the source of its link.
    const phone = this.text(
      `contract.assistance.${this.motor.family() === ProductFamily.AUTO_MOTO ? 'AUTO_MOTO_PHONE' : 'AUTO_MOTO_PRO_PHONE'}`,
    );
    // Reads the texts ending in 2, 3 and 4, which are the sentence before the link, the link
    // itself and the sentence after it.
    const [offer, site, end] = [2, 3, 4].map((at) => this.text(`contract.auto.assistance.text${at}`));
    return {
      call: [
        buildListItemWithUrl(`• ${this.text('contract.assistance.text')}`, '', false),
        buildListItemWithUrl(phone, phoneLink(phone), true),
      ],
      order: [
        buildListItemWithUrl(offer, '', false),
        buildListItemWithUrl(site, this.towingSite, true),
        buildListItemWithUrl(end, '', false),
      ],
    };
  });

  /**
   * The dates need only the contract, so they show first; premium and payment wait for the detail.
   */
  protected readonly lines = computed(() => {
    const [contract, general] = [this.motor.contract(), this.motor.detail()?.informationGenerale];
    if (!contract) return [];
    const dates = datesLine(contract.dateEffet, contract.dateEcheancePrincipale);
    if (!general) return [dates];
    const { cotisationTTC } = general.contract;
    // The premium is compared with undefined rather than tested for truth, so that a premium of 0
    // is still shown as an amount.
    return [
      dates,
      {
        label: 'contract.annual.cotisation',
        value: cotisationTTC === undefined ? undefined : this.text('contract.payment.perYear', { amount: euro(cotisationTTC) }),
      },
      {
        label: 'contract.payment',
        value: this.details.getPaymentMethodLabel({ ...contract, ...general.contract }, general.modePaiement),
      },
    ];
  });

  /**
   * The order is fixed: claims, statement request, online forms, then the general request. Without
   * a detail only the general request can remain, and that one exists only if the contract has
   * management forms.
   */
  protected readonly manageItems = computed<ManageItem[]>(() => {
    const [contract, vehicles] = [this.motor.contract(), this.motor.vehicles()];
    if (!contract) return [];
    const { numero } = contract;
    const { management } = formsOfContract(contract);
    const others = management ? [otherRequest('contracts.auto.acts.other', this.motor.family(), numero)] : [];
    // Must come before the claims items: without a detail the vehicle list is empty, and a
    // contract with several vehicles would be handled below as if it had at most one.
    if (!this.motor.detail()) return others;
    return [
      { label: 'contract.sinister.follow', open: new NavigateToClaimsPage() },
      {
        label: 'contract.sinister.declaration',
        open:
          vehicles.length > 1
            ? new NavigateToClaimsContractsPage(CLAIMS_FAMILY_AUTO, numero)
            : new NavigateToClaimsCustomerInfosPage(CLAIMS_FAMILY_AUTO, contract),
      },
      {
        label: 'contract.informations.report.request',
        open: new AutoDetailsSectionRedirectToInformationReportPage({ contractNumber: numero }),
      },
      ...this.details.getFormsItems(management, contract),
      ...others,
    ];
  });

  /**
   * A plain array, as it needs only the contract number, which is known at creation. It has to
   * stay below the motor field that it reads.
   */
  protected readonly partnerItems: ManageItem[] = [
    { label: 'contract.partner.garage.search', open: new NavigateContractAutoPartnerGaragePage(this.motor.number) },
  ];
}
