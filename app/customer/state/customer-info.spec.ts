import { TestBed } from '@angular/core/testing';
import { Store } from '@ngxs/store';
import { firstValueFrom, of } from 'rxjs';
import { SecureStorageService } from 'app/core/storage/secure-storage.service';
import { testApp } from 'app/testing/test-app';
import { CustomerApiService } from '../api/customer-api.service';
import { AuthenticationGuardGetGlobalCustomerView } from './customer-info.actions';
import { CustomerInfoState } from './customer-info.state';

describe("the customer's global view", () => {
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
    expect(store.selectSnapshot(CustomerInfoState.isHalvery)).toBe(false);
  });
});
