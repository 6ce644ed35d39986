import { HttpErrorResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, Store, StateToken } from '@ngxs/store';
import { Observable, catchError, concatMap, defaultIfEmpty } from 'rxjs';
import { HandleOtpError } from 'app/authentication/state/strong-authentication.actions';
import { SETTINGS_ROUTE } from 'app/core/app-constants';
import { HideLoader } from 'app/core/feedback/loader.actions';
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
import { IbanApiService } from '../api/iban-api.service';
import { type AffectedContracts, affectedContracts } from '../rules/affected-contracts';
import { IBAN_STEPS } from '../rules/iban-steps';
import * as Actions from './iban.actions';

interface IbanStateModel {
  /** From whose page the change began. */
  currentContract?: Contract;
  /** The account that the bank's registry has accepted: only this one can be assigned. */
  ibanValue?: string;
  useIbanForEligibleContractsReimbursement?: boolean;
  /** For the page that confirms the change: the contracts as they were when it was sent. */
  sentFor?: AffectedContracts;
}

type Context = StateContext<IbanStateModel>;

/** Under the settings, and below it the steps. */
export const IBAN_UPDATE_ROUTE = 'modification-coordonnees-bancaires';

const ACCEPTED = '0';
/** In place of an answer that comes no more: the customer has logged out, or nobody knows what has become of the change. */
const NO_ANSWER = Symbol();

const plain = (iban: string) => iban.toUpperCase().replace(/\s/g, '');

const IBAN = new StateToken<IbanStateModel>('iban');
const select = selectorOf(IBAN);

/** A change of bank details. */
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

  /** As the customer has chosen it, also for whoever comes back to the choice. */
  static readonly isForRefunds = select(({ useIbanForEligibleContractsReimbursement = true }) => useIbanForEligibleContractsReimbursement);
  static readonly sentFor = select(({ sentFor }) => sentFor);

  @Action(ClearCustomerData)
  clearState({ setState }: Context) {
    setState({});
  }

  @Action(Actions.NavigateToIbanUpdatePage)
  begin({ dispatch, setState }: Context, { contract }: Actions.NavigateToIbanUpdatePage) {
    setState({ currentContract: contract });
    return dispatch(new Actions.IbanStateIbanUpdatePageNavigate());
  }

  /** The account that was accepted gives way to whatever is typed in its place. */
  @Action(Actions.IbanTyped)
  forgetOtherAccount({ getState, patchState }: Context, { ibanValue }: Actions.IbanTyped) {
    if (getState().ibanValue !== plain(ibanValue)) patchState({ ibanValue: undefined });
  }

  @Action(Actions.UseForRefundsChosen)
  keepUse({ patchState }: Context, { reimbursement }: Actions.UseForRefundsChosen) {
    patchState({ useIbanForEligibleContractsReimbursement: reimbursement });
  }

  @Action(Actions.GetIbanVerificationStatus)
  verify({ dispatch, patchState }: Context, action: Actions.GetIbanVerificationStatus): Observable<unknown> {
    const ibanValue = plain(action.ibanValue);
    patchState({ ibanValue: undefined });
    // A new check takes the answer to the last one away.
    dispatch(new ChangeStickyBoxHiddenProperty(true));
    return this.withLoader(this.api.getIbanVerificationStatus(ibanValue)).pipe(
      concatMap(({ retours }) => {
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
    return dispatch(getState().ibanValue ? new Actions.NavigateToIbanValidationPage() : new Actions.IbanStateIbanUpdatePageNavigate());
  }

  /** The loader shows already; the code's page stays until the answer is there. */
  @Action(Actions.AssignIban)
  assign({ dispatch, getState, patchState }: Context, code: Actions.AssignIban): Observable<unknown> {
    const { ibanValue: iban } = getState();
    const typeRemboursement = IbanState.isForRefunds(getState());
    const bankDetails = this.store.selectSnapshot(CustomerInfoSelectors.bankDetails);
    if (!iban || !bankDetails) return dispatch([new HideLoader(), new Actions.IbanStateIbanUpdatePageNavigate()]);
    const sentFor = affectedContracts(bankDetails);
    const contratsAffectes = sentFor.eligibleContracts.map(({ numContrat }) => ({
      numContrat,
      typePrelevement: true,
      typeRemboursement,
    }));
    const whenUnknown = () =>
      dispatch([new CustomerInfoStateResetBankDetails(), new Navigate(['/', SETTINGS_ROUTE], undefined, GIVING_UP)]);
    return this.sendAssignment(this.api.assignIban(code, { iban, contratsAffectes }), { whenUnknown }).pipe(
      defaultIfEmpty(NO_ANSWER),
      concatMap((answer) => {
        // Whoever comes back by the browser begins anew.
        patchState({ ibanValue: undefined });
        if (answer === NO_ANSWER) return dispatch(new HideLoader());
        patchState({ sentFor });
        dispatch(new CustomerInfoStateGetBankDetails(true));
        return dispatch([new HideLoader(), new Actions.NavigateToIbanConfirmationPage()]);
      }),
      catchError((error: unknown) => {
        // Nothing was sent: the same code will do.
        if (error instanceof NetworkError) return dispatch(new HideLoader());
        if (error instanceof HttpErrorResponse && error.status === 403) {
          const { data } = (error.error ?? {}) as { data?: { code?: string } };
          return dispatch(new HandleOtpError(data?.code));
        }
        return dispatch([
          new ShowStickyBox({ text: 'iban.assign.generic.error.message' }),
          new HideLoader(),
          new Navigate(['/', SETTINGS_ROUTE]),
        ]);
      }),
    );
  }

  /** The settings show the account's new state, which has to be asked for. */
  @Action(Actions.ValidateIbanConfirmationStep)
  end({ dispatch, setState }: Context): Observable<unknown> {
    setState({});
    return dispatch(new CustomerInfoStateResetBankDetails()).pipe(concatMap(() => dispatch(new Navigate(['/', SETTINGS_ROUTE]))));
  }
}

/** Leads through the steps of the change. */
@State({ name: 'IBANNavigate' })
@Injectable()
export class IbanNavigateState {}

const step = ({ path }: { path: string }) => ({ path: [SETTINGS_ROUTE, IBAN_UPDATE_ROUTE, path] });

navigationTable(IbanNavigateState, [
  opens(Actions.IbanStateIbanUpdatePageNavigate, step(IBAN_STEPS.account)),
  opens(Actions.NavigateToIbanContractsPage, step(IBAN_STEPS.contracts)),
  opens(Actions.NavigateToIbanValidationPage, step(IBAN_STEPS.code)),
  opens(Actions.NavigateToIbanConfirmationPage, step(IBAN_STEPS.done)),
]);
