/*
 * Runs the login states and their service in a real store and replaces only the edges: the
 * identity provider, the platform port and the HTTP back end. The tests dispatch actions as pages
 * do, answer the resulting requests by hand, and check the message on screen, the stored user
 * information or the calls that reached a stub. A password change is answered through the
 * platform's `http.post`, the other requests through `HttpTestingController`. The stubs live as
 * long as the suite, while store and controller are new for each test.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { EnvironmentInjector, Injectable, createEnvironmentInjector } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Action, State, StateContext, Store, provideStates } from '@ngxs/store';
import { ANSWER_TIMEOUT_MS, LOGIN_TIMEOUT_MS } from 'app/core/app-constants';
import { DEMO_USERNAME } from 'app/core/demo/demo-username';
import { LoaderState } from 'app/core/feedback/loader.state';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { PLATFORM } from 'app/core/platform/platform-port';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import type { UserInfo } from '../api/user-info';
import { AuthenticateUser, GetUserInfo, UpdateEmail, UpdatePassword } from './authentication.actions';
import { AuthenticationState } from './authentication.state';
import { AfterLogoutService } from './session/after-logout.service';
import { LoginDataState } from './login-data.state';
import { IdentityProviderService } from './session/identity-provider.service';
import { ProviderLoginService } from './session/provider-login.service';
import { AppSideMenuLogoutUser, ChangeUser, InactivityServiceLogoutUser } from './user.actions';
import { UserState } from './user.state';

/**
 * `expectOne` compares the full address and fails unless exactly one request is open for it, so
 * each use also proves that nothing was sent twice.
 */
const ACCESS = 'https://oapi/oapi-ws/api/public/connexion/v1/jeton-acces';
const FAILURES = 'https://oapi/oapi-ws/api/public/connexion/v1/logs-connexion-en-echec';
const USER_INFO = 'https://oapi/oapi-eci-ws/private/connexion/v4/redirection';

/**
 * Has an e-mail address and no password to replace, so `getNextPage` returns "" for it and no page
 * comes before home. Tests that need another case spread it and change one flag.
 */
const userInfo: UserInfo = {
  prenom: 'Claire',
  nom: 'Martin',
  email: 'claire@example.org',
  telephoneMobile: '0639980001',
  isCodeConfidentielExpire: false,
  isCodeConfidentielTemporaire: false,
  reseau: 'AGENT',
  statutGestion: 'DIRECTE',
};

/** Stands for a lazy-loaded state of an area. */
@State<string[]>({ name: 'pets', defaults: [] })
@Injectable()
class PetsState {
  /**
   * Listens to the same action as the permanent states. It is registered only after the store has
   * started, so it shows whether the clearing also reaches states that arrive later.
   */
  @Action(ClearCustomerData)
  clear({ setState }: StateContext<string[]>) {
    setState([]);
  }
}

describe('authentication', () => {
  let store: Store;
  let http: HttpTestingController;
  let isApp = false;
  // By default the discovery document arrives at once, so a login on the web runs through to
  // `getLoginUrl`. A test that needs a slow provider replaces a single answer.
  const providerLogin = {
    configure: vi.fn(),
    loadDiscoveryDocument: vi.fn(async () => undefined),
    keepSessionOf: vi.fn(),
    getLoginUrl: vi.fn(async () => 'https://id/login'),
  };
  // `logOut` resolves to whether the page is being left, false by default. `giveUpSession` must
  // exist because `isUserLoggedIn` calls it whenever it finds no valid session.
  const identityProvider = {
    logOut: vi.fn(async () => false),
    forgetSession: vi.fn(),
    giveUpSession: vi.fn(),
  };
  const platform = {
    biometrics: { check: async () => undefined },
    http: { post: vi.fn() },
    network: { status: vi.fn(async () => ({ connected: true })) },
    preferences: { get: async () => null, set: vi.fn(async () => undefined), remove: vi.fn(async (_key: string) => undefined) },
    secureStore: { get: async () => '', set: vi.fn(async () => undefined) },
    inAppBrowser: { openHidden: async () => ({ close: async () => undefined }) },
  };

  const message = () => store.selectSnapshot(StickyBoxState.message).text;
  // The default name is in lower case so that the failure log can show the conversion to upper
  // case. The store runs an action without a subscriber, so callers may ignore the result.
  const logIn = (username = 'ab12', loginWithBiometrics = false) =>
    store.dispatch(new AuthenticateUser({ username, password: 'secret', loginWithBiometrics }));

  beforeEach(() => {
    isApp = false;
    // Empties the recorded calls but keeps implementations: an answer set with `mockReturnValue`
    // stays in force for later tests, so a test that depends on `http.post` has to set its own.
    vi.clearAllMocks();
    sessionStorage.clear();
    localStorage.clear();
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    vi.spyOn(console, 'log').mockImplementation(() => undefined);
    testApp({
      states: [AuthenticationState, CustomerInfoState, LoginDataState, UserState],
      // Passed as a function that reads the variable at each call, so a test can still switch to
      // the phone app after this setup.
      isApp: () => isApp,
      providers: [
        { provide: IdentityProviderService, useValue: identityProvider },
        { provide: ProviderLoginService, useValue: providerLogin },
        { provide: PLATFORM, useValue: platform },
      ],
    });
    store = TestBed.inject(Store);
    http = TestBed.inject(HttpTestingController);
    // Every test starts with an old message on screen. A check for a new text, or for no message,
    // therefore can't pass merely because nothing was ever shown.
    store.dispatch(new ShowStickyBox({ text: 'the answer to the last attempt' }));
  });

  afterEach(() => {
    // Holds for every scenario, including failed, cancelled and timed-out ones: a loader left
    // visible would block the customer.
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
    vi.useRealTimers();
  });

  // The code arrives as text and is turned into a number: "1009" becomes 1009 and gives the same
  // message as "2". A number without a message of its own, such as 500, and a missing code both
  // end as the unknown error.
  it.each([
    ['1', 'AccountSuspended', 'login.error.accountSuspended'],
    ['2', 'WrongPassword', 'login.error.wrongPassword'],
    ['1009', 'WrongPassword', 'login.error.wrongPassword'],
    ['500', 'UnknownError', 'login.error.unknownError'],
    [undefined, 'UnknownError', 'login.error.unknownError'],
  ])('shows a message for the login error %s, and logs it as %s', (code, typeErreur, text) => {
    logIn();
    // `flush` delivers the answer synchronously, so the log request and the message can be checked
    // without waiting.
    http.expectOne(ACCESS).flush({ erreurMetier: { code } }, { status: 400, statusText: '' });
    expect(http.expectOne(FAILURES).request.body).toEqual({ loginEC: 'AB12', typeErreur });
    expect(message()).toBe(text);
  });

  it('turns biometrics off when the stored password is refused', () => {
    isApp = true;
    // Both conditions count: the phone app and a biometric login. The same code 1009 without them
    // gives the plain wrong-password message and leaves the biometric settings alone.
    logIn('ab12', true);
    http.expectOne(ACCESS).flush({ erreurMetier: { code: '1009' } }, { status: 400, statusText: '' });
    expect(message()).toBe('login.error.app.wrongPassword');
    expect(store.selectSnapshot(UserState.biometricPageShown)).toBe(false);
  });

  it('does not open the login form after the time limit', async () => {
    vi.useFakeTimers();
    let arrive = () => undefined as void;
    // Holds the provider's answer back until `arrive` is called. The promise runs its callback
    // immediately, so `arrive` is already replaced when the login starts.
    providerLogin.loadDiscoveryDocument.mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve(undefined))));
    logIn();
    http.expectOne(ACCESS).flush({ tokenName: 'name' });
    // The login service is loaded lazily, so the call comes some time after the gateway's answer.
    // The clock may pass the limit only once the login hangs at this step.
    await vi.waitFor(() => expect(providerLogin.loadDiscoveryDocument).toHaveBeenCalled());
    await vi.advanceTimersByTimeAsync(LOGIN_TIMEOUT_MS);
    expect(message()).toBe('login.error.unknownError');
    // The timeout has unsubscribed from the login and so aborted its signal. The late answer must
    // now have no effect; advancing by 0 ms lets the waiting promise callbacks run before the
    // check.
    arrive();
    await vi.advanceTimersByTimeAsync(0);
    expect(providerLogin.getLoginUrl).not.toHaveBeenCalled();
  });

  it('hides the loader after the time limit if the login form has not opened, so that the customer can try again', async () => {
    vi.useFakeTimers();
    // Keeps the test page in place, which also plays the case where the browser never gets to the
    // provider's form.
    const open = vi.spyOn(location, 'assign').mockImplementation(() => undefined);
    logIn();
    http.expectOne(ACCESS).flush({ tokenName: 'name' });
    await vi.waitFor(() => expect(open).toHaveBeenCalledWith('https://id/login'));
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(true);
    await vi.advanceTimersByTimeAsync(LOGIN_TIMEOUT_MS);
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
  });

  it('logs out when another tab does, even if the session in this tab has expired', async () => {
    sessionStorage.setItem('id_token', 'token');
    store.dispatch(new GetUserInfo());
    http.expectOne(USER_INFO).flush(userInfo);
    // A channel object doesn't receive its own messages, so a second one with the same name plays
    // the other tab. Delivery is asynchronous, hence the wait below, and the object is closed at
    // the end so that it doesn't outlive the test.
    const other = new BroadcastChannel('orvantis-session');
    other.postMessage('logged out');
    await vi.waitFor(() => expect(store.selectSnapshot(AuthenticationState.userInfo)).toBeUndefined());
    expect(identityProvider.forgetSession).toHaveBeenCalled();
    other.close();
  });

  it('shows no data of the last customer in the demo, and no data of the demo to the next customer', async () => {
    store.dispatch(new GetUserInfo());
    http.expectOne(USER_INFO).flush(userInfo);
    // The demo name branches off before the gateway is asked, so no access request has to be
    // answered. The customer's data are cleared synchronously, and only the navigation home needs
    // a wait.
    logIn(DEMO_USERNAME);
    expect(store.selectSnapshot(AuthenticationState.userInfo)).toBeUndefined();
    await vi.waitFor(() => expect(TestBed.inject(Router).url).toBe('/accueil'));
    store.dispatch(new GetUserInfo());
    http.expectOne(USER_INFO).flush(userInfo);
    store.dispatch(new AppSideMenuLogoutUser());
    expect(store.selectSnapshot(AuthenticationState.userInfo)).toBeUndefined();
    expect(store.selectSnapshot(UserState.isDemo)).toBe(false);
  });

  it.each([
    ['a logout', () => store.dispatch(new AppSideMenuLogoutUser())],
    ['a change of user', () => store.dispatch(new ChangeUser())],
    ['the demo', () => logIn(DEMO_USERNAME)],
  ])('%s also empties a lazy-loaded state', async (_, leave) => {
    // Adds the state through a child injector, as a lazy route does. The reset then fills it
    // beside the existing states, so that there is something to empty.
    createEnvironmentInjector([provideStates([PetsState])], TestBed.inject(EnvironmentInjector));
    store.reset({ ...store.snapshot(), pets: ['Rex'] });
    leave();
    await vi.waitFor(() => expect(store.snapshot()).toMatchObject({ pets: [] }));
    // Waits until the navigation started by the action has left the start address, so that it
    // doesn't run on into the next test.
    await vi.waitFor(() => expect(TestBed.inject(Router).url).not.toBe('/'));
  });

  it("deletes the data of the phone's last user and hides the message, but remembers that the app rating was requested", async () => {
    store.dispatch(new ShowStickyBox({ text: 'settings.edit.address.confirmation' }));
    store.dispatch(new ChangeUser());
    // Waits for all four removals first, as the next check looks for a key that must be missing
    // and would pass too early on an incomplete list.
    await vi.waitFor(() => expect(platform.preferences.remove).toHaveBeenCalledTimes(4));
    expect(platform.preferences.remove.mock.calls.join()).not.toContain('EVALUATION');
    expect(store.selectSnapshot(StickyBoxState.shown)).toBeUndefined();
  });

  it('stops waiting for the user information after the time limit', async () => {
    vi.useFakeTimers();
    const error = vi.fn();
    // The request is left unanswered on purpose, so only the time limit can end the wait.
    store.dispatch(new GetUserInfo()).subscribe({ error });
    await vi.advanceTimersByTimeAsync(LOGIN_TIMEOUT_MS);
    expect(error).toHaveBeenCalled();
  });

  it.each([
    ['keeps the visible message while the page is left', true],
    ['drops the visible message if the page is not left', false],
  ])('a logout %s', async (_, isLeaving) => {
    const confirmation = new ShowStickyBox({ text: 'settings.edit.password.confirmation' }, { green: true }, 'modif_code_confidentiel');
    store.dispatch([new ChangeStickyBoxHiddenProperty(true), confirmation]);
    // Taken before the logout, as the message must come back with the same content after the page
    // has been left.
    const shown = store.selectSnapshot(StickyBoxState.shown);
    identityProvider.logOut.mockResolvedValueOnce(isLeaving);
    store.dispatch(new AppSideMenuLogoutUser());
    await new Promise((resolve) => setTimeout(resolve));
    // Both cases go through the same steps of leaving and resuming, so the answer of `logOut`
    // alone decides whether the message survives.
    dispatchEvent(new Event('pagehide'));
    store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    TestBed.inject(AfterLogoutService).resume();
    expect(store.selectSnapshot(StickyBoxState.shown)).toEqual(isLeaving ? shown : undefined);
  });

  // Separates a known failure from an unknown outcome. Without a network nothing was sent, so the
  // change has failed. A lost connection, a gateway timeout or a web page instead of data leaves
  // open whether the password was changed. Rows without a last value get `connected = true`.
  it.each([
    ['done', { status: 200, data: null }, 'settings.edit.password.confirmation'],
    ['refused', { status: 400, data: { erreurMetier: { code: 'CHANGE_MDP_KO_CURRENT_MDP_KO' } } }, 'current.password.wrong'],
    ['broken', { status: 500, data: null }, 'password.error.api'],
    ['refused by a firewall with a page', { status: 200, data: '\n<html></html>' }, 'app.operation.unknown'],
    ['timed out in a gateway', { status: 504, data: null }, 'app.operation.unknown'],
    ['connection lost', undefined, 'app.operation.unknown'],
    ['not sent without a network', undefined, 'password.error.api', false],
  ])('shows the outcome of a password change: %s', async (_, answer, text, connected = true) => {
    platform.network.status.mockResolvedValueOnce({ connected });
    vi.spyOn(history, 'back').mockImplementation(() => undefined);
    store.dispatch(new GetUserInfo());
    http.expectOne(USER_INFO).flush({ ...userInfo, isCodeConfidentielExpire: true });
    // The rejection is created only when the request is made; created earlier, it would count as
    // unhandled.
    platform.http.post.mockImplementation(async () => answer ?? Promise.reject(new TypeError('Failed to fetch')));
    store.dispatch(new UpdatePassword({ oldPassword: 'old', newPassword: 'new' }));
    await vi.waitFor(() => expect(message()).toBe(text));
    // Starts as true, and only the confirmed change may clear it: for "done" the expected value is
    // false, for the other rows it stays true.
    expect(store.selectSnapshot(AuthenticationState.userInfo)!.isCodeConfidentielExpire).toBe(
      text !== 'settings.edit.password.confirmation',
    );
  });

  it('says that the outcome is unknown if a password change gets no answer, and reloads the user information', () => {
    vi.useFakeTimers();
    platform.http.post.mockReturnValue(new Promise(() => undefined));
    store.dispatch(new UpdatePassword({ oldPassword: 'old', newPassword: 'new' })).subscribe({ error: () => undefined });
    vi.advanceTimersByTime(ANSWER_TIMEOUT_MS);
    vi.useRealTimers();
    expect([message(), store.selectSnapshot(LoaderState.isVisible)]).toEqual(['app.operation.unknown', false]);
    // As the outcome is unknown, the user information is fetched again.
    http.expectOne(USER_INFO).flush(userInfo);
    // The customer has to confirm a second attempt before it is sent.
    platform.http.post.mockClear();
    store.dispatch(new UpdatePassword({ oldPassword: 'old', newPassword: 'new' }));
    expect(platform.http.post).not.toHaveBeenCalled();
  });

  it('does not store the new password if its change is confirmed after the logout', async () => {
    isApp = true;
    let confirm = () => undefined as void;
    platform.http.post.mockReturnValue(new Promise((resolve) => (confirm = () => resolve({ status: 200, data: null }))));
    store.dispatch(new UpdatePassword({ oldPassword: 'old', newPassword: 'new' }));
    // Logs out while the change is still waiting for its answer. The loader must go at once, not
    // when the answer comes.
    store.dispatch(new InactivityServiceLogoutUser());
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
    confirm();
    // A timer runs only after the pending promise callbacks, so a late attempt to store the
    // password would be visible to the check.
    await new Promise((resolve) => setTimeout(resolve));
    expect(platform.secureStore.set).not.toHaveBeenCalled();
  });

  it('does not propose biometrics if the customer has left the password page before the answer', async () => {
    isApp = true;
    platform.http.post.mockResolvedValue({ status: 200, data: null });
    // The router has never been on the password page here, which stands for a customer who has
    // left it. `goOn` then shows the confirmation but starts no navigation.
    store.dispatch(new UpdatePassword({ oldPassword: 'old', newPassword: 'new' }));
    await vi.waitFor(() => expect(message()).toBe('settings.edit.password.confirmation'));
    expect(TestBed.inject(Router).currentNavigation()).toBeNull();
  });

  it('keeps the stored e-mail address if its change fails', () => {
    store.dispatch(new GetUserInfo());
    http.expectOne(USER_INFO).flush(userInfo);
    store.dispatch(new UpdateEmail({ email: 'new@example.org' })).subscribe({ error: () => undefined });
    const request = http.expectOne('https://oapi/oapi-ws/api/private/donnees-personnelles/v1/adresse-email-optin');
    // The round trip through JSON compares what is really sent, where undefined properties are
    // dropped.
    expect(JSON.parse(JSON.stringify(request.request.body))).toEqual({ email: 'new@example.org' });
    request.flush(null, { status: 500, statusText: '' });
    expect(message()).toBe('updateEmail.error.api');
    // The new address may enter the state only after a successful answer, so the old one must
    // still be there after the error 500.
    expect(store.selectSnapshot(AuthenticationState.userInfo)!.email).toBe(userInfo.email);
  });
});
