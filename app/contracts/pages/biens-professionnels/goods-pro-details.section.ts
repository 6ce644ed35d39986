/*
 * Gathers what the section's template displays: rows about the contract, its activity, its holder
 * and each of its premises. The contract and its detail come from the route helper, customer data
 * and legal forms come from the store, and the functions in business-lines turn them into rows.
 * The constructor starts the loading of references and address, and the computed signals update
 * once the store has them. Taps on explained rows travel the other way, through `explained` to a
 * text dialog.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { NavigateToClaimsPage } from 'app/claims/state/claims-navigation.actions';
import { getAddressDisplayValue } from 'app/core/formats/address-helper';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { start } from 'app/core/state/start';
import { address } from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { GoodsProContractPageGetAddress } from 'app/customer/state/customer-profile.actions';
import { GoodsProDetailPageGetReferences } from 'app/customer/state/references.actions';
import { ReferencesState } from 'app/customer/state/references.state';
import { NavigateContactPage, NavigateIntermediaryCallbackRequestPage } from 'app/home/state/help-navigation.actions';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { GOODS_PRO_EXPLANATIONS } from '../../rules/goods-pro-explanations';
import { ManageItem } from '../../rules/manage-item';
import { ContractDetailsService } from '../../state/contract-details.service';
import { contractDetailsFromRoute } from '../../state/contract-from-route';
import { GoodsProContractPageGetContractDetails } from '../../state/contract.actions';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import * as lines from './business-lines';

/** Shows the costs of the contract, the insured business and its premises. */
@Component({
  selector: 'ecl-goods-pro-details-section',
  imports: [
    SCREEN_IMPORTS,
    AccordionGroupDirective,
    AccordionRowComponent,
    ContractBankComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    SectionComponent,
    StateBoxComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './goods-pro-details.section.html',
})
export class GoodsProDetailsSectionComponent {
  private readonly details = inject(ContractDetailsService);
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * Uses the same details action as the page and the guarantees section of this contract type.
   */
  protected readonly route = contractDetailsFromRoute(GoodsProContractPageGetContractDetails);

  private readonly customer = this.store.selectSignal(CustomerInfoState.customerInfo);
  private readonly address = this.store.selectSignal(address);
  private readonly legalForms = this.store.selectSignal(ReferencesState.legalForm);

  /**
   * Created once, as it depends on no signal. The figure's texts are looked up and translated when
   * the row is tapped, not when it is built.
   */
  private readonly explained = lines.explainedBy((figure) => {
    const { title, paragraphs } = GOODS_PRO_EXPLANATIONS[figure];
    // A paragraph is a list of translation keys. Its texts are joined with a line break tag, so
    // two keys become "first<br>second" and the dialog gets one string for each paragraph.
    void this.modals.openText({ title, paragraphs: paragraphs.map((texts) => texts.map((text) => this.text(text)).join('<br>')) });
  });

  protected readonly contractLines = computed(() => {
    // Both signals are read before the early return, so the rows are rebuilt when either changes.
    // Only the contract is required; without a detail, the payment mode is passed on as undefined.
    const [contract, detail] = [this.route.contract(), this.route.detail()];
    if (!contract) return [];
    const payment = this.details.getPaymentMethodLabel(contract, detail?.informationGenerale.modePaiement);
    return lines.contractLines(contract, detail, payment, this.text);
  });

  protected readonly activityLines = computed(() => lines.activityLines(this.route.detail(), this.explained, this.text));
  protected readonly furtherActivityLines = computed(() => lines.furtherActivityLines(this.route.detail(), this.text));
  /**
   * An empty object stands in while there is no customer data. The profile is then undefined, so
   * the address is the only row that can have a value.
   */
  protected readonly holder = computed(() =>
    lines.holderLines(this.customer().infosGeneralesClient ?? {}, this.legalForms(), getAddressDisplayValue(this.address())),
  );
  /**
   * Premises without an address are left out completely, and the non-null assertion on
   * `adresseComplete` relies on that filter. A missing list of premises gives an empty array, and
   * a missing note an empty string.
   */
  protected readonly sites = computed(() =>
    (this.route.detail()?.mesLocaux?.sites ?? [])
      .filter(({ adresseComplete }) => adresseComplete)
      .map((site) => ({
        address: site.adresseComplete!,
        note: site.infoComplementaireSite ?? '',
        lines: lines.siteLines(site, this.explained, this.text),
      })),
  );

  /**
   * `open` holds a store action here, whereas other pages give it a function. The same two action
   * objects are reused for each tap.
   */
  protected readonly manageItems: ManageItem[] = [
    { label: 'contract.sinister.follow', open: new NavigateToClaimsPage() },
    { label: 'contract.sinister.declaration', open: new NavigateContactPage(true) },
  ];

  /**
   * Both requests start when the section is created and nothing waits for them, so the rows must
   * cope with missing references and a missing address.
   */
  constructor() {
    start(this.store, new GoodsProDetailPageGetReferences(), new GoodsProContractPageGetAddress());
  }

  protected goToCallBackForm(): void {
    this.store.dispatch(new NavigateIntermediaryCallbackRequestPage());
  }
}
