/*
 * Drives the tracking through `TrackingService` and the template directives, and checks what
 * arrives at a simulated container script. The tests start the tracking themselves, then let
 * navigations, events or logins happen. Those that examine reports call `load`, after which the
 * held reports arrive in `reports`; the others look at `window.tc_vars`. Time passes only through
 * `settled`, because the timers are simulated.
 */
import { Component, Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router, provideRouter } from '@angular/router';
import { Action, State, StateContext, Store, provideStore } from '@ngxs/store';
import { DeviceService } from 'app/core/device/device.service';
import { DocumentRefService } from 'app/core/device/document-ref.service';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { customerVariables } from 'app/customer/rules/customer-variables';
import { TrackModule } from './track.module';
import { TrackingService } from './tracking.service';

class LogIn {
  static readonly type = '[Test] Log in';

  constructor(readonly isLogged: boolean) {}
}

/**
 * The tests log in and out only by dispatching `LogIn` to this state, which `isLogged$` notices
 * through the store.
 */
@State({ name: 'user', defaults: { isLogged: false } })
@Injectable()
class User {
  @Action(LogIn) logIn({ setState }: StateContext<object>, { isLogged }: LogIn) {
    setState({ isLogged });
  }
}

/**
 * `TrackingService` selects `customer_info.visionClient`, so the state needs this name. The
 * customer is present from the start, even while logged out, which lets a test check that the data
 * are held back until the login.
 */
@State({
  name: 'customer_info',
  defaults: { visionClient: { clientReferent: { infosGeneralesClient: { reseau: { libelle: 'Agents' } } } } },
})
@Injectable()
class CustomerInfo {}

/**
 * One element for each case: a plain key; a `trackId` that takes precedence over the key of
 * `trackEventClick`; a focus that counts for the input but not for the icon button; a directive on
 * an `ng-template` that reports the button after it; a key that is undefined and reports nothing;
 * and a change inside a container element.
 */
@Component({
  imports: [TrackModule],
  template: `
    <button trackEventClick="login.connect">Aller</button>
    <button
      trackEventClick="login.connect"
      trackId="emergency.call"
      [trackParams]="{ label: 'Police' }"
      (trackEventClicked)="sent = $event"
    >
      Aller
    </button>
    <div eclTrackEventFocus="login.focus.password"><input /><button class="icon">Voir</button></div>
    <ng-template trackEventClick="menu.profil" /><button>Aller</button>
    <button [trackEventClick]="undefined">Aller</button>
    <div trackEventChange="emailCollect.check.acceptReceiveEmail"><label for="box">Oui</label><input id="box" type="checkbox" /></div>
  `,
})
class ScreenComponent {
  sent?: object;
}

describe('analytics', () => {
  // What the simulated container received, in order. The first entry is the reload with which the
  // tracking starts, so the tests find their own reports from index 1 on.
  let reports: { event: string; record?: object; variables: Record<string, unknown> }[];
  let scripts: HTMLScriptElement[];
  let tracking: TrackingService;

  // Serves as both head and body. Scripts are only collected here, so nothing is fetched and a
  // script counts as loaded only when a test calls `load`.
  const node = { append: (script: HTMLScriptElement) => scripts.push(script) };
  /** Lets a second pass, as the tables of events and page views are only loaded a second after the tracking has started. */
  const settled = () => vi.advanceTimersByTimeAsync(1000);

  // Sets the address before each navigation, because a page view takes `page_url` and `page_uri`
  // from `window.location` when the navigation ends.
  const go = async (...paths: string[]) => {
    for (const path of paths) {
      history.replaceState(null, '', path);
      await TestBed.inject(Router).navigateByUrl(path);
    }
    // Waits once after all paths, not after each, so page views that are still waiting for the
    // tables pile up and must keep their order and their own URL.
    await settled();
  };

  /** Simulates that a container's script has loaded. */
  const load = async (script: HTMLScriptElement) => {
    // Keeps the `tc_vars` object itself, not a copy. Reports can therefore show different
    // variables only if they were made with different objects.
    const note = (event: string, record?: object) => reports.push({ event, record, variables: window.tc_vars });
    const container = {
      capture: (event: string, _: unknown, record: object) => note(event, record),
      reload: () => note('page'),
      showPrivacyCenter: () => undefined,
    };
    window.tagContainers = { [script.id]: container };
    // The script is a plain object that no browser loads, so its handler has to be called by hand,
    // once the container is in place.
    script.onload?.call(script, new Event('load'));
    await settled();
  };

  beforeEach(async () => {
    // Loads the tables in real time beforehand. The lazy import then finds the module ready,
    // whereas advancing simulated timers would not wait for a module that is still loading.
    await import('./tracking-definitions');
    // `Date` stays real, so durations depend on how fast a test runs and are only checked for
    // being digits.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    // The visit's counts are stored, so without this they would continue from the previous test.
    sessionStorage.clear();
    localStorage.clear();
    [reports, scripts] = [[], []];
    // There is no `TRACK_CONFIG` here, so creating `TrackService` starts nothing and each test
    // chooses the moment. With these device answers, `env_channel` becomes "Mobile" and no phone
    // data are requested.
    TestBed.configureTestingModule({
      providers: [
        provideRouter([{ path: '**', children: [] }]),
        provideStore([User, CustomerInfo]),
        { provide: DeviceService, useValue: { isApp: () => false, isTablet: () => false, isMobile: () => true } },
        { provide: DocumentRefService, useValue: { document: { createElement: () => ({}), head: node, body: node } } },
        {
          provide: EnvironmentService,
          useValue: { environment: { envFullName: 'production', tagContainersUrl: 'https://a.example/tag' } },
        },
      ],
    });
    tracking = TestBed.inject(TrackingService);
  });

  afterEach(() => vi.useRealTimers());

  // No navigation follows the start, so the second report can only come from the check of
  // `router.navigated`.
  it('reports the page that was open before tracking began', async () => {
    await go('/accueil');
    tracking.initializeTracking(customerVariables);
    await settled();
    await load(scripts[0]);
    expect(reports.map(({ variables }) => variables['page_name'])).toEqual([undefined, 'accueil_connecte']);
  });

  it('reports pages and events in order, with the variables of their moment, even if the container loads late', async () => {
    tracking.initializeTracking(customerVariables);
    await go('/accueil?x=1');
    tracking.sendTrackEvent('home.contract', { product_category: 'sante', product_name: 'Santé +' });
    tracking.sendTrackRouteForData({ page_name: 'mon_contrat', contract_id: '12/A' });
    // The query and the fragment must not prevent a match: `/sinistres/12?y=2#z` is looked up as
    // `/sinistres/12`. The second path isn't in the table and adds no report.
    await go('/sinistres/12?y=2#z', '/contrats/sante/12');
    await load(scripts[0]);
    expect(scripts[0]).toMatchObject({ id: '1', src: 'https://a.example/tag/tc_Orvantis_1.js' });
    expect(reports.map(({ event, variables }) => [event, variables['page_name'], variables['contract_id']])).toEqual([
      ['page', undefined, undefined],
      ['page', 'accueil_connecte', undefined],
      ['gaevent', 'accueil_connecte', undefined],
      ['page', 'mon_contrat', '12/A'],
      ['page', 'mon_sinistre', undefined],
    ]);
    expect(reports[2].record).toEqual({ category: 'ec_accueil_connecte', action: 'clic_sante', label: 'Santé +', value: '1' });
    // `toEqual` ignores undefined properties, so the cleared variables, such as `contract_id`,
    // need no mention. The page count is 3: the start, `/accueil` and `/sinistres/12`. The last
    // page is only counted after this report.
    expect(reports[4].variables).toEqual({
      page_name: 'mon_sinistre',
      page_cat1: 'sinistre_reduit',
      page_url: `${location.origin}/sinistres/12`,
      page_uri: '/sinistres/12',
      env_work: 'production',
      env_os: navigator.userAgent,
      env_channel: 'Mobile',
      env_site: 'espace_client_orvantis_fr',
      env_template: 'kvo',
      user_logged: 'non',
      session_duration: expect.stringMatching(/^\d+$/),
      session_pageviews: '3',
      loggued_duration: '0',
      loggued_pageviews: '0',
    });
  });

  // A pattern must match the whole path: `/sinistres/detail/12` has a row, but with `/a` after it
  // there is none. Such a path still gives a report, with its URL and no page name.
  it.each([
    ['/sinistres/declaration', 'sinistre_declaration'],
    ['/sinistres/detail/12', 'mon_sinistre'],
    ['/sinistres/', 'mon_sinistre'],
    ['/sinistres/detail/12/a', undefined],
    ['/sante/demande-remboursement/0123/etape-2', 'complementaire_sante_transmettre_documents_sante_nature_remboursement'],
    ['/sante/demande-remboursement/01-23/etape-2', undefined],
    ['/compte/activation/erreur', 'activation_erreur'],
    ['/accueil/', undefined],
  ])('reports the path %s as %s', async (path, page) => {
    tracking.initializeTracking(customerVariables);
    tracking.sendTrackRouteForRouteId(path);
    await load(scripts[0]);
    expect(reports[1].variables['page_name']).toBe(page);
  });

  // Names of placeholders are case-sensitive, so `Label` leaves `{{label}}` as it is. The value 0
  // is filled in, as only null and undefined count as missing.
  it.each([
    ['stickybox.show.error', { label: 'x' }, { category: 'ec_popin_globale', action: 'affichage_popin_erreur', label: 'x', value: '1' }],
    ['emergency.call', { Label: 'x' }, { category: 'ec_numeros_urgence', action: 'clic', label: '{{label}}', value: '1' }],
    ['emergency.call', { label: 0 }, { category: 'ec_numeros_urgence', action: 'clic', label: '0', value: '1' }],
    [
      'contract.documents.rpa.teletravail.close',
      undefined,
      { category: 'ec_demande_attestation_teletravail', action: 'clic', label: 'croix', value: '1' },
    ],
  ])('sends the event %s with %o as %o', async (key, params, record) => {
    tracking.initializeTracking(customerVariables);
    tracking.sendTrackEvent(key, params);
    await load(scripts[0]);
    expect(reports[1].record).toEqual(record);
  });

  it("counts the pages of the session and of the time logged in, and drops the customer's data at the logout", async () => {
    tracking.initializeTracking(customerVariables);
    const variables = () => [window.tc_vars['user_logged'], window.tc_vars['session_pageviews'], window.tc_vars['loggued_pageviews']];
    const store = TestBed.inject(Store);
    store.dispatch(new LogIn(true));
    await go('/accueil', '/contrats', '/services');
    // The start counts 1 page for the session; the login counts 1 for both, and the three
    // navigations 3 for both: 1 + 1 + 3 = 5 and 1 + 3 = 4.
    expect(variables()).toEqual(['oui', '5', '4']);
    expect(window.tc_vars).toMatchObject({ reseau: 'Agents', marche: 'particulier' });
    store.dispatch(new LogIn(false));
    // The logout and this navigation add 2 to the session's count. It is the arrival at the login
    // page, not the logout, that resets the stored count of the time logged in, so the next login
    // starts at 1.
    await go('/connexion');
    expect(variables()).toEqual(['non', '7', '0']);
    // The login page still holds the customer's data for its greeting.
    expect(window.tc_vars).not.toHaveProperty('reseau');
    store.dispatch(new LogIn(true));
    // The count of the time logged in is stored asynchronously, and its variables are set only
    // afterwards.
    await settled();
    expect(variables()).toEqual(['oui', '8', '1']);
  });

  it('reports the events of its directives until their elements are destroyed', async () => {
    tracking.initializeTracking(customerVariables);
    const screen = TestBed.createComponent(ScreenComponent);
    await screen.whenStable();
    const host: HTMLElement = screen.nativeElement;
    // The icon button is left out, as it would shift the order on which these names depend.
    const [login, emergency, profile, unnoticed] = host.querySelectorAll('button:not(.icon)') as NodeListOf<HTMLElement>;
    const input = host.querySelector('input')!;
    login.click();
    emergency.click();
    input.dispatchEvent(new Event('focus'));
    host.querySelector('.icon')!.dispatchEvent(new Event('focus'));
    profile.click();
    unnoticed.click();
    // No table contains this key, so the record is only `{ value: '1' }` and its label is
    // undefined in the list below.
    tracking.sendTrackEvent('without.name');
    // A click on the label toggles the checkbox, whose change event bubbles up to the element with
    // the directive.
    host.querySelector('label')!.click();
    await settled();
    expect(screen.componentInstance.sent).toEqual({ category: 'ec_numeros_urgence', action: 'clic', label: 'Police', value: '1' });
    screen.destroy();
    // Must add nothing: the list below contains `se_connecter` only once, from the click before
    // the screen was destroyed.
    login.click();
    await load(scripts[0]);
    expect(reports.slice(1).map(({ record }) => (record as { label: string }).label)).toEqual([
      'se_connecter',
      'Police',
      'mot_de_passe',
      'menu_profil',
      undefined,
      'accepter_offres_commerciales',
    ]);
  });
});
