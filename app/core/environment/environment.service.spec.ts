/*
 * Tests which environment file `EnvironmentService` requests, what it stores and what remains
 * after a failure. `start` builds the service with a fake device and a storage kept in a map, and
 * its `load` helper plays the server for one request. The tests then compare the service's current
 * environment with the stored name, which must change together or not at all.
 */
import { provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { vi } from 'vitest';
import { CURRENT_ENVIRONMENT_STORAGE_KEY as KEY } from 'app/core/app-constants';
import { DeviceService } from 'app/core/device/device.service';
import { StorageService } from 'app/core/storage/storage.service';
import { EnvironmentService } from './environment.service';

describe('EnvironmentService', () => {
  function start({ isApp = true, stored = '' } = {}) {
    // The default, an empty text, is no known name, so the service falls back to
    // "environment.json".
    const kept = new Map([[KEY, stored]]);
    TestBed.configureTestingModule({
      providers: [
        provideHttpClient(),
        provideHttpClientTesting(),
        { provide: DeviceService, useValue: { isApp: () => isApp, getAppInfo: async () => ({ version: '4.21.0', build: '7' }) } },
        {
          provide: StorageService,
          useValue: { getItem: async (key: string) => kept.get(key), setItem: async (key: string, text: string) => kept.set(key, text) },
        },
      ],
    });
    const http = TestBed.inject(HttpTestingController);
    const service = TestBed.inject(EnvironmentService);
    const load = async (name: string | undefined, file: string, answer: object | null) => {
      const loading = service.loadEnvironmentFromAssets(name);
      // Marks a failure as handled while the helper is still waiting; the caller still receives it
      // through the returned `loading`.
      loading.catch(() => undefined);
      // Without a name, the service reads the storage before it sends the request, so the request
      // isn't there at once.
      const request = await vi.waitFor(() => http.expectOne(`assets/environments/${file}`));
      // `null` as the answer stands for a missing file.
      if (answer) request.flush(answer);
      else request.flush('', { status: 404, statusText: 'Not found' });
      return loading;
    };
    return { service, load, stored: () => kept.get(KEY), http };
  }

  it('stores the name of the loaded environment for the next start of the app', async () => {
    const { service, load, stored } = start();
    await load(undefined, 'environment.json', { env: 'prod' });
    expect(stored()).toBe('prod');
    expect(service.environment.envInfoLabel).toBe('4.21.0 build: 7 (ENV: prod)');
  });

  it('loads the default environment on the web site, and stores nothing', async () => {
    const { load, stored } = start({ isApp: false });
    await load(undefined, 'environment.json', { env: 'prod' });
    expect(stored()).toBe('');
  });

  it('loads the stored environment, but ignores an unknown name', async () => {
    await start({ stored: 'rec' }).load(undefined, 'environment.rec.json', { env: 'rec' });
    // A second `start` can configure the test module only after the first one has been discarded.
    TestBed.resetTestingModule();
    // An unknown stored name is logged as an error; this keeps it out of the test's output.
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    await start({ stored: '../evil' }).load(undefined, 'environment.json', { env: 'prod' });
  });

  // A name that is passed in is refused, whereas an unknown stored one is ignored. The empty text
  // counts as a name, since only `undefined` means "none", and "REC" fails because case matters.
  it.each(['', 'evil', '../../evil', 'REC'])('refuses the name "%s" without requesting a file', async (name) => {
    const { service, http } = start();
    await expect(service.loadEnvironmentFromAssets(name)).rejects.toThrow();
    http.verify();
  });

  // The three failures follow the order of the steps in the service: fetching the file, building
  // the label, storing the name. The new environment becomes current only after all three.
  it.each<[string, object | null, () => unknown]>([
    ['has no file', null, () => undefined],
    [
      'cannot be labelled with the version of the app',
      { env: 'int' },
      () => vi.spyOn(TestBed.inject(DeviceService), 'getAppInfo').mockRejectedValue('?'),
    ],
    ['cannot be stored', { env: 'int' }, () => vi.spyOn(TestBed.inject(StorageService), 'setItem').mockRejectedValue('?')],
  ])('keeps the current environment if another one %s', async (_, answer, breakDown) => {
    const { service, load, stored } = start();
    await load(undefined, 'environment.json', { env: 'prod' });
    // Breaks the fake only now, because the first load must succeed to leave "prod" as the
    // environment to keep.
    breakDown();
    await expect(load('int', 'environment.int.json', answer)).rejects.toBeTruthy();
    expect(service.environment.env).toBe('prod');
    expect(stored()).toBe('prod');
  });
});
