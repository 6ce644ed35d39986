/*
 * Checks bar and ring elements by rendering them in a page and reading what ends up in their
 * shadow root. The bare imports are needed for their side effect of defining the elements that the
 * tables name by tag. Table rows hold a tag, its props and the expected result, so one test body
 * serves several elements. Sizes come from inline styles, texts from `aria-label` or text content,
 * and behaviour from the events that follow clicks.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-card-comparison/lx-card-comparison';
import './lx-completion-bar/lx-completion-bar';
import './lx-distribution-bar-graph/lx-distribution-bar-graph';
import './lx-doughnut-graph/lx-doughnut-graph';
import './lx-funnel-graph/lx-funnel-graph';
import './lx-half-pie-chart/lx-half-pie-chart';
import './lx-performance-progress-bar/lx-performance-progress-bar';
import './lx-progress-bar-2/lx-progress-bar-2';
import './lx-progress-bar-4/lx-progress-bar-4';
import './lx-progress-bar/lx-progress-bar';
import './lx-semicircle-chart/lx-semicircle-chart';

const color = '#ff0000';
const parts = (...values: unknown[]) => values.map((value) => ({ value, color, label: 'Part' }));
/**
 * The progress parts 1, 1 and 2 share a total of 4, so the segments start at 0%, 25% and 50%.
 */
const milestones = (...milestone: object[]) => ({ milestoneObject: [{ milestone, valueProgress: parts(1, 1, 2) }] });
/**
 * The dates are ten days apart, so the inner markers belong at 10/30 and 20/30 of the way. One
 * date uses slashes, and must still land on exactly 33.3333%.
 */
const dates = ['2021-01-01', '2021/01/11', '2021-01-21', '2021-01-31'].map((date) => ({ date, label: 'Étape' }));
const steps = [{}, { status: 'active' }, { progress: 30 }, {}];

describe('bars and rings', () => {
  // Columns are tag, props, selector, style property and expected values. 130 is limited to 100%,
  // numeric strings count as numbers, and a total of zero gives 0% instead of NaN. Milestones 10,
  // 30 and 60 put the middle marker at (30 - 10) / (60 - 10) = 40%. Four steps have three lines
  // between them.
  it.each([
    ['lx-progress-bar', { progressBar: 130 }, '.fill', 'width', ['100%']],
    ['lx-completion-bar', { barValue: '45' }, '.fill', 'width', ['45%']],
    ['lx-distribution-bar-graph', { dataToSet: parts(1, '1', 2) }, '.bar span', 'width', ['25%', '25%', '50%']],
    ['lx-distribution-bar-graph', { dataToSet: parts(0, 0) }, '.bar span', 'width', ['0%', '0%']],
    ['lx-progress-bar-2', milestones(...dates), '.segment', 'left', ['0%', '25%', '50%']],
    ['lx-progress-bar-2', milestones(...dates), '.marker', 'left', ['2px', '33.3333%', '66.6667%', '']],
    ['lx-progress-bar-2', milestones({ value: 10 }, { value: 30 }, { value: 60 }), '.marker', 'left', ['2px', '40%', '']],
    ['lx-progress-bar-4', { steps }, '.line', '--part', ['100%', '30%', '0%']],
    ['lx-progress-bar-4', { steps: [{}, {}] }, '.line', '--part', ['0%']],
    ['lx-progress-bar-4', {}, '.line', '--part', []],
  ])('%s with %o has parts of the right size and position', async (Element, props, part, property, expected) => {
    const { root } = await render(<Element {...props} />);
    // Reads the inline style, not the computed one, so percentages stay as written and a property
    // that isn't set gives an empty string, as for the last marker.
    const found = Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(part), ({ style }) => style.getPropertyValue(property));
    expect(found).toEqual(expected);
  });

  // The last two columns are the `aria-label` and the number of `path` elements. 50 of 100 gives
  // 50, and 2 of 3 is rounded to 67. The half pie keeps its value between 0 and 100, and draws one
  // path at either end but two in between.
  it.each([
    ['lx-doughnut-graph', { dataToSet: [30, 50, 20].map((data) => ({ data, color })) }, '50', 3],
    ['lx-doughnut-graph', { dataToSet: [1, 2].map((data) => ({ data, color })) }, '67', 2],
    ['lx-doughnut-graph', {}, '0', 0],
    ['lx-half-pie-chart', { graphValue: 130 }, '100 %', 1],
    ['lx-half-pie-chart', { graphValue: -5 }, '0 %', 1],
    ['lx-half-pie-chart', { graphValue: 40 }, '40 %', 2],
    ['lx-semicircle-chart', { dataToSet: [{ value: 3, textTitle: 'Trajets' }] }, 'Trajets 3', 1],
  ])('%s %o describes itself as %s and draws its slices', async (Element, props, text, slices) => {
    const { root } = await render(<Element {...props} />);
    const drawing = root.shadowRoot!.querySelector('svg')!;
    expect([drawing.getAttribute('aria-label'), drawing.querySelectorAll('path').length]).toEqual([text, slices]);
  });

  it('lx-funnel-graph sorts its sections without changing the list of the page', async () => {
    // Sorting a frozen array in place throws, so the element has to sort a copy.
    const legendData = Object.freeze([20, 100, 60].map((value) => ({ value, titleText: String(value) })));
    const { root, spyOnEvent } = await render(<lx-funnel-graph legendData={legendData as never} />);
    const clicks = spyOnEvent('chartClick');
    for (const section of root.shadowRoot!.querySelectorAll('button')) section.click();
    // The clicks follow the drawn order 100, 60, 20, which are the indexes 1, 2 and 0 of the list.
    expect(clicks.events.map(({ detail }) => detail)).toEqual([legendData[1], legendData[2], legendData[0]]);
  });

  // Without props the first tap closes, so the element starts open. With both props it starts
  // closed, and with the animation blocked but no arrow, taps send nothing.
  it.each([
    [{}, ['closed', 'open']],
    [{ hasArrow: true, isAnimationBlocked: true }, ['open', 'closed']],
    [{ isAnimationBlocked: true }, []],
  ])('lx-performance-progress-bar %o opens and closes where taps are allowed', async (props, expected) => {
    const { root, spyOnEvent, waitForChanges } = await render(<lx-performance-progress-bar title="Pas" {...props} />);
    const changes = spyOnEvent('arrowClick');
    for (let tap = 0; tap < 2; tap++) {
      root.shadowRoot!.querySelector<HTMLElement>('.texts')!.click();
      // Lets the first tap take effect before the second, which has to reverse it.
      await waitForChanges();
    }
    expect(changes.events.map(({ detail }) => detail)).toEqual(expected);
  });

  it('lx-card-comparison shows the sum of a side', async () => {
    const { root } = await render(
      <lx-card-comparison leftDataSet={parts(10.1, 20.2) as never} isLeftLabelPresent defaultTextNoBar="Rien" />,
    );
    // The sum appears once for each of the two left items, and must not show the floating-point
    // error of 10.1 + 20.2. The right side isn't present, so it shows the default text.
    expect(Array.from(root.shadowRoot!.querySelectorAll('.percentage, .none'), (text) => text.textContent)).toEqual([
      '30.3%',
      '30.3%',
      'Rien',
    ]);
  });
});
