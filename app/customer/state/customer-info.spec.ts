/*
 * Tests the customer state in a real store: which annuity is picked for a contract, and when an
 * answer counts as a loaded view. In the loading cases the API and the secure storage are replaced
 * by simple objects, so that a case sets the answer and counts the requests. Results are read
 * through selectors, as a page reads them.
 */
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngxs/store';
import { firstValueFrom, of } from 'rxjs';
import { SecureStorageService } from 'app/core/storage/secure-storage.service';
import { testApp } from 'app/testing/test-app';
import { CustomerApiService } from '../api/customer-api.service';
import { AuthenticationGuardGetGlobalCustomerView } from './customer-info.actions';
import { annuityOfContract } from './customer-info.selectors';
import { CustomerInfoState } from './customer-info.state';

it('prefers the running annuity of those that a contract has become', () => {
  // Contract A has a stopped annuity before its running one, so taking the first match would give
  // 1 instead of 2. B has only a stopped one, which is still found, and C has none.
  const annuities = [
    { idRente: '1', idContrat: 'A', active: false },
    { idRente: '2', idContrat: 'A', active: true },
    { idRente: '3', idContrat: 'B', active: false },
  ];
  testApp({ states: [CustomerInfoState] });
  const store = TestBed.inject(Store);
  store.reset({ ...store.snapshot(), customer_info: { visionClient: { clientReferent: {}, listeRentes: annuities } } });
  const found = ['A', 'B', 'C'].map((number) => store.selectSnapshot(annuityOfContract(number))?.idRente);
  expect(found).toEqual(['2', '3', undefined]);
});

describe("the customer's global view", () => {
  // The columns are the description, the answer, whether the dispatch succeeds, and the requests
  // made by two dispatches. Null contracts succeed but don't count as loaded, so the second
  // dispatch asks again. An empty list counts, so one request is enough.
  it.each<[string, unknown, boolean, number]>([
    ['without a body', null, false, 2],
    ['without a customer', { listeContrats: [] }, false, 2],
    ['without contracts', { clientReferent: {}, listeContrats: null }, true, 2],
    ['with an empty list of contracts', { clientReferent: {}, listeContrats: [] }, true, 1],
  ])('is loaded from an answer %s, %j: %s; two pages need %i request(s)', async (_, answer, isGood, requests) => {
    const getVisionClient = vi.fn(() => of(answer));
    testApp({
      states: [CustomerInfoState],
      providers: [
        { provide: CustomerApiService, useValue: { getVisionClient } },
        { provide: SecureStorageService, useValue: { setObject: async () => undefined } },
      ],
    });
    const store = TestBed.inject(Store);
    const load = () =>
      firstValueFrom(store.dispatch(new AuthenticationGuardGetGlobalCustomerView())).then(
        () => true,
        () => false,
      );
    expect([await load(), await load()]).toEqual([isGood, isGood]);
    expect(getVisionClient).toHaveBeenCalledTimes(requests);
    // None of these answers has general data about the customer, and the selector must then give
    // false instead of throwing.
    expect(store.selectSnapshot(CustomerInfoState.isHalvery)).toBe(false);
  });
});
