/*
 * Checks how the tab menu chooses its layout and where its strip stops. The arithmetic of
 * `spreadTabs` is tested with plain numbers; everything else renders the menu in a real browser
 * and measures it there. The layout settles only after resize observers and Swiper have run, so
 * most checks poll with `vi.waitFor` instead of reading the page once.
 */
import { afterEach, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../lx-swiper/lx-swiper';
import { spreadTabs } from './cut-tab';
import './lx-horizontal-tab-menu';

const labels = ['Contrat', 'Garanties', 'Remboursements', 'Documents', 'Bénéficiaires'];
/**
 * The array and its items are frozen, so a menu that selected a tab by changing them in place
 * would throw. Only the first tab is active.
 */
const tabsOf = (count: number) =>
  Object.freeze(labels.slice(0, count).map((label, id) => Object.freeze({ id, label, active: id === 0 }))) as never[];

describe('lx-horizontal-tab-menu', () => {
  // The window's width decides between list and strip, so a size set by one test would change the
  // layout in the next.
  afterEach(() => page.viewport(414, 896));

  // With a room of 300, the third tab has 100 px before it and its middle at 250. The missing 50
  // px are shared by the four sides before it: 12.5 each. With 386.5, the tabs lack 13.5 px, and
  // 14 / 7 sides moves them 2 px closer.
  it.each([
    ['cut', [100, 100, 100, 100], 300, 12.5],
    ['cut, the one before it whole', [100, 100, 100, 100], 240, 45],
    ['cut, though the strip is narrow', [100, 100, 100, 100], 150, 0],
    ['whole, when all fit', [100, 100, 100, 100], 400, 0],
    ['whole, when all fit a little closer together', [100, 100, 100, 100], 386.5, -2],
  ])('leaves the last visible tab %s', (_, widths, room, spread) => {
    expect(spreadTabs(widths, room).spread).toBeCloseTo(spread);
  });

  it.each([300, 330, 360, 414, 500])('cuts a tab through its middle and begins at the edge of the page, %i pixels wide', async (width) => {
    const { root, find } = await show(5, `${width}px`);
    await vi.waitFor(() => expect(find('lx-swiper').shadowRoot!.querySelector('.swiper-initialized')).toBeTruthy());
    const { left, right } = root.getBoundingClientRect();
    const tabs = Array.from(root.shadowRoot!.querySelectorAll('.tab'), (tab) => tab.getBoundingClientRect());
    // The first tab that reaches beyond the right edge is the cut one; the extra pixel keeps a tab
    // that merely touches the edge from counting.
    const cut = tabs.find((tab) => tab.right > right + 1)!;
    expect(tabs[0].left).toBeCloseTo(left, 0);
    expect(cut.left + cut.width / 2).toBeCloseTo(right, 0);
  });

  // `has` and `find` search the shadow root at each call, so they also see elements that a later
  // rendering has replaced.
  async function show(count: number, width = '300px') {
    const shown = await render<HTMLLxHorizontalTabMenuElement>(<lx-horizontal-tab-menu tabs={tabsOf(count)} style={{ width }} />);
    const root = shown.root.shadowRoot!;
    return { ...shown, has: (part: string) => !!root.querySelector(part), find: (part: string) => root.querySelector<HTMLElement>(part)! };
  }

  it.each([
    [1, 414, 'nothing but a line', { nav: false, 'lx-swiper': false, '.vertical': false, 'lx-divider': true }],
    [3, 414, 'columns', { nav: true, 'lx-swiper': false, '.vertical': false, 'lx-divider': true }],
    [5, 414, 'a strip', { nav: true, 'lx-swiper': true, '.vertical': false, 'lx-divider': true }],
    [5, 1200, 'a list', { nav: true, 'lx-swiper': false, '.vertical': true, 'lx-divider': false }],
    [2, 1200, 'a list', { nav: true, 'lx-swiper': false, '.vertical': true, 'lx-divider': false }],
  ])('lays %i tabs out in a window of %i px as %s', async (count, width, _, parts) => {
    // The menu is rendered before the window gets its size, so the layout has to follow the
    // change. 380 px is narrow enough for a list, which then depends on the window alone.
    const { has } = await show(count, '380px');
    await page.viewport(width, 800);
    await vi.waitFor(() => expect(Object.fromEntries(Object.keys(parts).map((part) => [part, has(part)]))).toEqual(parts));
  });

  it('selects the tapped tab in a copy of the list and scrolls it into view', async () => {
    const { root, find, spyOnEvent, waitForChanges } = await show(5);
    const clicked = spyOnEvent('onClick');
    // Keeps the array from before the tap, as the tap replaces `tabs`. The event carries the old
    // item, which is why its `active` is still false.
    const { tabs } = root;
    find('[slot=slides-4] button').click();
    expect(clicked.events.map(({ detail }) => detail)).toEqual([tabs[4]]);
    expect(clicked.lastEvent!.detail.active).toBe(false);
    await waitForChanges();
    expect(find('[aria-current]').textContent).toBe('Bénéficiaires');
    await vi.waitFor(() =>
      expect(find('.tab[aria-current]').getBoundingClientRect().right).toBeLessThanOrEqual(root.getBoundingClientRect().right + 1),
    );
  });

  it('shows the tab that gets the keyboard focus, also after text spacing has widened the labels', async () => {
    await page.viewport(600, 800);
    const { root, find } = await show(4, '560px');
    const strip = find('lx-swiper');
    await vi.waitFor(() => expect(strip.className).not.toContain('with-inner-shade'));
    // Wider letters make the four tabs outgrow the 560 px without any change of the menu's own
    // size, so only watching the labels can reveal it.
    for (const label of strip.querySelectorAll<HTMLElement>('.label')) label.style.letterSpacing = '0.3em';
    await vi.waitFor(() => expect(strip.className).toContain('with-inner-shade'));
    find('[slot=slides-2] button').focus();
    await userEvent.keyboard('{Tab}');
    const last = find('[slot=slides-3] button');
    await vi.waitFor(() => expect(last.getBoundingClientRect().right).toBeLessThanOrEqual(root.getBoundingClientRect().right + 1));
  });

  // Selecting the third tab would normally put its start at the left edge; the strip has to stop
  // half a tab earlier, with the middle of the second tab there.
  it('also cuts the tab before the selected one through its middle', async () => {
    const { root, find } = await show(5);
    find('[slot=slides-2] button').click();
    await vi.waitFor(() => {
      const { left, width } = find('[slot=slides-1]').getBoundingClientRect();
      expect(left + width / 2).toBeCloseTo(root.getBoundingClientRect().left, 0);
    });
  });

  // Three tabs are too few to become a strip by their number, so here the lack of room alone
  // decides, and 400 px brings the columns back.
  it('shows three tabs as a strip if their texts need more room', async () => {
    const { root, find } = await show(3, '300px');
    await vi.waitFor(() => expect(find('lx-swiper')).toBeTruthy());
    find('[slot=slides-2] button').click();
    const label = () => find('[aria-current] .label').getBoundingClientRect();
    await vi.waitFor(() => expect(label().right).toBeLessThan(root.getBoundingClientRect().right));
    expect(label().left).toBeGreaterThan(root.getBoundingClientRect().left);
    root.style.width = '400px';
    await vi.waitFor(() => expect(find('lx-swiper')).toBeNull());
  });

  it('shades each end where more tabs are hidden', async () => {
    const { find } = await show(5);
    const strip = find('lx-swiper') as HTMLLxSwiperElement;
    await vi.waitFor(() => expect(strip.className).toContain('with-inner-shade'));
    expect(strip.className).not.toContain('with-shade-before');
    const swiper = (await strip.getSwiperController())!;
    // A duration of 0 jumps without animation. At either end only the shade towards the hidden
    // tabs may remain.
    swiper.slideTo(4, 0);
    await vi.waitFor(() => expect(strip.className).not.toContain('with-inner-shade'));
    expect(strip.className).toContain('with-shade-before');
    swiper.slideTo(0, 0);
    await vi.waitFor(() => expect(strip.className).toContain('with-inner-shade'));
  });
});
