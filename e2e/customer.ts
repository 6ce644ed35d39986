import { type Locator, type Page, test as base, expect } from '@playwright/test';
import { session } from '../simulator/identity-provider/session.ts';

declare global {
  interface Window {
    /** What the stand-ins of the tag containers were told. */
    tagRecords?: { container: string; event: string; record?: object; variables: Record<string, unknown> }[];
  }
}

/**
 * A journey of a customer who is logged in: `test.use({ login: 'retraite' })` chooses another one, '' is a visitor.
 * The logins: simulator/README.md.
 */
export const test = base.extend<{ login: string }>({
  login: ['particulier', { option: true }],
  page: async ({ page, login }, use) => {
    if (login) {
      // Any small file of the site lets the storage be filled before the app starts.
      await page.goto('/manifest.webmanifest');
      await page.evaluate((entries) => Object.assign(sessionStorage, entries), await session(login));
    }
    await useOpenPageAlone(page);
    await use(page);
    await expectSoundAnalytics(page);
  },
});

/**
 * Whatever a journey taps on or looks for waits until one page alone is there to be used: neither the picture of the start lies over it, nor
 * does the page that was left still show, which may have a button of the same name. Customers can't tap there any more, either.
 */
async function useOpenPageAlone(page: Page): Promise<void> {
  const passing = page.locator('#start, .ion-page[inert], router-outlet ~ [inert]').filter({ visible: true });
  await page.addLocatorHandler(passing.first(), async () => {});
  // A step in the browser's history changes the address at once, and the page a moment later. The router numbers what it has done, but for
  // steps that end at the same address.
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

/** The analytics receive no unfilled place, no missing value, no name of the customer, and nobody's identity before a login. */
async function expectSoundAnalytics(page: Page): Promise<void> {
  const told = page.isClosed() ? [] : await page.evaluate(() => window.tagRecords ?? []).catch(() => []);
  const unsound = told.filter((each) => {
    const isVisitor = each.variables['user_logged'] === 'non';
    return /{{|undefined|\bNaN\b|camille/i.test(JSON.stringify(each)) || (isVisitor && each.variables['id_client']);
  });
  expect(unsound, 'what the analytics were told').toEqual([]);
}

/** The boxes of a date or a code show one text. */
const shown = (field: Locator) =>
  field.evaluate((box) => {
    const boxes = box.parentElement!.querySelectorAll<HTMLInputElement>('input, textarea');
    return Array.from(boxes, ({ value }) => value).join('');
  });
/** Blanks only group a text, and some fields write a decimal point. */
const plain = (text: string) => text.replace(/\s/g, '').replace(/(\d)\.(\d\d?)$/, '$1,$2');

/**
 * Types as customers do: what stood in the field is deleted, and each key finds the page's answer to the one before.
 * What was typed is what the field then shows. A date and a code are typed into their first box, without signs.
 */
export async function type(field: Locator, text: string) {
  // Where one page takes the place of another, both have it for a moment.
  await expect(field).toHaveCount(1);
  await field.click();
  if (await field.inputValue()) {
    await field.press('ControlOrMeta+a');
    await field.press('Backspace');
  }
  await field.pressSequentially(text, { delay: 40 });
  await expect.poll(async () => plain(await shown(field))).toBe(plain(text));
}

/** Logs in on the open login page. */
export async function logIn(page: Page, login = 'particulier', password = 'Orvantis-2026'): Promise<void> {
  await type(page.getByLabel('Identifiant', { exact: true }), login);
  await type(page.getByLabel('Mot de passe', { exact: true }), password);
  await page.getByRole('button', { name: 'Me connecter' }).click();
}

/** Takes the network away, or gives it back. On a machine without any, the browser notices no change by itself. */
export async function setOffline(page: Page, isOffline: boolean): Promise<void> {
  await page.context().setOffline(isOffline);
  await page.evaluate((change) => dispatchEvent(new Event(change)), isOffline ? 'offline' : 'online');
}

/** "DD/MM/YYYY", so many days from today where customers live. */
export function day(fromToday: number): string {
  const [today, month, year] = new Date().toLocaleDateString('fr-FR', { timeZone: 'Europe/Paris' }).split('/').map(Number);
  return new Date(Date.UTC(year, month - 1, today + fromToday)).toLocaleDateString('fr-FR', { timeZone: 'UTC' });
}

export { expect };
