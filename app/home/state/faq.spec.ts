/*
 * Tests `FaqState` through its actions and selectors, with HTTP answers given by hand, and
 * `categoryTree` as a plain function. Each state test calls `setUp` for its own app, dispatches an
 * action and then answers the pending requests. The token request has to be answered first,
 * because the other requests are made only once a token is held. A later action in the same test
 * reuses that token until it expires or a page opens again.
 */
import { UserState } from 'app/authentication/state/user.state';
import { PushEnrollmentService } from 'app/authentication/state/push-enrollment.service';
import { testApp } from 'app/testing/test-app';
import { categoryTree } from '../rules/faq-categories';
import { FaqConnectionProblemPageSearch, FaqInit, FaqInitConnectionProblem, FaqPageSearch, FaqSelectFilter } from './faq.actions';
import { FaqState } from './faq.state';

/**
 * Category ids may be numbers or strings, as the category test mixes both. The answer is empty but
 * not null, which matters because the paging test expects a question with a null answer to be left
 * out.
 */
const question = (title: string, ...categories: (string | number)[]) => ({ title, attributes: { ANSWER_TEXT: '' }, categories });
const questions = (count: number) => Array.from({ length: count }, (_, at) => question(`Question ${at}`));

function setUp() {
  const app = testApp({
    states: [FaqState, UserState],
    environment: { env: 'rec', inbentaUrl: 'https://faq/v1', inbentaKey: 'key', inbentaDomainKey: 'domain' },
    providers: [{ provide: PushEnrollmentService, useValue: {} }],
  });
  // Matches by the start of the URL, so query parameters needn't be given. It fails unless exactly
  // one open request matches, which also proves that a request was made at all.
  const call = (path: string) => app.http.expectOne(({ urlWithParams }) => urlWithParams.startsWith(`https://faq/${path}`));
  // The lifetime is in seconds. The default of an hour outlasts a test, so only the expiry test
  // has to pass its own value.
  const authenticate = (expires_in = 3600) =>
    call('v1/auth').flush({ accessToken: 'token', expires_in, apis: { knowledge: 'https://faq/knowledge' } });
  const page = (offset: number) => call(`knowledge/v1/contents?length=100&offset=${offset}`);
  return { ...app, call, authenticate, page, read: app.store.selectSnapshot.bind(app.store) };
}

describe('the questions and answers', () => {
  // Restores the real clock even if the test with fake timers fails, so that the tests after it
  // aren't affected.
  afterEach(() => vi.useRealTimers());

  // The first page has 20 entries, one without an answer, so the next offset is 20, and 7 more
  // make it 27. Offsets therefore count what the service sent, while the stored list has 19 + 7 =
  // 26 questions. The empty page ends the loading although it says `hasMore`.
  it('are loaded page by page until the last page or an empty one, even if pages are shorter than requested', () => {
    const { store, authenticate, call, page, read, isLoading } = setUp();
    store.dispatch(new FaqInit());
    authenticate();
    call('knowledge/v1/categories').flush({ results: [] });
    call('knowledge/v1/contents/push').flush({ results: questions(5) });
    page(0).flush({ results: [...questions(19), { title: 'Sans réponse', attributes: { ANSWER_TEXT: null } }], hasMore: true });
    page(20).flush({ results: questions(7), hasMore: true });
    // Categories and top questions have arrived by now, but the loader stays until the last page
    // has been answered.
    expect(isLoading()).toBe(true);
    page(27).flush({ results: [], hasMore: true });
    expect(read(FaqState.content)).toHaveLength(26);
    expect(read(FaqState.top5)).toHaveLength(5);
    expect(isLoading()).toBe(false);
  });

  it('keep the answers that have arrived if a request fails, and report the failure until the page opens again', () => {
    const { store, authenticate, call, page, read, isLoading, message } = setUp();
    store.dispatch(new FaqInit());
    authenticate();
    // Only this request fails. The other two are still answered and stored, and no message
    // appears, since the failure is kept in `isOnError`.
    call('knowledge/v1/contents/push').flush(null, { status: 500, statusText: 'Error' });
    call('knowledge/v1/categories').flush({ results: [{ id: 0, name: '' }] });
    page(0).flush({ results: questions(3), hasMore: false });
    expect([read(FaqState.isOnError), read(FaqState.content).length, isLoading(), message()]).toEqual([true, 3, false, undefined]);
    store.dispatch(new FaqInit());
    authenticate();
    // The flag is reset by the new token, before any of the new content requests is answered.
    expect(read(FaqState.isOnError)).toBe(false);
  });

  it('show the results of the latest search, whichever answer comes last', () => {
    const { store, authenticate, http, read } = setUp();
    store.dispatch(new FaqPageSearch('auto'));
    authenticate();
    store.dispatch(new FaqPageSearch('habitation'));
    // Both searches are open at this point, in the order they were made. The second needed no new
    // token.
    const [older, latest] = http.match('https://faq/knowledge/v1/search');
    latest.flush({ results: [question('Habitation')] });
    expect(older.cancelled).toBe(true);
    expect(read(FaqState.searchResult)).toEqual([question('Habitation')]);
  });

  it('do not show the results of the previous search if a search fails', () => {
    const { store, authenticate, call, read, message } = setUp();
    const fail = () => call('knowledge/v1/search').flush(null, { status: 500, statusText: 'Error' });
    store.dispatch(new FaqPageSearch('zzzz'));
    authenticate();
    fail();
    // No filter is selected yet, so the failure is shown as a message.
    expect([read(FaqState.searchStatus), message()]).toEqual(['failed', 'app.error.default.technical.message']);
    store.dispatch(new FaqPageSearch('zzzz'));
    // An answer without questions is still a success. It selects the results, so the next search
    // starts from a loaded status that must not remain.
    call('knowledge/v1/search').flush({ results: [] });
    store.dispatch(new FaqPageSearch('iban'));
    expect(read(FaqState.searchStatus)).toBe('loading');
    fail();
    expect(read(FaqState.searchStatus)).toBe('failed');
  });

  it('add chips after the first search, and return to the initial chips when the page opens again', () => {
    const { store, authenticate, call, read } = setUp();
    const chips = () => read(FaqState.filterButtons).map(({ id, active }) => (active ? `[${id}]` : id));
    store.dispatch(new FaqInitConnectionProblem());
    authenticate();
    expect(chips()).toEqual([]);
    // An empty term is searched like any other.
    store.dispatch(new FaqConnectionProblemPageSearch(''));
    const search = call('knowledge/v1/search');
    expect(search.request.headers.get('x-inbenta-user-type')).toBe('9');
    // Follows from `env: 'rec'` in `setUp`.
    expect(search.request.headers.get('x-inbenta-env')).toBe('preproduction');
    search.flush({ results: [] });
    expect(chips()).toEqual(['CATEGORIES', '[RESULT]']);
    store.dispatch(new FaqInit());
    expect(chips()).toEqual(['[TOP5]', 'CATEGORIES']);
    // Stands for a tap on the chip that is already selected, which must not deselect it.
    store.dispatch(new FaqSelectFilter({ id: 'TOP5', active: false }));
    expect(chips()).toEqual(['[TOP5]', 'CATEGORIES']);
  });

  it('request a new token once the old one has expired', () => {
    // Has to come before the token is requested, because its expiry is computed from `Date.now()`.
    vi.useFakeTimers();
    const { store, authenticate, call, read } = setUp();
    store.dispatch(new FaqPageSearch('auto'));
    authenticate(60);
    call('knowledge/v1/search').flush({ results: [] });
    // The token expires at start + 60,000 ms, which is exactly now. A token is valid only while
    // its expiry is later than the current time, so this one no longer counts.
    vi.advanceTimersByTime(60_000);
    store.dispatch(new FaqPageSearch('auto'));
    // A new token is used even if it expires at once.
    authenticate(0);
    call('knowledge/v1/search').flush({ results: questions(1) });
    expect(read(FaqState.searchResult)).toHaveLength(1);
  });
});

// The tree starts from the children of category 0. Child 99 has no entry and is skipped, and
// 'Empty' is dropped because its only child has no questions. 'Both' belongs to 11 and '2', so it
// counts for 'Accident' under 'Car' and for 'Home'. A question without categories appears nowhere
// and causes no error.
it('the categories are two levels deep, and those without questions are left out', () => {
  const categories = [
    { id: 0, children: [1, '2', 3, 99] },
    { id: '1', name: 'Car', children: ['11', 12] },
    { id: 2, name: 'Home' },
    { id: 3, name: 'Empty', children: [31] },
    { id: 11, name: 'Accident' },
    { id: 12, name: 'Nothing' },
    { id: 31, name: 'Nothing either' },
  ];
  const [both, home] = [question('Both', 11, '2'), question('Home', 2)];
  const tree = categoryTree(categories, [both, home, { ...question('Nowhere'), categories: undefined }]);
  expect(
    tree.map(({ name, icon, questions: own, childrenCategorie }) => [name, icon, own, childrenCategorie.map((part) => part.name)]),
  ).toEqual([
    ['Car', 'faq/a09-car-insurance', [], ['Accident']],
    ['Home', 'faq/f15-my-documents', [both, home], []],
  ]);
  // Without the entry for category 0 there is nothing to start from, so the tree is empty even
  // though a question matches.
  expect(categoryTree(categories.slice(1), [both])).toEqual([]);
});
