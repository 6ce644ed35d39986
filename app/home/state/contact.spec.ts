/*
 * Runs the contact actions through a real store, with HTTP requests held back until a test answers
 * them. The customer's data is supplied by replacing the store's snapshots, so no other state has
 * to be loaded. The tests follow a callback request and a map lookup through failure and
 * repetition, watching the requests, the message, the loading flag and how each dispatch ended.
 */
import { TestBed } from '@angular/core/testing';
import { Store } from '@ngxs/store';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import type { PostalAddress } from 'app/customer/api/personal-data-records';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { LoadContactMap, SendCallbackRequest } from './contact.actions';
import { ContactState } from './contact.state';

const FORM = {
  lastname: 'Roy',
  firstname: 'Léa',
  company: null,
  phone: '0600000000',
  callbackDate: '24122026',
  callbackTimeSlot: 'matin',
  comments: null,
};

function setUp(address?: PostalAddress) {
  const app = testApp({ states: [ContactState], environment: { mapGeocodingUrl: 'https://map/', mapAccessToken: 'token' } });
  const store = TestBed.inject(Store);
  // Taken before the spy is installed. Reading through the store later would call the spy again
  // and never end.
  const read = store.selectSnapshot.bind(store);
  const customer = new Map<unknown, unknown>([
    [AuthenticationState.userInfo, { reseau: 'AGENT', email: 'lea@a.example' }],
    [CustomerInfoState.customerInfo, { infosGeneralesClient: { civiliteCient: '', codeIntermediaire: '69' } }],
    [CustomerInfoSelectors.address, address],
    [CustomerInfoSelectors.intermediaries, []],
  ]);
  // Tests for the key, not the value, so that an address left undefined is still answered from
  // here instead of by the real selector.
  vi.spyOn(store, 'selectSnapshot').mockImplementation((selector) => (customer.has(selector) ? customer.get(selector) : read(selector)));
  const ends: string[] = [];
  // Records how each dispatch ended, in order, since an action that fails must reach the caller as
  // an error.
  const send = () =>
    store.dispatch(new SendCallbackRequest(FORM)).subscribe({ next: () => ends.push('sent'), error: () => ends.push('failed') });
  // Matching takes the requests off the pending list, so a second call returns only those sent
  // since the first.
  return { ...app, ends, send, calls: () => app.http.match(({ method }) => method === 'POST') };
}

describe('a request to be called back', () => {
  it('contains the address of the customer, and can be sent again after a failure', () => {
    const { send, calls, ends, message, isLoading } = setUp({ nomRue: 'RUE X', codePostal: '69003', localite: 'LYON' });
    send();
    const [first] = calls();
    expect(first.request.body).toMatchObject({
      intituleAdresse: 'RUE X',
      ville: 'LYON',
      bureau: null,
      civilite: null,
      intermediaire: '69',
    });
    expect(isLoading()).toBe(true);
    first.flush(null, { status: 500, statusText: 'Error' });
    expect([message(), isLoading(), ends]).toEqual(['app.error.default.technical.message', false, ['failed']]);
    send();
    // The old error must be gone as soon as the new request starts, before any answer arrives.
    expect(message()).toBeUndefined();
    calls()[0].flush({});
    expect([ends, message()]).toEqual([['failed', 'sent'], 'callbackRequest.form.submit.success']);
  });

  it('fails with a message if the customer has no address', () => {
    const { send, calls, ends, message, isLoading } = setUp();
    send();
    // The failure comes before anything is sent, so there is no request to answer.
    expect(calls()).toEqual([]);
    expect([message(), isLoading(), ends]).toEqual(['app.error.default.technical.message', false, ['failed']]);
  });
});

it('encodes the address of an office, and loads its position once, or again after a failure', () => {
  const { store, http } = setUp();
  const find = () => {
    store.dispatch(new LoadContactMap('12/14 RUE #X'));
    // Unencoded, the slash would split the path and "#" would cut off the rest of the URL,
    // including the token.
    return http.match('https://map/12%2F14%20RUE%20%23X.json?access_token=token');
  };
  // An answer without features counts as a failure, so nothing is stored and the next dispatch
  // asks again. Indexing with `[0]` makes the test fail if no request was sent.
  find()[0].flush({ features: [] });
  find()[0].flush({ features: [{ geometry: { coordinates: [4, 45] } }] });
  // The position is now stored under the address as it was given, not encoded, and a third
  // dispatch sends nothing.
  expect(find()).toEqual([]);
  expect(store.selectSnapshot(ContactState.mapCenters)).toEqual({ '12/14 RUE #X': [4, 45] });
});
