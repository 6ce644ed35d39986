/*
 * Declares the messages that are dispatched to the NGXS store for login, user info and contact
 * data. NGXS finds the handlers of an action by its static `type`, so these strings must stay
 * distinct, and some differ only by the prefix in brackets. The classes hold no logic: what a
 * handler needs travels as a readonly constructor property.
 */
import type { UserInfo } from '../api/user-info';

export interface AuthenticateUserPayload {
  username: string;
  password: string;
  /** The page that the customer wanted to open: a path without its leading "/", or a whole URL. */
  redirection?: string;
  loginWithBiometrics: boolean;
}

export interface AuthenticationErrorPayload {
  /** An `AuthenticationErrorCode`, another code of the back end, or the error with which the login failed, such as a timeout. */
  type: unknown;
  username: string;
  loginWithBiometrics: boolean;
}

export class ClearAuthenticationState {
  static readonly type = '[AuthenticationService] Clear Authentication State';
}

export class AuthenticateUser {
  static readonly type = '[LoginPage] Authenticate User';

  constructor(readonly payload: AuthenticateUserPayload) {}
}

export class GetClaimsInfo {
  static readonly type = '[LoginPage] Get Claims info';
}

/**
 * Has the same payload and the same wording as AuthenticationServiceError. Only the prefix of the
 * type separates them, so a handler of one doesn't receive the other.
 */
export class AuthenticationStateError {
  static readonly type = '[AuthenticationState] Authentication error';

  constructor(readonly payload: AuthenticationErrorPayload) {}
}

export class AuthenticationServiceError {
  static readonly type = '[AuthenticationService] Authentication error';

  constructor(readonly payload: AuthenticationErrorPayload) {}
}

export class UpdatePassword {
  static readonly type = '[UpdatePasswordPage] Update Password';

  constructor(readonly payload: { oldPassword: string; newPassword: string }) {}
}

/**
 * `optin` can be left out, which is not the same as false: a handler then finds undefined.
 */
export class UpdateMobile {
  static readonly type = '[UpdateMobilePage] Update Mobile';

  constructor(readonly payload: { mobile: string; optin?: boolean }) {}
}

/**
 * The payload is a bare string here, not an object as in UpdateMobile.
 */
export class UpdateMobileSuccess {
  static readonly type = '[AuthenticationState] Update mobile success';

  constructor(readonly payload: string) {}
}

export class UpdateEmail {
  static readonly type = '[UpdateEmailPage] Update email';

  constructor(readonly payload: { email: string; optin?: boolean }) {}
}

export class UpdateEmailSuccess {
  static readonly type = '[AuthenticationState] Update email success';

  constructor(readonly payload: string) {}
}

/**
 * May be dispatched without a payload, so a handler must reckon with undefined before it reads
 * `forceUpdate`.
 */
export class GetUserInfo {
  static readonly type = '[AuthenticationGuard] GET User info';

  constructor(readonly payload?: { forceUpdate: boolean }) {}
}

export class UserInfoReceived {
  static readonly type = '[LoginDataState] User info received';

  constructor(readonly payload: { userInfo: UserInfo; xRequestId: string }) {}
}

/**
 * Carries just the fields that changed, whereas UserInfoReceived brings a complete user info with
 * its request id. A field that is absent here says nothing about its value.
 */
export class UserInfoChanged {
  static readonly type = '[LoginDataState] User info changed';

  constructor(readonly change: Partial<UserInfo>) {}
}

export class ResetUserJustLoggedOut {
  static readonly type = '[LoginPage] Set user just logged out to false';
}

/**
 * Differs from LoginPageSetBiometricPageJustShown only in the prefix of its type; a handler for
 * both must list both classes.
 */
export class BiometricPageSetJustShown {
  static readonly type = '[BiometricPage] Set biometric page just shown';

  constructor(readonly payload: { justShown: boolean }) {}
}

export class LoginPageSetBiometricPageJustShown {
  static readonly type = '[LoginPage] Set biometric page just shown';

  constructor(readonly payload: { justShown: boolean }) {}
}
