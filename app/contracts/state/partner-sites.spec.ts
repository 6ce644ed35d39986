import { TestBed } from '@angular/core/testing';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { WindowService } from 'app/core/device/window.service';
import { testApp } from 'app/testing/test-app';
import { PartnerSitesService } from './partner-sites.service';

it('the tab for the site of funds opens at the tap, and closes when there is no access', () => {
  const tab = { close: vi.fn() };
  const open = vi.fn(() => tab);
  const { http, isLoading, message } = testApp({
    providers: [
      { provide: AuthenticationService, useValue: {} },
      { provide: WindowService, useValue: { window: { open } } },
    ],
  });
  TestBed.inject(PartnerSitesService).openFundTracking();
  expect([open.mock.calls.length, isLoading()]).toEqual([1, true]);
  http.expectOne({ method: 'GET' }).flush('', { status: 500, statusText: 'Failure' });
  expect([tab.close.mock.calls.length, message(), isLoading()]).toEqual([1, 'app.error.default.technical.message', false]);
});
