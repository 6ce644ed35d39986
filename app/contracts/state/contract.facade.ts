/*
 * Wraps the NGXS store so that screens can read contract data and ask for changes without handling
 * selectors or actions themselves. Values that depend on a number come from `following`, whose
 * observables keep up with the state, or from `snapshot`, which reads the value of the moment. The
 * methods for navigation and loading dispatch an action and hand back the store's observable. The
 * class holds no customer data itself: what a loading method brings in reaches the screens through
 * the members that read the state.
 */
import { Injectable, inject } from '@angular/core';
import { Store, TypedSelector } from '@ngxs/store';
import type { Observable } from 'rxjs';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import type { RetirementFund } from '../api/retirement-records';
import * as Actions from './contract.actions';
import * as ContractSelectors from './contract.selectors';

/**
 * Parameters of type `never[]` let a selector with any parameter list match, as its parameters are
 * irrelevant here and just the type of its result is inferred.
 */
type SelectorOf<Value> = (...values: never[]) => Value;

/**
 * Gives screens access to the customer's contracts. Methods that load data return an observable, which ends when the loading has ended,
 * successfully or not.
 */
@Injectable({ providedIn: 'root' })
export class ContractFacade {
  /**
   * Must stay the first field: initializers run from top to bottom, and the ones below already
   * call `this.store.select`.
   */
  private readonly store = inject(Store);

  /**
   * The list is already sorted and freed of a duplicate health contract, so screens needn't do
   * either again.
   */
  readonly contracts$ = this.store.select(ContractSelectors.contracts);
  readonly activeContracts$ = this.store.select(ContractSelectors.activeContracts);
  readonly inactiveContracts$ = this.store.select(ContractSelectors.inactiveContracts);
  readonly activeContractsGroupByFamily$ = this.store.select(ContractSelectors.activeContractsGroupByFamily);
  readonly activeContractsGrouppedByDematerializationChannel$ = this.store.select(
    ContractSelectors.activeContractsGrouppedByDematerializationChannel,
  );
  readonly inactiveContractsGrouppedByDematerializationChannel$ = this.store.select(
    ContractSelectors.inactiveContractsGrouppedByDematerializationChannel,
  );
  /**
   * The four error flags aren't tied to a number. After a failure for one contract, a screen that
   * shows another one reads the same flag.
   */
  readonly hasRetirementSavingsDistributionApiError$ = this.store.select(ContractSelectors.hasRetirementSavingsDistributionApiError);
  readonly hasPensionProjectionApiError$ = this.store.select(ContractSelectors.hasRetirementPensionProjectionApiError);
  readonly hasRetirementFundsApiError$ = this.store.select(ContractSelectors.hasRetirementFundsApiError);
  readonly hasRetirementOperationsApiError$ = this.store.select(ContractSelectors.hasRetirementOperationsApiError);
  /**
   * Depends on active contracts alone: an ended contract of an emergency family doesn't count.
   */
  readonly isEmergencyEligible$ = this.store.select(ContractSelectors.isEmergencyEligible);

  // By the number of a contract or annuity
  readonly contractByNumber = this.following(ContractSelectors.contractByNumber);
  /**
   * Gives undefined until the summary has been stored. Subscribing doesn't request anything, so a
   * loading action has to be dispatched separately.
   */
  readonly contractSummary = this.following(ContractSelectors.contractSummary);
  readonly contractDetail = this.following(ContractSelectors.contractDetail);
  readonly savingsWzContractDetail = this.following(ContractSelectors.savingsWzContractDetail);
  readonly petsContractDetail = this.following(ContractSelectors.petsContractDetail);
  readonly transactionsWzContract = this.following(ContractSelectors.transactionsWzContract);
  readonly savingsRv3100ContractDetail = this.following(ContractSelectors.savingsRv3100ContractDetail);
  readonly exceptionalDepositAggregatedInfo = this.following(ContractSelectors.exceptionalDepositAggregatedInfo);
  readonly retirementFundsDetail = this.following(ContractSelectors.retirementFundsDetail);
  readonly retirementGeneralContractDetail = this.following(ContractSelectors.retirementGeneralContractDetail);
  readonly retirementSavingsDistributionDetail = this.following(ContractSelectors.retirementSavingsDistributionDetail);
  readonly retirementOperationsDetail = this.following(ContractSelectors.retirementOperationsDetail);
  readonly retirementPensionProjectionDetail = this.following(ContractSelectors.retirementPensionProjectionDetail);
  /**
   * False may also mean that the bank details haven't arrived yet, not just that the contract has
   * no accounts.
   */
  readonly hasIbans = this.following(ContractSelectors.hasContractIbans);
  readonly hasRenteIbans = this.following(ContractSelectors.hasRenteIbans);
  readonly bankDetailData = this.following(ContractSelectors.bankDetailData);
  readonly bankDetailDataForRente = this.following(ContractSelectors.bankDetailDataForRente);

  // Current values
  readonly isHealthContractAniAffiliatedSnapshot = this.snapshot(ContractSelectors.isHealthContractAniAffiliated);
  readonly isHealthContractNotAniAffiliatedSnapshot = this.snapshot(ContractSelectors.isHealthContractNotAniAffiliated);
  readonly contractByNumberSnapshot = this.snapshot(ContractSelectors.contractByNumber);
  /**
   * Reads the entry in the customer's list of annuities, whereas `annuityDetailByNumberSnapshot`
   * reads the separately loaded details. One can be present without the other.
   */
  readonly annuityByNumberSnapshot = this.snapshot(ContractSelectors.annuityByNumber);
  readonly annuityDetailByNumberSnapshot = this.snapshot(ContractSelectors.annuityDetail);
  readonly transactionsWzContractSnapshot = this.snapshot(ContractSelectors.transactionsWzContract);
  readonly retirementEuroFundDetailSnapshot = this.snapshot(ContractSelectors.retirementEuroFundDetail);

  activeContractsGroupByFamilySnapshot() {
    return this.store.selectSnapshot(ContractSelectors.activeContractsGroupByFamily);
  }

  annuityNumberSnapshot(): string {
    return this.store.selectSnapshot(ContractSelectors.getAnnuityNumber);
  }

  /**
   * Also false while the bank details are unknown, so it can't serve as a sign that they have been
   * loaded.
   */
  isUpdateIbanDisabledSnapshot(): boolean {
    return this.store.selectSnapshot(ContractSelectors.isUpdateIbanDisabled);
  }

  /**
   * Falls back to an empty array both when nothing is stored for the number and when the stored
   * record has no `listeFonds`. Callers can iterate without a check, but can't tell these cases
   * from a contract without funds.
   */
  retirementFundsDetailSnapshot(number: string): RetirementFund[] {
    return this.store.selectSnapshot(ContractSelectors.retirementFundsDetail(number))?.listeFonds ?? [];
  }

  // Navigation

  contractsListOpenContract(contract: Contract) {
    return this.store.dispatch(new Actions.ContractsListOpenContract(contract));
  }

  annuitiesListOpenAnnuity(annuity: Annuity) {
    return this.store.dispatch(new Actions.ContractsListOpenAnnuity(annuity));
  }

  fastFormConfirmationOpenContract(contract: Contract) {
    return this.store.dispatch(new Actions.FastFormConfirmationOpenContract(contract));
  }

  contractAutoPartnerGaragePageNavigate(contractNumber: string) {
    return this.store.dispatch(new Actions.NavigateContractAutoPartnerGaragePage(contractNumber));
  }

  contractAutoReportAutoRequestPageNavigate(contractNumber: string) {
    return this.store.dispatch(new Actions.NavigateContractAutoReportAutoRequestPage(contractNumber));
  }

  /**
   * The parameter types are taken from the action's payload, so a change there shows up here as a
   * compile error instead of drifting apart.
   */
  bankDetailsIbanUpdatePageNavigate(
    eligibility: Actions.BankDetailIbanUpdateAction['payload']['eligibility'],
    fastToOpen?: Actions.BankDetailIbanUpdateAction['payload']['fastToOpen'],
  ) {
    return this.store.dispatch(new Actions.BankDetailIbanUpdateAction({ eligibility, fastToOpen }));
  }

  // Loading

  autoContractPageGetDetails(contract: Contract) {
    // Dispatching starts at the call, not on subscription. The returned observable merely tells
    // when the action has ended, and the details themselves are read through `contractDetail`.
    return this.store.dispatch(new Actions.AutoContractPageGetContractDetails({ contract }));
  }

  goodsProContractPageGetDetails(contract: Contract) {
    return this.store.dispatch(new Actions.GoodsProContractPageGetContractDetails({ contract }));
  }

  claimContractsGetDetails(contract: Contract) {
    return this.store.dispatch(new Actions.ClaimContractsGetContractsDetails({ contract }));
  }

  autoPartnerGarageSearchGetDetails(contract: Contract) {
    return this.store.dispatch(new Actions.AutoPartnerGarageSearchGetContractsDetails({ contract }));
  }

  habitationContractPageGetDetails(contract: Contract) {
    return this.store.dispatch(new Actions.HabitationContractPageGetContractDetails({ contract }));
  }

  /**
   * Passes a shallow copy, so the action doesn't share its top-level object with the caller.
   */
  contractPageGetWzTransactions(payload: Actions.WzTransactionsRequest) {
    return this.store.dispatch(new Actions.ContractPageGetWZTransactions({ ...payload }));
  }

  /**
   * A refusal ends the observable with an error, just as a failed request does, so callers need an
   * error handler for an ordinary negative answer too.
   */
  getRetirementContractExceptionalDepositEligibility(contractNumber: string) {
    return this.store.dispatch(new Actions.ContractStateGetRetirementContractExceptionalDepositEligibility(contractNumber));
  }

  getRetirementFundsDetails(contractNumber: string) {
    return this.store.dispatch(new Actions.ContractPageGetRetirementFundsDetails({ contractNumber }));
  }

  /** Shows an error about the exceptional deposit. */
  showStickyError(text: string) {
    return this.store.dispatch(new ShowStickyBox({ text }, { timerOn: true, timer: 5000 }, 'versement_exceptionnel_erreur'));
  }

  /**
   * Each call of the returned function builds a new selector and observable. Keep the observable
   * in a field rather than calling the function in a template, where every check would give the
   * async pipe a new one to subscribe to. The cast is needed because `SelectorOf` is looser than
   * the type that the store accepts.
   */
  private following<Value>(selectorOf: (number: string) => SelectorOf<Value>): (number: string) => Observable<Value> {
    return (number) => this.store.select(selectorOf(number) as TypedSelector<Value>);
  }

  /**
   * Reads the state once, at the moment of the call, and doesn't follow later changes. Use it in
   * event handlers or guards, after the data has been loaded.
   */
  private snapshot<Value>(selectorOf: (number: string) => SelectorOf<Value>): (number: string) => Value {
    return (number) => this.store.selectSnapshot(selectorOf(number) as TypedSelector<Value>);
  }
}
