import { HttpErrorResponse, HttpResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, Store, StateToken } from '@ngxs/store';
import { Observable, catchError, concatMap, finalize, of } from 'rxjs';
import { SETTINGS_ROUTE } from 'app/core/app-constants';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';
import { LoaderState } from 'app/core/feedback/loader.state';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { formatPhoneNumber } from 'app/core/formats/string-utils';
import { NetworkError } from 'app/core/http/network-error';
import { ModalService } from 'app/core/modals/modal.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { selectorOf } from 'app/core/state/selector-of';
import { showingLoader } from 'app/core/state/with-loader';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ExceptionalDepositStateNavigateToDepositDetail, PostExceptionalDeposit } from 'app/individual-retirement/state/deposit.actions';
import { AssignIban } from 'app/settings/state/iban.actions';
import { StrongAuthenticationApiService } from '../api/strong-authentication-api.service';
import { OTP_ATTEMPTS_EXCEEDED_CODE, OTP_INVALID_CODE, OTP_SENDING_REFUSED_CODE, OtpContext } from '../rules/one-time-codes';
import * as Actions from './strong-authentication.actions';

/** Path segment between the step that asks for a code and the pages on which the code is requested and typed. */
export const STRONG_AUTH_ROUTE = 'auth';
export const OTP_REQUEST_ROUTE = 'envoi-code';
export const OTP_CONFIRMATION_ROUTE = 'saisie-code';
export const OTP_ERROR_ROUTE = 'erreur-service-code';

/** A flow that the customer confirms with a one-time code. The flow is recognised by `word` in the URL. */
interface Flow {
  word: string;
  send: (api: StrongAuthenticationApiService) => Observable<HttpResponse<OtpContext> | OtpContext>;
  /** The loader shows until this action ends. So it must not wait for the page that it opens, which may show the loader itself. */
  confirm: (contextId: string, contextHash: string, code: string) => object;
  /** Message when the back end fails to send a code; `wayOut` then leaves the flow. */
  failure: string;
  wayOut: () => object;
}

const BANK_DETAILS: Flow = {
  word: 'modification-coordonnees-bancaires',
  send: (api) => api.getOtpByOapi(),
  confirm: (contextId, contextHash, code) => new AssignIban(contextId, contextHash, code),
  failure: 'iban.assign.generic.error.message',
  wayOut: () => new Navigate(['/', SETTINGS_ROUTE]),
};

const DEPOSIT: Flow = {
  word: 'versement-exceptionnel',
  send: (api) => api.getOtpByVunsec(),
  confirm: (otpContextId, otpContextHash, otpResponse) => new PostExceptionalDeposit({ otpContextId, otpContextHash, otpResponse }),
  failure: 'individual.retirement.exceptional.deposit.generic.error.message',
  wayOut: () => new ExceptionalDepositStateNavigateToDepositDetail(),
};

const FLOWS = [BANK_DETAILS, DEPOSIT];

const CODE_ERRORS: Record<string, string | undefined> = {
  [OTP_INVALID_CODE]: 'strong.auth.validation.otp.invalid.code.message',
  [OTP_ATTEMPTS_EXCEEDED_CODE]: 'strong.auth.validation.otp.limit.reach.message',
};
const EXPIRED_CODE = 'strong.auth.validation.otp.expired.code.message';

interface StrongAuthenticationStateModel {
  /** Path segments of the step that asks for a code. */
  baseRoute?: string[];
  mobileNumber?: string | null;
  contextId?: string;
  contextHash?: string;
}

type Context = StateContext<StrongAuthenticationStateModel>;

const STRONG_AUTHENTICATION = new StateToken<StrongAuthenticationStateModel>('strong_authentication');
const select = selectorOf(STRONG_AUTHENTICATION);

/** Confirms an operation of another area with a code sent to the customer's mobile. That area carries out the operation itself. */
@State<StrongAuthenticationStateModel>({ name: STRONG_AUTHENTICATION, defaults: {} })
@Injectable()
export class StrongAuthenticationState {
  private readonly api = inject(StrongAuthenticationApiService);
  private readonly modals = inject(ModalService);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly withLoader = showingLoader();

  static readonly baseRoute = select(({ baseRoute }) => baseRoute);
  static readonly formatedMobileNumber = select(({ mobileNumber }) => formatPhoneNumber(mobileNumber));
  static readonly contextId = select(({ contextId }) => contextId);
  static readonly contextHash = select(({ contextHash }) => contextHash);

  /** The mobile number must not stay after the customer's logout. */
  @Action(ClearCustomerData)
  clearState({ setState }: Context) {
    setState({});
  }

  @Action(Actions.InitializeTwoFactorAuthentication)
  initialization({ patchState, dispatch }: Context, { payload }: Actions.InitializeTwoFactorAuthentication) {
    patchState(payload);
    return dispatch(new Actions.NavigateToOtpRequestPage());
  }

  /** Hides the message about the last code when a new one is requested or typed. */
  @Action([Actions.GetOtp, Actions.ValidateOtp])
  closeLastAnswer({ dispatch }: Context) {
    return dispatch(new ChangeStickyBoxHiddenProperty(true));
  }

  @Action(Actions.GetOtp)
  getOtp({ patchState, dispatch }: Context, { isReSend }: Actions.GetOtp) {
    const flow = this.flow;
    return this.withLoader(flow.send(this.api)).pipe(
      concatMap((answer) => {
        const { contextId, contextHash } = (answer instanceof HttpResponse ? answer.body! : answer).data;
        patchState({ contextId, contextHash });
        if (!isReSend) return dispatch(new Actions.NavigateToOtpConfirmationPage());
        this.tell('strong.auth.validation.otp.resend.popin');
        return of(undefined);
      }),
      catchError((error: unknown) => {
        if (error instanceof NetworkError) return of(undefined);
        if (error instanceof HttpErrorResponse && String((error.error as { code?: unknown } | null)?.code) === OTP_SENDING_REFUSED_CODE) {
          this.tell('strong.auth.validation.otp.resend.popin.ko');
          return of(undefined);
        }
        return dispatch([new ShowStickyBox({ text: flow.failure }), flow.wayOut()]);
      }),
    );
  }

  /**
   * Passes the typed code to the flow that has asked for it, and shows the loader until that flow has its answer. While it is visible, the
   * second tap of a double tap is ignored.
   */
  @Action(Actions.ValidateOtp)
  validateOtp({ getState, dispatch }: Context, { otpUserInput }: Actions.ValidateOtp) {
    if (this.store.selectSnapshot(LoaderState.isVisible)) return undefined;
    const { contextId, contextHash } = getState();
    return dispatch([new ShowLoader(), this.flow.confirm(contextId!, contextHash!, otpUserInput)]).pipe(
      finalize(() => dispatch(new HideLoader())),
    );
  }

  @Action(Actions.HandleOtpError)
  handleOTPErrors({ dispatch }: Context, { otpErrorCode }: Actions.HandleOtpError) {
    dispatch(new ShowStickyBox({ text: CODE_ERRORS[String(otpErrorCode)] ?? EXPIRED_CODE }));
    this.tracking.sendTrackEvent('strong.auth.otp.code.error');
  }

  private get flow(): Flow {
    return FLOWS.find(({ word }) => this.router.url.includes(word))!;
  }

  /** Opens a modal whose title and text have keys that begin with `texts`. */
  private tell(texts: string): void {
    void this.modals.openText({ title: `${texts}.title`, paragraphs: [`${texts}.content`] });
  }
}

/** Opens the pages on which the code is requested and typed, below the step that asks for it. */
@State({ name: 'StrongAuthenticationNavigate' })
@Injectable()
export class StrongAuthenticationNavigateState {
  private readonly store = inject(Store);

  @Action(Actions.NavigateToOtpRequestPage)
  navigateToStrongAuthenticationOtpRequestPageNavigate(context: StateContext<unknown>) {
    return this.open(context, OTP_REQUEST_ROUTE, true);
  }

  @Action(Actions.NavigateToOtpConfirmationPage)
  navigateToStrongAuthenticationOtpConfirmationPageNavigate(context: StateContext<unknown>) {
    return this.open(context, OTP_CONFIRMATION_ROUTE);
  }

  @Action(Actions.NavigateToStrongAuthenticationErrorPage)
  navigateToStrongAuthenticationOtpErrorPageNavigate(context: StateContext<unknown>) {
    return this.open(context, OTP_ERROR_ROUTE);
  }

  private open({ dispatch }: StateContext<unknown>, page: string, replaceUrl = false) {
    const baseRoute = this.store.selectSnapshot(StrongAuthenticationState.baseRoute);
    if (!baseRoute) throw new Error('no Base Route defined ....');
    return dispatch(new Navigate(['/', ...baseRoute, STRONG_AUTH_ROUTE, page], undefined, { replaceUrl }));
  }
}
