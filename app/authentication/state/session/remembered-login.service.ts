import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { firstValueFrom } from 'rxjs';
import {
  BIOMETRICS_PROPOSAL_LOGIN_COUNT,
  BIOMETRICS_SETTING_STORAGE_KEY,
  BIOMETRIC_PAGE_SHOWN_STORAGE_KEY,
  LIGHT_CUSTOMER_INFO_STORAGE_KEY,
  LOGGED_COUNT_STORAGE_KEY,
  NOTIFICATIONS_SETTING_STORAGE_KEY,
  PASSWORD_STORAGE_KEY,
  USERNAME_STORAGE_KEY,
} from 'app/core/app-constants';
import { BiometricAuthService } from 'app/core/device/biometric-auth.service';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import { SecureStorageService } from 'app/core/storage/secure-storage.service';
import { StorageService } from 'app/core/storage/storage.service';
import { getUserUniqueKey } from 'app/core/storage/user-storage-key.helper';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import type { LightCustomer } from '../light-customer';
import { BiometricPageShown } from '../user.actions';
import { UserState } from '../user.state';

const SOURCE = 'remembered-login.service';

/** What the phone stores about its customer for the next login. */
@Injectable({ providedIn: 'root' })
export class RememberedLoginService {
  private readonly biometrics = inject(BiometricAuthService);
  private readonly kept = inject(CustomerStorageService);
  private readonly secureStorage = inject(SecureStorageService);
  private readonly storage = inject(StorageService);
  private readonly store = inject(Store);
  private readonly telemetry = inject(TelemetryService);

  getCustomer(): Promise<LightCustomer | null> {
    return this.secureStorage.getObject<LightCustomer>(LIGHT_CUSTOMER_INFO_STORAGE_KEY);
  }

  /** Stores the customer whom the login page greets. */
  async keepCustomer(customer: LightCustomer | null): Promise<void> {
    if (customer) await this.secureStorage.setObject(LIGHT_CUSTOMER_INFO_STORAGE_KEY, customer).catch(() => undefined);
  }

  /** Stores the password for the biometric login. If this fails, the customer has to type the password once more. */
  async keepPassword(password: string): Promise<void> {
    await this.secureStorage.setItem(PASSWORD_STORAGE_KEY, password).catch((error: unknown) => {
      this.telemetry.trackError(SOURCE, '151', 'Error when storing the password', error);
    });
  }

  /** Whether biometrics are available and this customer hasn't activated them yet. */
  async canOfferBiometrics(): Promise<boolean> {
    const key = getUserUniqueKey(BIOMETRICS_SETTING_STORAGE_KEY, this.store);
    const isActivated = await this.storage.getObject<boolean>(key).catch(() => false);
    return !isActivated && this.biometrics.isAvailable();
  }

  /**
   * Counts the logins on a phone with biometrics. At login number `BIOMETRICS_PROPOSAL_LOGIN_COUNT`, has biometrics proposed once more,
   * unless they are activated.
   */
  async countLogin(): Promise<void> {
    if (!(await this.biometrics.isAvailable())) return;
    const count = ((await this.storage.getObject<number>(LOGGED_COUNT_STORAGE_KEY)) ?? 0) + 1;
    if (count === BIOMETRICS_PROPOSAL_LOGIN_COUNT && !this.store.selectSnapshot(UserState.biometricsActivated)) {
      await firstValueFrom(this.store.dispatch(new BiometricPageShown(false)));
    }
    await this.storage.setObject(LOGGED_COUNT_STORAGE_KEY, count);
  }

  /**
   * Deletes what the phone stores about the customer, except the data about app ratings. Call it while the states still hold the user name,
   * under which some settings are stored.
   */
  async forget(): Promise<void> {
    this.kept.forget();
    const ownKeys = [BIOMETRICS_SETTING_STORAGE_KEY, BIOMETRIC_PAGE_SHOWN_STORAGE_KEY, NOTIFICATIONS_SETTING_STORAGE_KEY].map((key) =>
      getUserUniqueKey(key, this.store),
    );
    const removals = [
      ...[LIGHT_CUSTOMER_INFO_STORAGE_KEY, USERNAME_STORAGE_KEY, PASSWORD_STORAGE_KEY].map((key) => this.secureStorage.removeItem(key)),
      ...[...ownKeys, LOGGED_COUNT_STORAGE_KEY].map((key) => this.storage.removeItem(key)),
    ];
    for (const removal of await Promise.allSettled(removals)) {
      if (removal.status === 'rejected') this.telemetry.trackError(SOURCE, '301', 'Error when forgetting the last user', removal.reason);
    }
  }
}
