/*
 * Runs `openHidden` against a fake plugin that sends its first events too early, which passes only
 * if they are buffered until `onLoad` subscribes and then filtered by page id.
 */
import { phone } from './phone';

type Loaded = { id: string; url: string };

/** Mock of the in-app browser's plugin. As on Android, a page begins to load before `openWebView` has returned the page's id. */
const inAppBrowser = vi.hoisted(() => {
  const listeners = new Set<(event: Loaded) => void>();
  return {
    tell: (event: Loaded) => listeners.forEach((listener) => listener(event)),
    async addListener(_: string, listener: (event: Loaded) => void) {
      listeners.add(listener);
      return { remove: async () => void listeners.delete(listener) };
    },
    async openWebView({ url }: { url: string }) {
      this.tell({ id: 'other', url: 'https://partner.example' });
      this.tell({ id: 'login', url });
      return { id: 'login' };
    },
  };
});
// Vitest moves this call above the imports, so the mock that it uses has to be created in
// `vi.hoisted`.
vi.mock('@capgo/inappbrowser', () => ({ InAppBrowser: inAppBrowser }));

it('a hidden page reports each URL that it loads, including the first one, and none of other pages', async () => {
  const loaded: string[] = [];
  const page = await phone.inAppBrowser.openHidden('https://id.example/auth/dologin');
  // Replays both events of the opening synchronously: "other" is dropped and "login" is pushed, so
  // `loaded` already holds one URL before the next events.
  page.onLoad((address) => loaded.push(address));
  inAppBrowser.tell({ id: 'other', url: 'https://partner.example/next' });
  inAppBrowser.tell({ id: 'login', url: 'https://app.example/connexion#id_token=1' });
  expect(loaded).toEqual(['https://id.example/auth/dologin', 'https://app.example/connexion#id_token=1']);
});
