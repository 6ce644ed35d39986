import { noteEndedSession, renewPageOfFormerSession } from './renew-page';

it('a page from the back/forward cache is reloaded after a logout, and keeps its inputs within the same session', () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => undefined);
  const listeners = new Map<string, (event: object) => void>();
  const listen = vi.spyOn(globalThis, 'addEventListener').mockImplementation((name: string, listener: unknown) => {
    listeners.set(name, listener as (event: object) => void);
  });
  const copy = { id_token: 'a', id_token_stored_at: '1', expires_at: '2' };
  Object.assign(sessionStorage, copy);
  renewPageOfFormerSession();
  listen.mockRestore();
  const comeBack = (leave: () => void) => {
    listeners.get('pagehide')!({});
    leave();
    listeners.get('pageshow')!({ persisted: true });
    return [reload.mock.calls.length, ...Object.keys(copy).map((key) => sessionStorage.getItem(key))];
  };
  expect(comeBack(() => undefined)).toEqual([0, 'a', '1', '2']);
  // The browser may restore an old copy of the session storage as well.
  expect(comeBack(noteEndedSession)).toEqual([1, null, null, null]);
  reload.mockRestore();
});
