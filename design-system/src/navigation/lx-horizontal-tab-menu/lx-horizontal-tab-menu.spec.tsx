import { afterEach, vi } from 'vitest';
import { page } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../lx-swiper/lx-swiper';
import { offsetToCut } from './cut-tab';
import './lx-horizontal-tab-menu';

const labels = ['Contrat', 'Garanties', 'Remboursements', 'Documents', 'Bénéficiaires'];
const tabsOf = (count: number) =>
  Object.freeze(labels.slice(0, count).map((label, id) => Object.freeze({ id, label, active: id === 0 }))) as never[];

describe('lx-horizontal-tab-menu', () => {
  afterEach(() => page.viewport(414, 896));

  it.each([
    ['in its middle', [100, 100, 100, 100], 300, 50],
    ['in its middle, the one before it pushed out', [100, 100, 100, 100], 240, 90],
    ['nowhere, when the second one shows less than half', [100, 100, 100, 100], 140, 0],
    ['nowhere, when all fit', [100, 100, 100, 100], 401, undefined],
    ['nowhere, when most of the last one shows', [100, 100, 100, 100], 360, undefined],
    ['before the last one, when little of that shows', [100, 100, 100, 100], 340, 90],
    ['in its middle, after a first one wider than the strip', [300, 100, 100, 100], 120, 70],
  ])('cuts the last tab in sight %s', (_, widths, room, expected) => {
    expect(offsetToCut(widths, room)).toBe(expected);
  });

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
    const { has } = await show(count);
    await page.viewport(width, 800);
    await vi.waitFor(() => expect(Object.fromEntries(Object.keys(parts).map((part) => [part, has(part)]))).toEqual(parts));
  });

  it('marks the tapped tab in a copy and brings it into view', async () => {
    const { root, find, spyOnEvent, waitForChanges } = await show(5);
    const clicked = spyOnEvent('onClick');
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

  it('shades its end while more tabs follow there', async () => {
    const { find } = await show(5);
    const strip = find('lx-swiper') as HTMLLxSwiperElement;
    await vi.waitFor(() => expect(strip.className).toContain('with-inner-shade'));
    const swiper = (await strip.getSwiperController())!;
    swiper.slideTo(4, 0);
    await vi.waitFor(() => expect(strip.className).not.toContain('with-inner-shade'));
    swiper.slideTo(0, 0);
    await vi.waitFor(() => expect(strip.className).toContain('with-inner-shade'));
  });
});
