/*
 * Keeps a customer's answers in the processes to activate, create or regain an account, and sends
 * them in two rounds. `validate` has the identification checked and stores the insurer's reply,
 * and `post` needs that reply to build the final request. Answers given in between are merged into
 * `forms`. After a success, a table gives the step to open for the process. A failure leads to a
 * message on the form, to the error page or, without a network, to no change at all.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Action, NgxsOnInit, State, StateContext, Store, StateToken } from '@ngxs/store';
import { EMPTY, Observable, catchError, concatMap, filter, takeUntil } from 'rxjs';
import { ForgetPasswordChangeBiometrics } from 'app/authentication/state/user.actions';
import { ACCOUNT_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import { ACCOUNT_ACCESS_ERROR_ROUTE } from 'app/core/area-constants';
import { DeviceService } from 'app/core/device/device.service';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { NetworkError } from 'app/core/http/network-error';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import { sending } from 'app/core/state/sending';
import { showingLoader } from 'app/core/state/with-loader';
import { AccountAccessProcessesApiService } from '../api/account-access-processes-api.service';
import type { ActivationValidationInfo, IdentificationRequest } from '../api/account-access-records';
import { type AccountForms, accountRequest, channelsFor, identificationRequest } from '../rules/account-requests';
import { PROCESSES, type ProcessType } from '../rules/processes';
import { NO_ACCOUNT, NO_CHANNEL, fieldBlamedBy } from '../rules/refusals';
import * as NavigateActions from './account-access-steps.actions';
import * as Actions from './account-access-processes.actions';

/**
 * `activationValidationInfo` and `checkedProcess` are written together and dropped together, so
 * neither is held without the other.
 */
interface AccountAccessModel {
  /** Kept in memory only, so a reload clears the answers. */
  forms: AccountForms;
  activationValidationInfo?: ActivationValidationInfo;
  /** The process for which the insurer has checked who the customer is. */
  checkedProcess?: ProcessType;
}

type Context = StateContext<AccountAccessModel>;

/**
 * The part of a refusal's body that is read here. Each level is optional because the body comes
 * from outside and nothing checks its shape.
 */
interface Refused {
  retours?: { codeRetour?: string }[];
}

/**
 * `check` looks up the process with which it was called last, so a lost ID that goes on as an
 * activation opens the activation's channel choice. Automatic creation goes to the terms of use
 * instead.
 */
const AFTER_IDENTIFICATION = {
  ACTIVATION: NavigateActions.NavigateToActivationChannelChoicePage,
  CREATION_AUTO: NavigateActions.NavigateToAutoCreationTermsOfUsePage,
  LOST_ID: NavigateActions.NavigateToLostIdChannelChoicePage,
  LOST_PWD: NavigateActions.NavigateToLostPwdChannelChoicePage,
};

/**
 * Last step of each process, opened by `post` once the request has succeeded.
 */
const AFTER_REQUEST = {
  ACTIVATION: NavigateActions.NavigateToActivationEndPage,
  CREATION_AUTO: NavigateActions.NavigateToAutoCreationEndPage,
  LOST_ID: NavigateActions.NavigateToLostIdEndPage,
  LOST_PWD: NavigateActions.NavigateToLostPwdEndPage,
};

/** The HTTP status of a failure, or 0 if there was no answer. */
const statusOf = (error: unknown): number => (error instanceof HttpErrorResponse ? error.status : 0);

/**
 * Only a 400 can carry a code, and only the first entry of `retours` counts. The body `{ retours:
 * [{ codeRetour: 'X' }] }` gives `X` with status 400 but undefined with status 500. A 400 with a
 * null body or an empty list gives undefined too.
 */
const codeOf = (error: unknown): string | undefined =>
  statusOf(error) === 400 ? ((error as HttpErrorResponse).error as Refused | null)?.retours?.[0]?.codeRetour : undefined;

const ACCOUNT_ACCESS_PROCESSES_DATA = new StateToken<AccountAccessModel>('account_access_processes_data');
const select = selectorOf(ACCOUNT_ACCESS_PROCESSES_DATA);

/** State of the account processes: the customer's answers and the insurer's reply. */
@State<AccountAccessModel>({ name: ACCOUNT_ACCESS_PROCESSES_DATA, defaults: { forms: {} } })
@Injectable()
export class AccountAccessProcessesState implements NgxsOnInit {
  private readonly accountAccessProcessService = inject(AccountAccessProcessesApiService);
  private readonly device = inject(DeviceService);
  private readonly reportFailure = failureReporter('account-access-processes.state');
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly withLoader = showingLoader();
  /**
   * Used by `post` for an activation, which isn't marked as repeatable.
   */
  private readonly create = sending('account-access-processes.state', 'activation.path.outcome');
  /** Sends requests that may be repeated without a confirmation: a second message to the customer does no harm. */
  private readonly sendAgain = sending('account-access-processes.state', 'lost.path.outcome', { isRepeatable: true });

  static readonly forms = select(({ forms }) => forms);
  static readonly activationValidationInfo = select(({ activationValidationInfo }) => activationValidationInfo);
  static readonly checkedProcess = select(({ checkedProcess }) => checkedProcess);

  /** Clears the answers when the login page opens, as another customer may use the same computer. */
  ngxsOnInit(context: Context) {
    // The query is cut off before the comparison, so the login page with `?a=1` behind its path
    // counts too. `urlAfterRedirects` also covers addresses that a route redirects to the login,
    // such as the empty one.
    this.router.events
      .pipe(filter((event) => event instanceof NavigationEnd && event.urlAfterRedirects.split('?')[0] === `/${LOGIN_ROUTE}`))
      .subscribe(() => this.clearCompleteState(context));
  }

  @Action([ClearCustomerData, Actions.ClearStateOnEndStep, Actions.ClearStateOnErrorPage])
  clearCompleteState({ setState }: Context) {
    // `setState` replaces the whole state, so the insurer's reply goes as well. `patchState` would
    // keep it.
    setState({ forms: {} });
  }

  /**
   * A change of the identification discards the insurer's check. Otherwise, the browser's "forward" button could continue with the reply
   * about another person.
   */
  @Action(Actions.KeepIdentification)
  keepIdentification({ getState, setState }: Context, { identification }: Actions.KeepIdentification) {
    const held = getState().forms.identificationForm;
    // If each text is the same, the held object stays in place. This matters because `validate`
    // recognises a change by the identity of that object. If nothing is held yet, the
    // identification counts as changed.
    const isSame = held && Object.entries(identification).every(([name, text]) => held[name as keyof typeof held] === text);
    if (!isSame) setState({ forms: { identificationForm: identification } });
  }

  @Action(Actions.KeepChannel)
  keepChannel(context: Context, { channelOfSendingId }: Actions.KeepChannel) {
    this.patchForms(context, { channelOfIdSendingForm: { channelOfSendingId } });
  }

  @Action(Actions.SetPassword)
  setPasswordValue(context: Context, { password }: Actions.SetPassword) {
    this.patchForms(context, { passwordChoice: password });
  }

  @Action(Actions.ForgetPassword)
  forgetPassword(context: Context) {
    // Only the password goes: the other answers and the insurer's reply stay.
    this.patchForms(context, { passwordChoice: undefined });
  }

  /** Discards the previous check and the answers of later steps, then checks the identification. */
  @Action(Actions.ValidateIdentification)
  validate(context: Context, { process, token, spareToken }: Actions.ValidateIdentification): Observable<unknown> | void {
    const { identificationForm } = context.getState().forms;
    if (!identificationForm) return;
    // Puts back the same identification object, not a copy, as the filter below compares by
    // identity. Until the new check succeeds, `post` finds no reply and sends nothing.
    context.setState({ forms: { identificationForm } });
    // Hides the message of the previous attempt.
    context.dispatch(new ChangeStickyBoxHiddenProperty(true));
    const request = identificationRequest(process, identificationForm);
    // If the customer changes the identification during the check, the reply is about the old one and must be ignored.
    const isAnother$ = this.store
      .select(AccountAccessProcessesState.forms)
      .pipe(filter((forms) => forms.identificationForm !== identificationForm));
    // `takeUntil` wraps all of `check`, so it also ends a second request made in there. Clearing
    // the state counts as a change too, since the identification is then undefined.
    return this.check(context, process, request, token, spareToken).pipe(takeUntil(isAnother$));
  }

  @Action(Actions.PostAccountRequest)
  post(context: Context, { process, token }: Actions.PostAccountRequest): Observable<unknown> | void {
    const { activationValidationInfo, forms } = context.getState();
    // Both come from a successful `validate`. Without them, the action completes and nothing is
    // sent.
    if (!activationValidationInfo || !forms.identificationForm) return;
    const request = accountRequest(process, forms, activationValidationInfo);
    const send = process === 'ACTIVATION' ? this.create : this.sendAgain;
    return send(this.accountAccessProcessService.accountActivation(request, token)).pipe(
      concatMap(() => {
        // The customer may have left meanwhile. The last page still needs all but the typed data.
        const { channelOfIdSendingForm } = forms;
        // Writes the values read before the request, not the current ones, so the last page has
        // them even if the state was cleared meanwhile. Identification and password are dropped
        // here.
        context.setState({ activationValidationInfo, checkedProcess: process, forms: { channelOfIdSendingForm } });
        const isPasswordReplaced = process === 'LOST_PWD' && this.device.isApp();
        return context.dispatch([...(isPasswordReplaced ? [new ForgetPasswordChangeBiometrics(false)] : []), new AFTER_REQUEST[process]()]);
      }),
      catchError((error: unknown) => {
        // The customer stays on the step with all answers kept, and can submit again.
        if (error instanceof NetworkError) return EMPTY;
        if (process === 'CREATION_AUTO') return this.reportFailure('3', 'The temporary password cannot be sent')(error);
        this.reportFailure('2', 'The account request has failed', null)(error);
        // The error page gets the terms of use as its origin if the process has that step, else
        // the channel choice. The leading `terms: undefined` lets the name be read from a process
        // without such a step.
        const { terms, channel } = { terms: undefined, ...PROCESSES[process].steps };
        return this.openErrorPage(context, process, statusOf(error), (terms ?? channel).path, request.typeDemandeEtape);
      }),
    );
  }

  /**
   * Calls itself at most once: if no account is found for a lost ID, the same person is checked
   * again as an activation. That run needs the spare token, because a token is accepted only once.
   * Its process is `ACTIVATION`, so the condition for another run can't hold, and its error pages
   * belong to the activation.
   */
  private check(
    context: Context,
    process: ProcessType,
    request: IdentificationRequest,
    token: string | null,
    spareToken: string | null,
  ): Observable<unknown> {
    const { identification } = PROCESSES[process].steps;
    const openErrorPage = (code: string | number) => this.openErrorPage(context, process, code, identification.path);
    return this.withLoader(this.accountAccessProcessService.validateInfoActivation(request, token)).pipe(
      concatMap((activationValidationInfo) => {
        // A successful reply without a channel is handled like a refusal and isn't stored, so
        // `post` stays blocked. For an activation, the page's code is `ACTIVATION_` followed by
        // `NO_CHANNEL`.
        if (!channelsFor(process, activationValidationInfo).length) return openErrorPage(`${request.typeDemande}_${NO_CHANNEL}`);
        context.patchState({ activationValidationInfo, checkedProcess: process });
        return context.dispatch(new AFTER_IDENTIFICATION[process]());
      }),
      catchError((error: unknown) => {
        if (error instanceof NetworkError) return EMPTY;
        const code = codeOf(error);
        if (code === NO_ACCOUNT && process === 'LOST_ID') {
          return this.check(context, 'ACTIVATION', { ...request, typeDemande: 'ACTIVATION' }, spareToken, null);
        }
        // A code that blames a field keeps the customer on the form, with a message and the field
        // marked as invalid. Other codes go on to the error page.
        const field = code && fieldBlamedBy(code);
        if (field) {
          const variant = {
            contractNumber: request.raisonSociale ? '' : '_INDIVIDUAL',
            userLogin: process === 'CREATION_AUTO' ? '.CREATION_AUTO' : '',
          };
          // With code `X` and the field `contractNumber`, a request without `raisonSociale` gives
          // `error.functional.sticky.X_INDIVIDUAL`, and one with it ends in `X`. A field without a
          // variant adds nothing.
          const text = `error.functional.sticky.${code}${field in variant ? variant[field as keyof typeof variant] : ''}`;
          return context.dispatch([new ShowStickyBox({ text }), new Actions.InvalidIdentification(field)]);
        }
        // `codeOf` gives no code for a 403, so without this line it would be reported as a
        // technical failure and open the error page.
        if (statusOf(error) === 403) return context.dispatch(new ShowStickyBox({ text: 'error.functional.sticky.CAPTCHA_KO' }));
        // A refusal with a code is a regular answer and isn't reported. Without a code, the status
        // takes its place, such as 500, or 0 if there was no answer.
        if (!code) this.reportFailure('1', 'The identification cannot be checked', null)(error);
        return openErrorPage(code ?? statusOf(error));
      }),
    );
  }

  private openErrorPage(
    { dispatch }: Context,
    process: ProcessType,
    code: string | number,
    originStep: string,
    requested: string = process,
  ): Observable<unknown> {
    const path = ['/', ACCOUNT_ROUTE, PROCESSES[process].path, ACCOUNT_ACCESS_ERROR_ROUTE, String(code)];
    // Process and origin step travel in the navigation's `state`, so they don't appear in the
    // address.
    return dispatch(new Navigate(path, undefined, { state: { process: requested, originStep } }));
  }

  /**
   * `patchState` merges the top level only, so the held forms are spread here. Otherwise, keeping
   * the channel would drop the identification, and `post` would send nothing.
   */
  private patchForms({ getState, patchState }: Context, forms: AccountForms): void {
    patchState({ forms: { ...getState().forms, ...forms } });
  }
}
