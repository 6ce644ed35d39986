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
/** A click this soon after a logout belongs to the tap that has woken the phone. */
const LATE_TAP_MS = 1000;

/** Logs the customer out of the phone app after a time without activity. */
@Injectable({ providedIn: 'root' })
export class InactivityService {
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  /** Time of the automatic logout. It is compared with the clock every second, as one long timer would stop while the phone sleeps. */
  private deadline = Infinity;
  private loggedOutAt = 0;
  private readonly whileOpen = takeUntilDestroyed<Event>();

  /** Called once when the phone app starts. */
  initTimer(): void {
    // Restores the deadline: iOS may discard the page while the app is in the background, and later reload it with its session storage.
    if (this.store.selectSnapshot(UserState.isLogged)) this.deadline = Number(this.session.getItem(DEADLINE_KEY) ?? Infinity);
    this.check();
    this.postpone();
    interval(CHECK_PERIOD_MS).subscribe(() => this.check());
    // The listeners receive the events before the page does. Only scrolling of the window itself counts, as parts of the page may scroll by
    // themselves.
    merge(...SIGNS_OF_LIFE.map((event) => fromEvent(this.window, event, { capture: event !== 'scroll' })))
      .pipe(this.whileOpen)
      .subscribe((event) => {
        // An event after the deadline comes too late to prevent the logout. A click just after the logout is blocked, as it could open
        // something on the page that is being left. The difference is absolute, as the clock may have been set back.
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
    // Without a session, nothing is cleared: the login page keeps the customer whom it greets and the page to which it leads.
    const isLogged = this.store.selectSnapshot(UserState.isLogged);
    const showLogin = new Navigate(['/', LOGIN_ROUTE], undefined, { queryParamsHandling: 'preserve' });
    this.store.dispatch(isLogged ? new InactivityServiceLogoutUser() : showLogin);
  }
}
