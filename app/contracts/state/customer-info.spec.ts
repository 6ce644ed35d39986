/*
 * Runs the real customer and sticky box states in an NGXS store over a stubbed API, and dispatches
 * the same load twice for each kind of answer. It checks whether the dispatch succeeds, how often
 * the API is asked, and whether a message is shown.
 */
import { TestBed } from '@angular/core/testing';
import { Store, provideStore } from '@ngxs/store';
import { firstValueFrom, of } from 'rxjs';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { SecureStorageService } from 'app/core/storage/secure-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { CustomerApiService } from '../api/customer-api.service';
import { AuthenticationGuardGetGlobalCustomerView } from './customer-info.actions';
import { CustomerInfoState } from './customer-info.state';

describe("the customer's global view", () => {
  // Each row gives a label, the answered body, whether both loads succeed, and the number of
  // requests. Null contracts succeed but are asked for again, whereas an empty list counts as
  // loaded, so one request is enough.
  it.each<[string, unknown, boolean, number]>([
    ['without a body', null, false, 2],
    ['without a customer', { listeContrats: [] }, false, 2],
    ['without contracts', { clientReferent: {}, listeContrats: null }, true, 2],
    ['with an empty list of contracts', { clientReferent: {}, listeContrats: [] }, true, 1],
  ])('an answer %s: %j is good: %s, and two pages ask %i times', async (_, answer, isGood, requests) => {
    const getVisionClient = vi.fn(() => of(answer));
    TestBed.configureTestingModule({
      providers: [
        provideStore([CustomerInfoState, StickyBoxState]),
        { provide: CustomerApiService, useValue: { getVisionClient } },
        { provide: TelemetryService, useValue: { trackError: () => undefined } },
        { provide: SecureStorageService, useValue: { setObject: async () => undefined } },
      ],
    });
    const store = TestBed.inject(Store);
    const load = () =>
      firstValueFrom(store.dispatch(new AuthenticationGuardGetGlobalCustomerView())).then(
        () => true,
        () => false,
      );
    // The two loads run one after the other, as the second must be able to find what the first
    // stored.
    expect([await load(), await load()]).toEqual([isGood, isGood]);
    expect(getVisionClient).toHaveBeenCalledTimes(requests);
    expect(store.selectSnapshot(CustomerInfoState.isHalvery)).toBe(false);
    expect(store.selectSnapshot(StickyBoxState.isHidden)).toBe(isGood);
  });
});
