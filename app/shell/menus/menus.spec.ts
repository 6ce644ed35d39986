/*
 * Runs the menu states in a real store and checks them from outside: a test dispatches an action,
 * then reads the result through the selectors of MenuState or ProfileMenuState. The device, the
 * request service and the translations are stubs, so the expected values depend on constants in
 * this spec. The store is created anew before each test, and the tests that end in a navigation or
 * an e-mail wait for it, as those come after the dispatch has returned.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { TranslateService } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { of } from 'rxjs';
import { UpdateHasAccessToAccount } from 'app/authentication/state/user.actions';
import { UserState } from 'app/authentication/state/user.state';
import { DeviceService } from 'app/core/device/device.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { FastApiService } from 'app/online-forms/api/fast-api.service';
import { DemandesPageGetFastTracking } from 'app/online-forms/state/fast-tracking.actions';
import { FastTrackingState } from 'app/online-forms/state/fast-tracking.state';
import { testApp } from 'app/testing/test-app';
import {
  NavigationHeaderToggleProfileMenu,
  SetMenuConfiguration,
  ShouldDeleteClaimsMenuItem,
  SideMenuActivateHeaderTab,
  UserSendSuggestion,
} from './menu.actions';
import { MenuState, ProfileMenuState, SideMenuState } from './menu.state';
import { ProfileMenuComponent } from './profile-menu.component';

/**
 * A single sent event in which each of the six attributes has the value '1'. The stub of
 * FastApiService puts it into one step of one workflow.
 */
const SENT = {
  attribute: ['acte', 'dateEnvoi', 'canalDeRoutage', 'typeReference', 'reference', 'idFendrel'].map((key) => ({ key, value: '1' })),
};

describe('the menus', () => {
  let store: Store;
  // The device stub reads this variable at each call, not when it is created, so a test can still
  // change the platform after the store exists.
  let isApp = false;

  const entries = () => store.selectSnapshot(MenuState.primaryActions);
  // Hands the current configuration back along with the URL, so the new one starts from what
  // earlier actions have left in the state.
  const follow = (url: string) => store.dispatch(new SetMenuConfiguration(store.selectSnapshot(MenuState.configuration), url));

  beforeEach(() => {
    // The variable outlives a test, and a row for the app leaves it true.
    isApp = false;
    testApp({
      states: [CustomerInfoState, FastTrackingState, MenuState, ProfileMenuState, SideMenuState, UserState],
      environment: { version: '4.21.0' },
      providers: [
        { provide: DeviceService, useValue: { isApp: () => isApp, getDeviceInfo: async () => ({ model: 'A1', osVersion: '17' }) } },
        { provide: FastApiService, useValue: { getFastTracking: () => of({ workflow: { step: [{ stepEventList: [SENT] }] } }) } },
        { provide: TranslateService, useValue: { instant: (key: string, values: object) => `mailto:${key}?${JSON.stringify(values)}` } },
      ],
    });
    store = TestBed.inject(Store);
  });

  // Columns: app or web, opened URL, ids of the marked entries, route of the help entry. A query
  // string doesn't prevent the match: "/accueil?utm_source=mail" still marks "tab-homepage". The
  // help page marks nothing, although its entry is there.
  it.each([
    [false, '/contrats/auto/1', ['tab-contracts'], 'faq/besoin-d-aide'],
    [true, '/accueil', ['tab-homepage'], 'aide-ec'],
    [true, '/accueil?utm_source=mail', ['tab-homepage'], 'aide-ec'],
    [false, '/faq/besoin-d-aide', [], 'faq/besoin-d-aide'],
  ])('contain the entries for the platform, and mark the section of the page', (app, url, active, help) => {
    isApp = app;
    follow(url);
    expect(
      entries()
        .filter((entry) => entry.active)
        .map(({ id }) => id),
    ).toEqual(active);
    // Comparing the whole list, rather than the first match, also fails if the help entry is there
    // twice.
    expect(
      entries()
        .filter(({ id }) => id === 'tab-faq')
        .map(({ route }) => route!.join('/')),
    ).toEqual([help]);
  });

  // Savings alone hide the claims, while one other family is enough to offer them. A contract
  // without a family hides them too, but a customer without contracts keeps them.
  it.each([
    [['epargne'], false],
    [['epargne', 'plaisance'], true],
    [[undefined], false],
    [[], true],
  ])('offer the claims to a customer with contracts of %j: %s', (families, isOffered) => {
    // A reset replaces the state of the whole store, so the other slices are copied from the
    // snapshot. The undefined family becomes a contract that has only a number and no
    // `categorieFamille`.
    store.reset({
      ...store.snapshot(),
      customer_info: {
        visionClient: {
          clientReferent: {},
          listeContrats: families.map((familleProduit) => (familleProduit ? { categorieFamille: { familleProduit } } : { numero: '1' })),
        },
      },
    });
    store.dispatch(new ShouldDeleteClaimsMenuItem());
    expect(entries().some(({ id }) => id === 'tab-claims')).toBe(isOffered);
  });

  it.each([
    [true, ['profil', 'tab-fast']],
    [false, ['profil']],
  ])('have an entry for the sent requests, whichever page is open, if the customer has access: %s', (hasAccess, ids) => {
    // Must precede the creation of the component, whose constructor reads the access once, from a
    // snapshot.
    store.dispatch(new UpdateHasAccessToAccount(hasAccess));
    TestBed.createComponent(ProfileMenuComponent);
    const { profileActions } = store.selectSnapshot(MenuState.configuration);
    expect(profileActions.map(({ id }) => id)).toEqual(ids);
    // When the list is loaded again, the entry stays as it is: it may be marked as the open page.
    store.dispatch(new DemandesPageGetFastTracking());
    // `toBe` compares identity: a new array with equal entries would fail.
    if (hasAccess) expect(store.selectSnapshot(MenuState.configuration).profileActions).toBe(profileActions);
  });

  it('close when an entry opens its page', async () => {
    store.dispatch(new NavigationHeaderToggleProfileMenu());
    expect(store.selectSnapshot(ProfileMenuState.isVisible)).toBe(true);
    // The entry is opened through the side menu's action, yet it is the profile menu that must
    // close. That is done when the dispatch returns, whereas the router's URL follows later.
    store.dispatch(new SideMenuActivateHeaderTab(entries().find(({ id }) => id === 'tab-claims')!));
    expect(store.selectSnapshot(ProfileMenuState.isVisible)).toBe(false);
    await vi.waitFor(() => expect(TestBed.inject(Router).url).toBe('/sinistres'));
  });

  it("open an e-mail that names the phone's model", async () => {
    // Keeps the test from opening a real window and records the arguments.
    const open = vi.spyOn(window, 'open').mockReturnValue(null);
    store.dispatch(new UserSendSuggestion('mail'));
    // The translation stub writes its values into the address as JSON, which is why the model can
    // be searched for as text. The device information comes from a promise, hence the wait.
    await vi.waitFor(() => expect(open).toHaveBeenCalledWith(expect.stringContaining('"phoneModel":"A1"'), '_system', 'noopener'));
  });
});
