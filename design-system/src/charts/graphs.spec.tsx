/*
 * Checks the Chart.js graphs in a real browser page, both through the `Chart` instance behind the
 * canvas and through what users meet: taps, keys, events and ARIA texts. A chart may appear only
 * some time after rendering, so tests first wait for it with `chartOf`, and then poll its datasets
 * after changes. The first two tables hold behaviour that several graphs share; later groups cover
 * selection in single graphs and the shared number and colour helpers.
 */
import type { BarElement } from 'chart.js';
import { vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import { Chart } from '../shared/chart-library';
import { mixOf } from '../shared/colors';
import { amountText } from '../shared/graph';
import './lx-area-graph/lx-area-graph';
import './lx-graph-bar/lx-graph-bar';
import './lx-linear-graph-2/lx-linear-graph-2';
import './lx-linear-graph/lx-linear-graph';
import './lx-multi-linear-graph/lx-multi-linear-graph';
import './lx-multiple-bar-graph/lx-multiple-bar-graph';

const labelsX = ['Janvier', 'Février', 'Mars'];
/**
 * The columns differ in length on purpose. Each dataset of the chart holds one layer across all
 * columns, with 0 where a column has no value: the first layer is [1, 3, 0], the second [2, 0, 0]
 * and the third [0, 0, 4].
 */
const columns = [
  { label: 'A', data: [1, 2] },
  { label: 'B', data: [3] },
  { label: 'C', data: [0, 0, 4] },
];
/**
 * Three notations, among them a CSS variable, which a canvas can't resolve by itself.
 */
const colors = ['#f00', 'rgb(0 255 0)', 'var(--color-brand-primary-01)'];
/**
 * One value is a string, so plain `+` would join texts instead of adding 100.1 and 200.7. The
 * second segment has no label.
 */
const segments = [
  { value: 100.1, backgroundColor: '#ff0000', label: 'Versé' },
  { value: '200.7', backgroundColor: '#00ff00' },
];

type Graph = HTMLElement & { shadowRoot: ShadowRoot };
const canvasOf = (graph: Element) => (graph as Graph).shadowRoot.querySelector('canvas')!;
/**
 * `expect.fail` throws, which makes `waitFor` try again until Chart.js knows a chart for this
 * canvas.
 */
const chartOf = (graph: Element) => vi.waitFor(() => Chart.getChart(canvasOf(graph)) ?? expect.fail('no chart'));

describe('every graph', () => {
  // Columns are tag, first props, later props and the data of each dataset. In lines and areas a
  // null becomes NaN, which Chart.js leaves as a gap instead of drawing a zero. Strings may have a
  // decimal comma, so '5,5' is 5.5.
  it.each([
    ['lx-linear-graph', { chartData: [1, 2, 3], labelsX }, { chartData: [4, null, '5,5'] }, [[4, NaN, 5.5]]],
    ['lx-linear-graph-2', { chartData: [1, 2, 3], labelsX }, { chartData: ['12,5', null] }, [[12.5, NaN]]],
    ['lx-area-graph', { fixedRent: [1, 2], labelsX }, { dataArray: [{ items: [7, null, 8] }] }, [[7, NaN, 8]]],
    ['lx-multi-linear-graph', { chartData: [] }, { chartData: [{ chartData: [0, null, 2], lineColor: '#000' }] }, [[0, NaN, 2]]],
    [
      'lx-multiple-bar-graph',
      { colors },
      { dataSet: columns },
      [
        [1, 3, 0],
        [2, 0, 0],
        [0, 0, 4],
      ],
    ],
    ['lx-graph-bar', {}, { graphBarData: segments }, [[100.1], [200.7]]],
  ])(
    '%s draws data that are set later, works without them, and destroys its chart with the element',
    async (Element, first, later, drawn) => {
      const { root, setProps } = await render(<Element {...first} />);
      const chart = await chartOf(root);
      await setProps(later);
      await vi.waitFor(() => expect(chart.data.datasets.map(({ data }) => data)).toEqual(drawn));
      // Sets the same props to null, as a page may do while it has no data; the chart must drop
      // the old values without failing.
      await setProps(Object.fromEntries(Object.keys(later).map((name) => [name, null])));
      await vi.waitFor(() => expect(chart.data.datasets.flatMap(({ data }) => data)).not.toEqual(drawn.flat()));
      const canvas = canvasOf(root);
      root.remove();
      // Waits one microtask turn, so clean-up that is queued at removal counts, but clean-up left
      // to a timer would fail the test.
      await Promise.resolve();
      expect(Chart.getChart(canvas)).toBeUndefined();
    },
  );

  // Columns are tag, props, the expected `aria-valuetext` and the event detail. The text is
  // formatted while the event keeps the exact number: 1234.567 reads as 1.234,56 but is sent
  // unchanged. For stacked bars the event carries the whole column.
  it.each([
    ['lx-linear-graph', { chartData: [10, 20, 30], labelsX, unit: '€' }, 'Février 20 €', { value: 20, index: 1 }],
    ['lx-linear-graph-2', { chartData: ['12,5', 13], labelsX, selectedData: 7 }, 'Février 13', { value: 13, index: 1 }],
    [
      'lx-area-graph',
      { fixedRent: [1, 1234.567], labelsX, textLegend1: 'Euro', unit: '€', unitPosition: 'left' },
      'Euro Février € 1.234,56',
      { value: 1234.567, dataset: 'Euro', index: 1 },
    ],
    ['lx-multiple-bar-graph', { dataSet: columns, colors, enableClick: true, preselectedBar: 0 }, 'B 3', { value: columns[1], index: 1 }],
  ])('%s can be used with the keyboard, and describes the selected point', async (Element, props, text, detail) => {
    const { root, spyOnEvent, waitForChanges } = await render(<Element {...props} />);
    await chartOf(root);
    const clicks = spyOnEvent('dataClick');
    canvasOf(root).focus();
    // Home goes to the first point and the arrow to the second, hence index 1 in all rows. Home
    // can send an event of its own, so only the last event is compared.
    await userEvent.keyboard('{Home}{ArrowRight}');
    await waitForChanges();
    expect(canvasOf(root).getAttribute('aria-valuetext')).toBe(text);
    expect(clicks.lastEvent!.detail).toEqual(detail);
  });

  it('lx-linear-graph selects a point by a tap anywhere above it', async () => {
    const { root, spyOnEvent } = await render(<lx-linear-graph chartData={[10, 20, 30]} labelsX={labelsX} style={{ width: '300px' }} />);
    await chartOf(root);
    const clicks = spyOnEvent('dataClick');
    // At x = 260 of 300 pixels the last of the three labels is nearest, so the tap selects index 2
    // without having to hit the point.
    await userEvent.click(canvasOf(root), { position: { x: 260, y: 150 } });
    expect(clicks.events.map(({ detail }) => detail)).toEqual([{ value: 30, index: 2 }]);
  });
});

describe('lx-multiple-bar-graph', () => {
  it("dims the columns that aren't selected, and unselects a column that is tapped again", async () => {
    const { root, spyOnEvent, setProps } = await render(<lx-multiple-bar-graph dataSet={columns} colors={colors} enableClick />);
    const chart = await chartOf(root);
    const clicks = spyOnEvent('dataClick');
    // The last two hex digits are the opacity: `ff` is opaque and `80` is about half.
    const shades = () => (chart.data.datasets[0].backgroundColor as string[]).map((color) => color.slice(-2));
    const tap = async (at: number) => {
      // Column C is 0 in the first two datasets, so its bar with a height is in dataset 2. `true`
      // asks for the final position, as the bar may still be moving in its animation.
      const { x, y } = (chart.getDatasetMeta(at === 2 ? 2 : 0).data[at] as BarElement).getCenterPoint(true);
      await userEvent.click(canvasOf(root), { position: { x, y } });
    };
    await vi.waitFor(() => expect(shades()).toEqual(['ff', 'ff', 'ff']));
    await tap(1);
    await vi.waitFor(() => expect(shades()).toEqual(['80', 'ff', '80']));
    await tap(1);
    await vi.waitFor(() => expect(shades()).toEqual(['ff', 'ff', 'ff']));
    await setProps({ preselectedBar: 2 });
    await vi.waitFor(() => expect(shades()).toEqual(['80', '80', 'ff']));
    // Only the two taps send events; setting `preselectedBar` dims the columns silently.
    // Unselecting is reported as index -1 with an empty value.
    expect(clicks.events.map(({ detail }) => detail)).toEqual([
      { value: columns[1], index: 1 },
      { value: '', index: -1 },
    ]);
  });
});

describe('lx-multi-linear-graph', () => {
  it('highlights a line at a tap on the legend, and no line after a second tap', async () => {
    const lines = ['#ff0000', '#00ff00'].map((lineColor) => ({ lineColor, chartData: [1, 2] }));
    const { root, spyOnEvent, setProps } = await render(<lx-multi-linear-graph chartData={lines} showLegend />);
    const chart = await chartOf(root);
    const taps = spyOnEvent('legendClick');
    const colorsNow = () => chart.data.datasets.map(({ borderColor }) => borderColor);
    const entry = root.shadowRoot!.querySelectorAll('button')[1];
    entry.click();
    // `4d` is 77 of 255, about 30% opacity, for the line that isn't highlighted.
    await vi.waitFor(() => expect(colorsNow()).toEqual(['#ff00004d', '#00ff00ff']));
    entry.click();
    await vi.waitFor(() => expect(colorsNow()).toEqual(['#ff0000ff', '#00ff00ff']));
    // Both taps send the index of the entry, so the event alone doesn't tell whether the line is
    // now highlighted.
    expect(taps.events.map(({ detail }) => detail)).toEqual([1, 1]);
    entry.click();
    // Removes the line that was just highlighted. The one that is left must get its full colour
    // back, not stay dimmed for a selection that no longer exists.
    await setProps({ chartData: lines.slice(0, 1) });
    await vi.waitFor(() => expect(colorsNow()).toEqual(['#ff0000ff']));
  });
});

describe('numbers and colours of graphs', () => {
  it('lx-graph-bar shows its total without rounding errors', async () => {
    const { root } = await render(<lx-graph-bar graphBarData={segments as never} currencySymbol="€" currencyPosition="right" />);
    // The label starts with the total, followed by the segments; one without a label shows just
    // its amount.
    expect(canvasOf(root).getAttribute('aria-label')).toBe('300,80 €, Versé 100,10 €, 200,70 €');
  });

  // Decimals are cut, not rounded: 12.345 gives 12,34. The short form leaves out decimals that are
  // zero, and null gives an empty text without the sign.
  it.each([
    [1234567, undefined, 'left', false, '1.234.567,00'],
    [12.345, '€', 'left', false, '€ 12,34'],
    [1000, '€', 'right', true, '1.000 €'],
    [null, '€', 'right', false, ''],
  ])('writes %s with %s at the %s', (amount, sign, position, isShort, text) => {
    expect(amountText(amount, sign, position, isShort)).toBe(text);
  });

  it('mixes two colours', () => {
    // Halfway, red is (114 + 123) / 2 = 118.5 and green (205 + 152) / 2 = 178.5; both halves go
    // down.
    expect(mixOf('#72CDB9', '#7B98B1', 0.5)).toBe('rgb(118,178,181)');
  });
});
