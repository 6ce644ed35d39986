import { Injectable, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { fromEvent, interval, merge } from 'rxjs';
import { InactivityServiceLogoutUser } from 'app/authentication/state/user.actions';
import { UserState } from 'app/authentication/state/user.state';
import { LOGIN_ROUTE } from 'app/core/app-constants';
import { INACTIVITY_TIMEOUT_MS } from 'app/core/area-constants';
import { WindowService } from 'app/core/device/window.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';

const DEADLINE_KEY = 'inactivityDeadline';
const SIGNS_OF_LIFE = ['touchstart', 'click', 'keydown', 'scroll'];
const CHECK_PERIOD_MS = 1000;
/** Within this time, the tap that wakes the phone has come. */
const LATE_TAP_MS = 1000;

/** Logs the customer out of the phone app when nobody has touched it for a while. */
@Injectable({ providedIn: 'root' })
export class InactivityService {
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  /** By the clock: one long timer would stand still while the phone sleeps. */
  private deadline = Infinity;
  private loggedOutAt = 0;
  private readonly whileOpen = takeUntilDestroyed<Event>();

  /** Once, when the phone app starts. */
  initTimer(): void {
    // iOS may discard the page while the app is in the background, and reload it later with its session storage.
    if (this.store.selectSnapshot(UserState.isLogged)) this.deadline = Number(this.session.getItem(DEADLINE_KEY) ?? Infinity);
    this.check();
    this.postpone();
    interval(CHECK_PERIOD_MS).subscribe(() => this.check());
    // Before the page hears of a tap; what scrolls within it may do so by itself.
    merge(...SIGNS_OF_LIFE.map((event) => fromEvent(this.window, event, { capture: event !== 'scroll' })))
      .pipe(this.whileOpen)
      .subscribe((event) => {
        // A touch that comes too late saves nothing, and opens nothing on the page that goes. The clock may have been put back since.
        this.check();
        if (event.type === 'click' && Math.abs(Date.now() - this.loggedOutAt) < LATE_TAP_MS) {
          event.stopImmediatePropagation();
          event.preventDefault();
        }
        this.postpone();
      });
  }

  private postpone(): void {
    this.deadline = Date.now() + INACTIVITY_TIMEOUT_MS;
    this.session.setItem(DEADLINE_KEY, String(this.deadline));
  }

  private check(): void {
    if (Date.now() < this.deadline) return;
    this.deadline = Infinity;
    this.loggedOutAt = Date.now();
    // Without a session, the login page keeps what it knows: whom it greets, and which page it leads to.
    const isLogged = this.store.selectSnapshot(UserState.isLogged);
    const showLogin = new Navigate(['/', LOGIN_ROUTE], undefined, { queryParamsHandling: 'preserve' });
    this.store.dispatch(isLogged ? new InactivityServiceLogoutUser() : showLogin);
  }
}
