import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { Observable, catchError, concatMap, forkJoin, of } from 'rxjs';
import * as ContractActions from 'app/contracts/state/contract.actions';
import { ContractFacade } from 'app/contracts/state/contract.facade';
import { exceptionalDepositAggregatedInfo, retirementEuroFundDetail } from 'app/contracts/state/contract.selectors';
import { EXCEPTIONAL_DEPOSIT_ROUTE } from 'app/core/area-constants';
import { GIVING_UP } from 'app/core/state/navigate-action';
import { wentBack } from 'app/core/state/went-back';
import { showingLoader } from 'app/core/state/with-loader';
import type { ExceptionalDeposit, ExceptionalDepositAggregatedInfo } from '../api/deposit-records';
import * as Actions from './deposit.actions';
import * as Selectors from './deposit.selectors';

/** Gives pages access to the exceptional deposit. */
@Injectable({ providedIn: 'root' })
export class ExceptionalDepositFacadeService {
  private readonly contracts = inject(ContractFacade);
  private readonly store = inject(Store);
  private readonly wentBack$ = wentBack();
  private readonly withLoader = showingLoader();

  readonly deposit$ = this.store.select(Selectors.deposit);
  readonly eligibility$ = this.store.select(Selectors.eligibility);
  readonly montantRestantPossibleAnneeFiscale$ = this.store.select(Selectors.montantRestantPossibleAnneeFiscale);
  readonly repartitionsFonds$ = this.store.select(Selectors.repartitionsFonds);
  readonly repartitionsFondsEuro$ = this.store.select(Selectors.repartitionsFondsEuro);
  readonly repartitionsFondsUC$ = this.store.select(Selectors.repartitionsFondsUC);
  readonly hasFundUC$ = this.store.select(Selectors.hasFundUC);
  readonly isOnlyEURORepartition$ = this.store.select(Selectors.isOnlyEURORepartition);
  readonly isManagedProfile$ = this.store.select(Selectors.isManagedProfile);

  // Current values
  readonly selectEligibility = () => this.store.selectSnapshot(Selectors.eligibility);
  readonly selectDeposit = () => this.store.selectSnapshot(Selectors.deposit);
  readonly selectIsManagedProfile = () => this.store.selectSnapshot(Selectors.isManagedProfile);
  readonly selectRepartitionUc = () => this.store.selectSnapshot(Selectors.repartitionUc);
  readonly repartitionFondsUc = () => this.store.selectSnapshot(Selectors.repartitionsFondsUC);
  readonly repartitionFondEuro = () => this.store.selectSnapshot(Selectors.repartitionsFondsEuro);
  readonly hasFundUC = () => this.store.selectSnapshot(Selectors.hasFundUC);
  readonly isOnlyEURORepartition = () => this.store.selectSnapshot(Selectors.isOnlyEURORepartition);
  readonly currentContractNumber = () => this.store.selectSnapshot(Selectors.currentContractNumber);

  // Whether a deposit on the contract can be deducted from the taxable income. Those with product codes in their names are only true for
  // contracts with these products.
  readonly isEligibleDeduction$ = (number: string) => this.store.select(Selectors.isEligibleDeduction(number));
  readonly isEligibleDeductionCodeContrat467$ = (number: string) => this.store.select(Selectors.isEligibleDeductionCodeContrat467(number));
  readonly isEligibleDeductionCodeContrat448Or428$ = (number: string) =>
    this.store.select(Selectors.isEligibleDeductionCodeContrat448or428(number));

  // Navigation to the steps
  readonly navigateToStep1$ = (number: string) => this.store.dispatch(new Actions.ExceptionalDepositNavigateToStep1(number));
  readonly navigateToStep2$ = (number: string) => this.store.dispatch(new Actions.ExceptionalDepositNavigateToStep2(number));
  readonly navigateToStep2Bis$ = (number: string) => this.store.dispatch(new Actions.ExceptionalDepositNavigateToStep2Bis(number));
  readonly navigateToStep3$ = (number: string) => this.store.dispatch(new Actions.ExceptionalDepositNavigateToStep3(number));
  readonly navigateToStep4$ = (number: string) => this.store.dispatch(new Actions.ExceptionalDepositNavigateToStep4(number));

  /** `isAgreed`: whether the customer has seen the complete deposit and agrees to send it. */
  updateCurrentDeposit$(deposit: ExceptionalDeposit, contractNumber: string, isAgreed = false) {
    return this.store.dispatch(new Actions.UpdateStateExceptionalDeposit({ deposit, contractNumber, isAgreed }));
  }

  updateRepartitionUC(percentage: number) {
    return this.store.dispatch(new Actions.UpdateStateRepartitionUC(percentage));
  }

  getFundsList(contractNumber: string) {
    return this.store.dispatch(new Actions.ExceptionalDepositPageStep2GetRetirementFundsList({ contractNumber }));
  }

  /** Starts a deposit if the contract allows one. If not, the customer is told why. */
  startExceptionalDeposit(contractNumber: string): void {
    const questions = forkJoin([
      this.store.dispatch(new ContractActions.ContractStateGetRetirementContractExceptionalDepositEligibility(contractNumber)),
      // If the list of funds can't be loaded, the customer sees the same message as without a euro fund.
      this.store.dispatch(new ContractActions.ContractPageGetRetirementFundsDetails({ contractNumber })).pipe(catchError(() => of(null))),
    ]);
    const opening$ = questions.pipe(
      concatMap((): Observable<unknown> | never[] => {
        const info = this.store.selectSnapshot(exceptionalDepositAggregatedInfo(contractNumber));
        // The answer is missing if the request was cancelled.
        if (!info) return [];
        const euroFund = this.store.selectSnapshot(retirementEuroFundDetail(contractNumber));
        if (!euroFund) return this.contracts.showStickyError('individual.retirement.error.sticky.fund');
        return this.navigateToExceptionalDeposit({ ...info, contractNumber });
      }),
    );
    // If a deposit isn't allowed, the state of the contracts has already told the customer.
    this.withLoader(opening$, { until: this.wentBack$ }).subscribe({ error: () => undefined });
  }

  /** Opens the deposit. The contract's list of funds must be loaded and contain a euro fund. */
  navigateToExceptionalDeposit(aggregatedInfo: ExceptionalDepositAggregatedInfo) {
    const { contractNumber = '' } = aggregatedInfo;
    const euroFund = this.store.selectSnapshot(retirementEuroFundDetail(contractNumber))!;
    this.store.dispatch(new Actions.InitializeExceptionalDepositState(aggregatedInfo, euroFund));
    const path = ['/', 'retraite-individuelle', EXCEPTIONAL_DEPOSIT_ROUTE, contractNumber];
    // Going back from this deposit must not lead through an earlier one that wasn't sent.
    return this.store.dispatch(new Navigate(path, undefined, { state: { allowBack: true }, ...GIVING_UP }));
  }

  /** Opens the contract's page and clears the deposit. Before the next deposit, the app checks again whether one is allowed. */
  navigateToCurrentContractExceptionalDeposit(contractNumber = this.currentContractNumber()): void {
    this.store.dispatch([
      new Actions.ExceptionalDepositStateNavigateToDepositDetail(contractNumber),
      new Actions.ClearStateExceptionalDeposit(),
      new ContractActions.RetirementContractPageClearExceptionalDepositEligibility(contractNumber),
    ]);
  }
}
