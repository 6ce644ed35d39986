import { TestBed } from '@angular/core/testing';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { InactivityServiceLogoutUser } from 'app/authentication';
import { DeviceService } from 'app/core/device/device.service';
import { InactivityService } from './inactivity.service';

describe('the inactivity logout', () => {
  function start({ isApp = true, isLogged = true }) {
    const dispatch = vi.fn();
    TestBed.configureTestingModule({
      providers: [
        { provide: DeviceService, useValue: { isApp: () => isApp } },
        { provide: Store, useValue: { dispatch, selectSnapshot: () => isLogged } },
      ],
    });
    TestBed.inject(InactivityService).initTimer();
    return dispatch;
  }
  const touch = () => window.dispatchEvent(new Event('touchstart'));

  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it.each([
    ['comes once, five minutes after the last touch', {}, [[new InactivityServiceLogoutUser()]]],
    ['only shows the login page when nobody is logged in', { isLogged: false }, [[expect.any(Navigate)]]],
    ['never comes on the web site', { isApp: false }, []],
  ])('%s', (_, situation, actions) => {
    const dispatch = start(situation);
    vi.advanceTimersByTime(299_000);
    touch();
    vi.advanceTimersByTime(299_000);
    expect(dispatch).not.toHaveBeenCalled();
    vi.advanceTimersByTime(3_600_000);
    expect(dispatch.mock.calls).toEqual(actions);
  });

  it('comes with the first touch after a sleep in which the timers stood still', () => {
    const dispatch = start({});
    vi.setSystemTime(Date.now() + 3_000_000);
    touch();
    expect(dispatch.mock.calls).toEqual([[new InactivityServiceLogoutUser()]]);
  });
});
