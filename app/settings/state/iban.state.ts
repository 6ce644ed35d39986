/*
 * Leads a customer through a change of the bank account: enter an IBAN and have it checked, choose
 * whether refunds use it too, confirm with a code, and see the result. `IbanState` keeps the data
 * of these steps, calls the API and dispatches an action for the next page; the table at the end
 * turns those actions into routes below the settings. The steps depend on `ibanValue`: `verify`
 * sets it only after an accepted check, and without it `chooseUse` and `assign` lead back to the
 * first page. Beginning, ending and clearing customer data replace the whole state.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, Store, StateToken } from '@ngxs/store';
import { EMPTY, Observable, catchError, concatMap, tap } from 'rxjs';
import { HandleOtpError } from 'app/authentication/state/strong-authentication.actions';
import { SETTINGS_ROUTE } from 'app/core/app-constants';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { NetworkError } from 'app/core/http/network-error';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { GIVING_UP } from 'app/core/state/navigate-action';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import { sending } from 'app/core/state/sending';
import { showingLoader } from 'app/core/state/with-loader';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { Contract } from 'app/customer/api/customer-records';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoStateGetBankDetails, CustomerInfoStateResetBankDetails } from 'app/customer/state/customer-profile.actions';
import { ReturnFromRequest } from 'app/shell/way-back.actions';
import { IbanApiService } from '../api/iban-api.service';
import { type AffectedContracts, affectedContracts } from '../rules/affected-contracts';
import { IBAN_STEPS } from '../rules/iban-steps';
import * as Actions from './iban.actions';

interface IbanStateModel {
  /** The contract from whose page the change was started. */
  currentContract?: Contract;
  /** The IBAN that the check has accepted. Only this one can be assigned. */
  ibanValue?: string;
  /**
   * Undefined until the customer chooses, which `isForRefunds` reads as true.
   */
  useIbanForEligibleContractsReimbursement?: boolean;
  /** The contracts at the time of the request, for the confirmation page. */
  sentFor?: AffectedContracts;
}

type Context = StateContext<IbanStateModel>;

/** Path of the page to change the bank account, below the path of the settings. */
export const IBAN_UPDATE_ROUTE = 'modification-coordonnees-bancaires';

/**
 * Return code of a successful check. The comparison is strict, so the number 0 would not count as
 * accepted.
 */
const ACCEPTED = '0';

/**
 * Brings the spellings of an IBAN into one form: "fr76 3000" becomes "FR763000". Without it, a
 * mere space would make an accepted account look like another one.
 */
const plain = (iban: string) => iban.toUpperCase().replace(/\s/g, '');

const IBAN = new StateToken<IbanStateModel>('iban');
const select = selectorOf(IBAN);

/** State of a change of the bank account. */
@State<IbanStateModel>({ name: IBAN, defaults: {} })
@Injectable()
export class IbanState {
  private readonly api = inject(IbanApiService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly reportFailure = failureReporter('iban.state');
  private readonly sendAssignment = sending('iban.state', 'iban.assign.outcome');
  private readonly withLoader = showingLoader();

  static readonly currentContract = select(({ currentContract }) => currentContract);
  static readonly getIbanValue = select(({ ibanValue }) => ibanValue);

  /** Whether refunds also go to the new account. The choice is kept if the customer comes back to it. */
  static readonly isForRefunds = select(({ useIbanForEligibleContractsReimbursement = true }) => useIbanForEligibleContractsReimbursement);
  static readonly sentFor = select(({ sentFor }) => sentFor);

  @Action(ClearCustomerData)
  clearState({ setState }: Context) {
    // `setState` replaces the model, where `patchState` would keep the fields it isn't given. No
    // contract or IBAN of the previous customer remains.
    setState({});
  }

  @Action(Actions.NavigateToIbanUpdatePage)
  begin({ dispatch, setState }: Context, { contract }: Actions.NavigateToIbanUpdatePage) {
    // Drops what an earlier change left, so that an IBAN accepted then can't be assigned now, and
    // refunds are included again by default.
    setState({ currentContract: contract });
    return dispatch(new Actions.IbanStateIbanUpdatePageNavigate());
  }

  /** Discards the accepted account when the customer types another one. */
  @Action(Actions.IbanTyped)
  forgetOtherAccount({ getState, patchState }: Context, { ibanValue }: Actions.IbanTyped) {
    // With "FR763000" accepted, typing "FR76 3000" keeps it, and "FR76 3001" discards it.
    if (getState().ibanValue !== plain(ibanValue)) patchState({ ibanValue: undefined });
  }

  @Action(Actions.UseForRefundsChosen)
  keepUse({ patchState }: Context, { reimbursement }: Actions.UseForRefundsChosen) {
    patchState({ useIbanForEligibleContractsReimbursement: reimbursement });
  }

  @Action(Actions.GetIbanVerificationStatus)
  verify({ dispatch, patchState }: Context, action: Actions.GetIbanVerificationStatus): Observable<unknown> {
    const ibanValue = plain(action.ibanValue);
    // Cleared before the request, so that a refused or failed check leaves no account that could
    // be assigned.
    patchState({ ibanValue: undefined });
    // Hides the message of the previous check.
    dispatch(new ChangeStickyBoxHiddenProperty(true));
    return this.withLoader(this.api.getIbanVerificationStatus(ibanValue)).pipe(
      concatMap(({ retours }) => {
        // Only the first entry counts. If `retours` is null or empty, `answer` is undefined: no
        // event is tracked, and the general message is shown, as it is for a refusal without a
        // text.
        const [answer] = retours ?? [];
        if (answer?.codeRetour === ACCEPTED) {
          patchState({ ibanValue });
          return dispatch(new Actions.NavigateToIbanContractsPage());
        }
        if (answer) this.tracking.sendTrackEvent('iban.update.sticky.error');
        return dispatch(new ShowStickyBox({ text: answer?.libelleRetour || 'app.error.default.technical.message' }));
      }),
      catchError(this.reportFailure('1', 'The account cannot be checked')),
    );
  }

  @Action(Actions.ValidateIbanContractsStep)
  chooseUse({ dispatch, getState, patchState }: Context, { payload: { reimbursement } }: Actions.ValidateIbanContractsStep) {
    patchState({ useIbanForEligibleContractsReimbursement: reimbursement });
    // Without an accepted IBAN there is nothing to confirm, so the customer goes back to enter
    // one.
    return dispatch(getState().ibanValue ? new Actions.NavigateToIbanValidationPage() : new Actions.IbanStateIbanUpdatePageNavigate());
  }

  @Action(Actions.AssignIban)
  assign({ dispatch, getState, patchState }: Context, code: Actions.AssignIban): Observable<unknown> {
    const { ibanValue: iban } = getState();
    // Calls the selector on the model itself, so that the default of true also applies to the
    // request when no choice is stored.
    const typeRemboursement = IbanState.isForRefunds(getState());
    const bankDetails = this.store.selectSnapshot(CustomerInfoSelectors.bankDetails);
    if (!iban || !bankDetails) {
      dispatch(new Actions.IbanStateIbanUpdatePageNavigate());
      return EMPTY;
    }
    // Worked out before the request, from the bank details that also give the contracts to send.
    // The confirmation page can thus show what was sent, even when the details have been loaded
    // again.
    const sentFor = affectedContracts(bankDetails);
    const contratsAffectes = sentFor.eligibleContracts.map(({ numContrat }) => ({
      numContrat,
      typePrelevement: true,
      typeRemboursement,
    }));
    // For an assignment whose outcome isn't known: the bank details in the store may be outdated,
    // so they are reset before the settings open.
    const whenUnknown = () =>
      dispatch([new CustomerInfoStateResetBankDetails(), new Navigate(['/', SETTINGS_ROUTE], undefined, GIVING_UP)]);
    // `tap` stands before `catchError`, so its `complete` runs only after a successful request.
    // The `EMPTY` returned for an error doesn't reach it, and the accepted IBAN stays for another
    // attempt.
    return this.sendAssignment(this.api.assignIban(code, { iban, contratsAffectes }), { whenUnknown }).pipe(
      tap({
        next: () => {
          // Stored before the navigation below, so that the confirmation page finds the contracts.
          patchState({ sentFor });
          dispatch(new CustomerInfoStateGetBankDetails(true));
          dispatch(new Actions.NavigateToIbanConfirmationPage());
        },
        // A customer who comes back with the browser's "back" button has to start again.
        complete: () => patchState({ ibanValue: undefined }),
      }),
      catchError((error: unknown) => {
        // Nothing was sent, so the same code can be used again.
        if (error instanceof NetworkError) return EMPTY;
        // The body of the response can be null or lack `data`; `HandleOtpError` then gets
        // undefined instead of a code.
        if (error instanceof HttpErrorResponse && error.status === 403) {
          const { data } = (error.error ?? {}) as { data?: { code?: string } };
          return dispatch(new HandleOtpError(data?.code));
        }
        // Other failures end the attempt in the settings. `EMPTY` completes the action without an
        // error, as the customer has been told already.
        dispatch([new ShowStickyBox({ text: 'iban.assign.generic.error.message' }), new Navigate(['/', SETTINGS_ROUTE])]);
        return EMPTY;
      }),
    );
  }

  /** Discards the old bank details, so that the settings load the new ones. */
  @Action(Actions.ValidateIbanConfirmationStep)
  end({ dispatch, setState }: Context): Observable<unknown> {
    setState({});
    return dispatch(new CustomerInfoStateResetBankDetails()).pipe(
      concatMap(() => dispatch(new ReturnFromRequest(SETTINGS_ROUTE, new Navigate(['/', SETTINGS_ROUTE])))),
    );
  }
}

/** Opens the steps for a change of the bank account. */
@State({ name: 'IBANNavigate' })
@Injectable()
export class IbanNavigateState {}

/**
 * Puts the path of a step below the settings: a step with the path "x" gives [SETTINGS_ROUTE,
 * 'modification-coordonnees-bancaires', 'x'].
 */
const step = ({ path }: { path: string }) => ({ path: [SETTINGS_ROUTE, IBAN_UPDATE_ROUTE, path] });

navigationTable(IbanNavigateState, [
  opens(Actions.IbanStateIbanUpdatePageNavigate, step(IBAN_STEPS.account)),
  opens(Actions.NavigateToIbanContractsPage, step(IBAN_STEPS.contracts)),
  opens(Actions.NavigateToIbanValidationPage, step(IBAN_STEPS.code)),
  opens(Actions.NavigateToIbanConfirmationPage, step(IBAN_STEPS.done)),
]);
