import { Injectable, inject } from '@angular/core';
import { PLATFORM } from 'app/core/platform/platform-port';

export const BiometricAuthResult = { SUCCESS: 0, ERROR: 1, CANCEL: 2 } as const;
export type BiometricAuthResult = (typeof BiometricAuthResult)[keyof typeof BiometricAuthResult];

const RESULTS = { success: BiometricAuthResult.SUCCESS, error: BiometricAuthResult.ERROR, cancel: BiometricAuthResult.CANCEL };

/** Shows the phone's fingerprint or face prompt. */
@Injectable({ providedIn: 'root' })
export class BiometricAuthService {
  private readonly biometrics = inject(PLATFORM).biometrics;

  isAvailable(): Promise<boolean> {
    return this.biometrics.check().then(
      () => true,
      () => false,
    );
  }

  /** Shows the prompt, without the phone's PIN as an alternative. Never fails: an error is one of the results. */
  verify(title: string, subtitle: string, description: string, cancel: string): Promise<BiometricAuthResult> {
    return this.biometrics.verify({ title, subtitle, description, cancel }).then(
      (result) => RESULTS[result],
      () => BiometricAuthResult.ERROR,
    );
  }
}
