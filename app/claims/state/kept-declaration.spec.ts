/*
 * Checks that an unfinished claim declaration outlives a reload and disappears for another
 * customer. Before each test, an app for 'léa' stores a declaration in the session storage. The
 * test then loads a second app over the same storage, as the same or another customer, and
 * compares what the claims state shows with what is still stored.
 */
import { TestBed } from '@angular/core/testing';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { UserState } from 'app/authentication/state/user.state';
import { asItCame, inForm } from 'app/core/http/in-form';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import type { Contract } from 'app/customer/api/customer-records';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { UpdateClaimDeclaration, UpdateDeclarationFromCustomerInfoPage } from './claims.actions';
import { ClaimsState } from './claims.state';

/**
 * The customer is set before the injector hands the service out, so whatever reads the storage
 * during start-up already reads it for this customer.
 */
function belongingTo(customer: string): CustomerStorageService {
  const storage = new CustomerStorageService();
  storage.belongTo(customer);
  return storage;
}

/** Starts the app anew with this customer logged in. */
function load(sub: string) {
  // Discards the former app with its store, but not the session storage, which is what a reload
  // does too.
  TestBed.resetTestingModule();
  const logIn = (customer: string) => TestBed.inject(CustomerStorageService).belongTo(customer);
  const { store } = testApp({
    states: [AuthenticationState, CustomerInfoState, ClaimsState, UserState],
    providers: [{ provide: CustomerStorageService, useFactory: () => belongingTo(sub) }],
  });
  return {
    store,
    logIn,
    product: () => store.selectSnapshot(ClaimsState.currentDeclaration)?.product,
    number: () => store.selectSnapshot(ClaimsState.currentDeclaration)?.product?.numero,
    // Searches all entries, whatever their keys. JSON escapes no character of 'A/1', so the text
    // is found even in JSON that is stringified twice.
    isKept: () => JSON.stringify({ ...sessionStorage }).includes('A/1'),
  };
}

describe('an unfinished declaration', () => {
  beforeEach(() => {
    const product = inForm({ 'numero!': 'text', csd: 'text' })({ numero: 'A/1', csd: null }) as Contract;
    load('léa').store.dispatch(new UpdateClaimDeclaration({ declaration: { product } }));
  });

  it('keeps the original null values of its contract over a reload', () => {
    const product = load('léa').product();
    expect(product?.csd).toBeUndefined();
    // `write` stores the contract with its nulls and `read` removes them again, so the null must
    // be hidden from the app but still recoverable.
    expect(asItCame(product)).toEqual({ numero: 'A/1', csd: null });
  });

  it('survives a reload, but not a logout after it', () => {
    const { store, number, isKept } = load('léa');
    expect([number(), isKept()]).toEqual(['A/1', true]);
    store.dispatch(new ClearCustomerData());
    expect([number(), isKept()]).toEqual([undefined, false]);
  });

  it('survives another reload after a change', () => {
    const { store } = load('léa');
    // The change names no product, so the number survives only if the change is merged into the
    // restored declaration.
    store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration: { documents: [] } }));
    expect(load('léa').number()).toBe('A/1');
  });

  it.each([
    ['léa', 'A/1', true],
    ['tom', undefined, false],
  ])('is restored after a login on the phone only for its own customer: %s', (sub, declared, isThere) => {
    const { store, logIn, number, isKept } = load('léa');
    store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration: { documents: [] } }));
    // The owner changes in the running app, before the clearing: 'léa' still has A/1 afterwards,
    // while for 'tom' both the state and the stored entry are gone.
    logIn(sub);
    store.dispatch(new ClearCustomerData(true));
    expect([number(), isKept()]).toEqual([declared, isThere]);
  });

  it('is not shown to the next customer, and is deleted', () => {
    const { number, isKept } = load('tom');
    expect([number(), isKept()]).toEqual([undefined, false]);
  });
});
