import { LOGIN_TIMEOUT_MS } from 'app/core/app-constants';
import type { PlatformPort } from 'app/core/platform/platform-port';
import { APP_HOST } from './app-host';

const LOGIN_FORM = 'auth/dologin';
const FILL_IN_EVERY_MS = 500;

export interface Credentials {
  username: string;
  password: string;
}

/**
 * Logs in at the identity provider in a hidden browser page: fills in and submits its login form. Returns the URL fragment with the
 * provider's answer (empty if there is none), or `undefined` after the time limit.
 */
export async function logInHidden(
  { inAppBrowser }: Pick<PlatformPort, 'inAppBrowser'>,
  address: string,
  { username, password }: Credentials,
  allowedOrigins: string[],
): Promise<string | undefined> {
  const page = await inAppBrowser.openHidden(address);
  const script = fillInScript(username, password, allowedOrigins);
  let shown = '';
  let fillIn: ReturnType<typeof setInterval> | undefined;
  let timeOut: ReturnType<typeof setTimeout> | undefined;
  // The script holds the password, so it must not even be passed to a page of another origin.
  const typeIn = () => allowedOrigins.includes(shown) && void page.run(script);
  try {
    return await new Promise<string | undefined>((resolve) => {
      timeOut = setTimeout(() => resolve(undefined), LOGIN_TIMEOUT_MS);
      page.onLoad((loaded) => {
        shown = originOf(loaded);
        if (shown === APP_HOST) resolve(loaded.includes('#') ? loaded.slice(loaded.indexOf('#')) : '');
        else if (loaded.includes(LOGIN_FORM)) fillIn ??= setInterval(typeIn, FILL_IN_EVERY_MS);
      });
    });
  } finally {
    clearTimeout(timeOut);
    clearInterval(fillIn);
    await page.close();
  }
}

/** Returns a script that fills in and submits the login form, once in each page and only on the allowed origins. */
function fillInScript(username: string, password: string, allowedOrigins: string[]): string {
  return `(function () {
    if (${literal(allowedOrigins)}.indexOf(location.origin) < 0) return;
    if (window.orvantisFilledIn || document.readyState === 'loading') return;
    window.orvantisFilledIn = true;
    var login = document.getElementsByName('AUTHENTICATION.LOGIN')[0];
    var password = document.getElementsByName('AUTHENTICATION.PASSWORD')[0];
    var form = document.getElementsByName('theform')[0];
    if (!login || !password || !form) return;
    login.value = ${literal(username)};
    password.value = ${literal(password)};
    form.submit();
  })();`;
}

/** Returns a value as a JavaScript literal, without any character that could end the literal or the script. */
const literal = (value: unknown): string =>
  JSON.stringify(value).replace(/[<>\u2028\u2029]/g, (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`);

function originOf(address: string): string {
  try {
    return new URL(address).origin;
  } catch {
    return '';
  }
}
