/*
 * Runs the handler in a small router in which just the pages "faq" and "connexion" can be opened,
 * while other paths fail to load. Each case visits its addresses in order, then compares the final
 * URL and checks that the message box isn't hidden.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router, provideRouter, withNavigationErrorHandler, withRouterConfig } from '@angular/router';
import { Store, provideStore } from '@ngxs/store';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { afterFailedNavigation } from './failed-navigation';

@Component({ template: '' })
class Page {}

/**
 * This error has no `code`, unlike the router's own for a URL without a route, so the handler can
 * tell them apart.
 */
const missing = () => Promise.reject(new Error('The code is missing'));

describe('a page that cannot be opened', () => {
  it.each([
    ['leaves the customer on the previous page', ['/faq', '/contrats'], '/faq'],
    ['is replaced by the login page at the start', ['/contrats'], '/connexion'],
    ['is replaced by the login page if no route has its URL', ['/faq', '/(x:y)'], '/connexion'],
    ['is not tried again and again if it is the home page', ['/accueil'], '/'],
  ])('%s', async (_, addresses, shown) => {
    // Here the login page redirects home, as for a logged-in customer: "/accueil" fails, the
    // handler opens "/connexion", and this leads to "/accueil" again. The second failure is
    // recognized by the navigation's `info` and ends the loop.
    const isLoggedIn = addresses[0] === '/accueil';
    TestBed.configureTestingModule({
      providers: [
        provideRouter(
          [
            { path: 'faq', component: Page },
            isLoggedIn ? { path: 'connexion', redirectTo: 'accueil' } : { path: 'connexion', component: Page },
            { path: '**', loadComponent: missing },
          ],
          withNavigationErrorHandler(afterFailedNavigation),
          withRouterConfig({ resolveNavigationPromiseOnError: true }),
        ),
        provideStore([StickyBoxState]),
        { provide: TelemetryService, useValue: { trackError: vi.fn() } },
      ],
    });
    const router = TestBed.inject(Router);
    // A failed navigation resolves instead of rejecting because of
    // `resolveNavigationPromiseOnError`; otherwise, the first failure would end the test.
    for (const address of addresses) await router.navigateByUrl(address);
    expect(router.url).toBe(shown);
    expect(TestBed.inject(Store).selectSnapshot(StickyBoxState.isHidden)).toBe(false);
  });
});
