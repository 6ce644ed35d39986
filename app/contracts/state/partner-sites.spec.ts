/*
 * Checks what becomes of the tab that is opened before the access data for the funds site is
 * loaded. A fake window returns a plain object as the tab, and each test answers the pending
 * request, once with a failure and once with access data.
 */
import { TestBed } from '@angular/core/testing';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { WindowService } from 'app/core/device/window.service';
import { testApp } from 'app/testing/test-app';
import { PartnerSitesService } from './partner-sites.service';

describe('the tab for the site of funds', () => {
  const open = () => {
    // The opener starts as a real window, so that finding null later proves that the service has
    // cut the link.
    const tab = { opener: window as Window | null, close: vi.fn() };
    const app = testApp({
      providers: [
        { provide: AuthenticationService, useValue: {} },
        { provide: WindowService, useValue: { window: { open: () => tab } } },
      ],
    });
    TestBed.inject(PartnerSitesService).openFundTracking();
    expect(app.isLoading()).toBe(true);
    return { ...app, tab, request: app.http.expectOne({ method: 'GET' }) };
  };

  it('closes if there is no access', () => {
    const { tab, request, message, isLoading } = open();
    request.flush('', { status: 500, statusText: 'Failure' });
    expect([tab.close.mock.calls.length, message(), isLoading()]).toEqual([1, 'app.error.default.technical.message', false]);
  });

  it('gets the access data in the order that the site expects, and cannot access the page that opened it', () => {
    // Replaces the browser's submission and reads the fields from the form itself. `String` turns
    // each pair into "name,value".
    const submit = vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(function (this: HTMLFormElement) {
      expect([...new FormData(this).entries()].map(String)).toEqual([
        'appelant,espClient',
        'jetonId,J1',
        'transitionId,T1',
        'appliIvo,SuiviDesFonds',
        'siteCode,cnx',
        'donneesXML,',
      ]);
    });
    const { tab, request } = open();
    request.flush({ urlIvo: 'https://funds.example', jetonId: 'J1', transactionId: 'T1' });
    // The count matters too: if the form were never submitted, the check of its fields wouldn't
    // run at all.
    expect([submit.mock.calls.length, tab.opener, tab.close.mock.calls.length]).toEqual([1, null, 0]);
  });
});
