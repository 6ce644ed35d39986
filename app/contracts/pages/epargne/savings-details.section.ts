/*
 * Prepares the information rows, fund shares, pending proposal and management items of a savings
 * or retirement contract. The route helper supplies the contract, its savings and, for WZ
 * contracts, a further detail. The constructor requests the proposals at once, and an effect
 * requests transactions and paperless status as soon as the WZ detail is there on a desktop
 * computer. Those answers reach the page through store signals, which the computed values combine.
 * Taps lead to a partner site, a form or a store action.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, untracked } from '@angular/core';
import { Store } from '@ngxs/store';
import { DeviceService } from 'app/core/device/device.service';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { start } from 'app/core/state/start';
import { dematerializationStatus, propositions } from 'app/customer/state/customer-info.selectors';
import * as ProfileActions from 'app/customer/state/customer-profile.actions';
import { InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { getActiveProposition } from '../../rules/active-proposition';
import { formsOfContract, isFundPerformanceAccessEligible } from '../../rules/contract-helper';
import { ManageItem, otherRequest } from '../../rules/manage-item';
import { ProductFamily } from '../../rules/product-family';
import { savingsFundShares, savingsLines, savingsSiteActs } from '../../rules/savings-contract';
import { ContractDetailsService } from '../../state/contract-details.service';
import { ContractPageGetWZTransactions } from '../../state/contract.actions';
import { transactionsWzContract } from '../../state/contract.selectors';
import { PartnerSitesService } from '../../state/partner-sites.service';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { FundSharesComponent } from '../../widgets/fund-shares/fund-shares.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { savingsFromRoute } from './savings-from-route';

/**
 * Shows the savings, their funds and what the customer can do. Some contracts are managed on another site. The links to it are shown only
 * on desktop computers.
 */
@Component({
  selector: 'ecl-savings-detail-section',
  imports: [
    SCREEN_IMPORTS,
    ContractBankComponent,
    FundSharesComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    SectionComponent,
    RemarkComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './savings-details.section.scss',
  templateUrl: './savings-details.section.html',
})
export class SavingsDetailSection {
  private readonly details = inject(ContractDetailsService);
  /**
   * Read once as a plain boolean, so the computed values and the effect do not react to a later
   * change.
   */
  private readonly isDesktop = inject(DeviceService).isDesktop();
  private readonly sites = inject(PartnerSitesService);
  private readonly store = inject(Store);
  private readonly text = translator();

  protected readonly route = savingsFromRoute();
  /**
   * A plain value that must be set before `transactions`, whose selector is created from it.
   */
  private readonly number = this.route.number;
  private readonly transactions = this.store.selectSignal(transactionsWzContract(this.number));
  private readonly paperless = this.store.selectSignal(dematerializationStatus);
  private readonly propositions = this.store.selectSignal(propositions);

  /**
   * Fixed when the section is created; it does not move on if the page stays open past midnight.
   */
  protected readonly today = String(CalendarDate.today());
  /**
   * Any family other than EPARGNE counts as retirement. The word completes a translation key
   * below, for example `contract.savings.contractType.savings`.
   */
  protected readonly kind = computed(() => (this.route.family() === ProductFamily.EPARGNE ? 'savings' : 'retirement'));

  protected readonly lines = computed<InfoLine[]>(() => {
    const [contract, savings] = [this.route.contract(), this.route.savings()];
    if (!contract) return [];
    const identity = {
      label: `contract.savings.contractType.${this.kind()}`,
      value: contract.categorieFamille?.libelleProduitTranscode,
      beside: { label: 'contract.savings.number', value: contract.numero },
    };
    // The identity row appears as soon as the contract is there; the other rows follow once the
    // savings are loaded.
    return [identity, ...(savings ? savingsLines(contract, savings, (key, values) => this.text(key, values)) : [])];
  });
  /**
   * Both reads happen in the same computation and give the same value, so the non-null assertion
   * holds after the test.
   */
  protected readonly funds = computed(() => (this.route.savings() ? savingsFundShares(this.route.savings()!) : []));

  /** The adviser's pending proposal to change the funds. */
  private readonly waiting = computed(() => getActiveProposition(this.propositions()[this.number]?.propositions));
  /**
   * Undefined when no proposal is pending. A missing first or last name is dropped without leaving
   * a stray space, and an expiry date that can't be read gives an empty string.
   */
  protected readonly proposition = computed(() => {
    const waiting = this.waiting();
    if (!waiting) return undefined;
    const intermediary = [waiting.prenomConseiller, waiting.nomConseiller].filter(Boolean).join(' ');
    return { intermediary, date: String(CalendarDate.read(waiting.dateExpiration) ?? '') };
  });

  /**
   * WZ contracts and the others get entirely different lists. A WZ contract offers the acts of the
   * savings site, and nothing at all without a desktop computer or its detail. The others offer
   * forms, fund tracking where it applies, and finally other requests.
   */
  protected readonly manageItems = computed<ManageItem[]>(() => {
    const [contract, wzDetail] = [this.route.contract(), this.route.wzDetail()];
    if (!contract) return [];
    if (this.route.isWz()) {
      if (!this.isDesktop || !wzDetail) return [];
      const paperless = this.paperless()?.dematerialisation;
      // While the paperless status is missing, the last argument keeps that empty value instead of
      // becoming false, so savingsSiteActs can tell "not known" from "not paperless".
      const acts = savingsSiteActs(wzDetail, this.transactions(), paperless && !!paperless.dematFinancier);
      return acts.map(({ label, redirect, transaction, type }) => ({
        label,
        // Each act keeps its own redirect, transaction and type for the moment it is tapped.
        open: () => this.sites.openSavingsSite(this.number, redirect, transaction, type),
      }));
    }
    const followFunds = { label: 'contract.savings.item.funds.performance', open: () => this.sites.openFundTracking() };
    return [
      ...this.details.getFormsItems(formsOfContract(contract).management, contract),
      ...(this.isDesktop && isFundPerformanceAccessEligible(contract) ? [followFunds] : []),
      otherRequest('contracts.summary.acts.other', this.route.family(), this.number),
    ];
  });

  constructor() {
    start(this.store, new ProfileActions.SavingsDetailSectionGetPropositions());
    // Runs again when the contract or the WZ detail changes, and then sends both requests again.
    // For contracts without a WZ detail it returns early.
    effect(() => {
      // Both signals are read before the test, so the effect depends on both even when one is
      // still missing.
      const [contract, wzDetail] = [this.route.contract(), this.route.wzDetail()];
      if (!contract || !wzDetail || !this.isDesktop) return;
      const { codePtf: walletCode, codeCie: companyCode } = contract;
      // The status comes from the WZ detail, which is why the request can't be sent with the
      // contract alone.
      const request = { contractNumber: this.number, walletCode, companyCode, contractStatus: wzDetail.statut };
      // Keeps signals that are read while the actions start from becoming dependencies of the
      // effect. Otherwise a change that the requests cause in the store could run the effect again
      // and repeat them.
      untracked(() =>
        start(this.store, new ContractPageGetWZTransactions(request), new ProfileActions.SavingsDetailSectionGetDematerializationStatus()),
      );
    });
  }

  /**
   * Needs a contract and a pending proposal, as both assertions rely on them; call it only while
   * `proposition` has a value. Missing company or portfolio codes are sent as empty strings.
   */
  protected openProposition(): void {
    const [contract, waiting] = [this.route.contract()!, this.waiting()!];
    this.store.dispatch(
      new ProfileActions.ContractListComponentNavigateToTellavo({
        numeroContract: this.number,
        numeroArbitrage: waiting.idProposition,
        codeCompagnie: contract.codeCie ?? '',
        codePortefeuille: contract.codePtf ?? '',
      }),
    );
  }
}
