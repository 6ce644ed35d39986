import { ReplaySubject } from 'rxjs';
import identity from '../../../tools/phone/identity.json';
import { browser } from './browser';
import type { HiddenPage, PlatformPort } from './platform-port';

declare global {
  interface Window {
    /** What the app asked of the phone, in order: "statusBar.setStyle" with its arguments. */
    phoneCalls: { call: string; arguments: unknown[] }[];
    /** A test switches the fingerprint off. */
    hasNoFingerprint?: boolean;
  }

  interface WindowEventMap {
    /** A test opens a link: `dispatchEvent(new CustomEvent('appUrlOpen', { detail: 'orvantis://goToPage?pagePath=faq' }))`. */
    appUrlOpen: CustomEvent<string>;
  }
}

const SECURE_PREFIX = 'orvantis.secure.';

/** As on a phone, the link that opened the app waits until somebody listens. */
const openedLinks = new ReplaySubject<string>(1);
addEventListener('appUrlOpen', ({ detail }) => openedLinks.next(detail));

let isPushEnabled = false;

const phone: PlatformPort = {
  ...browser,
  secureStore: {
    async get(key) {
      const value = localStorage.getItem(SECURE_PREFIX + key);
      if (value === null) throw new Error(`Nothing is kept under ${key}`);
      return value;
    },
    set: async (key, value) => localStorage.setItem(SECURE_PREFIX + key, value),
    remove: async (key) => localStorage.removeItem(SECURE_PREFIX + key),
    clear: async () =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(SECURE_PREFIX))
        .forEach((key) => localStorage.removeItem(key)),
  },
  app: {
    info: async () => ({ ...identity, build: String(identity.build) }),
    onUrlOpen: (listener) => void openedLinks.subscribe(listener),
    minimize: async () => undefined,
  },
  screen: { brightness: async () => 0.4, setBrightness: async () => undefined },
  files: {
    write: async (name) => `file:///cache/${name}`,
    open: async () => undefined,
    share: async () => undefined,
    clear: async () => undefined,
  },
  mail: { hasAccount: async () => true, compose: async () => undefined },
  inAppBrowser: { openHidden: async (address) => hiddenFrame(address), post: async () => undefined },
  biometrics: {
    async check() {
      if (window.hasNoFingerprint) throw new Error('Nobody has enrolled');
    },
    verify: async () => (window.hasNoFingerprint ? 'error' : 'success'),
  },
  notifications: { areAllowed: async () => true },
  appSettings: { open: async () => undefined },
  marketingCloud: {
    setContactKey: async () => undefined,
    enablePush: async () => (isPushEnabled = true),
    disablePush: async () => (isPushEnabled = false),
    isPushEnabled: async () => ({ enabled: isPushEnabled }),
    setAttribute: async () => undefined,
    track: async () => undefined,
    addListener: async () => undefined,
    removeAllListeners: async () => undefined,
  },
};

/** The simulated sites tell the frame's address at each load, and run what they are sent: a page of another origin lets nobody in. */
function hiddenFrame(address: string): HiddenPage {
  const frame = Object.assign(document.createElement('iframe'), { src: address, hidden: true });
  const listeners: ((address: string) => void)[] = [];
  const hear = ({ source, data }: MessageEvent<{ loaded?: string }>) => {
    if (source === frame.contentWindow && data.loaded) listeners.forEach((listener) => listener(data.loaded!));
  };
  addEventListener('message', hear);
  document.body.append(frame);
  return {
    onLoad: (listener) => void listeners.push(listener),
    run: async (script) => frame.contentWindow?.postMessage({ run: script }, '*'),
    async close() {
      removeEventListener('message', hear);
      frame.remove();
    },
  };
}

/** A phone for tests in a browser: it keeps what a phone keeps, answers as a willing customer does, and notes every call. */
export const simulatedPhone = noted(phone);

function noted(port: PlatformPort): PlatformPort {
  window.phoneCalls = [];
  return Object.fromEntries(
    Object.entries(port).map(([plugin, operations]) => [
      plugin,
      Object.fromEntries(
        Object.entries(operations as Record<string, (...given: unknown[]) => unknown>).map(([name, operation]) => [
          name,
          (...given: unknown[]) => {
            window.phoneCalls.push({ call: `${plugin}.${name}`, arguments: given });
            return operation(...given);
          },
        ]),
      ),
    ]),
  ) as unknown as PlatformPort;
}
