/*
 * Runs the marketing service against a fake plugin and records what reaches the telemetry, the
 * plugin and `window.open`. The mocks are shared by all tests, so each test begins with `start`,
 * which resets them and builds a new service for the chosen platform. A test that needs a failing
 * operation sets it up after that call.
 */
import { TestBed } from '@angular/core/testing';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { OpenedNotification, PLATFORM } from 'app/core/platform/platform-port';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { MarketingCloudService } from './marketing-cloud.service';

describe('MarketingCloudService', () => {
  const telemetry = { trackError: vi.fn(), trackInfo: vi.fn() };
  const open = vi.fn();
  const failure = new Error('refused');
  const plugin = {
    setContactKey: vi.fn(),
    enablePush: vi.fn(),
    setAttribute: vi.fn(),
    track: vi.fn(),
    addListener: vi.fn(),
    removeAllListeners: vi.fn(),
  };

  function start({ isApp = true, isAndroid = true } = {}): MarketingCloudService {
    vi.clearAllMocks();
    // Clearing the mocks forgets their calls but not their results, so this also replaces a
    // rejection that an earlier test has set. The service chains on the results, so they must be
    // promises.
    Object.values(plugin).forEach((operation) => operation.mockResolvedValue(undefined));
    TestBed.configureTestingModule({
      providers: [
        { provide: PLATFORM, useValue: { marketingCloud: plugin } },
        { provide: DeviceService, useValue: { isApp: () => isApp, isAndroid: () => isAndroid } },
        { provide: TelemetryService, useValue: telemetry },
        { provide: WindowService, useValue: { window: { open } } },
      ],
    });
    return TestBed.inject(MarketingCloudService);
  }

  it("does not enable notifications if the customer's key is refused", async () => {
    const service = start();
    plugin.setContactKey.mockRejectedValue(failure);
    await expect(service.enrollUser('K1')).rejects.toBe(failure);
    expect(plugin.enablePush).not.toHaveBeenCalled();
    // The failure is recorded once, with the key as its context, and then thrown again, which ends
    // the enrolment before `enablePush`.
    expect(telemetry.trackError).toHaveBeenCalledExactlyOnceWith(
      expect.anything(),
      '17',
      expect.stringContaining('setContactKey'),
      failure,
      {
        contactKeyMCC: 'K1',
      },
    );
  });

  it('ignores the failure of an attribute or an event, and sends no events from the web site', async () => {
    const service = start();
    plugin.setAttribute.mockRejectedValue(failure);
    plugin.track.mockRejectedValue(failure);
    await service.setAttribute('ID_RCE', '1');
    service.trackEvent('Vu_Home_Connecte');
    // One error, though two operations fail: `trackEvent` swallows its failure without recording
    // it. The wait is needed because `setAttribute` returns before the plugin has answered.
    await vi.waitFor(() => expect(telemetry.trackError).toHaveBeenCalledTimes(1));
    // The test bed can't be configured again once it has created a service. The second `start`
    // also clears the earlier call of `track`, so the last check concerns the web site alone.
    TestBed.resetTestingModule();
    start({ isApp: false }).trackEvent('Vu_Home_Connecte');
    expect(plugin.track).not.toHaveBeenCalled();
  });

  it.each<[OpenedNotification, boolean, number]>([
    [{ values: { url: 'https://a.example' } }, true, 1],
    [{ values: { url: 'https://a.example' } }, false, 0],
    [{ values: { url: 'orvantis://goToPage?pagePath=accueil' } }, true, 1],
    [{ values: { url: 'javascript:alert(1)' } }, true, 0],
    [{ values: { url: '\u0001java\nscript:alert(1)' } }, true, 0],
    [{}, true, 0],
  ])('for the opened notification %o (Android: %s), opens %s page(s)', async (notification, isAndroid, pages) => {
    start({ isAndroid }).setOnNotificationOpenedListener();
    // The listener is added only after the promise of `removeAllListeners` has resolved.
    await vi.waitFor(() => expect(plugin.addListener).toHaveBeenCalled());
    // The second argument of `addListener` is the service's callback, called here as the plugin
    // would do it.
    plugin.addListener.mock.lastCall![1](notification);
    expect(open).toHaveBeenCalledTimes(pages);
  });
});
