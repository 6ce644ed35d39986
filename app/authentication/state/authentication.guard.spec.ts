/*
 * Runs the guard with real states but replaced services, and checks where each URL leads. `setUp`
 * builds the app from the login status, the platform and the two answers that the guard waits for.
 * `open` then calls the guard and returns true for entry, false for a cancelled navigation, or the
 * target as a string. `setUp` must run before `open`, and a second `setUp` within one test needs a
 * reset of the test module in between.
 */
import { HttpErrorResponse } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router, UrlTree, convertToParamMap } from '@angular/router';
import { Action, State, Store } from '@ngxs/store';
import { Observable, Subject, defer, of, throwError } from 'rxjs';
import { BiometricAuthService } from 'app/core/device/biometric-auth.service';
import { WindowService } from 'app/core/device/window.service';
import { LoaderState } from 'app/core/feedback/loader.state';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { inForm } from 'app/core/http/in-form';
import { NetworkError } from 'app/core/http/network-error';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import { WayBackService } from 'app/shell/way-back.service';
import { testApp } from 'app/testing/test-app';
import { USER_INFO } from '../api/user-info';
import { UserInfoService } from '../api/user-info-api.service';
import { GetUserInfo } from './authentication.actions';
import { AuthenticationGuard } from './authentication.guard';
import { AuthenticationService } from './authentication.service';
import { AuthenticationState } from './authentication.state';
import { LoginDataState } from './login-data.state';
import { UserState } from './user.state';

/**
 * A customer with nothing left to change or to fill in, who gets straight in. The tests override
 * single fields to bring up one page at a time.
 */
const known = {
  email: 'a@example.org',
  telephoneMobile: '0639980001',
  isCodeConfidentielExpire: false,
  isCodeConfidentielTemporaire: false,
};
/**
 * The partner test returns to the first of these sites. The host evil.example is not among them,
 * and a redirection to it ends on the home page.
 */
const environment = {
  pulsariaWebsite: 'https://wellness.example',
  orvantisWebSite: 'https://www.orvantis.example',
  orvantisCustomerAreaWebSite: 'https://www.orvantis.example/espace-client',
};

/**
 * NGXS creates the state class itself, so the answer is passed through this variable. `load` reads
 * it at each dispatch, which lets `setUp` choose it per test.
 */
let customerView: Observable<unknown>;

@State({ name: 'customer_info' })
@Injectable()
class CustomerView {
  @Action(AuthenticationGuardGetGlobalCustomerView)
  load() {
    // NGXS ties the dispatch to the returned observable: an open subject keeps the guard waiting,
    // and an error reaches whoever dispatched the action.
    return customerView;
  }
}

describe('the guard of the customer area', () => {
  let store: Store;
  const replace = vi.fn();
  const logOut = vi.fn();

  // The defaults describe a logged-in customer in the browser, whose data are complete and whose
  // customer view loads.
  function setUp({ isLogged = true, isApp = false, userInfo = of<unknown>(known), customer = of<unknown>(undefined) }) {
    customerView = customer;
    testApp({
      states: [AuthenticationState, CustomerView, LoginDataState, UserState],
      isApp: () => isApp,
      environment,
      providers: [
        {
          provide: AuthenticationService,
          useValue: { isUserLoggedIn: () => isLogged, logOut, getNextPage: AuthenticationService.prototype.getNextPage },
        },
        { provide: BiometricAuthService, useValue: { isAvailable: async () => true } },
        { provide: UserInfoService, useValue: { getUserInfo: () => userInfo } },
        { provide: WayBackService, useValue: {} },
        { provide: WindowService, useValue: { window: { location: { replace } } } },
      ],
    });
    // Must follow `testApp`: injecting earlier would fix the test module before it is configured.
    store = TestBed.inject(Store);
  }

  async function open(url: string): Promise<unknown> {
    // The guard gets the parameters apart from the URL, so both are made from the same string. The
    // base address only makes a relative URL parseable. Parsing decodes once:
    // contrats%2Fauto%2F12%252FA becomes contrats/auto/12%2FA.
    const queryParamMap = convertToParamMap(Object.fromEntries(new URL(url, 'https://area.example').searchParams));
    const answer = await TestBed.inject(AuthenticationGuard).canActivateChild({ queryParamMap } as never, { url } as never);
    // Serialised, so that the tables can compare plain strings; booleans pass through unchanged.
    return answer instanceof UrlTree ? TestBed.inject(Router).serializeUrl(answer) : answer;
  }

  // Loads all states before the tests: on a busy machine, this can take longer than a test's time limit.
  beforeAll(() => import('app/customer-states'), 60_000);

  beforeEach(() => {
    vi.clearAllMocks();
    // Otherwise a wanted page kept by one test could change the target in the next.
    sessionStorage.clear();
    vi.spyOn(console, 'log').mockImplementation(() => undefined);
  });

  // In the second row the "%2F" inside the path becomes "%252F", so decoding the parameter once
  // gives back the original path. The query string travels along in the same parameter.
  it.each([
    ['/connexion', true],
    ['/contrats/auto/12%2FA?onglet=a', '/connexion?redirection=contrats%2Fauto%2F12%252FA%3Fonglet%3Da'],
  ])('opens the login page for %s without a session, and keeps the wanted page', async (url, target) => {
    setUp({ isLogged: false });
    expect(await open(url)).toBe(target);
  });

  // The rows also fix the priorities: a temporary password comes before a missing email, and a
  // missing mobile number before a missing email. A blank email counts as missing. A collection
  // page that is already open isn't redirected to itself, and the page about one-time codes
  // interrupts home but not /contrats.
  it.each<[string, object, string | true]>([
    ['/contrats', {}, true],
    ['/contrats', { isCodeConfidentielTemporaire: true, email: null }, '/connexion/changement-code'],
    ['/contrats', { email: ' ' }, '/connexion/collecte-email'],
    ['/contrats', { email: null, telephoneMobile: '' }, '/connexion/collecte-mobile'],
    ['/connexion/collecte-mobile', { email: null, telephoneMobile: '' }, true],
    ['/accueil', { ecranOnboardingAAfficher: 'ON_BOARDING_MFA_SANS_TEL' }, '/connexion/securisation'],
    ['/contrats', { ecranOnboardingAAfficher: 'ON_BOARDING_MFA_SANS_TEL' }, true],
    ['/connexion', {}, '/accueil'],
    ['/connexion?redirection=contrats%2Fauto%2F12%252FA', {}, '/contrats/auto/12%2FA'],
    ['/connexion?redirection=https%3A%2F%2Fevil.example', {}, '/accueil'],
  ])('sends a logged-in customer who opens %s with the data %j to %s', async (url, userInfo, target) => {
    setUp({ userInfo: of(inForm(USER_INFO)({ ...known, ...userInfo })) });
    expect(await open(url)).toBe(target);
  });

  it.each(['userInfo', 'customer'])('shows the loader while it waits for the %s', async (call) => {
    const answer = new Subject<unknown>();
    // The name from the table is also the name of an option of `setUp`, so the one test covers
    // both waits.
    setUp({ [call]: answer });
    const opened = open('/contrats');
    // `open` is deliberately not awaited yet, as it can't finish before the subject answers.
    await vi.waitFor(() => expect(store.selectSnapshot(LoaderState.isVisible)).toBe(true));
    answer.next(known);
    answer.complete();
    expect(await opened).toBe(true);
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
  });

  // A network error adds no message here, while another failure shows the technical one. The
  // customer gets in either way.
  it.each([
    [new NetworkError(), undefined],
    [new Error('500'), 'app.error.default.technical.message'],
  ])('lets a customer in when their data cannot be loaded, with one message at most: %s', async (error, text) => {
    setUp({ userInfo: throwError(() => error) });
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    expect(await open('/accueil')).toBe(true);
    expect(store.selectSnapshot(StickyBoxState.shown)?.message.text).toBe(text);
  });

  // The expired password alone would lead to the password change, so this fixes the order of the
  // two pages.
  it('proposes biometrics first in the phone app, even before an expired password is changed', async () => {
    setUp({ isApp: true, userInfo: of({ ...known, isCodeConfidentielExpire: true }) });
    expect(await open('/accueil')).toBe('/connexion/connexion-biometrique');
  });

  // The page wanted at first survives both collection pages and is then used once: the last
  // opening of home simply returns true. If the customer logs out in between, the guard drops it,
  // and home opens at once.
  it.each([
    ['stays', '/contrats?onglet=a'],
    ['logs out', true],
  ])('after the data collection pages, opening home leads a customer who %s to %s', async (then, target) => {
    let missing: object = { email: null, telephoneMobile: '' };
    // `defer` reads `missing` at each subscription, so a later load sees what `complete` has set.
    setUp({ userInfo: defer(() => of({ ...known, ...missing })) });
    const complete = (stillMissing: object) => {
      missing = stillMissing;
      store.dispatch(new GetUserInfo({ forceUpdate: true }));
    };
    expect(await open('/contrats?onglet=a')).toBe('/connexion/collecte-mobile');
    complete({ email: null });
    expect(await open('/accueil')).toBe('/connexion/collecte-email');
    if (then === 'logs out') {
      // Applies to one call only; after it, the customer counts as logged in again.
      vi.spyOn(TestBed.inject(AuthenticationService), 'isUserLoggedIn').mockReturnValueOnce(false);
      expect(await open('/connexion')).toBe(true);
    }
    complete({});
    expect(await open('/accueil')).toBe(target);
    expect(await open('/accueil')).toBe(true);
  });

  it('sends a customer back to the partner site that asked for the login', async () => {
    setUp({});
    // False cancels the router's navigation, because the browser leaves through `location.replace`
    // instead.
    expect(await open('/connexion?redirection=https%3A%2F%2Fwellness.example%2Ffr')).toBe(false);
    expect(replace).toHaveBeenCalledWith('https://wellness.example/fr?source=kvo');
  });

  it('logs out a customer who has no contract left, or whose contracts cannot be loaded', async () => {
    // The body of the answer ends up in `error`, so the code sits where `businessCodeOf` looks for
    // it.
    const refusal = new HttpErrorResponse({ status: 403, error: { erreurMetier: { code: 'no_contracts' } } });
    setUp({ userInfo: throwError(() => refusal) });
    expect(await open('/contrats')).toBe(false);
    expect(logOut).toHaveBeenCalledTimes(1);
    expect(store.selectSnapshot(StickyBoxState.message).text).toBe('authentication-guard.redirection.error.noContract');
    // A test module can't be configured again once something was injected from it. The `logOut`
    // mock outlives the reset, which is why the second count is 2.
    TestBed.resetTestingModule();
    setUp({ customer: throwError(() => new Error()) });
    expect(await open('/contrats')).toBe(false);
    expect(logOut).toHaveBeenCalledTimes(2);
  });
});
