/*
 * Tests the ring chart in a real browser, by what is visible at given points and by what the chart
 * passes to its legend. `show` renders a chart and returns helpers that turn a share of a full
 * turn into a position, read the colour there or click it. Shares run clockwise from the top, in
 * the order of the drawn slices, which by default is by size and not by `dataSet`.
 */
import { vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../lx-legend-sector-graph/lx-legend-sector-graph';
import './lx-sector-graph';

/**
 * Builds one section per amount, titled A to E by position. `detailValue` is that position too, so
 * a test can tell whose details are shown.
 */
const sections = (...amounts: number[]) =>
  amounts.map((sectionPercentage, at) => ({
    sectionTitle: 'ABCDE'[at],
    sectionPercentage,
    detailsLegend: [{ detailTitle: 'Parts', detailValue: at }],
  }));

describe('lx-sector-graph', () => {
  // By default B (50, green) covers the shares 0 to 0.5, A (30, red) 0.5 to 0.8 and C (20, blue)
  // 0.8 to 1. `props` is spread last, so it can replace any of these defaults.
  async function show(props: object = {}) {
    const page = await render<HTMLLxSectorGraphElement>(
      <lx-sector-graph dataSet={sections(30, 50, 20)} colors={['#ff0000', '#00ff00', '#0000ff']} showDetails legendVisible {...props} />,
    );
    const { root, spyOnEvent, waitForChanges } = page;
    const drawing = root.shadowRoot!.querySelector('svg')!;
    const clicks = spyOnEvent('dataClick');
    const legend = () => root.shadowRoot!.querySelector<HTMLLxLegendSectorGraphElement>('lx-legend-sector-graph')!;
    // Converts to pixels within the drawing, whose centre is at 79, half its width of 158. A share
    // of 0.25 with radius 55 gives x = 134 and y = 79, to the right of the centre.
    const place = (share: number, radius: number) => {
      const angle = 2 * Math.PI * share;
      return { x: 79 + radius * Math.sin(angle), y: 79 - radius * Math.cos(angle) };
    };
    return {
      ...page,
      legend,
      clicks: () => clicks.events.map(({ detail: { value, index, isActive } }) => [value.dataset.sectionTitle, index, isActive]),
      /**
       * Returns the colour of the ring at a point. `share` is the point's angle, as a share of a full turn; `radius` is its distance from
       * the centre in pixels.
       */
      colorAt: (share: number, radius = 55) => {
        // `elementFromPoint` expects viewport coordinates, so the position of the drawing is
        // added. A point beside the slices hits an element without a known `stroke` and gives an
        // empty string.
        const { x, y } = place(share, radius);
        const { left, top } = drawing.getBoundingClientRect();
        const color = root.shadowRoot!.elementFromPoint(left + x, top + y)?.getAttribute('stroke') ?? '';
        return { '#ff0000': 'red', '#00ff00': 'green', '#0000ff': 'blue' }[color] ?? '';
      },
      // Radius 55 is about the middle of the ring, so the click hits a slice whether or not it is
      // enlarged.
      tap: async (share: number) => {
        await userEvent.click(drawing, { position: place(share, 55) });
        await waitForChanges();
      },
    };
  }

  // Each share is rounded by itself, so three equal sections show 33 and add up to 99. The other
  // rows cover an amount given as text, a total that must be exactly 300.8 without a
  // floating-point remainder, and a total of 0, which must not give NaN.
  it.each([
    [sections(30, 50, 20), {}, ['B', 'A', 'C'], [50, 30, 20], 100],
    [sections(30, 50, 20), { isDataSorted: false }, ['A', 'B', 'C'], [30, 50, 20], 100],
    [sections(1, 1, 1), {}, ['A', 'B', 'C'], [33, 33, 33], 3],
    [sections('12.5' as never, 37.5), {}, ['B', 'A'], [75, 25], 50],
    [sections(100.1, 200.7), {}, ['B', 'A'], [67, 33], 300.8],
    [sections(0, 0), {}, ['A', 'B'], [0, 0], 0],
  ])('calculates the shares of %o with %o', async (dataSet, props, titles, shares, total) => {
    // Sorting a frozen array in place would throw, so this also proves that the chart leaves the
    // caller's array alone.
    const { legend } = await show({ dataSet: Object.freeze(dataSet), ...props });
    const entries = legend().legend;
    expect([entries.map(({ sectionTitle }) => sectionTitle), entries.map(({ sectionPercentage }) => sectionPercentage)]).toEqual([
      titles,
      shares,
    ]);
    expect(legend().graphInfo!.totalValue).toBe(total);
  });

  it('draws a slice for each section, also for sections that are set later', async () => {
    const { colorAt, setProps } = await show();
    const ring = () => [0.25, 0.65, 0.9].map((share) => colorAt(share));
    await vi.waitFor(() => expect(ring()).toEqual(['green', 'red', 'blue']));
    expect(colorAt(0, 10)).toBe('');
    // The zero amounts get no arc, so C alone fills the ring in its own colour, the third.
    await setProps({ dataSet: sections(0, 0, 1) });
    await vi.waitFor(() => expect(ring()).toEqual(['blue', 'blue', 'blue']));
  });

  // Unselected slices end at radius 73 and the selected one at 79, so radius 76 shows a colour
  // only where a slice is enlarged.
  it('selects one slice at a time, enlarges it and shows its details', async () => {
    const { tap, clicks, colorAt, legend, root, waitForChanges } = await show();
    await vi.waitFor(() => expect(colorAt(0.25)).toBe('green'));
    await tap(0.25);
    await vi.waitFor(() => expect([colorAt(0.25, 76), colorAt(0.65, 76)]).toEqual(['green', '']));
    expect(legend().detailedLegend).toEqual([{ detailTitle: 'Parts', detailValue: 1 }]);
    await tap(0.65);
    await vi.waitFor(() => expect([colorAt(0.25, 76), colorAt(0.65, 76)]).toEqual(['', 'red']));
    // The pressed slice is A, selected by the second tap. Activating it again, here by keyboard,
    // clears the selection and sends `isActive: false`.
    root.shadowRoot!.querySelector<HTMLElement>('[aria-pressed="true"]')!.focus();
    await userEvent.keyboard('{Enter}');
    await waitForChanges();
    expect(legend().showSectionClicked).toBe(false);
    expect(clicks()).toEqual([
      ['B', 0, true],
      ['A', 1, true],
      ['A', 1, false],
    ]);
  });

  // The selection goes by position in the ring, so a shared title must not enlarge both slices.
  // Equal amounts keep their order: red covers the first half and green the second.
  it('distinguishes two sections with the same name', async () => {
    const dataSet = sections(50, 50).map((section) => ({ ...section, sectionTitle: 'A' }));
    const { tap, clicks, colorAt } = await show({ dataSet });
    await vi.waitFor(() => expect(colorAt(0.75)).toBe('green'));
    await tap(0.75);
    await vi.waitFor(() => expect([colorAt(0.25, 76), colorAt(0.75, 76)]).toEqual(['', 'green']));
    await tap(0.25);
    expect(clicks()).toEqual([
      ['A', 1, true],
      ['A', 0, true],
    ]);
  });

  // One gap is drawn at the start of each visible slice, so three slices have three. A single
  // slice that fills the ring has no neighbour to be separated from and gets none.
  it.each([
    [[30, 50, 20], 3],
    [[0, 100, 0], 0],
  ])('separates the slices of %o by %i gaps', async (amounts, count) => {
    const { root } = await show({ dataSet: sections(...amounts), isDetailedConfig: true });
    expect(root.shadowRoot!.querySelectorAll('.gap')).toHaveLength(count);
  });

  // Without `showDetails` the ring is drawn wider, from radius 39.5 to 79, so the click at 55
  // still lands on a slice; it just has no click handler.
  it('ignores taps if it has no details to show', async () => {
    const { tap, clicks } = await show({ showDetails: false });
    await tap(0.25);
    expect(clicks()).toEqual([]);
  });
});
