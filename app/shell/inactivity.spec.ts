/*
 * Checks when the inactivity service logs out, with fake timers and a stubbed store whose dispatch
 * calls are the result. Each test starts the service through `start`, moves the clock or the
 * timers, and sends touches to the window.
 */
import { TestBed } from '@angular/core/testing';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { InactivityServiceLogoutUser } from 'app/authentication/state/user.actions';
import { InactivityService } from './inactivity.service';

describe('the inactivity logout', () => {
  function start(isLogged = true) {
    const dispatch = vi.fn();
    TestBed.configureTestingModule({ providers: [{ provide: Store, useValue: { dispatch, selectSnapshot: () => isLogged } }] });
    TestBed.inject(InactivityService).initTimer();
    return dispatch;
  }
  const touch = () => window.dispatchEvent(new Event('touchstart'));

  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it.each([
    ['happens once, five minutes after the last touch', true, new InactivityServiceLogoutUser()],
    ['only opens the login page if no customer is logged in', false, expect.any(Navigate)],
  ])('%s', (_, isLogged, action) => {
    const dispatch = start(isLogged);
    vi.advanceTimersByTime(299_000);
    // The touch at 299 s restarts the five minutes. At 598 s only 299 s have passed since then, so
    // nothing may be dispatched yet.
    touch();
    vi.advanceTimersByTime(299_000);
    expect(dispatch).not.toHaveBeenCalled();
    vi.advanceTimersByTime(3_600_000);
    expect(dispatch.mock.calls).toEqual([[action]]);
  });

  it('happens at the first touch after a sleep in which the timers were stopped', () => {
    const dispatch = start();
    // Moves the clock by 50 minutes without running any timer, as when a phone sleeps. Only the
    // touch can then reveal that the time has run out.
    vi.setSystemTime(Date.now() + 3_000_000);
    touch();
    expect(dispatch.mock.calls).toEqual([[new InactivityServiceLogoutUser()]]);
  });

  it('happens at the start of the page if the phone had discarded it and the time has run out', () => {
    start();
    vi.setSystemTime(Date.now() + 3_000_000);
    // Drops the first service, so that the second `start` creates a new one, as a reloaded page
    // does.
    TestBed.resetTestingModule();
    expect(start().mock.calls).toEqual([[new InactivityServiceLogoutUser()]]);
  });

  it('ignores the tap that comes too late', () => {
    start();
    const open = vi.fn();
    document.body.addEventListener('click', open);
    document.body.click();
    vi.setSystemTime(Date.now() + 3_000_000);
    touch();
    document.body.click();
    expect(open).toHaveBeenCalledTimes(1);
    // Two seconds later, clicks get through again: the count goes from 1 to 2.
    vi.setSystemTime(Date.now() + 2000);
    document.body.click();
    expect(open).toHaveBeenCalledTimes(2);
    document.body.removeEventListener('click', open);
  });
});
