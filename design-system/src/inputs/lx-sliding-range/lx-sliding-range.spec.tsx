/*
 * Tests the range in a browser with synthetic pointer events and compares the reported percentages
 * with the handles' places on the screen. Handles travel 300 pixels, so 3 pixels are one percent.
 * `show` renders the range, records its events and returns helpers that touch, drag and measure.
 */
import { describe, expect, h, it, render } from '@stencil/vitest';
import './lx-sliding-range';

describe('lx-sliding-range', () => {
  /** Shows a range of 300 pixels that begins 100 pixels from the left, with handles 30 pixels wide. */
  async function show(props: object = {}) {
    const page = await render<HTMLLxSlidingRangeElement>(
      <lx-sliding-range style={{ position: 'absolute', left: '100px', width: '330px' }} {...props}>
        <div slot="slider" style={{ width: '30px', height: '30px' }} />
        <div slot="second-slider" style={{ width: '30px', height: '30px' }} />
        <div slot="backline" style={{ height: '30px' }} />
      </lx-sliding-range>,
    );
    const { root, waitForChanges } = page;
    // The first render is followed by another one, because the handle's width is measured after
    // loading.
    await waitForChanges();
    const way = root.shadowRoot!.querySelector<HTMLElement>('.way')!;
    // The browser's own method throws for a pointer that isn't active, as with these synthetic
    // events.
    way.setPointerCapture = () => undefined;
    const sent: unknown[] = [];
    for (const name of ['lineTouched', 'sliderMoved', 'sliderReleased']) {
      root.addEventListener(name, (event) => {
        // Without the flag, the detail holds a single percentage, whose name depends on the event.
        const { isSecondSlider, ...place } = (event as CustomEvent).detail;
        sent.push([name, Math.round(Object.values(place)[0] as number), ...(isSecondSlider ? ['second'] : [])]);
      });
    }
    return {
      ...page,
      // Empties the list, so each call returns only the events since the previous one.
      sent: () => sent.splice(0),
      places: () =>
        ['slider', 'second-slider'].map((slot) => {
          // Reads the slotted element's place on the screen: a left edge at 250 pixels gives (250
          // - 100) / 3 = 50. Without a second handle, only the first entry has a meaning.
          const { left } = root.querySelector(`[slot=${slot}]`)!.getBoundingClientRect();
          return Math.round((left - 100) / 3);
        }),
      /** Touches the range `from` pixels from its left end, then moves by the steps, each in pixels to the right and down. */
      drag: async (from: number, ...steps: [number, number][]) => {
        const send = (type: string, clientX: number, clientY = 0) =>
          way.dispatchEvent(new PointerEvent(type, { clientX, clientY, bubbles: true, pointerId: 1 }));
        // Steps are relative, while the events need absolute coordinates, so the sums are kept
        // here.
        let [x, y] = [100 + from, 0];
        send('pointerdown', x);
        for (const [right, down] of steps) send('pointermove', (x += right), (y += down));
        send('pointerup', x, y);
        await waitForChanges();
      },
    };
  }

  // The handle's middle goes to the finger, less one pixel: (166 - 1 - 15) / 300 is 50 percent.
  // Touches beyond the ends are limited to 0 and 100.
  it.each([
    [166, 50],
    [-20, 0],
    [400, 100],
  ])('reports a touch %i pixels from its left end as %i percent', async (x, place) => {
    const { drag, sent, places } = await show();
    await drag(x);
    expect([sent(), places()[0]]).toEqual([[['lineTouched', place]], place]);
  });

  // Each case holds the steps, the events after the touch and the final place. 60 pixels add 20
  // percent to 50. A move of 5 pixels isn't a drag yet, and a gesture that starts downwards stays
  // ignored when it turns sideways. In the last case, the release reports 33 pixels as 61, but the
  // handle stays at the last reported move, 60.
  it.each([
    [
      [[60, 0]],
      [
        ['sliderMoved', 70],
        ['sliderReleased', 70],
      ],
      70,
    ],
    [
      [[500, 0]],
      [
        ['sliderMoved', 100],
        ['sliderReleased', 100],
      ],
      100,
    ],
    [[[5, 0]], [], 50],
    [
      [
        [5, 40],
        [60, 0],
      ],
      [],
      50,
    ],
    [
      [
        [30, 0],
        [3, 20],
      ],
      [
        ['sliderMoved', 60],
        ['sliderReleased', 61],
      ],
      60,
    ],
  ] as [[number, number][], unknown[], number][])('handles a drag from the middle by %o', async (steps, told, place) => {
    const { drag, sent, places } = await show();
    await drag(166, ...steps);
    // Drops `lineTouched`, which comes first in each case.
    expect([sent().slice(1), places()[0]]).toEqual([told, place]);
  });

  it('is moved by a finger that taps, but not by one that scrolls the page', async () => {
    const { root, sent, places, waitForChanges } = await show({ initialPosition: 20 });
    const way = root.shadowRoot!.querySelector('.way')!;
    // 266 is 166 pixels from the left end, thus 50 percent.
    const touch = (...types: string[]) =>
      types.forEach((type) => way.dispatchEvent(new PointerEvent(type, { clientX: 266, pointerId: 1, pointerType: 'touch' })));
    // A finger's touch is reported only when it lifts, since the browser may still cancel it to
    // scroll.
    touch('pointerdown', 'pointercancel');
    expect(sent()).toEqual([]);
    touch('pointerdown', 'pointerup');
    expect(sent()).toEqual([['lineTouched', 50]]);
    // A gesture that begins sideways and turns into a scroll.
    way.dispatchEvent(new PointerEvent('pointerdown', { clientX: 200, pointerId: 1, pointerType: 'touch' }));
    touch('pointermove', 'pointercancel');
    await waitForChanges();
    expect(places()[0]).toBe(50);
  });

  it("doesn't move its handle by itself with `enableManualSlider`", async () => {
    const { root, drag, sent, places, waitForChanges } = await show({ enableManualSlider: true, initialPosition: 20 });
    await drag(166, [60, 0]);
    // Touch, move and release are all reported, yet the handle stays at 20.
    expect([sent().length, places()[0]]).toEqual([3, 20]);
    // Positions from the page are limited too: 150 becomes 100.
    await root.slideToPercentage(150);
    await waitForChanges();
    expect(places()[0]).toBe(100);
  });

  it('moves the nearer one of two handles, which pushes the other one', async () => {
    const { root, drag, sent, places, waitForChanges } = await show({ enableSecondSlider: true, initialPosition: 20 });
    await root.slideToPercentage(60, false, true);
    await waitForChanges();
    expect(places()).toEqual([20, 60]);
    // 140 of 300 pixels is 47 percent, nearer to 60 than to 20, so the second handle moves.
    await drag(100 + 16 + 40);
    expect([sent(), places()]).toEqual([[['lineTouched', 47, 'second']], [20, 47]]);
    // Takes the first handle at 20 and adds 35 percent. At 55 it has passed the second one at 47,
    // which is pushed along and reported first.
    await drag(76, [105, 0]);
    expect([sent(), places()]).toEqual([
      [
        ['lineTouched', 20],
        ['sliderMoved', 55, 'second'],
        ['sliderMoved', 55],
        ['sliderReleased', 55],
      ],
      [55, 55],
    ]);
  });
});
