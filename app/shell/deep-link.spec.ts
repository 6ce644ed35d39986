/*
 * Runs the real link service against a fake phone, whose listener the tests call by hand, so that
 * a link passes through the service's own parser, environment check and navigation. The dialog's
 * answer is fixed for each test. `session` records the calls of `changeUser`, and the HTTP
 * controller shows whether an environment file was requested.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { DeviceService } from 'app/core/device/device.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { ModalService } from 'app/core/modals/modal.service';
import { PLATFORM } from 'app/core/platform/platform-port';
import { StorageService } from 'app/core/storage/storage.service';
import { testApp } from 'app/testing/test-app';
import { DeepLinkService } from './deep-link.service';

describe('a link into the phone app', () => {
  function start(role = 'confirm') {
    let open = (_url: string): void => undefined;
    const session: string[] = [];
    testApp({
      providers: [
        EnvironmentService,
        {
          provide: AuthenticationService,
          useValue: { changeUser: async () => session.push('ended') },
        },
        { provide: DeviceService, useValue: { isApp: () => true, getAppInfo: async () => ({ version: '1', build: '1' }) } },
        { provide: ModalService, useValue: { openText: async () => ({ role }) } },
        { provide: PLATFORM, useValue: { app: { onUrlOpen: (listener: typeof open) => (open = listener) } } },
        { provide: StorageService, useValue: { setItem: async () => undefined } },
      ],
    });
    // Makes the fake platform store the service's listener in `open`; until then, a link would do
    // nothing.
    TestBed.inject(DeepLinkService).initDeepLink();
    return { open: (url: string) => open(url), session, http: TestBed.inject(HttpTestingController), router: TestBed.inject(Router) };
  }

  // The listener returns no promise to wait for, so a timer lets the pending promise callbacks run
  // first.
  const settled = () => new Promise((resolve) => setTimeout(resolve));

  it.each([
    ['the file is there', 200, ['ended']],
    ['there is no file', 404, []],
  ])('ends the session only if the new back ends are known: %s', async (_, status, ended) => {
    const { open, session, http, router } = start();
    // Without a finished navigation, the service would wait for the first page before asking, and
    // no file would be requested.
    await router.navigateByUrl('/accueil');
    open('orvantis://setenv?env=REC');
    await settled();
    // The link says "REC", but the name is put in lower case before the file is requested. With
    // status 404, loading fails and the service returns before `changeUser`, so `session` stays
    // empty.
    http.expectOne('assets/environments/environment.rec.json').flush({ env: 'rec' }, { status, statusText: 'x' });
    await settled();
    expect(session).toEqual(ended);
  });

  it('changes nothing unless the customer confirms', async () => {
    const { open, session, http, router } = start('close');
    await router.navigateByUrl('/accueil');
    open('orvantis://setenv?env=rec');
    await settled();
    // Fails if a request is open, which proves that the answer "close" ends the process before a
    // file is loaded.
    http.verify();
    expect(session).toEqual([]);
  });

  // In the second link, "x" has no value, the later `pagePath` replaces "a", and splitting
  // "accueil=b" at "=" leaves "accueil". The third keeps its escapes, so "%2F" doesn't become a
  // separator of segments.
  it.each([
    ['goToPage?pagePath=faq/besoin-d-aide', '/faq/besoin-d-aide'],
    ['goToPage?x&pagePath=a&pagePath=accueil=b', '/accueil'],
    ['goToPage?pagePath=contrats/auto-moto/12%2F3%20A', '/contrats/auto-moto/12%2F3%20A'],
    ['goToPage?pagePath=%', '/'],
    ['goToPage?pagePath=', '/'],
    ['elsewhere?pagePath=accueil&env=rec', '/'],
    ['setenv', '/'],
    ['setenv?env=evil', '/'],
    ['setenv?env=../../evil', '/'],
  ])('%s opens %s and keeps the session', async (link, url) => {
    vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    const { open, session, http, router } = start();
    open(`orvantis://${link}`);
    await settled();
    expect(router.url).toBe(url);
    expect(session).toEqual([]);
    http.verify();
  });
});
