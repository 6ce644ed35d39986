/*
 * Runs the reference and shared states in a real NGXS store, with the address, holiday, reference
 * and modal services replaced by stubs. Each test dispatches page actions, then checks the
 * selectors, the stub calls or the follow-up actions collected in `sent`. The variables
 * `normalisation` and `role` steer the stubs: they are read only when a stub is used, so a test
 * has to set them before it dispatches.
 */
import { TestBed } from '@angular/core/testing';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import { Observable, Subject, asapScheduler, lastValueFrom, of, scheduled, throwError } from 'rxjs';
import { AddressSuggestionService } from 'app/core/addresses/address-suggestion.service';
import { LoaderState } from 'app/core/feedback/loader.state';
import { ModalService } from 'app/core/modals/modal.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { testApp } from 'app/testing/test-app';
import { BankHolidaysApiService } from '../api/bank-holidays-api.service';
import { ReferencesApiService } from '../api/references-api.service';
import { UpdateAddressPageUpdateAddress } from './customer-profile.actions';
import { SettingsPageGetReferences } from './references.actions';
import { ReferencesState } from './references.state';
import * as SharedActions from './shared.actions';
import { SharedState } from './shared.state';

describe('the data that several areas share', () => {
  let store: Store;
  let sent: object[];
  let normalisation: Observable<string>;
  let role: string;
  // One subject per search that was started, so a test can answer a search when it wants and see
  // whether it is still subscribed.
  const searches: Subject<unknown>[] = [];
  const openText = vi.fn(async (_texts: { paragraphs: string[] }) => ({ role }));
  const getBankHolidays = vi.fn(() => of(['2026-11-11', '2026-12-25']));
  // Answers asynchronously, unlike the `of` of the holidays, so tests have to wait for the load.
  // Each label contains its table's name, which shows where a merged entry came from.
  const getReferenceTable = vi.fn((table: string): Observable<unknown> =>
    scheduled([[{ codeParam: '2', valeurParam: `${table} 2` }]], asapScheduler),
  );

  beforeEach(() => {
    // Clears the recorded calls but keeps the implementations, so the stubs defined above go on
    // working in the next test.
    vi.clearAllMocks();
    searches.length = 0;
    sent = [];
    const addresses = {
      // `push` returns the new length, so the index minus 1 is the subject just added: the first
      // search gets `searches[0]`.
      searchAddress: () => searches[searches.push(new Subject()) - 1],
      validateAddress: () =>
        new Observable((subscriber) =>
          normalisation.subscribe({
            next: (value) => subscriber.next({ validerAdresseRetourElt: { normalisation: value } }),
            error: (error) => subscriber.error(error),
            complete: () => subscriber.complete(),
          }),
        ),
    };
    testApp({
      states: [ReferencesState, SharedState],
      providers: [
        { provide: AddressSuggestionService, useValue: addresses },
        { provide: BankHolidaysApiService, useValue: { getBankHolidays } },
        { provide: ModalService, useValue: { openText } },
        { provide: ReferencesApiService, useValue: { getReferenceTable } },
      ],
    });
    store = TestBed.inject(Store);
    // Records these two actions as they are dispatched, so tests can check the outcome without the
    // state that handles the address update.
    TestBed.inject(Actions)
      .pipe(ofActionDispatched(UpdateAddressPageUpdateAddress, SharedActions.UpdateAddressPageDropAddressCheck))
      .subscribe((action) => sent.push(action));
  });

  it('do not keep address suggestions for the next customer', () => {
    store.dispatch(new SharedActions.UpdateAddressPageGetSuggestAddress('12 rue des tilleuls'));
    searches[0].next([{ street: '12 RUE DES TILLEULS', postalCode: '69003', city: 'LYON' }]);
    expect(store.selectSnapshot(SharedState.getAddressList)).toHaveLength(1);
    store.dispatch(new ClearCustomerData());
    expect(store.selectSnapshot(SharedState.getAddressList)).toEqual([]);
  });

  it('contain the public holidays as dates, loaded only once', () => {
    store.dispatch(new SharedActions.CallbackRequestPageGetBankHolidays());
    store.dispatch(new SharedActions.CallbackRequestPageGetBankHolidays());
    // The stub's ISO strings come out as dates printed with the day first: "2026-12-25" becomes
    // "25/12/2026".
    expect(store.selectSnapshot(SharedState.bankHolidays).map(String)).toEqual(['11/11/2026', '25/12/2026']);
    expect(getBankHolidays).toHaveBeenCalledTimes(1);
  });

  it('contain suggestions only for the text typed last', () => {
    for (const text of ['12 r', '12 rue', '']) store.dispatch(new SharedActions.UpdateAddressPageGetSuggestAddress(text));
    // Three texts start only two searches, as the empty one asks for nothing. It still cancels "12
    // rue", just as "12 rue" has cancelled "12 r", so neither subject is observed any more.
    expect(searches.map(({ observed }) => observed)).toEqual([false, false]);
  });

  const address = { nomRue: '12 rue A', codePostal: '69003', localite: 'LYON' };

  // Columns: name, result of the check, answer in the modal and expected actions. An empty answer
  // means that the modal must not open.
  it.each([
    ['accepted', of('O'), '', [new UpdateAddressPageUpdateAddress({ address })]],
    ['unknown, but confirmed', of('L'), 'confirm', [new UpdateAddressPageUpdateAddress({ address })]],
    ['unknown, and not confirmed', of('R'), 'cancel', []],
    ['not checked because of a failure', throwError(() => new Error()), '', []],
  ])('handle a new address that is %s', async (_, result, answer, expected) => {
    [normalisation, role] = [result, answer];
    const request = { validerAdresseDemandeElt: { ligne4: '12 rue A', codePostal: '69003', libelleLocalite: 'LYON' } };
    store.dispatch(new SharedActions.UpdateAddressPageValidateAddress(request, address));
    await vi.waitFor(() => expect(sent).toEqual(expected));
    // The address is the second paragraph of the modal, between the subtitle and the information
    // text.
    const texts = openText.mock.calls.map(([{ paragraphs }]) => paragraphs[1]);
    expect(texts).toEqual(answer ? ['12 rue A 69003 LYON'] : []);
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
  });

  it('record that the customer has confirmed an address outside the suggestions', async () => {
    role = 'confirm';
    store.dispatch(new SharedActions.UpdateAddressPageOpenAddressCheckModal('12 rue A', address, true));
    await vi.waitFor(() => expect(store.selectSnapshot(SharedState.isAddressCheckDropped)).toBe(true));
  });

  it('load reference tables again only if they failed or were empty', async () => {
    // The default value keeps `lastValueFrom` from rejecting if the dispatch completes without a
    // value.
    const load = () => lastValueFrom(store.dispatch(new SettingsPageGetReferences()), { defaultValue: undefined });
    const answer = getReferenceTable.getMockImplementation()!;
    const without = new Map([
      ['SITUATION_MARITALE', throwError(() => new Error('Refused'))],
      ['CSP_2', of([])],
    ]);
    getReferenceTable.mockImplementation((table) => without.get(table) ?? answer(table));
    await load();
    getReferenceTable.mockImplementation(answer);
    await load();
    await load();
    // The first load requests all 9 tables, the second only the refused one and the empty one, and
    // the third none: 9 + 2 + 0 = 11.
    expect(getReferenceTable).toHaveBeenCalledTimes(11);
    // Both profession tables contain code "2", and the label of the detailed table wins.
    expect(Array.from(store.selectSnapshot(ReferencesState.profession))).toEqual([['2', 'CSP_2 2']]);
  });
});
