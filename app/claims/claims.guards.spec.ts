/*
 * Runs the guards of the claim pages against the real authentication, customer and claims states,
 * with a stub for the claims service. The cases put a declaration into the store, call the guard
 * in an injection context and look at its result: `true` opens the page, and a `UrlTree` is
 * compared by its URL. Guards that wait return an observable, which the test subscribes to or
 * awaits.
 */
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { ActivatedRouteSnapshot, RouterStateSnapshot, UrlTree } from '@angular/router';
import { Action, State } from '@ngxs/store';
import { NEVER, Observable, firstValueFrom, isObservable, of, throwError } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { ClaimContractsGetContractsDetails } from 'app/contracts/state/contract.actions';
import type { Contract } from 'app/customer/api/customer-records';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { ClaimApiService } from './api/claims-api.service';
import { ClaimContactGuard, ClaimCustomerGuard, ClaimDeclarationGuard, ClaimVehicleGuard } from './claims.guards';
import { UpdateClaimDeclaration } from './state/claims.actions';
import { ClaimsState } from './state/claims.state';

/**
 * Without an argument, the answer keeps its outer levels but has no site in `Sortie`.
 */
const site = (Sortie?: object) =>
  of({ calculPouvoirsIntermediaireV2Response: { calculPouvoirsIntermediaireV2Result: { Sortie } } }) as Observable<unknown>;
/**
 * The error arises only on subscription, so one constant can serve several cases.
 */
const failure = throwError(() => new Error('500'));

// Columns: title, declared event, query parameters, outcome. A missing parameter doesn't count as
// a contradiction. The slash in "A/1" shows that the contract number is encoded as "A%2F1" in the
// redirect.
it.each([
  ['nothing', undefined, {}, '/accueil'],
  ['the declared claim', 'VPAUTO', { contrat: 'A/1', evenement: 'VPAUTO' }, true],
  ['neither contract nor event', 'VPAUTO', {}, true],
  ['another contract', 'VPAUTO', { contrat: 'B', evenement: 'VPAUTO' }, '/sinistres'],
  [
    'another event',
    'VIAUTO',
    { famille: 'AUTO', contrat: 'A/1', evenement: 'VPAUTO' },
    '/sinistres/declaration-sinistre/bien/evenement?famille=AUTO&contrat=A%2F1',
  ],
])(
  'opens the steps of a declaration only for the claim that is being declared; the URL names %s, the declared event is %s: %j',
  (_, event, queryParams, outcome) => {
    // The stub has no methods, so a guard that sent a request here would fail with a type error.
    const { store } = testApp({
      states: [AuthenticationState, CustomerInfoState, ClaimsState],
      providers: [{ provide: ClaimApiService, useValue: {} }],
    });
    // Without an event, nothing is dispatched and the store holds no declaration at all, not even
    // a product.
    if (event) store.dispatch(new UpdateClaimDeclaration({ declaration: { product: { numero: 'A/1' }, event } }));
    const route = { queryParams } as unknown as ActivatedRouteSnapshot;
    const result = TestBed.runInInjectionContext(() => ClaimDeclarationGuard(route, {} as RouterStateSnapshot));
    // `toBe` compares objects by identity, so a `UrlTree` has to become text first.
    expect(result instanceof UrlTree ? String(result) : result).toBe(outcome);
  },
);

// Missing and incomplete data lead to the same step, and the redirect keeps both query parameters.
it.each([
  ['missing', undefined, '/sinistres/declaration-sinistre/bien/infos-assure?famille=AUTO&contrat=A%2F1'],
  ['incomplete', { email: 'lea@', isIncomplete: true }, '/sinistres/declaration-sinistre/bien/infos-assure?famille=AUTO&contrat=A%2F1'],
  ['complete', { email: 'lea@roy.example', isIncomplete: false }, true],
])('leads back to the customer data of a declaration if they are %s: %j', (_, customer, outcome) => {
  const { store } = testApp({
    states: [AuthenticationState, CustomerInfoState, ClaimsState],
    providers: [{ provide: ClaimApiService, useValue: {} }],
  });
  store.dispatch(new UpdateClaimDeclaration({ declaration: { product: { numero: 'A/1' }, customer } }));
  const route = { queryParams: { famille: 'AUTO', contrat: 'A/1' } } as unknown as ActivatedRouteSnapshot;
  const result = TestBed.runInInjectionContext(() => ClaimCustomerGuard(route, {} as RouterStateSnapshot));
  expect(result instanceof UrlTree ? String(result) : result).toBe(outcome);
});

// Nothing kept in the session by one case may reach the next.
beforeEach(() => sessionStorage.clear());

/**
 * Handles the loading of contract details in place of the real state. As `NEVER` doesn't complete,
 * the dispatch stays pending and only the time limit can open the page.
 */
@State({ name: 'contracts' })
@Injectable()
class SilentContractState {
  @Action(ClaimContractsGetContractsDetails)
  getDetails() {
    return NEVER;
  }
}

it('opens the page after 10 seconds if the vehicles of the contract are still loading', () => {
  // Must come before the guard is called, or its timer would run on the real clock.
  vi.useFakeTimers();
  const { store } = testApp({
    states: [AuthenticationState, CustomerInfoState, ClaimsState, SilentContractState],
    providers: [{ provide: ClaimApiService, useValue: {} }],
  });
  const product = { numero: 'A/1', categorieFamille: { familleProduit: 'auto-moto' } } as Contract;
  store.dispatch(new UpdateClaimDeclaration({ declaration: { product } }));
  const go = vi.fn();
  const guarded = TestBed.runInInjectionContext(() => ClaimVehicleGuard({} as ActivatedRouteSnapshot, {} as RouterStateSnapshot));
  (guarded as Observable<unknown>).subscribe(go);
  // Checks that the page is open after 10,000 ms at the latest, not that it stays closed until
  // then.
  vi.advanceTimersByTime(10_000);
  expect(go).toHaveBeenCalledWith(true);
  vi.useRealTimers();
});

describe('the contact for a claim', () => {
  // The answers are used in order, one per guard call, and only the last call's outcome is
  // compared. In the case with two, the first site has a phone number, but the later failure still
  // leads to the intermediary.
  it.each([
    ['the site that handles the claim', [site({ Telsite: '', Mailsite: 'a@b.example' })], true],
    ['the intermediary if the site has no phone number or e-mail address', [site({ Telsite: '', Mailsite: '' })], '/contact?sujet=biens'],
    ['the intermediary if there is no site', [site()], '/contact?sujet=biens'],
    ['the intermediary if the request fails', [failure], '/contact?sujet=biens'],
    ['the intermediary if a second request fails', [site({ Telsite: '01' }), failure], '/contact?sujet=biens'],
    ['missing without a declaration', [], '/accueil'],
  ])('is %s', async (_, answers, outcome) => {
    const getContactInformations = vi.fn();
    for (const answer of answers) getContactInformations.mockReturnValueOnce(answer);
    const { store } = testApp({
      states: [AuthenticationState, CustomerInfoState, ClaimsState],
      providers: [{ provide: ClaimApiService, useValue: { getContactInformations } }],
    });
    if (answers.length) store.dispatch(new UpdateClaimDeclaration({ declaration: { product: { numero: 'A/1' } } }));
    let result: unknown;
    // Two answers give two calls; no answers still give one, which needs no request.
    for (let times = Math.max(1, answers.length); times; times--) {
      const guarded = TestBed.runInInjectionContext(() => ClaimContactGuard({} as ActivatedRouteSnapshot, {} as RouterStateSnapshot));
      // The guard answers either directly or through an observable.
      result = isObservable(guarded) ? await firstValueFrom(guarded) : guarded;
    }
    expect(result instanceof UrlTree ? String(result) : result).toBe(outcome);
    // The number "A/1" is padded to the six characters of "000A/1", and the company comes first.
    // The declaration names no company, yet "01" is sent.
    if (answers.length) expect(getContactInformations).toHaveBeenLastCalledWith('01', '000A/1');
  });
});
