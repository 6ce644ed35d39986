/*
 * Reads the customer's login data and sends changes to it. Most calls go through `oapi`, but the
 * password change uses `platform.http` and so sets its address and token, checks the network and
 * recognises failures itself. `UserInfoService` stands between the states and these calls, and
 * reduces the replies to a new mobile number or e-mail address to `true`.
 */
import { HttpErrorResponse, type HttpResponse } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable, defer, map, tap } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { NetworkService } from 'app/core/device/network.service';
import { backEnd } from 'app/core/http/back-end';
import { NetworkError } from 'app/core/http/network-error';
import { PLATFORM } from 'app/core/platform/platform-port';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { COOKIE_NAME_KEY } from '../state/session/storage-keys';
import { storedSession } from '../state/session/stored-session';
import { USER_INFO, UserInfo } from './user-info';

const UPDATECODE_ENDPOINT = '/oapi-ws/api/private/connexion/v2/code-confidentiel';
const UPDATE_MOBILE_ENDPOINT = '/oapi-ws/api/private/donnees-personnelles/v2/telephone-mobile-optin';
const UPDATE_EMAIL_ENDPOINT = '/oapi-ws/api/private/donnees-personnelles/v1/adresse-email-optin';
const REDIRECTION_ENDPOINT = '/oapi-eci-ws/private/connexion/v4/redirection';

/** Loads the customer's login data, and changes the password, mobile number and e-mail address. */
@Injectable({ providedIn: 'root' })
export class UserInfoApiService {
  private readonly network = inject(NetworkService);
  private readonly oapi = backEnd('oapiUrl');
  private readonly platform = inject(PLATFORM);
  private readonly session = inject(SessionStorageService).sessionStorage;

  /**
   * `platform.http` doesn't fail for an HTTP error status, so every status but 200 is made a failure here. So is a page, with which some
   * firewalls refuse a request.
   */
  @DemoAware('UserInfoApiService', 'updatePassword', -1)
  updatePassword(oldPassword: string, newPassword: string): Observable<unknown> {
    const send = async () => {
      // Stops before anything is sent. The error rejects the promise of `send`, which `defer`
      // passes on as an error of the observable.
      if (!(await this.network.getStatus()).connected) throw new NetworkError();
      return this.platform.http.post({
        url: this.oapi.url(UPDATECODE_ENDPOINT),
        headers: {
          Authorization: `Bearer ${storedSession.token}`,
          'Content-Type': 'application/json;charset=UTF-8',
        },
        data: { tokenName: this.session.getItem(COOKIE_NAME_KEY), nouveauCode: newPassword, ancienCode: oldPassword },
      });
    };
    // `defer` calls `send` for each subscription and not when the method is called. The token and
    // the stored token name are therefore read at that moment, and a second subscription sends the
    // request again.
    return defer(send).pipe(
      tap(({ status, data: error }) => {
        // A body whose first character after any blanks is `<` counts as a page. So a reply with
        // status 200 and the body ` <html>` fails, and its error has the status 200: a caller
        // can't take that status for a success. An object as the body passes, because `String`
        // turns it into `[object Object]`. If nothing is thrown, `tap` hands the reply on
        // unchanged.
        if (status !== 200 || /^\s*</.test(String(error))) throw new HttpErrorResponse({ status, error });
      }),
    );
  }

  @DemoAware('UserInfoApiService', 'updateMobile', -1)
  updateMobile(telephoneMobile: string, optinSms?: boolean): Observable<unknown> {
    return this.oapi.post(UPDATE_MOBILE_ENDPOINT, { telephoneMobile, optinSms });
  }

  @DemoAware('UserInfoApiService', 'updateEmail', -1)
  updateEmail(email: string, optinEmail?: boolean): Observable<unknown> {
    return this.oapi.post(UPDATE_EMAIL_ENDPOINT, { email, optinEmail });
  }

  @DemoAware('UserInfoApiService', 'getUserInfo', -1)
  getUserInfo(): Observable<HttpResponse<UserInfo>> {
    return this.oapi.respond(USER_INFO, 'GET', REDIRECTION_ENDPOINT);
  }
}

/** Called by the states; passes their calls on to `UserInfoApiService`. */
@Injectable({ providedIn: 'root' })
export class UserInfoService {
  private readonly api = inject(UserInfoApiService);

  updatePassword(oldPassword: string, newPassword: string): Observable<unknown> {
    return this.api.updatePassword(oldPassword, newPassword);
  }

  getUserInfo(): Observable<HttpResponse<UserInfo>> {
    return this.api.getUserInfo();
  }

  updateMobile(mobile: string, optin?: boolean): Observable<true> {
    // The content of the reply is dropped, so `true` means only that the request didn't fail. A
    // failure still arrives as an error, never as false.
    return this.api.updateMobile(mobile, optin).pipe(map(() => true));
  }

  updateEmail(email: string, optin?: boolean): Observable<true> {
    return this.api.updateEmail(email, optin).pipe(map(() => true));
  }
}
