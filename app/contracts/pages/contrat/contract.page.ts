import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Store } from '@ngxs/store';
import { map, timer } from 'rxjs';
import { UpdateClaimDeclaration } from 'app/claims/state/claims.actions';
import { CONTRACT_PAGE_WAIT_MS } from 'app/core/area-constants';
import { DeviceService } from 'app/core/device/device.service';
import { FAST_BRANCH_ID_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import type { Contract } from '../../api/customer-records';
import { contractCard } from '../../rules/contract-card';
import * as ContractHelper from '../../rules/contract-helper';
import { CLAIM_DECLARATION, claimLinks } from '../../rules/contract-management';
import { ContractTabId } from '../../rules/contract-tabs';
import { isContractUnderDirectManagement } from '../../rules/group-contracts';
import { PETS_FAMILIES, ProductFamily } from '../../rules/product-family';
import { ContractDetailsService } from '../../state/contract-details.service';
import { contractFromRoute } from '../../state/contract-from-route';
import { contractPageView } from '../../state/contract-page-view';
import { contractSummary } from '../../state/contract.selectors';
import { PartnerSitesService } from '../../state/partner-sites.service';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ContractFrameComponent, ContractTabRow } from '../../widgets/contract-frame/contract-frame.component';
import { DocumentsTabComponent } from '../../widgets/documents-tab/documents-tab.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { ManageItem, navigationOf, otherRequest } from '../../widgets/manage-block/manage-item';

const PROVIDENT: string[] = [ProductFamily.PREVOYANCE_ENTREPRISE, ProductFamily.PREVOYANCE_SALARIE];
const WITHOUT_MONTHLY_AMOUNT: string[] = [ProductFamily.EPARGNE, ProductFamily.RETRAITE];

/** A contract whose family has no page of its own. */
@Component({
  selector: 'ecl-contract',
  imports: [
    SCREEN_IMPORTS,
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

  private readonly route = contractFromRoute();
  protected readonly number = this.route.number;
  protected readonly contract = this.route.contract;
  private readonly summary = this.store.selectSignal(contractSummary(this.number));
  private readonly hasWaited = toSignal(timer(CONTRACT_PAGE_WAIT_MS).pipe(map(() => true)), { initialValue: false });
  protected readonly isLoading = computed(() => !this.hasWaited() || !this.contract() || !this.summary());

  protected readonly tab = signal<ContractTabId | undefined>(ContractTabId.CONTRACT);
  protected readonly tabs = computed<ContractTabRow[]>(() => [
    this.tabRow(ContractTabId.CONTRACT, 'mon_contrat'),
    this.tabRow(ContractTabId.DOCUMENTS, 'mes_documents'),
  ]);

  protected readonly family = computed(() => (this.contract() ? ContractHelper.familyOf(this.contract()!) : ''));
  protected readonly trackParams = computed(() => ({ product_category: this.family() }));
  protected readonly card = computed(() => {
    const contract = this.contract();
    return contract && contractCard(contract, { numberLabel: 'contract.myContract' });
  });
  protected readonly assistance = computed(() => {
    const contract = this.contract();
    return contract && ContractHelper.isNeedAssistance(contract) ? this.details.handleAssistanceTitle(this.family()) : undefined;
  });

  protected readonly dates = computed(() => {
    const contract = this.contract();
    if (!contract) return { effect: '-', due: '-' };
    const summary = this.summary();
    return { effect: String(this.details.getEffectiveDate(contract, summary)), due: this.details.getDueDate(contract, summary) };
  });

  protected readonly lines = computed(() => {
    const [contract, { montantCotisationTTC = 0, modePaiement } = {}] = [this.contract(), this.summary()];
    if (!contract) return [];
    const hasMonthlyAmount = montantCotisationTTC > 0 && !WITHOUT_MONTHLY_AMOUNT.includes(this.family());
    const payment = this.details.getPaymentMethodLabel(contract, modePaiement);
    return [
      { label: 'contract.label', value: contract.categorieFamille?.libelleProduitTranscode || '-' },
      { label: 'contract.cotisation', value: hasMonthlyAmount ? this.details.monthlyAmount(montantCotisationTTC) : undefined },
      { label: 'contract.payment', value: payment === '-' ? undefined : payment },
    ];
  });

  protected readonly manageItems = computed<ManageItem[]>(() => {
    const contract = this.contract();
    if (!contract || ContractHelper.isWZSavingsEligible(contract) || !ContractHelper.isActiveContract(contract)) return [];
    const isDirect = isContractUnderDirectManagement(contract);
    const managesEmployees = ContractHelper.isCompanyHealthEligible(contract) && isDirect && !this.device.isApp();
    const followsFunds = this.device.isDesktop() && ContractHelper.isFundPerformanceAccessEligible(contract);
    return [
      ...claimLinks(contract).map((link) => this.claimItem(link, contract)),
      ...(managesEmployees ? [{ label: 'contract.manage.employees', action: () => this.partnerSites.openCompanyArea() }] : []),
      ...(followsFunds ? [{ label: 'contract.savings.item.funds.performance', action: () => this.partnerSites.openFundTracking() }] : []),
      ...this.details.getFormsItems(ContractHelper.formsOfContract(contract).management, contract),
      ...(this.hasOtherRequests(isDirect) ? [otherRequest('contracts.summary.acts.other', this.family(), contract.numero)] : []),
    ];
  });

  /** A declaration begins with the tap: a look at a contract gives up none that is under way. */
  private claimItem(link: ManageItem, product: Contract): ManageItem {
    if (link.label !== CLAIM_DECLARATION) return link;
    const begin = new UpdateClaimDeclaration({ declaration: { product, documents: [] } });
    return {
      label: link.label,
      navigateAction: [begin, navigationOf({ ...link, queryParam: link.queryParam ?? { contrat: product.numero } })],
    };
  }

  private hasOtherRequests(isDirect: boolean): boolean {
    const family = this.family();
    return family in FAST_BRANCH_ID_BY_PRODUCT_FAMILY && !PETS_FAMILIES.includes(family) && (isDirect || PROVIDENT.includes(family));
  }

  private tabRow(namedId: ContractTabId, word: string): ContractTabRow {
    const contract = this.contract();
    const name = contract?.categorieFamille?.libelleProduitTranscode ?? '';
    return {
      namedId,
      label: `contract.tab.${namedId}`,
      tracking: `contracts.summary.${namedId}`,
      pageView: contract && contractPageView(contract, [name, word], { page_cat2: this.family() }),
    };
  }
}
