/*
 * Builds a general contract page from the contract record and its summary in the store, both found
 * by the number in the route. The page counts as loading until a fixed wait is over and both
 * records are there. Computed signals then supply the card, tabs, information rows and management
 * items. What the customer is offered depends on the product family, on who manages the contract
 * and on the device, and inactive contracts offer nothing.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Store } from '@ngxs/store';
import { map, timer } from 'rxjs';
import { CONTRACT_PAGE_WAIT_MS } from 'app/core/area-constants';
import { DeviceService } from 'app/core/device/device.service';
import { FAST_BRANCH_ID_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { contractCard } from '../../rules/contract-card';
import * as ContractHelper from '../../rules/contract-helper';
import { claimLinks } from '../../rules/contract-management';
import { ContractTabId, contractTabs } from '../../rules/contract-tabs';
import { isContractUnderDirectManagement } from '../../rules/group-contracts';
import { ManageItem, otherRequest } from '../../rules/manage-item';
import { PETS_FAMILIES, ProductFamily } from '../../rules/product-family';
import { ContractDetailsService } from '../../state/contract-details.service';
import { contractFromRoute } from '../../state/contract-from-route';
import { contractSummary } from '../../state/contract.selectors';
import { PartnerSitesService } from '../../state/partner-sites.service';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';
import { DocumentsTabComponent } from '../../widgets/documents-tab/documents-tab.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';

/**
 * These families may get the link to other requests even if the contract is not under direct
 * management; see hasOtherRequests.
 */
const PROVIDENT: string[] = [ProductFamily.PREVOYANCE_ENTREPRISE, ProductFamily.PREVOYANCE_SALARIE];
/**
 * For these families the contribution row gets no value, even when the summary contains an amount.
 */
const WITHOUT_MONTHLY_AMOUNT: string[] = [ProductFamily.EPARGNE, ProductFamily.RETRAITE];

/** Shows the summary of a contract whose product family has no page of its own, or whose details can't be loaded for that page. */
@Component({
  selector: 'ecl-contract',
  imports: [
    SCREEN_IMPORTS,
    ContactRowComponent,
    ContractBankComponent,
    ContractFrameComponent,
    DocumentsTabComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    SectionComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  templateUrl: './contract.page.html',
})
export class ContractPage {
  private readonly details = inject(ContractDetailsService);
  private readonly device = inject(DeviceService);
  private readonly partnerSites = inject(PartnerSitesService);
  private readonly store = inject(Store);

  protected readonly route = contractFromRoute();
  /**
   * A plain value, not a signal. The summary selector below is created from it during
   * construction, so this field must stay above `summary`.
   */
  protected readonly number = this.route.number;
  protected readonly contract = this.route.contract;
  private readonly summary = this.store.selectSignal(contractSummary(this.number));
  /**
   * Turns true once, after the wait. The signal's subscription ends with the component, so leaving
   * the page early also stops the timer.
   */
  private readonly hasWaited = toSignal(timer(CONTRACT_PAGE_WAIT_MS).pipe(map(() => true)), { initialValue: false });
  /**
   * All three conditions must be met. If contract and summary are already in the store, the page
   * still counts as loading until the wait is over.
   */
  protected readonly isLoading = computed(() => !this.hasWaited() || !this.contract() || !this.summary());

  protected readonly tab = signal<ContractTabId | undefined>(ContractTabId.CONTRACT);
  /**
   * The product's name serves as the tabs' words and is empty while the contract is missing. The
   * family goes along as the second page category.
   */
  protected readonly tabs = computed(() => {
    const contract = this.contract();
    const words = contract?.categorieFamille?.libelleProduitTranscode ?? '';
    const names = { key: 'summary', words, pageView: { page_cat2: this.route.family() }, isOnePage: true };
    return contractTabs(contract, names, ['contract', 'documents']);
  });

  protected readonly trackParams = computed(() => ({ product_category: this.route.family() }));
  protected readonly card = computed(() => {
    const contract = this.contract();
    return contract && contractCard(contract, { numberLabel: 'contract.myContract' });
  });
  /**
   * Undefined when the contract does not need assistance, as well as when there is no contract.
   */
  protected readonly assistance = computed(() => {
    const contract = this.contract();
    return contract && ContractHelper.isNeedAssistance(contract) ? this.details.handleAssistanceTitle(this.route.family()) : undefined;
  });

  protected readonly lines = computed(() => {
    const [contract, summary] = [this.contract(), this.summary()];
    if (!contract) return [];
    // Without a summary the amount counts as 0, which leaves the contribution row without a value.
    const { montantCotisationTTC = 0, modePaiement } = summary ?? {};
    // The amount must be above 0 and the family must not be savings or retirement. An amount of
    // 42.5 on a home contract is passed to monthlyAmount; on a savings contract the value stays
    // undefined.
    const hasMonthlyAmount = montantCotisationTTC > 0 && !WITHOUT_MONTHLY_AMOUNT.includes(this.route.family());
    // A result of '-' is turned into undefined below, so the payment row has no value, whereas a
    // missing product name is shown as '-'.
    const payment = this.details.getPaymentMethodLabel(contract, modePaiement);
    return [
      {
        label: 'contract.date.effective',
        value: String(this.details.getEffectiveDate(contract, summary)),
        beside: { label: 'contract.date.echeance', value: this.details.getDueDate(contract, summary) },
      },
      { label: 'contract.label', value: contract.categorieFamille?.libelleProduitTranscode || '-' },
      { label: 'contract.cotisation', value: hasMonthlyAmount ? this.details.monthlyAmount(montantCotisationTTC) : undefined },
      { label: 'contract.payment', value: payment === '-' ? undefined : payment },
    ];
  });

  /**
   * The order of the array is the order of the items: claims, partner sites, forms, then other
   * requests. Contracts that are eligible as WZ savings or are not active get an empty list.
   */
  protected readonly manageItems = computed<ManageItem[]>(() => {
    const contract = this.contract();
    if (!contract || ContractHelper.isWZSavingsEligible(contract) || !ContractHelper.isActiveContract(contract)) return [];
    const isDirect = isContractUnderDirectManagement(contract);
    // Needs an eligible company health contract under direct management, and is left out in the
    // app.
    const managesEmployees = ContractHelper.isCompanyHealthEligible(contract) && isDirect && !this.device.isApp();
    const followsFunds = this.device.isDesktop() && ContractHelper.isFundPerformanceAccessEligible(contract);
    // Spreading an empty array for an unmet condition leaves no gap, so each element is a real
    // item.
    return [
      ...claimLinks(contract),
      ...(managesEmployees ? [{ label: 'contract.manage.employees', open: () => this.partnerSites.openCompanyArea() }] : []),
      ...(followsFunds ? [{ label: 'contract.savings.item.funds.performance', open: () => this.partnerSites.openFundTracking() }] : []),
      ...this.details.getFormsItems(ContractHelper.formsOfContract(contract).management, contract),
      ...(this.hasOtherRequests(isDirect) ? [otherRequest('contracts.summary.acts.other', this.route.family(), contract.numero)] : []),
    ];
  });

  /**
   * The family must have an entry in the branch table and must not be one for pets. After that,
   * direct management is enough, and the PROVIDENT families pass without it.
   */
  private hasOtherRequests(isDirect: boolean): boolean {
    const family = this.route.family();
    return family in FAST_BRANCH_ID_BY_PRODUCT_FAMILY && !PETS_FAMILIES.includes(family) && (isDirect || PROVIDENT.includes(family));
  }
}
