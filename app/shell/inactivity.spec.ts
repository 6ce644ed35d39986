import { TestBed } from '@angular/core/testing';
import { Store } from '@ngxs/store';
import { InactivityServiceLogoutUser } from 'app/authentication';
import { DeviceService } from 'app/core/device/device.service';
import { InactivityService } from './inactivity.service';

describe('the inactivity logout', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it.each([
    ['comes once, five minutes after the last touch', true, [[new InactivityServiceLogoutUser()]]],
    ['never comes on the web site', false, []],
  ])('%s', (_, isApp, logouts) => {
    const dispatch = vi.fn();
    TestBed.configureTestingModule({
      providers: [
        { provide: DeviceService, useValue: { isApp: () => isApp } },
        { provide: Store, useValue: { dispatch } },
      ],
    });
    TestBed.inject(InactivityService).initTimer();
    vi.advanceTimersByTime(299_000);
    window.dispatchEvent(new Event('touchstart'));
    vi.advanceTimersByTime(299_000);
    expect(dispatch).not.toHaveBeenCalled();
    vi.advanceTimersByTime(3_600_000);
    expect(dispatch.mock.calls).toEqual(logouts);
  });
});
