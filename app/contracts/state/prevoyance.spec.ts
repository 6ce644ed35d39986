/*
 * Tests the states for provident and pet contracts through a real store, with an API whose answers
 * are sent by hand. Each API call adds a subject to `calls`, so a test can answer requests in
 * another order than they were made and count them. Most tests dispatch an action, answer by
 * position and read a selector. The receipt tests look at the fake file service, the loader and
 * the message box instead.
 */
import { TestBed } from '@angular/core/testing';
import { NavigationStart, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { Subject } from 'rxjs';
import { FileUtilsService } from 'app/core/files/file-utils.service';
import { LoaderState } from 'app/core/feedback/loader.state';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { testApp } from 'app/testing/test-app';
import { ContractDetailsApiService } from '../api/contract-details-api.service';
import { PetsClaimsApiService } from '../api/pets-claims-api.service';
import { FetchPetsReimbursementList } from './pets-claims.actions';
import { PetsClaimsState } from './pets-claims.state';
import * as Actions from './prevoyance.actions';
import { PrevoyanceState } from './prevoyance.state';

describe('claims of provident and pet contracts', () => {
  let store: Store;
  let calls: Subject<unknown>[];
  // Shared by all tests, so those that count calls clear the mocks first.
  const files = { openBlankTab: () => 'tab', closeCurrentTabHandle: vi.fn(), openForPreviewBlobData: vi.fn(async () => undefined) };
  const read = <Value>(selector: (...values: never[]) => Value) => store.selectSnapshot(selector as never) as Value;
  // Completing matters as much as the value: a page becomes the current one only on completion,
  // and `forkJoin` waits for it too.
  const answer = (at: number, body: unknown) => {
    calls[at].next(body);
    calls[at].complete();
  };
  // The empty error handler keeps a failed load from being reported as an unhandled error.
  const dispatch = (action: object) => store.dispatch(action).subscribe({ error: () => undefined });

  beforeEach(() => {
    calls = [];
    // Whatever method is called, the proxy returns a new subject. `push` returns the new length,
    // so subtracting 1 gives the position of the subject just added. Both API services share this
    // object and thus one numbering.
    const api = new Proxy({}, { get: () => () => calls[calls.push(new Subject()) - 1] });
    testApp({
      states: [PetsClaimsState, PrevoyanceState],
      providers: [
        { provide: ContractDetailsApiService, useValue: api },
        { provide: FileUtilsService, useValue: files },
        { provide: PetsClaimsApiService, useValue: api },
      ],
    });
    store = TestBed.inject(Store);
  });

  const openPage = (page: number, filterValue?: string) =>
    dispatch(new Actions.LoadPrevoyanceFilesPage({ contractNumber: 'A', page, filterType: filterValue ? 'N' : undefined, filterValue }));
  // The page's own number serves as a mark that tells which answer is shown.
  const shown = () => read(PrevoyanceState.currentFilesPage('A'))?.numDernierePage;

  it('keep a page until the next one is loaded, load each page once and ignore late answers', () => {
    openPage(1);
    answer(0, { numDernierePage: 1 });
    openPage(2);
    expect(shown()).toBe(1);
    // Page 3 is requested while page 2 is still pending. Its answer comes first, and the late one
    // for page 2 must not replace it.
    openPage(3);
    answer(2, { numDernierePage: 3 });
    answer(1, { numDernierePage: 2 });
    expect(shown()).toBe(3);
    // Page 1 is still held, so it is shown at once and the number of calls stays at 3.
    openPage(1);
    expect([shown(), calls.length]).toEqual([1, 3]);
  });

  it('disappear at once when a filter is set', () => {
    openPage(1);
    answer(0, { numDernierePage: 1 });
    // Another filter makes another list, so the unfiltered page must not stay visible while this
    // one loads.
    openPage(1, 'Dupont');
    expect(shown()).toBeUndefined();
    answer(1, { numDernierePage: 7 });
    expect(shown()).toBe(7);
  });

  it('are kept only for the pages seen last', () => {
    for (let page = 1; page <= 30; page++) {
      openPage(page);
      answer(page - 1, { numDernierePage: page });
    }
    // After 30 pages, 11 to 30 are held. Page 12 is therefore shown without a call, and becomes
    // the one seen last.
    openPage(12);
    expect([shown(), calls.length]).toEqual([12, 30]);
    // Page 5 was dropped, so it is requested again, as call 30 counted from 0. It takes the place
    // of page 11, now the oldest, and 20 remain. The load records must shrink along with the
    // pages.
    openPage(5);
    answer(30, { numDernierePage: 5 });
    const { filesByPages, loads } = store.snapshot().prevoyance;
    expect([shown(), Object.keys(filesByPages).length, Object.keys(loads).length]).toEqual([5, 20, 20]);
  });

  it("request a file only once, even if it does not exist, and never show another contract's", () => {
    const find = (contractNumber: string) => dispatch(new Actions.LoadPrevoyanceFile({ contractNumber, fileNumber: 'F' }));
    find('A');
    // An empty list means that the file doesn't exist. That result is remembered, so the second
    // search makes no call.
    answer(0, { dossiers: [] });
    find('A');
    expect([read(PrevoyanceState.fileByNumber('A', 'F')), calls.length]).toEqual([undefined, 1]);
    // The same file number under another contract is a separate entry, so it needs its own request
    // and leaves the result for A unchanged.
    find('B');
    answer(1, { dossiers: [{ numeroDossier: 'F' }] });
    expect([read(PrevoyanceState.fileByNumber('A', 'F')), read(PrevoyanceState.fileByNumber('B', 'F'))]).toEqual([
      undefined,
      { numeroDossier: 'F' },
    ]);
  });

  // The columns are the test's name, the document, how often it is opened, and whether the message
  // box stays hidden.
  it.each([
    ['opens in the tab that the click has opened', new Blob(['%PDF']), 1, true],
    ['closes the tab and shows a message if it is empty', new Blob([]), 0, false],
    ['closes the tab and shows a message if it is a web page', new Blob(['<html>']), 0, false],
  ])('have a receipt that %s', async (_, file, openings, isSilent) => {
    files.closeCurrentTabHandle.mockClear();
    files.openForPreviewBlobData.mockClear();
    dispatch(new Actions.OpenPrevoyanceReceipt({ contractNumber: 'A', fileNumber: 'F', paymentId: 'P' }));
    answer(0, file);
    // The outcome isn't known right after the answer, so the test waits until the loader has gone.
    await vi.waitFor(() => expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false));
    expect(files.openForPreviewBlobData).toHaveBeenCalledTimes(openings);
    // A tab is either used or closed, never both: 1 opening means 0 closings, and the reverse.
    expect(files.closeCurrentTabHandle).toHaveBeenCalledTimes(1 - openings);
    expect(store.selectSnapshot(StickyBoxState.isHidden)).toBe(isSilent);
  });

  it('never open a receipt after the customer has gone back', () => {
    files.closeCurrentTabHandle.mockClear();
    dispatch(new Actions.OpenPrevoyanceReceipt({ contractNumber: 'A', fileNumber: 'F', paymentId: 'P' }));
    // Imitates the browser's back button. The request must lose its subscriber at once, so that a
    // later answer can't open anything.
    (TestBed.inject(Router).events as Subject<unknown>).next(new NavigationStart(1, '/', 'popstate'));
    expect([calls[0].observed, store.selectSnapshot(LoaderState.isVisible)]).toEqual([false, false]);
    expect(files.closeCurrentTabHandle).toHaveBeenCalledOnce();
  });

  it("keep a pet's reimbursements in the order of its claims, and remove those of the previous pet at once", () => {
    const open = (number: string) => dispatch(new FetchPetsReimbursementList(number));
    open('A');
    answer(0, { sinistres: [{ id: '1' }, { id: '2' }] });
    // Call 0 was for the claims, 1 and 2 for their reimbursements. Answering 2 before 1 shows that
    // the order comes from the claims.
    answer(2, { id: '2' });
    answer(1, { id: '1' });
    expect(read(PetsClaimsState.getReimbursementList).map(({ id }) => id)).toEqual(['1', '2']);
    // The request for B stays unanswered, so the empty lists come from the reset when loading
    // starts.
    open('B');
    expect([read(PetsClaimsState.getClaimList), read(PetsClaimsState.getReimbursementList)]).toEqual([[], []]);
  });
});
