/*
 * Simulates a tab whose page or session storage comes back after its session may have ended. The
 * first test captures the two page listeners instead of registering them, then replays leaving and
 * returning by hand against a mocked reload. The second only runs the check at start-up, with a
 * session that began one second ago. Both use the real storages of the test browser.
 */
import { endSessions, renewPageOfFormerSession } from './renew-page';

beforeEach(() => localStorage.clear());

it('a page from the back/forward cache is reloaded after a logout or if its session has expired, and keeps its inputs within the same session', () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => undefined);
  document.body.innerHTML = '<div id="start"></div>';
  const listeners = new Map<string, (event: object) => void>();
  const listen = vi.spyOn(globalThis, 'addEventListener').mockImplementation((name: string, listener: unknown) => {
    listeners.set(name, listener as (event: object) => void);
  });
  const copy = { id_token: 'a', id_token_stored_at: '1', id_token_expires_at: String(Date.now() + 60_000) };
  Object.assign(sessionStorage, copy);
  renewPageOfFormerSession();
  listen.mockRestore();
  // Returns the number of reloads so far, followed by the three stored entries. The count adds up
  // over the calls, so each expected value builds on the one before.
  const comeBack = (leave: () => void) => {
    listeners.get('pagehide')!({});
    leave();
    listeners.get('pageshow')!({ persisted: true });
    return [reload.mock.calls.length, ...Object.keys(copy).map((key) => sessionStorage.getItem(key))];
  };
  expect(comeBack(() => undefined)).toEqual([0, ...Object.values(copy)]);
  // An expiry of 2 ms after 1970 leaves the start of the session at 1 but makes it invalid, which
  // alone causes the first reload.
  expect(comeBack(() => sessionStorage.setItem('id_token_expires_at', '2'))).toEqual([1, 'a', '1', '2']);
  // The browser may restore an old copy of the session storage as well.
  expect(comeBack(endSessions)).toEqual([2, null, null, null]);
  // The customer has left again before the reload was answered.
  expect(comeBack(() => undefined)).toEqual([3, null, null, null]);
  reload.mockRestore();
});

it.each([
  ['a logout', false, '0'],
  ['a later logout by a clock that was ahead', true, '3600000'],
  ['a logout whose time is damaged', true, '0 1'],
])('a closed tab that is opened again after %s is logged in: %s', (_, isLoggedIn, time) => {
  const began = Date.now() - 1000;
  // Each number in the row is added to the current time: '0' gives now, '3600000' an hour ahead.
  // '0 1' becomes two times with a space between, which convert to NaN, and every comparison with
  // NaN is false.
  localStorage.setItem(
    'ended_sessions',
    time.replace(/\d+/, (added) => String(Date.now() + Number(added))),
  );
  Object.assign(sessionStorage, { id_token: 'a', id_token_stored_at: String(began) });
  renewPageOfFormerSession();
  expect(sessionStorage.getItem('id_token') !== null).toBe(isLoggedIn);
});
