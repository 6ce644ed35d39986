import { LOGIN_TIMEOUT_MS } from 'app/core/app-constants';
import { APP_HOST } from './app-host';
import { logInHidden } from './hidden-login';

const FORM = 'https://id.example/auth/dologin';

describe('the hidden login', () => {
  let load: (address: string) => void;
  const page = { onLoad: vi.fn((listener: typeof load) => void (load = listener)), run: vi.fn(), close: vi.fn() };

  const logIn = (password = 'secret') =>
    logInHidden({ inAppBrowser: { openHidden: async () => page } } as never, 'https://id.example/authorize', { username: 'ab', password }, [
      'https://id.example',
    ]);

  beforeEach(() => {
    vi.useFakeTimers();
    vi.clearAllMocks();
  });

  afterEach(() => vi.useRealTimers());

  it('types user name and password only into the login form, and returns the URL fragment of the redirect', async () => {
    const result = logIn();
    await vi.advanceTimersByTimeAsync(0);
    load('https://id.example/other');
    await vi.advanceTimersByTimeAsync(1000);
    expect(page.run).not.toHaveBeenCalled();
    load(FORM);
    await vi.advanceTimersByTimeAsync(500);
    expect(page.run).toHaveBeenCalledTimes(1);
    load('https://evil.example/auth/dologin');
    await vi.advanceTimersByTimeAsync(2000);
    expect(page.run).toHaveBeenCalledTimes(1);
    load(`${APP_HOST}.evil.example/#id_token=x`);
    load(`${APP_HOST}/connexion?redirection=contrats#id_token=1&state=2`);
    expect(await result).toBe('#id_token=1&state=2');
    expect(page.close).toHaveBeenCalledTimes(1);
  });

  it('fills in any password unchanged, and submits the form once', async () => {
    const password = `"'\\\n</script>\u2028{{1}}`;
    void logIn(password).catch(() => undefined);
    await vi.advanceTimersByTimeAsync(0);
    load(FORM);
    await vi.advanceTimersByTimeAsync(500);
    document.body.innerHTML =
      '<form name="theform"><input name="AUTHENTICATION.LOGIN"><textarea name="AUTHENTICATION.PASSWORD"></textarea></form>';
    const submit = vi.spyOn(HTMLFormElement.prototype, 'submit').mockImplementation(() => undefined);
    const script = (page.run.mock.calls[0][0] as string).replaceAll('https://id.example', location.origin);
    const run = new Function(script);
    run();
    run();
    expect(document.querySelector('textarea')!.value).toBe(password);
    expect(submit).toHaveBeenCalledTimes(1);
  });

  it('gives up after its time limit', async () => {
    const result = logIn();
    await vi.advanceTimersByTimeAsync(LOGIN_TIMEOUT_MS);
    expect(await result).toBeUndefined();
    expect(page.close).toHaveBeenCalledTimes(1);
  });
});
