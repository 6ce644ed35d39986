import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { fromEvent, merge, startWith, switchMap, timer } from 'rxjs';
import { InactivityServiceLogoutUser } from 'app/authentication';
import { INACTIVITY_TIMEOUT_MS } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';

const SIGNS_OF_LIFE = ['touchstart', 'click', 'keydown', 'scroll'];

/** Logs the customer out of the phone app when nobody has touched it for a while. */
@Injectable({ providedIn: 'root' })
export class InactivityService {
  private readonly device = inject(DeviceService);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  /** Once, when the app starts. */
  initTimer(): void {
    if (!this.device.isApp()) return;
    merge(...SIGNS_OF_LIFE.map((event) => fromEvent(this.window, event)))
      .pipe(
        startWith(undefined),
        switchMap(() => timer(INACTIVITY_TIMEOUT_MS)),
      )
      .subscribe(() => this.store.dispatch(new InactivityServiceLogoutUser()));
  }
}
