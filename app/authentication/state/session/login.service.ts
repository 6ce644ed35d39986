import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { firstValueFrom } from 'rxjs';
import { HOME_ROUTE } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { HideLoader } from 'app/core/feedback/loader.actions';
import { later } from 'app/core/platform/later';
import { PLATFORM } from 'app/core/platform/platform-port';
import { ClearCustomerData, customerDataCleared } from 'app/core/state/clear-customer-data';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { AuthenticationErrorCode } from '../../rules/authentication-codes';
import { AuthenticateUserPayload, AuthenticationServiceError } from '../authentication.actions';
import { AuthenticationService } from '../authentication.service';
import { GetEvaluationAppData } from '../user.actions';
import { leaveFor } from './identity-provider.service';
import { ProviderLoginService } from './provider-login.service';
import { RememberedLoginService } from './remembered-login.service';

const SOURCE = 'authentication.service';

/** Logs in a customer whose user name and password have been checked. Lazy-loaded, as the login page opens without it. */
@Injectable({ providedIn: 'root' })
export class LoginService {
  private readonly authentication = inject(AuthenticationService);
  private readonly device = inject(DeviceService);
  private readonly platform = inject(PLATFORM);
  private readonly providerLogin = inject(ProviderLoginService);
  private readonly remembered = inject(RememberedLoginService);
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);
  private readonly customerLeaves$ = customerDataCleared();

  async authorizeUser(login: AuthenticateUserPayload, signal: AbortSignal): Promise<void> {
    this.providerLogin.configure(login.redirection, login.username);
    this.providerLogin.keepSessionOf(login.username);
    if (this.authentication.isUserLoggedIn()) {
      this.store.dispatch([new HideLoader(), new Navigate(['/', HOME_ROUTE])]);
      return;
    }
    try {
      await this.providerLogin.loadDiscoveryDocument();
    } catch (error) {
      if (signal.aborted) return;
      this.telemetry.trackError(SOURCE, '108', 'Error loading discovery document', error);
      this.fail(AuthenticationErrorCode.ErrorLoadDiscoveryDocument, login);
      return;
    }
    if (signal.aborted) return;
    const loginUrl = await this.providerLogin.getLoginUrl();
    if (this.device.isApp()) {
      void this.logInOnPhone(loginUrl, login);
      return;
    }
    leaveFor(loginUrl);
    // Never resolves, as the page is being left. If it is still open after the login's time limit, the customer can try again.
    await new Promise(() => undefined);
  }

  private async logInOnPhone(address: string, login: AuthenticateUserPayload): Promise<void> {
    const { username, password, loginWithBiometrics } = login;
    let isGivenUp = false;
    const leaving = this.customerLeaves$.subscribe(() => (isGivenUp = true));
    try {
      const { logInHidden } = await later(() => import('./hidden-login'))();
      const tokens = await logInHidden(this.platform, address, login, this.providerLogin.loginOrigins);
      if (isGivenUp) return;
      leaving.unsubscribe();
      if (tokens === undefined) {
        this.fail(AuthenticationErrorCode.TimeoutError, login);
        return;
      }
      if (!(await this.authentication.tryLogin(loginWithBiometrics, tokens, username))) {
        this.store.dispatch(new HideLoader());
        return;
      }
      // Clears the data that an expired session has left.
      await firstValueFrom(this.store.dispatch([new ClearCustomerData(true), new GetEvaluationAppData()]));
      this.authentication.openPage();
      // Home stores the customer, too, but questions such as the one about biometrics come first, and the app may be closed there.
      void this.remembered.keepCustomer(await this.authentication.getClaimsInfo());
      await this.remembered.keepPassword(password);
    } catch (error) {
      this.telemetry.trackError(SOURCE, '152', 'Error in the hidden login', error);
      if (!isGivenUp) this.fail(AuthenticationErrorCode.OAuthTryLoginError, login);
    } finally {
      leaving.unsubscribe();
    }
  }

  /** Reads the answer to a login: the `fragment` that the phone app passes, or the one with which the web site was opened. */
  async receiveTokens(fragment?: string): Promise<void> {
    // The phone app has already done these steps.
    if (fragment === undefined) {
      try {
        this.providerLogin.configure();
        await this.providerLogin.loadDiscoveryDocument();
      } catch (error) {
        this.telemetry.trackError(SOURCE, '220', 'Error when trying to load discovery document', error);
        return;
      }
    }
    if (await this.providerLogin.receiveTokens(fragment)) this.authentication.writeLogs();
  }

  private fail(type: number, { username, loginWithBiometrics }: AuthenticateUserPayload): void {
    this.store.dispatch([new HideLoader(), new AuthenticationServiceError({ type, username, loginWithBiometrics })]);
  }
}
