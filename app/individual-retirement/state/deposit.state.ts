import { HttpErrorResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { type NavigationExtras, Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, Store } from '@ngxs/store';
import { EMPTY, Observable, catchError, tap } from 'rxjs';
import { HandleOtpError } from 'app/authentication/state/strong-authentication.actions';
import { contractPath } from 'app/contracts/rules/contract-path';
import { ProductFamily } from 'app/contracts/rules/product-family';
import {
  ContractStateGetRetirementContractExceptionalDepositEligibility,
  RetirementContractPageClearExceptionalDepositEligibility,
} from 'app/contracts/state/contract.actions';
import { EXCEPTIONAL_DEPOSIT_ROUTE } from 'app/core/area-constants';
import { NetworkError } from 'app/core/http/network-error';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { otherTabs } from 'app/core/state/other-tabs';
import { sending } from 'app/core/state/sending';
import { start } from 'app/core/state/start';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import { ReturnFromRequest } from 'app/shell/way-back.actions';
import { ExceptionalDepositService } from '../api/exceptional-deposit.service';
import { currentSplit, unitLinkedShare } from '../rules/current-split';
import { DEPOSIT_STEPS } from '../rules/deposit-steps';
import * as Actions from './deposit.actions';
import { DEPOSIT, ExceptionalDepositStateModel, currentContractNumber } from './deposit.selectors';

type Context = StateContext<ExceptionalDepositStateModel>;

const defaults: ExceptionalDepositStateModel = {
  eligibility: { eligible: false, reglesCotisations: {}, reglesRepartitions: {} },
  deposit: { montantBrut: 0, repartitionFonds: [], cotisationPeriodique: [] },
  repartitionUc: 0,
  contractNumber: '',
  isChecked: false,
  isAgreed: false,
};

const depositPath = (contractNumber: string, page: string) => [
  ProductFamily.RETRAITE_INDIVIDUELLE,
  EXCEPTIONAL_DEPOSIT_ROUTE,
  contractNumber,
  page,
];

/** Holds an exceptional deposit on a retirement contract, and records it. */
@State<ExceptionalDepositStateModel>({ name: DEPOSIT, defaults })
@Injectable()
export class ExceptionalDepositState {
  private readonly api = inject(ExceptionalDepositService);
  private readonly kept = inject(CustomerStorageService);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  /**
   * A deposit may be open in several browser tabs. Once it is recorded from one tab, or its outcome is unknown, the other tabs discard it,
   * so that it isn't sent twice.
   */
  private readonly tellOtherTabs = otherTabs('orvantis-deposit', (contractNumber) => this.forgetDepositOn(contractNumber as string));
  private readonly sendDeposit = sending('deposit.state', 'individual.retirement.exceptional_deposit.outcome');

  @Action([ClearCustomerData, Actions.AuthenticationServiceClearDepositState])
  forgetCustomer({ setState }: Context) {
    setState(defaults);
  }

  /** Clears the deposit, but keeps the contract's number, which the last pages need to open the contract. */
  @Action(Actions.ClearStateExceptionalDeposit)
  clearState({ getState, setState }: Context) {
    setState({ ...defaults, contractNumber: getState().contractNumber });
  }

  @Action(Actions.InitializeExceptionalDepositState)
  initializeExceptionalDepositState(
    { setState }: Context,
    { aggregatedInfo, euroFundOfCurrentDeposit: { fund } }: Actions.InitializeExceptionalDepositState,
  ) {
    const { eligibility, repartitionFonds = [], contractNumber = '' } = aggregatedInfo;
    const split = currentSplit(repartitionFonds, fund);
    this.forgetOutcomesOn(contractNumber);
    setState({
      ...defaults,
      eligibility,
      deposit: { montantBrut: 0, repartitionFonds: split, cotisationPeriodique: split },
      repartitionUc: unitLinkedShare(split, fund),
      contractNumber,
    });
  }

  @Action(Actions.UpdateStateExceptionalDeposit)
  updateExceptionalDeposit({ patchState }: Context, { payload }: Actions.UpdateStateExceptionalDeposit) {
    patchState({ isAgreed: false, ...payload });
  }

  @Action(Actions.ExceptionalDepositConfirmInformation)
  confirmInformation({ patchState }: Context) {
    patchState({ isChecked: true });
  }

  @Action(Actions.UpdateStateEligibility)
  updateEligibility({ patchState }: Context, { eligibility }: Actions.UpdateStateEligibility) {
    patchState({ eligibility });
  }

  /** Ignores the split of a deposit that has ended, or that was replaced by one on another contract. */
  @Action(Actions.KeepChosenSplit)
  keepChosenSplit({ getState, patchState }: Context, { contractNumber, chosenSplit }: Actions.KeepChosenSplit) {
    const { contractNumber: current, eligibility } = getState();
    if (eligibility.eligible && contractNumber === current) patchState({ chosenSplit });
  }

  @Action(Actions.UpdateStateRepartitionUC)
  updateRepartitionUC({ patchState }: Context, { repartitionUc }: Actions.UpdateStateRepartitionUC) {
    patchState({ repartitionUc });
  }

  @Action(Actions.PostExceptionalDeposit)
  postExceptionalDeposit({ dispatch, getState, patchState }: Context, { payload }: Actions.PostExceptionalDeposit): Observable<unknown> {
    const { deposit, contractNumber, isAgreed } = getState();
    // The browser's back button can open the page with the code again after the deposit was sent. In this case, the contract's page opens
    // and tells if a deposit is in progress.
    if (!isAgreed) {
      const ask = new ContractStateGetRetirementContractExceptionalDepositEligibility(contractNumber);
      dispatch(new Actions.ExceptionalDepositStateNavigateToDepositDetail()).subscribe(() => start(this.store, ask));
      return EMPTY;
    }
    const askAnew = new RetirementContractPageClearExceptionalDepositEligibility(contractNumber);
    const forget = [askAnew, new Actions.ClearStateExceptionalDeposit()];
    const whenUnknown = () => {
      this.tellOtherTabs(contractNumber);
      return dispatch([...forget, new Actions.ExceptionalDepositStateNavigateToDepositDetail()]);
    };
    const options = { sent: JSON.stringify([contractNumber, deposit]), about: contractNumber, whenUnknown };
    return this.sendDeposit(this.api.postDeposit(payload, deposit, contractNumber), options).pipe(
      tap(() => {
        this.tellOtherTabs(contractNumber);
        patchState({ isAgreed: false, outcome: 'recorded' });
        dispatch([askAnew, new Actions.ExceptionalDepositNavigateToStep5(contractNumber)]);
      }),
      catchError((error: unknown) => {
        // Nothing was sent, so the same code can be used again.
        if (error instanceof NetworkError) return EMPTY;
        if (error instanceof HttpErrorResponse && error.status === 403) {
          return dispatch(new HandleOtpError((error.error as { code?: string } | null)?.code));
        }
        dispatch(forget);
        patchState({ outcome: 'refused' });
        dispatch(new Navigate(['/', ...depositPath(contractNumber, DEPOSIT_STEPS.error.path)]));
        return EMPTY;
      }),
    );
  }

  @Action(Actions.ExceptionalDepositStateNavigateToDepositDetail)
  navigateToCurrentExceptionalDepositContractDetail(
    { dispatch, getState }: Context,
    { contractNumber = getState().contractNumber }: Actions.ExceptionalDepositStateNavigateToDepositDetail,
  ) {
    const contract = new Navigate(['/', ...contractPath(ProductFamily.RETRAITE_INDIVIDUELLE, contractNumber)]);
    // As long as the deposit can still be sent, going back leads to it again.
    return dispatch(getState().isAgreed ? contract : new ReturnFromRequest(contractNumber, contract));
  }

  /** From now on, no earlier outcome can be taken for that of the new deposit, for example after a step back. */
  private forgetOutcomesOn(contractNumber: string): void {
    for (const { path } of [DEPOSIT_STEPS.done, DEPOSIT_STEPS.error])
      this.kept.forgetEnd(this.router.createUrlTree(['/', ...depositPath(contractNumber, path)]).toString());
  }

  private forgetDepositOn(contractNumber: string): void {
    this.forgetOutcomesOn(contractNumber);
    this.store.dispatch(new RetirementContractPageClearExceptionalDepositEligibility(contractNumber));
    if (this.store.selectSnapshot(currentContractNumber) === contractNumber)
      this.store.dispatch(new Actions.ClearStateExceptionalDeposit());
  }
}

/** Opens the steps of a deposit. */
@State({ name: 'ExceptionalDepositNavigate' })
@Injectable()
export class ExceptionalDepositNavigate {}

const step =
  ({ path }: { path: string }, extras?: NavigationExtras) =>
  ({ contractNumber }: { contractNumber: string }) => ({ path: depositPath(contractNumber, path), extras });

navigationTable(ExceptionalDepositNavigate, [
  // Replaces the page `check` in the browser's history, so that going back from the page `amount` leaves the deposit.
  opens(Actions.ExceptionalDepositNavigateToStep1, step(DEPOSIT_STEPS.amount, { replaceUrl: true })),
  opens(Actions.ExceptionalDepositNavigateToStep2, step(DEPOSIT_STEPS.split)),
  opens(Actions.ExceptionalDepositNavigateToStep2Bis, step(DEPOSIT_STEPS.funds)),
  opens(Actions.ExceptionalDepositNavigateToStep3, step(DEPOSIT_STEPS.summary)),
  opens(Actions.ExceptionalDepositNavigateToStep4, step(DEPOSIT_STEPS.code)),
  opens(Actions.ExceptionalDepositNavigateToStep5, step(DEPOSIT_STEPS.done)),
]);
