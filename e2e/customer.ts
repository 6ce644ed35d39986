import { type Locator, type Page, test as base, expect } from '@playwright/test';
import { session } from '../simulator/identity-provider/session.ts';

declare global {
  interface Window {
    /** What the simulated tag containers have received. */
    tagRecords?: { container: string; event: string; record?: object; variables: Record<string, unknown> }[];
  }
}

/**
 * A test with a logged-in customer. `test.use({ login: 'retraite' })` chooses another customer, and '' a visitor.
 * simulator/README.md lists the logins.
 */
export const test = base.extend<{ login: string }>({
  login: ['particulier', { option: true }],
  page: async ({ page, login }, use) => {
    if (login) {
      // Opens any small file of the site, so that the storage can be filled before the app starts.
      await page.goto('/manifest.webmanifest');
      await page.evaluate((entries) => Object.assign(sessionStorage, entries), await session(login));
    }
    await useOpenPageAlone(page);
    await use(page);
    await expectSoundAnalytics(page);
  },
});

/**
 * Makes each action wait until only one page can be used: the start screen must be gone, and so must the previous page, which may have a
 * button with the same name. A customer couldn't tap on that page any more either.
 */
async function useOpenPageAlone(page: Page): Promise<void> {
  const passing = page.locator('#start, .ion-page[inert], router-outlet ~ [inert]').filter({ visible: true });
  await page.addLocatorHandler(passing.first(), async () => {});
  // Going back or forward waits for the page, as the URL changes first. The router raises `navigationId` when it opens the page, but not if
  // the URL ends up the same.
  for (const step of ['goBack', 'goForward'] as const) {
    const go = page[step].bind(page);
    page[step] = async (options) => {
      const former = await page.evaluate(() => ({ address: location.href, id: history.state?.navigationId ?? 0 }));
      const answer = await go(options);
      await page.waitForFunction(({ address, id }) => location.href === address || !(history.state?.navigationId < id), former);
      return answer;
    };
  }
}

/**
 * Checks that the analytics receive no unfilled placeholder, no missing value, not the first name of the default customer, and no customer
 * ID for a visitor.
 */
async function expectSoundAnalytics(page: Page): Promise<void> {
  const told = page.isClosed() ? [] : await page.evaluate(() => window.tagRecords ?? []).catch(() => []);
  const unsound = told.filter((each) => {
    const isVisitor = each.variables['user_logged'] === 'non';
    return /{{|undefined|\bNaN\b|camille/i.test(JSON.stringify(each)) || (isVisitor && each.variables['id_client']);
  });
  expect(unsound, 'what the analytics were told').toEqual([]);
}

/** Returns the text of a field. The boxes of a date or a code form one text. */
const shown = (field: Locator) =>
  field.evaluate((box) => {
    const boxes = box.parentElement!.querySelectorAll<HTMLInputElement>('input, textarea');
    return Array.from(boxes, ({ value }) => value).join('');
  });
/** Removes spaces, which only group a text, and replaces a decimal point, which some fields write, with a comma. */
const plain = (text: string) => text.replace(/\s/g, '').replace(/(\d)\.(\d\d?)$/, '$1,$2');

/**
 * Types like a customer: clears the field first, and gives the page time to react to each key. Then checks that the field shows the text.
 * A date or a code is typed into its first box, without separators.
 */
export async function type(field: Locator, text: string) {
  // While one page replaces another, both have the field for a moment.
  await expect(field).toHaveCount(1);
  await field.click();
  if (await field.inputValue()) {
    await field.press('ControlOrMeta+a');
    await field.press('Backspace');
  }
  await field.pressSequentially(text, { delay: 40 });
  await expect.poll(async () => plain(await shown(field))).toBe(plain(text));
}

/** Logs in on the login page, which must be open. */
export async function logIn(page: Page, login = 'particulier', password = 'Orvantis-2026'): Promise<void> {
  await type(page.getByLabel('Identifiant', { exact: true }), login);
  await type(page.getByLabel('Mot de passe', { exact: true }), password);
  await page.getByRole('button', { name: 'Me connecter' }).click();
}

/** Answers with yes whenever the app asks before it sends something again. */
export const confirmRepetitions = (page: Page): Promise<void> =>
  page.addLocatorHandler(page.getByRole('button', { name: 'Oui, je confirme' }).filter({ visible: true }), (yes) => yes.click());

/**
 * Switches the connection off or on. Also sends the event "offline" or "online", as the browser of a machine without a network doesn't
 * notice the change.
 */
export async function setOffline(page: Page, isOffline: boolean): Promise<void> {
  await page.context().setOffline(isOffline);
  await page.evaluate((change) => dispatchEvent(new Event(change)), isOffline ? 'offline' : 'online');
}

/** Returns the date that is `fromToday` days from today, in the customers' time zone, as "DD/MM/YYYY". */
export function day(fromToday: number): string {
  const [today, month, year] = new Date().toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' }).split('/').map(Number);
  return new Date(Date.UTC(year, month - 1, today + fromToday)).toLocaleDateString('fr-FR', { timeZone: 'UTC' });
}

export { expect };
