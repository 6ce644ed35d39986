/*
 * Keeps the position of the switch in a local signal and writes it to the state only when the
 * customer confirms. Both ways out go through `leave`, which stores the choice first and navigates
 * afterwards.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, signal } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { HOME_ROUTE } from 'app/core/app-constants';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { BiometricPageSetJustShown } from '../../state/authentication.actions';
import { BiometricPageChangeBiometrics, BiometricPageShown } from '../../state/user.actions';
import { UserState } from '../../state/user.state';

/** Proposes the login by fingerprint or face. */
@Component({
  selector: 'ecl-biometric-page',
  imports: SCREEN_IMPORTS,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './biometric.page.scss',
  templateUrl: './biometric.page.html',
})
export class BiometricPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  /**
   * A snapshot and not a live selection: moving the switch must not change the stored setting, and
   * a cancel simply drops the local value.
   */
  protected readonly isActivated = signal(this.store.selectSnapshot(UserState.biometricsActivated));

  protected updateSwitchValue({ detail: isActivated }: CustomEvent<boolean>): void {
    this.isActivated.set(isActivated);
    this.tracking.sendTrackEvent(`biometric.switch.${isActivated}`);
    // The login page reacts to a change of the stored biometrics flag and may still be alive under
    // this page. This mark, set before `confirm` changes the flag, makes it skip its prompt once.
    if (isActivated) this.store.dispatch(new BiometricPageSetJustShown({ justShown: true }));
  }

  protected confirm(): void {
    this.leave(new BiometricPageChangeBiometrics(this.isActivated()), new BiometricPageShown(true));
  }

  protected cancel(): void {
    this.leave(new BiometricPageShown(true));
  }

  /** Opens the home page only after the choice is stored: otherwise the guard would send the customer back here. */
  private leave(...choice: object[]): void {
    // NGXS emits here after all actions of the array are handled; if one fails, there is no
    // navigation. `replaceUrl` puts the home page in place of this one in the history, so going
    // back does not return here.
    this.store.dispatch(choice).subscribe(() => this.store.dispatch(new Navigate(['/', HOME_ROUTE], undefined, { replaceUrl: true })));
  }
}
