/*
 * Checks which URL the customer ends up on after opening a contract address. Each test fills
 * `answers` with what the back end returns, and `open` then builds a small app with the real
 * guards, resolvers and states but empty pages, loads the customer and navigates. The final URL
 * shows whether the page opened or which redirect replaced it. Answers must be set before `open`
 * is called, because guards and resolvers request data during the navigation.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Route, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { NEVER, Observable, delay, firstValueFrom, of, throwError } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { UserState } from 'app/authentication/state/user.state';
import { LoaderState } from 'app/core/feedback/loader.state';
import { ModalService } from 'app/core/modals/modal.service';
import { CustomerApiService } from 'app/customer/api/customer-api.service';
import type { Contract } from 'app/customer/api/customer-records';
import { PropositionApiService } from 'app/customer/api/proposition-api.service';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import { propositions } from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { CustomerProfileState } from 'app/customer/state/customer-profile.state';
import { LcbftDataCollectionApiService } from 'app/data-collection/api/lcbft-data-collection-api.service';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { testApp } from 'app/testing/test-app';
import { ContractDetailsApiService } from './api/contract-details-api.service';
import { LcbftSavingsContractGuard } from './contract.guards';
import * as Resolvers from './contract.resolvers';
import { familyPage, routes } from './contracts.routes';
import { ContractNavigateState } from './state/contract-navigate.state';
import { ContractState } from './state/contract.state';

@Component({ template: '' })
class Page {}

/**
 * The slash and the blank must be encoded in a URL. Otherwise "12/A 3" would be split into two
 * segments.
 */
const NUMBER = '12/A 3';
const SUMMARY = '/contrats/12%2FA%203';
const failure = throwError(() => new Error());

describe('the URLs of contracts', () => {
  // What the back end returns, by method name. A method without an entry returns an empty object.
  const answers: Record<string, Observable<unknown>> = {};
  const calls: string[] = [];
  // Stands in for several API services at once: whatever method is called, its name is recorded
  // and its entry in `answers` is returned, whatever the arguments.
  const api = new Proxy({}, { get: (_, name: string) => () => (calls.push(name), answers[name] ?? of({})) });

  // Returns the URL reached from `address`. `familyRoutes` come before the real routes and so win
  // over them, and `contract` overrides single members of the default contract.
  async function open(address: string, familyRoutes: Route[] = [], contract: Partial<Contract> = {}): Promise<string> {
    const own = { numero: NUMBER, actif: true, systemeOrigine: '10', codeCie: '60', csd: '1', ...contract };
    const view = {
      clientReferent: { infosGeneralesClient: { idRce: '7', profil: 'PART' } },
      listeContrats: [own],
      listeRentes: [{ idRente: 'R1', active: true }],
    };
    testApp({
      routes: [
        { path: 'accueil', component: Page },
        // Replaces the real pages, which need the whole frame of the app.
        {
          path: 'contrats',
          children: [...familyRoutes, ...routes].map((route) => (route.component ? { ...route, component: Page } : route)),
        },
      ],
      states: [
        AuthenticationState,
        ContractNavigateState,
        ContractState,
        CustomerInfoState,
        CustomerProfileState,
        LcbftDataCollectionState,
        UserState,
      ],
      providers: [
        { provide: ContractDetailsApiService, useValue: api },
        { provide: CustomerApiService, useValue: { getVisionClient: () => of(view) } },
        { provide: LcbftDataCollectionApiService, useValue: api },
        { provide: ModalService, useValue: {} },
        { provide: PropositionApiService, useValue: api },
      ],
    });
    // The guards look the contract up in the store, so the customer's data must be there before
    // the navigation starts.
    await firstValueFrom(TestBed.inject(Store).dispatch(new AuthenticationGuardGetGlobalCustomerView()));
    const router = TestBed.inject(Router);
    // A rejected navigation is ignored here, since the URL returned below shows the outcome.
    await router.navigateByUrl(address).catch(() => undefined);
    // Holds for every outcome: a redirect or a failure must not leave the loader on the screen.
    expect(TestBed.inject(Store).selectSnapshot(LoaderState.isVisible)).toBe(false);
    return router.url;
  }

  beforeEach(() => {
    // Emptied in place, because `api` keeps using the same array and the same object.
    calls.length = 0;
    for (const name of Object.keys(answers)) delete answers[name];
  });

  // The router decodes a parameter once. "12%252FA%25203" thus arrives as "12%2FA%203", which is
  // still encoded, and "98%25" arrives as "98%", which `decodeURIComponent` rejects.
  it.each([
    ['a number with a slash and a blank', SUMMARY, SUMMARY],
    ['an older link, encoded twice', '/contrats/12%252FA%25203', '/contrats/12%252FA%25203'],
    ["a contract that isn't the customer's", '/contrats/98', '/accueil'],
    ["a number that can't be decoded", '/contrats/98%25', '/accueil'],
    ["another customer's contract on the page of a family", '/contrats/epargne/98', '/accueil'],
    ["another customer's annuity", '/contrats/rente/R2', '/accueil'],
  ])('%s: %s leads to %s', async (_, address, expected) => {
    expect(await open(address)).toBe(expected);
  });

  it('do not open the page if the summary fails to load', async () => {
    answers['getContractSummary'] = failure;
    expect(await open(SUMMARY)).toBe('/accueil');
    // The first attempt had no open page to stay on and led home. From "/contrats", the same
    // failure must leave the customer where they are.
    const router = TestBed.inject(Router);
    await router.navigateByUrl('/contrats');
    await router.navigateByUrl(SUMMARY);
    expect(router.url).toBe('/contrats');
  });

  // `open` replaces only `component`, so these routes bring their own empty page for
  // `loadComponent`.
  const load = () => Promise.resolve(Page);
  const savings = familyPage('epargne/:contractNumber', 'savings', {
    page: load,
    tabs: { detail: load, operations: load },
    guards: [LcbftSavingsContractGuard],
    resolveTabs: Resolvers.SavingsContractPageResolver,
  });
  const pets = familyPage('assurance-animaux-compagnie/:contractNumber', 'pets', {
    page: load,
    resolve: Resolvers.PetsContractPageResolver,
  });
  const [SAVINGS, PETS] = ['epargne', 'assurance-animaux-compagnie'].map((page) => `/contrats/${page}/12%2FA%203`);
  const family = (familleProduit: string, systemeOrigine: string) => ({ systemeOrigine, categorieFamille: { familleProduit } });
  // The smallest answer that counts as complete. A case below leaves out `numContrat` and ends on
  // the summary.
  const wz = { contrat: { numContrat: NUMBER } };

  // The columns are the name of the case, the route under test, the address, the contract's family
  // and system, the answers by method name, and the expected URL. "Other savings with incomplete
  // details" sets no answer: the default empty object lacks `informationsGenerales`, so the
  // resolver throws and the summary opens.
  it.each<[string, Route, string, Partial<Contract>, Record<string, unknown>, string]>([
    ['savings on the platform', savings, SAVINGS, family('epargne', '12'), { getWzSavingsContractDetails: wz }, `${SAVINGS}/detail`],
    ['savings whose details fail to load', savings, SAVINGS, family('epargne', '12'), { getWzSavingsContractDetails: failure }, SUMMARY],
    [
      'savings whose details name no contract',
      savings,
      SAVINGS,
      family('epargne', '12'),
      { getWzSavingsContractDetails: { contrat: {} } },
      SUMMARY,
    ],
    [
      'other savings',
      savings,
      SAVINGS,
      family('retraite', '02'),
      { getRv3100SavingsContractDetails: { informationsGenerales: {} } },
      `${SAVINGS}/detail`,
    ],
    ['other savings with incomplete details', savings, SAVINGS, family('retraite', '02'), {}, SUMMARY],
    ['a funeral contract under the URL of savings', savings, SAVINGS, family('obseques', '10'), {}, SUMMARY],
    ['a pet', pets, PETS, family('assurance-chiens-chats', '10'), {}, PETS],
    ['a home under the URL of pets', pets, PETS, family('habitation', '10'), {}, SUMMARY],
    [
      'a regulatory file to update',
      savings,
      SAVINGS,
      family('epargne', '12'),
      { getLcbftActualisationStatus: { statut: 'A_ACTUALISER' } },
      '/contrats/epargne/collecte-donnees-reglementaires/accueil',
    ],
    [
      'a failed check of the regulatory file',
      savings,
      SAVINGS,
      family('epargne', '12'),
      { getWzSavingsContractDetails: wz, getLcbftActualisationStatus: failure },
      `${SAVINGS}/detail`,
    ],
  ])('lead to the page of a family or to its replacement: %s', async (_, route, address, contract, given, expected) => {
    // Plain values become observables that emit once, while `failure` is used as it is.
    for (const [name, answer] of Object.entries(given)) answers[name] = answer instanceof Observable ? answer : of(answer);
    expect(await open(address, [route], contract)).toBe(expected);
  });

  it('open savings together with the proposals of the adviser, unless these take too long', async () => {
    answers['getWzSavingsContractDetails'] = of(wz);
    // The resolver waits at most 1000 ms for proposals. An answer after 50 ms is therefore in the
    // store when the page opens, while `NEVER` runs into the limit and the page opens without one.
    for (const [answer, held] of [
      [of({ propositions: [] }).pipe(delay(50)), [NUMBER]],
      [NEVER, []],
    ] as const) {
      answers['getListProposition'] = answer;
      expect(await open(SAVINGS, [savings], family('epargne', '12'))).toBe(`${SAVINGS}/detail`);
      // The proposals are held by contract number, so an empty list that arrived in time still
      // leaves the key "12/A 3".
      expect(Object.keys(TestBed.inject(Store).selectSnapshot(propositions))).toEqual(held);
      // `open` sets up the test module again in the next round, which Angular refuses once the
      // module has been used.
      TestBed.resetTestingModule();
    }
  });
});
