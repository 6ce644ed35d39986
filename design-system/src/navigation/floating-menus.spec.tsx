/*
 * Checks the floating menus, the toolbar and the bottom navigation bar by what they report and
 * show. `open` renders a menu and taps its `.disc` button, and its `tap` then reaches further
 * parts in the shadow root. Each tap waits for the new render, so the next check sees its result.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-bottom-navigation-bar/lx-bottom-navigation-bar';
import './lx-fab-button-2/lx-fab-button-2';
import './lx-fab-button/lx-fab-button';
import './lx-smart-menu/lx-smart-menu';
import './lx-toolbar/lx-toolbar';

const texts = (count: number) => Array.from({ length: count }, (_, at) => ({ text: `Choix ${at}`, icon: 'menu', image: 'data:,' }));
/**
 * Reads the state from `aria-expanded`, so the tests also hold the menus to announcing it to
 * assistive technology.
 */
const isOpen = (root: Element) => root.shadowRoot!.querySelector('[aria-expanded]')!.getAttribute('aria-expanded') === 'true';

async function open(Element: string, props: object) {
  const page = await render(<Element {...props} />);
  // Looks the part up at each tap, because opening or closing the menu can change which elements
  // exist.
  const tap = async (part: string, at = 0) => {
    page.root.shadowRoot!.querySelectorAll<HTMLElement>(part)[at].click();
    await page.waitForChanges();
  };
  // This tap comes before a test can listen, so a spy set up afterwards doesn't count it.
  await tap('.disc');
  return { ...page, tap };
}

describe('a floating menu', () => {
  const items = texts(3);
  // Each row gives the component, its props, the part that stands for a choice, the event and its
  // detail. The test taps index 1, so the details belong to the second entry.
  it.each([
    ['lx-fab-button', { telephone: 'a', chat: 'b', info: 'c' }, 'input', 'redirect', expect.any(MouseEvent)],
    ['lx-fab-button-2', { menuItemsArray: items }, '.item', 'listItemOnClick', { event: expect.any(MouseEvent), itemIndex: 1 }],
    ['lx-smart-menu', { smartMenuIcons: items }, '.item', 'smartMenuItemClicked', items[1]],
  ])('in %s reports the choice, closes and returns the focus; Escape only closes it', async (Element, props, part, event, detail) => {
    const { root, spyOnEvent, tap, waitForChanges } = await open(Element, props);
    const sent = spyOnEvent(event);
    await tap(part, 1);
    expect([sent.events.map((each) => each.detail), isOpen(root)]).toEqual([[detail], false]);
    // The chosen entry goes away with the menu. Focus has to return to the disc, or keyboard users
    // would lose their place.
    expect(root.shadowRoot!.activeElement!.className).toContain('disc');
    await tap('.disc');
    expect(isOpen(root)).toBe(true);
    await userEvent.keyboard('{Escape}');
    await waitForChanges();
    // The count is still the 1 from the tap above: Escape must not report a choice.
    expect([sent.length, isOpen(root)]).toEqual([1, false]);
  });

  it('reports the picture of the chosen way to get in touch, also with the keyboard', async () => {
    const { root } = await open('lx-fab-button', { telephone: 'a', chat: 'b', info: 'c' });
    const targets: string[] = [];
    // The detail is the click itself, and its target is the picture tapped. This has to be read in
    // the listener: once the click has finished, it no longer gives out an element inside the
    // shadow root.
    root.addEventListener('redirect', (event) => targets.push((event as CustomEvent).detail.target.src.split('/').at(-1)));
    root.shadowRoot!.querySelectorAll('input')[1].focus();
    // The browser turns Enter on a focused image input into a click, so the keyboard takes the
    // same way as a tap.
    await userEvent.keyboard('{Enter}');
    expect(targets).toEqual(['b.svg']);
  });

  it('shows the total number of messages while closed, and the number of each entry while open', async () => {
    const menuItemsArray = [0, 5].map((notificationNumber) => ({ ...items[0], notificationNumber }));
    const { root, spyOnEvent, tap } = await open('lx-fab-button-2', { menuItemsArray, showNotification: true, notificationNumber: 3 });
    const counts = () => Array.from(root.shadowRoot!.querySelectorAll('.count'), ({ textContent }) => textContent);
    // `open` left the menu open, so the entry with 5 shows its number, the entry with 0 shows none
    // and the total of 3 is hidden. Closing the menu swaps this for `3` alone.
    expect(counts()).toEqual(['5']);
    const taps = spyOnEvent('fabButtonOnClick');
    await tap('.disc');
    expect(counts()).toEqual(['3']);
    await tap('.disc');
    // `isMenuOpen` holds the state before the tap: the tap that closes the menu reports true, the
    // one that opens it again false.
    expect(taps.events.map(({ detail }) => detail.isMenuOpen)).toEqual([true, false]);
  });

  it('shows six choices at most', async () => {
    // The frozen array can't be shortened in place, so the component has to set a new array of six
    // of the eight choices as its prop.
    const { root } = await open('lx-smart-menu', { smartMenuIcons: Object.freeze(texts(8)) });
    expect([(root as HTMLLxSmartMenuElement).smartMenuIcons.length, root.shadowRoot!.querySelectorAll('.item').length]).toEqual([6, 6]);
  });
});

describe('lx-toolbar', () => {
  it('fades its title into the bar with each scroll event beyond the title in the page', async () => {
    const { root, waitForChanges } = await render(<lx-toolbar title="Contrats" style={{ height: '10rem' }} />);
    const body = root.shadowRoot!.querySelector('.body')!;
    const opacities: number[] = [];
    for (const top of [100, 150, 200, 250, 30, 0]) {
      // An own property hides the real `scrollTop`, so the value doesn't depend on a body that can
      // really scroll. `configurable` lets the next round define it again.
      Object.defineProperty(body, 'scrollTop', { value: top, configurable: true });
      body.dispatchEvent(new Event('scroll'));
      await waitForChanges();
      opacities.push(Number(root.shadowRoot!.querySelector<HTMLElement>('.small')!.style.opacity));
    }
    // The opacity adds up over the events, here by about `top / 375`: 0.27, then 0.27 + 0.4 =
    // 0.67, then 0.67 + 0.53 = 1.2. At 250 it stays at 1.2, going up to 30 takes off 0.08, and 0
    // resets it.
    expect(opacities.map((opacity) => Math.round(opacity * 100) / 100)).toEqual([0.27, 0.67, 1.2, 1.2, 1.12, 0]);
  });

  it('passes on a choice in its floating menu once', async () => {
    const { root, spyOnEvent, waitForChanges } = await render(<lx-toolbar fabButton />);
    const sent = spyOnEvent('redirect');
    const fab = root.shadowRoot!.querySelector('lx-fab-button')!.shadowRoot!;
    fab.querySelector('button')!.click();
    await waitForChanges();
    fab.querySelector('input')!.click();
    // One entry means that the menu's own event doesn't arrive beside the toolbar's. The detail
    // has a `type` because it is itself the event of the menu.
    expect(sent.events.map(({ detail }) => detail.type)).toEqual(['redirect']);
  });
});

describe('lx-bottom-navigation-bar', () => {
  it.each([false, true])('highlights the tapped item and reports its destination, with frozen records: %s', async (isFrozen) => {
    const items = ['/a', '/b'].map((destination, at) => ({ icon: 'a', text: 'A', destination, highlighted: at === 0 }));
    const navigationItems = isFrozen ? items.map((item) => Object.freeze(item)) : items;
    const { root, spyOnEvent } = await render<HTMLLxBottomNavigationBarElement>(
      <lx-bottom-navigation-bar navigationItems={navigationItems} />,
    );
    const sent = spyOnEvent('destination');
    root.shadowRoot!.querySelectorAll('button')[1].click();
    expect(sent).toHaveReceivedEventDetail({ destination: '/b', index: 1 });
    // The highlight moves in the prop itself. With frozen records this works only if the component
    // puts new records in place of the given ones.
    expect(root.navigationItems.map(({ highlighted }) => highlighted)).toEqual([false, true]);
  });
});
