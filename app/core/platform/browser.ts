import { later } from './later';
import type { PlatformPort } from './platform-port';
import { unlessLeft } from './unless-left';

/** Separates the web site's preferences from other entries in the browser's storage. */
const PREFIX = 'orvantis.';

const absent = () => Promise.reject(new Error('The browser has no such facility'));
const nothing = () => Promise.resolve();

/**
 * Whether the server counts as reachable. A loaded web page has just reached its server, so this is true until the browser reports a
 * change: some browsers wrongly say "offline" from the start. In the phone app, it begins as false, because the pages come from the phone
 * itself.
 */
let hasServer = !window.Capacitor?.isNativePlatform?.();
addEventListener('online', () => (hasServer = true));
addEventListener('offline', () => (hasServer = false));

/**
 * Whether the device is online. Also asks `navigator.onLine`, as a page restored from the back/forward cache may have missed the event
 * "online".
 */
export const isConnected = () => hasServer || navigator.onLine;

/** The web site's side of the platform: uses the browser's own features, and fails or does nothing where there are none. */
export const browser: PlatformPort = {
  preferences: {
    get: async (key) => localStorage.getItem(PREFIX + key),
    set: async (key, value) => localStorage.setItem(PREFIX + key, value),
    remove: async (key) => localStorage.removeItem(PREFIX + key),
    keys: async () => keptKeys().map((key) => key.slice(PREFIX.length)),
    clear: async () => keptKeys().forEach((key) => localStorage.removeItem(key)),
    migrate: nothing,
  },
  secureStore: { get: absent, set: absent, remove: absent, clear: absent },
  network: {
    status: async () => ({ connected: isConnected() }),
    onChange(listener) {
      const tell = () => listener({ connected: isConnected() });
      addEventListener('online', tell);
      addEventListener('offline', tell);
    },
  },
  app: { info: async () => ({ id: '', version: '', build: '' }), onUrlOpen: () => undefined, minimize: async () => undefined },
  device: {
    async info() {
      const { Device } = await later(() => import('@capacitor/device'))();
      return Device.getInfo();
    },
  },
  splashScreen: { hide: nothing },
  statusBar: { setBackgroundColor: nothing, setStyle: nothing },
  screen: { brightness: absent, setBrightness: absent },
  files: { write: absent, open: absent, share: absent, clear: absent },
  http: {
    async post({ url, headers, data }) {
      const answer = await fetch(url, { method: 'POST', headers, body: JSON.stringify(data), credentials: 'include' }).catch(unlessLeft);
      const copy = answer.clone();
      const content = answer.json().catch(() => copy.text());
      return { status: answer.status, data: await content.catch(unlessLeft) };
    },
  },
  mail: { hasAccount: absent, compose: absent },
  inAppBrowser: { openHidden: absent, post: absent },
  biometrics: { check: absent, verify: async () => 'error' },
  notifications: { areAllowed: async () => 'Notification' in window && Notification.permission === 'granted' },
  appSettings: { open: absent },
  marketingCloud: {
    setContactKey: absent,
    enablePush: absent,
    disablePush: absent,
    isPushEnabled: absent,
    setAttribute: absent,
    track: absent,
    addListener: absent,
    removeAllListeners: absent,
  },
};

const keptKeys = () => Object.keys(localStorage).filter((key) => key.startsWith(PREFIX));
