/*
 * Runs the phone's biometric check and, if it succeeds, reads the stored password for the login
 * page. A `null` tells the caller to stop.
 */
import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { PASSWORD_STORAGE_KEY } from 'app/core/app-constants';
import { BiometricAuthResult, BiometricAuthService } from 'app/core/device/biometric-auth.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { translator } from 'app/core/i18n/translator';
import { SecureStorageService } from 'app/core/storage/secure-storage.service';

/** Reads the password stored on the phone, after the customer has passed the fingerprint or face check. */
@Injectable({ providedIn: 'root' })
export class BiometricLoginService {
  private readonly biometrics = inject(BiometricAuthService);
  private readonly secureStorage = inject(SecureStorageService);
  private readonly store = inject(Store);
  private readonly text = translator();

  async askForPassword(): Promise<string | null> {
    // The order of the suffixes must match the names on the left and the arguments of `verify`:
    // '.subtitle', for example, gives the text of 'login.biometric.subtitle'.
    const [title, subtitle, description, cancel] = ['', '.subtitle', '.description', '.cancel'].map((part) =>
      this.text(`login.biometric${part}`),
    );
    const result = await this.biometrics.verify(title, subtitle, description, cancel);
    // Only `ERROR` shows a message. Any other result than `SUCCESS` ends quietly with `null`, and
    // the storage is not read in either case.
    if (result === BiometricAuthResult.ERROR) this.store.dispatch(new ShowStickyBox({ text: 'login.biometric.error' }));
    return result === BiometricAuthResult.SUCCESS ? this.secureStorage.getItem(PASSWORD_STORAGE_KEY) : null;
  }
}
