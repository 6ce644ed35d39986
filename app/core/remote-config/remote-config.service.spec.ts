/*
 * Runs the service against simulated HTTP answers, on a device whose kind and version each case
 * can choose. `fetch` answers the one expected request and returns the published status. The
 * stored copy of the values survives a reset of the test module, so a second `start` acts like the
 * next launch.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute } from '@angular/router';
import { firstValueFrom } from 'rxjs';
import { DeviceService } from 'app/core/device/device.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { testApp } from 'app/testing/test-app';
import { RemoteConfigService } from './remote-config.service';

describe('RemoteConfigService', () => {
  const trackError = vi.fn();

  function start({ isApp = true, version = '4.21.0' } = {}) {
    testApp({
      environment: { env: 'pprod', remoteConfigUrl: 'https://a.example/values.json' },
      providers: [
        { provide: ActivatedRoute, useValue: {} },
        { provide: DeviceService, useValue: { isApp: () => isApp, getAppInfo: async () => ({ version }) } },
        { provide: TelemetryService, useValue: { trackError } },
      ],
    });
    const service = TestBed.inject(RemoteConfigService);
    const http = TestBed.inject(HttpTestingController);
    const fetch = async (values: object | null) => {
      const fetched = firstValueFrom(service.initRemoteConfig());
      // Marks a rejection as handled while `waitFor` is still polling; `await fetched` below
      // throws it all the same.
      fetched.catch(() => undefined);
      // The service reads its stored values before it sends the request, so `expectOne` can throw
      // at first and is tried again.
      (await vi.waitFor(() => http.expectOne('https://a.example/values.json'))).flush(values);
      await fetched;
      return service.remoteConfigValues.value;
    };
    return { service, http, fetch };
  }

  beforeEach(() => {
    localStorage.clear();
    trackError.mockClear();
  });

  const maintenance = (activated: string) => JSON.stringify({ message: 'Bientôt', activated, verisure: 'true' });

  // The list is split at commas without trimming: "prod, pprod" yields " pprod", which doesn't
  // equal the environment "pprod".
  it.each([
    ['shown in the app if its environment is listed', true, 'true', { maintenance_mobile: 'prod,pprod' }, true],
    ["not shown in the app by the web site's list", true, 'true', { maintenance_desktop: 'pprod' }, false],
    ['shown on the web site if its environment is listed', false, 'true', { maintenance_desktop: 'pprod' }, true],
    ['not shown for a listed name with a blank', false, 'true', { maintenance_desktop: 'prod, pprod' }, false],
    ['not shown while it is off', false, 'false', { maintenance_desktop: 'pprod' }, false],
  ])('maintenance is %s', async (_, isApp, activated, lists, isShown) => {
    const status = await start({ isApp }).fetch({ maintenance: maintenance(activated), ...lists });
    expect(status).toEqual({ message: 'Bientôt', activated: isShown, verisure: true });
  });

  // Null is refused before anything is stored, so no minimum version is known. In the other case,
  // parsing the missing notice fails, but the values are stored all the same, and 4.21.0 is below
  // 5.0.0.
  it.each([
    ['no values', null, false],
    ['values without a maintenance notice', { minimumVersion: '5.0.0' }, true],
  ])('publishes nothing if it gets %s, and loads the values again at the next start', async (_, values, isOutdated) => {
    const { service, fetch } = start();
    await expect(fetch(values)).rejects.toThrow();
    expect(service.remoteConfigValues.value).toEqual({ message: '', activated: false, verisure: false });
    expect(await service.isAppOutdated()).toBe(isOutdated);
    TestBed.resetTestingModule();
    // `fetch` needs a request to answer, so this passes only if the failed start left nothing that
    // counts as fresh.
    expect((await start().fetch({ maintenance: maintenance('false') })).verisure).toBe(true);
  });

  it('does not load the values again within an hour', async () => {
    await start().fetch({ maintenance: maintenance('false') });
    TestBed.resetTestingModule();
    const { service, http } = start();
    await firstValueFrom(service.initRemoteConfig());
    http.verify();
    expect(service.remoteConfigValues.value.verisure).toBe(true);
  });

  // The parts are compared as numbers: 4.9.0 is older than 4.21.0 because 9 < 21, though as text
  // "9" comes after "2". A version equal to the minimum is accepted.
  it.each([
    ['4.20.9', true, true],
    ['4.9.0', true, true],
    ['4.21.0', true, false],
    ['4.20.9', false, false],
  ])('version %s (app: %s) is outdated: %s', async (version, isApp, isOutdated) => {
    const { service, fetch } = start({ version, isApp });
    await fetch({ maintenance: maintenance('false'), minimumVersion: '4.21.0' });
    expect(await service.isAppOutdated()).toBe(isOutdated);
  });

  it('replaces unreadable stored values by new ones', async () => {
    // Not valid JSON: the service treats it as if nothing were stored, so no minimum version
    // applies.
    localStorage.setItem('orvantis.ORVANTIS_REMOTE_CONFIG', '{');
    const { service, fetch } = start();
    expect(await service.isAppOutdated()).toBe(false);
    await fetch({ maintenance: maintenance('false') });
    expect(service.remoteConfigValues.value.verisure).toBe(true);
  });
});
