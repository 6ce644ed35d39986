/*
 * Checks the bottom bar together with its agent menu and its "more" menu, as a page sees them: by
 * events, selected button, focus and place in the document. `show` renders the bar in a wrapper,
 * records its events as short texts in `sent` and returns helpers for tapping and for looking into
 * the menu. Opening a menu moves it out of the bar, so several tests search the document instead
 * of the bar.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../../cards/lx-multiple-card/lx-multiple-card';
import '../../rows/lx-list-item-black-title-1/lx-list-item-black-title-1';
import '../lx-agent-menu-modal/lx-agent-menu-modal';
import '../lx-modal/lx-modal';
import type { MoreMenu } from '../lx-more-menu-modal/lx-more-menu-modal';
import '../lx-more-menu-modal/lx-more-menu-modal';
import './lx-bottom-bar';

const barButtons = [
  { label: 'Accueil' },
  { buttonType: 'agent', image: 'cmx', imageType: 'initials' },
  { label: 'Profil' },
  { buttonType: 'more' },
];
/**
 * Positions in `barButtons`. They have to follow its order, since taps and expected events use
 * them as indexes.
 */
const [HOME, AGENT, PROFILE, MORE] = [0, 1, 2, 3];
const card = (title: string, cardType = 'news') => ({ title, cardType });
/**
 * Builds a new menu for each test, because deleting a card changes the menu passed in and would
 * affect the next test.
 */
const menuOf = (): MoreMenu => ({
  firstLevelHeaderType: 'title',
  headerTitle: 'Plus',
  backText: 'Retour',
  cardItems: [card('a'), { ...card('b', 'single'), cardItems: [card('c'), card('d')] }, card('e')],
  listItems: [{ title: 'Réglages' }],
});

/**
 * Only these names are recorded; any other event of the bar goes unnoticed by the tests.
 */
const events =
  'barButtonSelected agentModalStatusChange moreModalStatusChange agentMenuItemClick moreMenuCardItemClick moreMenuNewsCardDeleteClick moreMenuNavigationChange moreMenuListItemClick';

async function show(more: object = {}) {
  const moreMenu = menuOf();
  const agentMenu = { agentInfo: { name: 'Camille', surname: undefined }, agentMenuItems: [{ title: 'Appeler', image: 'g12-phone-r' }] };
  const page = await render(
    <div style={{ position: 'relative' }}>
      <lx-bottom-bar barButtons={barButtons} agentMenu={agentMenu} moreMenu={moreMenu} {...more} />
    </div>,
  );
  const bar = page.root.querySelector('lx-bottom-bar')!;
  const sent: string[] = [];
  for (const name of events.split(' ')) {
    // Listens on the wrapper, so an event counts only if it bubbles out of the bar, also while a
    // menu lies elsewhere in the document.
    page.root.addEventListener(name, (event) => {
      const { open, index } = (event as CustomEvent).detail;
      // Writes `open` if the detail has it, otherwise `index`, otherwise the name alone:
      // `agentModalStatusChange false`, `barButtonSelected 0`. `??` keeps false and 0, which `||`
      // would drop.
      sent.push(`${name} ${open ?? index ?? ''}`.trim());
    });
  }
  // Taken once, so `tap` and `selected` rely on the bar keeping its button elements from one
  // render to the next.
  const buttons = bar.shadowRoot!.querySelectorAll('button');
  const tap = async (target: HTMLElement | number) => {
    (typeof target === 'number' ? buttons[target] : target).click();
    await page.waitForChanges();
  };
  // Searches from the document, which doesn't reach into the bar's shadow root, so call it only
  // while the menu is open.
  const inMenu = (part: string) =>
    Array.from(document.querySelector('lx-more-menu-modal')!.shadowRoot!.querySelectorAll<HTMLElement>(part));
  // Gives -1 when no button is selected.
  const selected = () => Array.from(buttons).findIndex((button) => button.classList.contains('selected'));
  return { ...page, bar, moreMenu, sent, buttons, tap, inMenu, selected };
}

describe('lx-bottom-bar', () => {
  // An empty index gives the bare event name, as recorded when the selection is cleared.
  const chose = (index: number | '') => `barButtonSelected ${index}`.trim();
  const [agent, more] = ['agent', 'more'].map((menu) => (isOpen: boolean) => `${menu}ModalStatusChange ${isOpen}`);
  // A menu reports its change before the bar reports the selection. When one menu replaces
  // another, the new one reports first: `more(true)`, then `agent(false)`. A second tap on a
  // menu's button closes it and goes back to the button before: HOME, AGENT, AGENT ends on HOME.
  it.each([
    [
      'selects the previous button again after closing the agent menu',
      [HOME, AGENT, AGENT],
      [chose(HOME), agent(true), chose(AGENT), agent(false), chose(HOME)],
      HOME,
    ],
    [
      'selects no button after closing the agent menu if none was selected before',
      [AGENT, AGENT],
      [agent(true), chose(AGENT), agent(false), chose('')],
      -1,
    ],
    [
      'closes the open menu when another one opens',
      [AGENT, MORE],
      [agent(true), chose(AGENT), more(true), agent(false), chose(MORE)],
      MORE,
    ],
    [
      'closes the open menu when a part of the app is selected',
      [MORE, PROFILE],
      [more(true), chose(MORE), more(false), chose(PROFILE)],
      PROFILE,
    ],
  ])('%s', async (_, taps, expected, index) => {
    const { sent, selected, tap } = await show();
    for (const at of taps) await tap(at);
    expect([sent, selected()]).toEqual([expected, index]);
  });

  it('selects a button without `barButtonSelected`, but reports an opened menu', async () => {
    const { bar, sent, selected, waitForChanges } = await show();
    await bar.selectButton(PROFILE, false);
    await bar.selectButton(AGENT, false);
    // The arguments are the open state, the index of the opened card, with -1 for the first level,
    // and whether to report the change.
    await bar.changeMoreModalOpenStatus(true, -1, false);
    await waitForChanges();
    // The one event comes from the agent's button, which opens its menu. The change to the other
    // menu moves the selection to MORE but leaves nothing in `sent`.
    expect([sent, selected()]).toEqual([['agentModalStatusChange true'], MORE]);
    // The bar has four buttons, yet an index beyond them is reported as given.
    await bar.selectButton(9, true);
    expect(sent.at(-1)).toBe('barButtonSelected 9');
  });

  it('shows two initials at most, and the `selectedImage` of a selected button', async () => {
    const { buttons, tap } = await show({
      barButtons: [{ image: 'a', selectedImage: 'b', selectedImageType: 'fullPath' }, barButtons[AGENT]],
    });
    const address = () => buttons[0].querySelector('img')!.getAttribute('src');
    // An image without a type becomes the path of an icon file, while `fullPath` below is used as
    // it is. Of `cmx` two letters remain, in capitals.
    expect([address(), buttons[1].textContent]).toEqual(['./assets/img/icons/a.svg', 'CM']);
    await tap(0);
    expect(address()).toBe('b');
  });

  it('moves between the levels of its menu and closes the menu on the way back from the first level', async () => {
    const { inMenu, sent, tap } = await show();
    await tap(MORE);
    // Drops the events of opening the menu, so the list below starts with the first tap inside it.
    sent.length = 0;
    await tap(inMenu('lx-list-item-black-title-1')[0]);
    await tap(inMenu('lx-multiple-card')[1].shadowRoot!.querySelector('button')!);
    // Card `b` is open now, so index 1 means its card `d`. That one has no cards of its own: it
    // reports the click, but no navigation.
    await tap(inMenu('lx-multiple-card')[1].shadowRoot!.querySelector('.texts')!);
    await tap(inMenu('.back')[0]);
    await tap(inMenu('.back')[0]);
    // The first way back leaves card `b` and reports a navigation without an index. The second
    // closes the menu, and a navigation follows the status change.
    expect(sent).toEqual([
      'moreMenuListItemClick 0',
      'moreMenuCardItemClick 1',
      'moreMenuNavigationChange 1',
      'moreMenuCardItemClick 1',
      'moreMenuNavigationChange',
      'moreModalStatusChange false',
      'moreMenuNavigationChange',
    ]);
  });

  it.each([
    ['the first level', -1, ['a', 'b'], ['c', 'd']],
    ['an opened card', 1, ['a', 'b', 'e'], ['c']],
  ])('removes deleted news from %s', async (_, opened, first, second) => {
    const { bar, inMenu, moreMenu, tap, waitForChanges } = await show();
    await bar.changeMoreModalOpenStatus(true, opened, false);
    await waitForChanges();
    // Deletes the last card shown: `e` on the first level, or `d` inside card `b`. The other level
    // must keep its cards.
    await tap(inMenu('lx-multiple-card').at(-1)!.shadowRoot!.querySelector('.cross')!);
    // Checks the page's own object as well as the bar's prop, so a page that passes its menu in
    // again doesn't bring the deleted card back.
    for (const { cardItems } of [moreMenu, bar.moreMenu]) {
      expect(cardItems!.map(({ title }) => title)).toEqual(first);
      expect(cardItems![1].cardItems!.map(({ title }) => title)).toEqual(second);
    }
    expect(inMenu('lx-multiple-card').length).toBe((opened < 0 ? first : second).length);
  });

  it('removes no second card if the page removes the deleted news itself', async () => {
    const { bar, inMenu, tap, waitForChanges } = await show();
    // The page answers the event with a menu that already lacks `a`. If the bar then removed index
    // 0 as well, `b` would go too and one card would be left instead of two.
    bar.addEventListener('moreMenuNewsCardDeleteClick', () => (bar.moreMenu = { cardItems: [card('b'), card('e')] }));
    await bar.changeMoreModalOpenStatus(true, -1, false);
    await waitForChanges();
    await tap(inMenu('lx-multiple-card')[0].shadowRoot!.querySelector('.cross')!);
    expect(inMenu('lx-multiple-card').length).toBe(2);
  });

  it('moves the focus into its open menu, and back after Escape', async () => {
    const { bar, buttons, sent, tap, waitForChanges } = await show();
    buttons[AGENT].focus();
    await tap(AGENT);
    await new Promise(requestAnimationFrame);
    // Without a target element, the open menu is a direct child of the body.
    const menu = document.body.querySelector(':scope > lx-agent-menu-modal')!;
    // The focus lies inside the menu's shadow root, for which the document names the menu itself
    // as the active element.
    expect(document.activeElement).toBe(menu);
    await userEvent.keyboard('{Tab}{Enter}{Escape}');
    await waitForChanges();
    expect(sent.slice(-2)).toEqual(['agentMenuItemClick 0', 'agentModalStatusChange false']);
    // After closing, the menu is back in the bar's shadow root and the focus is on the button that
    // opened it.
    expect([menu.getRootNode(), bar.shadowRoot!.activeElement]).toEqual([bar.shadowRoot, buttons[AGENT]]);
  });

  it('opens its menus in the given element and removes them together with the bar', async () => {
    const { bar, root, tap } = await show({ modalTargetElement: 'parent' });
    await tap(MORE);
    // `parent` stands for the bar's parent element, here the wrapper, which is also the root of
    // the rendered page.
    expect(root.lastElementChild!.localName).toBe('lx-more-menu-modal');
    // The open menu lies beside the bar, so removing the bar doesn't take it along; the bar has to
    // clear it away itself.
    bar.remove();
    await Promise.resolve();
    // Polls, since the menu may leave the page only some time after the bar.
    await expect.poll(() => root.children.length).toBe(0);
  });
});
