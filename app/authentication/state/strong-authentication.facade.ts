/*
 * Lets pages read the state of the confirmation as streams and act on it through methods that
 * dispatch actions. The initialization has to come first, as it stores the route below which the
 * later pages open. The methods return nothing: their outcome shows in the streams, the navigation
 * and the messages.
 */
import { Injectable, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { AuthenticationState } from './authentication.state';
import * as Actions from './strong-authentication.actions';
import { StrongAuthenticationState } from './strong-authentication.state';

/** The confirmation by one-time code, for its pages and for the flows that need one. */
@Injectable({ providedIn: 'root' })
export class StrongAuthenticationFacadeService {
  private readonly store = inject(Store);

  readonly baseRoute$ = this.store.select(StrongAuthenticationState.baseRoute);
  readonly mobileNumber$ = this.store.select(StrongAuthenticationState.formatedMobileNumber);
  readonly contextId$ = this.store.select(StrongAuthenticationState.contextId);
  readonly contextHash$ = this.store.select(StrongAuthenticationState.contextHash);

  /** `route`: the step of the calling flow that needs a code. */
  twoFactorAuthenticationComponentInitialization(route: ActivatedRoute): void {
    // Joins the segments of all routes from the root down to this one. Routes with the segments
    // [a], [] and [b, c] give [a, b, c].
    const baseRoute = route.snapshot.pathFromRoot.flatMap(({ url }) => url.map(({ path }) => path));
    // Undefined if no user information is held yet; the flow starts all the same.
    const mobileNumber = this.store.selectSnapshot(AuthenticationState.userInfo)?.telephoneMobile;
    this.store.dispatch(new Actions.InitializeTwoFactorAuthentication({ mobileNumber, baseRoute }));
  }

  twoFactorAuthenticationGetOtp(isReSend: boolean): void {
    this.store.dispatch(new Actions.GetOtp(isReSend));
  }

  otpConfirmationPageValidateOtp(code: string): void {
    this.store.dispatch(new Actions.ValidateOtp(code));
  }
}
