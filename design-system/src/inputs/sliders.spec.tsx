/*
 * Tests three slider elements in a browser, each built on an inner `lx-sliding-range` track. A
 * shared helper renders one of them and collects its `update` and `lxSlideChange` events in the
 * order they arrive. Drags and touches are imitated by dispatching the track's events with a
 * percentage, while keys go to the focused knob. Reading the collected events empties the list, so
 * a check covers only what came since the last reading.
 */
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-slider/lx-slider';
import './lx-slider-range/lx-slider-range';
import './lx-slider-range-buttons/lx-slider-range-buttons';
import './lx-sliding-range/lx-sliding-range';

interface Slider extends HTMLElement {
  updateListByValue(value: unknown): Promise<void>;
}

/**
 * `props` are spread last, so a test can override the scale of 0 to 100 in steps of 5.
 */
async function show(Tag: string, props: object) {
  const page = await render<Slider>(<Tag leftLabel={0} rightLabel={100} step={5} {...props} />);
  const { root, waitForChanges } = page;
  const track = root.shadowRoot!.querySelector('lx-sliding-range')!;
  const knob = track.querySelector<HTMLElement>('[role=slider]')!;
  const sent: [string, number][] = [];
  for (const name of ['update', 'lxSlideChange']) root.addEventListener(name, (event) => sent.push([name, (event as CustomEvent).detail]));
  return {
    ...page,
    knob,
    sent: () => sent.splice(0),
    value: () => Number(knob.ariaValueNow),
    /** Returns the position of the handle, in percent. */
    place: () => Math.round(parseFloat(track.shadowRoot!.querySelector<HTMLElement>('.handle')!.style.left)),
    // Skips pointer geometry: the slider receives the percentage as if its track had measured it.
    move: async (name: string, detail: object) => {
      track.dispatchEvent(new CustomEvent(name, { detail }));
      await waitForChanges();
    },
    button: (at: number) => root.shadowRoot!.querySelectorAll('button')[at],
  };
}

describe.each(['lx-slider-range-buttons', 'lx-slider-range'])('%s', (tag) => {
  it('reports its value in steps while it is dragged, and at each touch', async () => {
    const { move, sent } = await show(tag, {});
    // Values round down to the step: 37.3 and 38.9 both give 35, so the second move sends nothing.
    await move('sliderMoved', { slidedPercentage: 37.3 });
    await move('sliderMoved', { slidedPercentage: 38.9 });
    expect(sent()).toEqual([
      ['update', 35],
      ['lxSlideChange', 35],
    ]);
    // Touching at 36 leaves the value at 35, so `lxSlideChange` is sent without `update`; 62 gives
    // 60 and sends both.
    await move('lineTouched', { clickedPercentage: 36 });
    await move('lineTouched', { clickedPercentage: 62 });
    expect(sent()).toEqual([
      ['lxSlideChange', 35],
      ['lxSlideChange', 35],
      ['update', 60],
      ['lxSlideChange', 60],
    ]);
  });

  // Text is cut to a whole number, but a number keeps its decimals and isn't moved to a step. 250
  // is limited to 100, and unreadable input gives 0.
  it.each([
    ['45', 45],
    ['12.7', 12],
    [12.7, 12.7],
    [33, 33],
    [250, 100],
    ['', 0],
    [null, 0],
    ['beaucoup', 0],
  ])('shows the value that a form sets: %o', async (written, value) => {
    const { root, waitForChanges, sent, place, ...slider } = await show(tag, { initialValue: 50 });
    await root.updateListByValue(written);
    await waitForChanges();
    expect([slider.value(), place(), sent()]).toEqual([value, Math.round(value), []]);
  });

  it("returns to the form's value when it is set again after a drag", async () => {
    const { root, waitForChanges, place, move } = await show(tag, {});
    const track = root.shadowRoot!.querySelector('lx-sliding-range')!;
    // Puts the handle itself at 50, as a drag does; otherwise the final 0 would prove nothing.
    await track.slideToPercentage(50);
    await move('sliderMoved', { slidedPercentage: 50 });
    await root.updateListByValue('');
    await waitForChanges();
    expect(place()).toBe(0);
  });

  // From 95, the second right arrow and the left arrow after Home meet a limit and send nothing.
  it('is moved by keyboard', async () => {
    const { knob, sent } = await show(tag, { initialValue: 95 });
    knob.focus();
    await userEvent.keyboard('{ArrowRight}{ArrowRight}{Home}{ArrowLeft}{ArrowUp}');
    expect(sent()).toEqual([100, 0, 5].map((value) => ['lxSlideChange', value]));
  });
});

describe('lx-slider-range-buttons', () => {
  // Button 0 subtracts a step and button 1 adds one: 33 becomes 38, without rounding, while 3 - 5
  // would pass the limit and sends nothing.
  it.each([
    [5, 0, [0]],
    [3, 0, []],
    [95, 1, [100]],
    [100, 1, []],
    [33, 1, [38]],
  ])('at %i, a tap on its button %i sends %o', async (initialValue, at, values) => {
    const { button, sent } = await show('lx-slider-range-buttons', { initialValue });
    expect(button(at).ariaDisabled).toBe(String(!values.length));
    button(at).click();
    expect(sent()).toEqual(values.map((value) => ['lxSlideChange', value]));
  });

  it.each([
    [undefined, 200],
    ['left', 200],
  ])('centres the number above the handle, unit at "%s"', async (unitPosition, centre) => {
    const { root } = await show('lx-slider-range-buttons', { initialValue: 50, unit: '%', unitPosition, style: { width: '400px' } });
    // A text node has no box of its own, so a range measures the number without its unit.
    const number = document.createRange();
    const text = [...root.shadowRoot!.querySelector('.value')!.childNodes].find(({ nodeType }) => nodeType === Node.TEXT_NODE)!;
    number.selectNode(text);
    const { left, width } = number.getBoundingClientRect();
    expect(left + width / 2 - root.getBoundingClientRect().left).toBeCloseTo(centre, 0);
  });
});

describe('lx-slider', () => {
  it('moves only to whole numbers', async () => {
    const { place, value, move, sent, knob, waitForChanges } = await show('lx-slider', { initialValue: 7 });
    expect([value(), place()]).toEqual([7, 70]);
    // Rounds to the nearest tenth of the track: 44 and 44.9 give 4, 45 gives 5.
    for (const slidedPercentage of [44, 44.9, 45]) await move('sliderMoved', { slidedPercentage });
    expect([sent(), place()]).toEqual([
      [
        ['update', 4],
        ['update', 5],
      ],
      50,
    ]);
    knob.focus();
    await userEvent.keyboard('{End}{ArrowRight}');
    await waitForChanges();
    expect([sent(), place()]).toEqual([[['update', 10]], 100]);
  });
});
