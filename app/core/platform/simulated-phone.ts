import { ReplaySubject } from 'rxjs';
import identity from '../../../tools/phone/identity.json';
import { browser } from './browser';
import type { HiddenPage, PlatformPort } from './platform-port';
import { submitForm } from './submit-form';

declare global {
  interface Window {
    /** The app's calls to the phone, in order, such as "statusBar.setStyle" with its arguments. */
    phoneCalls: { call: string; arguments: unknown[] }[];
    /** Set by tests to simulate a phone without a fingerprint. */
    hasNoFingerprint?: boolean;
  }

  interface WindowEventMap {
    /** Sent by tests to open a link: `dispatchEvent(new CustomEvent('appUrlOpen', { detail: 'orvantis://goToPage?pagePath=faq' }))`. */
    appUrlOpen: CustomEvent<string>;
  }
}

const SECURE_PREFIX = 'orvantis.secure.';

/** As on a phone, the link that has opened the app is kept until there is a listener. */
const openedLinks = new ReplaySubject<string>(1);
addEventListener('appUrlOpen', ({ detail }) => openedLinks.next(detail));

let isPushEnabled = false;

/** Written files, by their URL on the phone. */
const cache = new Map<string, File>();
/** URLs of the files in the browser's tabs. */
const shown: string[] = [];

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
    async write(name, data, encoding) {
      const content = encoding ? data : Uint8Array.from(atob(data), (byte) => byte.charCodeAt(0));
      const address = `file:///cache/${name}`;
      cache.set(address, new File([content], name));
      return address;
    },
    open: async (address, contentType) => show(address, contentType),
    share: async (address) => show(address, 'application/pdf'),
    async clear() {
      cache.clear();
      shown.splice(0).forEach((url) => URL.revokeObjectURL(url));
      // The recorded calls also hold the files.
      window.phoneCalls = window.phoneCalls.filter(({ call }) => call !== 'files.write');
    },
  },
  mail: { hasAccount: async () => true, compose: async () => undefined },
  inAppBrowser: {
    openHidden: async (address) => hiddenFrame(address),
    post: async (address, fields) => submitForm(address, '_blank', fields),
  },
  biometrics: {
    async check() {
      if (window.hasNoFingerprint) throw new Error('Nobody has enrolled');
    },
    async verify({ title, subtitle }) {
      if (window.hasNoFingerprint) return 'error';
      return confirm(`${title}\n\n${subtitle}`) ? 'success' : 'cancel';
    },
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

/** Shows a file in a tab, or downloads it: browsers block the tab if the customer's last tap was some seconds ago. */
function show(address: string, type: string): void {
  const file = cache.get(address);
  if (!file) throw new Error(`There is no file ${address}`);
  const url = URL.createObjectURL(file.slice(0, file.size, type));
  shown.push(url);
  if (!window.open(url)) Object.assign(document.createElement('a'), { href: url, download: file.name }).click();
}

/**
 * Simulates the hidden browser by an iframe. A page of another origin can't be accessed, so the simulated sites report their URL at each
 * load and run the scripts that are sent to them.
 */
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

/**
 * Simulates a phone in a browser: keeps preferences and secure values in the browser's storage, asks in place of the fingerprint sensor, and
 * records every call.
 */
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
