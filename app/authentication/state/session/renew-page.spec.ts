import { renewPageOfFormerSession } from './renew-page';

it('a page that the browser brings back is loaded anew after a logout, and keeps what was typed in the same session', () => {
  const reload = vi.spyOn(location, 'reload').mockImplementation(() => undefined);
  renewPageOfFormerSession();
  const comeBack = (leave: () => void) => {
    sessionStorage.setItem('id_token', 'a');
    dispatchEvent(new Event('pagehide'));
    leave();
    dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
    return reload.mock.calls.length;
  };
  expect(comeBack(() => undefined)).toBe(0);
  expect(comeBack(() => sessionStorage.removeItem('id_token'))).toBe(1);
});
