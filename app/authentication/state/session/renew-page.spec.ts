import { noteEndedSession, renewPageOfFormerSession } from './renew-page';

it('a page that the browser brings back is loaded anew after a logout, and keeps what was typed in the same session', () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => undefined);
  const copy = { id_token: 'a', id_token_stored_at: '1', expires_at: '2' };
  Object.assign(sessionStorage, copy);
  renewPageOfFormerSession();
  const comeBack = (leave: () => void) => {
    dispatchEvent(new Event('pagehide'));
    leave();
    dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
    return [reload.mock.calls.length > 0, ...Object.keys(copy).map((key) => sessionStorage.getItem(key))];
  };
  expect(comeBack(() => undefined)).toEqual([false, 'a', '1', '2']);
  // The browser may bring an old copy of the storage as well.
  expect(comeBack(noteEndedSession)).toEqual([true, null, null, null]);
});
