/*
 * Sends requests through Angular's `HttpClient` with the real `AuthTokenInterceptor` and a
 * simulated back end. The helper `get` sets up the module, sends one request and returns it as it
 * arrived after the interceptor. The first table checks which URLs receive the token and the key,
 * the second what a refused request does to the page. Login state and current page are plain
 * values that each case can choose.
 */
import { HTTP_INTERCEPTORS, HttpClient, provideHttpClient, withInterceptorsFromDi } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { AuthenticationService } from 'app/authentication/state/authentication.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { AuthTokenInterceptor } from './auth-token.interceptor';

const environment = {
  oapiUrl: 'https://oapi.example',
  orboxUrl: 'https://box.example',
  vunaUrl: 'https://vuna.example',
  apigeeUrl: 'https://apigee.example',
  apigeeApiKey: 'key',
};

const dispatch = vi.fn();

/**
 * Can be called once per test, as the testing module can't be configured again after something was
 * injected from it.
 */
function get(url: string, { isUserLoggedIn = true, page = '/accueil' } = {}) {
  TestBed.configureTestingModule({
    providers: [
      provideHttpClient(withInterceptorsFromDi()),
      provideHttpClientTesting(),
      { provide: HTTP_INTERCEPTORS, useClass: AuthTokenInterceptor, multi: true },
      { provide: AuthenticationService, useValue: { getToken: () => 'token', isUserLoggedIn: () => isUserLoggedIn } },
      { provide: EnvironmentService, useValue: { environment } },
      { provide: Router, useValue: { url: page } },
      { provide: Store, useValue: { dispatch } },
    ],
  });
  // The request is sent only on subscription. The empty error handler keeps the refused answers of
  // the second table from surfacing as unhandled errors.
  TestBed.inject(HttpClient)
    .get(url)
    .subscribe({ error: () => undefined });
  return TestBed.inject(HttpTestingController).expectOne(url);
}

// The fourth URL is below `oapiUrl` but belongs to the paths that go without a token. The fifth
// merely begins with the same characters as `oapiUrl`, and fails for lack of a slash after it.
it.each([
  ['https://oapi.example/oapi-eci-ws/api/user/me', 'Bearer token', null],
  ['https://box.example/documents', 'Bearer token', null],
  ['https://apigee.example/vunret/api', 'Bearer token', 'key'],
  ['https://oapi.example/oapi-ws/api/public/connexion/v1/jeton-acces', null, null],
  ['https://oapi.example.evil.example/api', null, null],
  ['https://calendar.example/jours-feries', null, null],
  ['assets/i18n/fr.json', null, null],
])('%s gets the token %s and the key %s', (url, authorization, key) => {
  const { headers, cache } = get(url).request;
  expect([headers.get('Authorization'), headers.get('apikey')]).toEqual([authorization, key]);
  // The browser must not store customers' data.
  expect(cache === 'no-store').toBe(!!authorization);
});

it.each([
  ['whose session has expired logs in and returns to the page', 401, false, '/sante/etape-1', [{ redirection: 'sante/etape-1' }]],
  ['with a valid session stays on the page', 401, true, '/accueil', []],
  ['whose request fails for another reason stays on the page', 403, false, '/accueil', []],
  ['who is already logging in stays on the login page', 401, false, '/connexion?redirection=accueil', []],
])('a customer %s', (_, status, isUserLoggedIn, page, wanted) => {
  // The mock is shared by all cases, so the navigation of an earlier row would otherwise count in
  // the next.
  dispatch.mockClear();
  get('https://oapi.example/api', { isUserLoggedIn, page }).flush(null, { status, statusText: '' });
  // `flush` delivers the answer synchronously, so a navigation has been dispatched by now. An
  // empty list means that there was none.
  expect(dispatch.mock.calls.map(([{ queryParams }]) => queryParams as object)).toEqual(wanted);
});
