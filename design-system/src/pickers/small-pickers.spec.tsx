/*
 * Tests several pickers in a browser through their shadow DOM and the events they send. The `show`
 * helper renders one picker, waits until it has settled and only then starts to record event
 * details in a single list. Reading that list with `sent` also empties it, so an expectation
 * covers just what happened since the previous read. Tests tap or press keys, wait for the render,
 * and compare texts, marked cells and recorded details.
 */
import { afterEach, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../inputs/lx-sliding-range/lx-sliding-range';
import '../navigation/lx-swiper-picker/lx-swiper-picker';
import './lx-calendar-picker/lx-calendar-picker';
import './lx-date-picker/lx-date-picker';
import './lx-day-picker/lx-day-picker';
import './lx-fixed-range-picker/lx-fixed-range-picker';
import './lx-hour-picker/lx-hour-picker';
import './lx-slider-range-2/lx-slider-range-2';

afterEach(() => vi.useRealTimers());

async function show(Picker: string, props: object = {}) {
  const page = await render(<Picker {...props} />);
  const { root, waitForChanges } = page;
  await waitForChanges();
  const sent: unknown[] = [];
  // One list for these event names keeps their order across types. Listening starts after the
  // first render, so events sent while loading are not recorded.
  for (const name of [
    'selectedDateEvent',
    'monthClicked',
    'quarterClicked',
    'yearClicked',
    'change',
    'dayEvent',
    'output',
    'eventRangeHour',
  ]) {
    // The clone keeps the detail as it was when sent, even if the picker changes the object later.
    root.addEventListener(name, (event) => sent.push(structuredClone((event as CustomEvent).detail)));
  }
  const all = (part: string) => Array.from(root.shadowRoot!.querySelectorAll<HTMLElement>(part));
  return {
    ...page,
    all,
    texts: (part: string) => all(part).map(({ textContent }) => textContent),
    // Returns the recorded details and removes them, so a second call without a new event gives an
    // empty list.
    sent: () => sent.splice(0),
    tap: async (part: string, at = 0) => {
      all(part)[at].click();
      await waitForChanges();
    },
  };
}

describe('lx-date-picker', () => {
  // 13 February 2024 is a Tuesday. The week of the 14th runs from the 11th if Sunday comes first
  // and from the 12th if Monday does; the month ends on the 29th, as 2024 is a leap year.
  it.each([
    [1, false, { startDate: '14/02/2024', endDate: '' }],
    [2, false, { startDate: '11/02/2024', endDate: '17/02/2024' }],
    [2, true, { startDate: '12/02/2024', endDate: '18/02/2024' }],
    [3, true, { startDate: '01/02/2024', endDate: '29/02/2024' }],
  ])('in view %i, with Monday first: %s, sends %o', async (preSelectedViewType, isMondayFirst, period) => {
    const { all, sent, waitForChanges } = await show('lx-date-picker', {
      preSelectedViewType,
      isMondayFirst,
      setCustomTodayDate: '2024-02-13',
    });
    // A single week is shown at first, even in the view that selects a whole month.
    expect(all('td').length).toBe(7);
    all('td')
      .find(({ textContent }) => textContent === '14')!
      .click();
    await waitForChanges();
    expect(sent()).toEqual([period]);
  });

  it("doesn't report a day that the page selects, but the day's week when the view changes", async () => {
    const { sent, texts, tap, setProps } = await show('lx-date-picker');
    await setProps({ preSelectedDate: '10/06/2021' });
    expect([texts('#title'), sent()]).toEqual([['JUNE, 2021'], []]);
    // 10 June 2021 is a Thursday, so its week with Sunday first is the 6th to the 12th.
    await tap('.header button');
    expect(sent()).toEqual([{ startDate: '06/06/2021', endDate: '12/06/2021' }]);
  });

  it('opens to six weeks, and moves through the months by swipes and keys', async () => {
    const { root, all, texts, waitForChanges } = await show('lx-date-picker', { setCustomTodayDate: '2021-12-30', isMondayFirst: true });
    const swipe = async (distance: number) => {
      const days = all('.days')[0];
      // The real method can throw for dispatched events, because no active pointer belongs to
      // their id.
      days.setPointerCapture = () => undefined;
      for (const [type, clientX] of [
        ['pointerdown', 200],
        ['pointermove', 200 + distance],
        ['pointerup', 200 + distance],
      ] as const) {
        days.dispatchEvent(new PointerEvent(type, { clientX, pointerId: 1 }));
      }
      await waitForChanges();
    };
    // While the picker is closed, a swipe to the left moves on by a week: from that of 30 December
    // to the one starting on Monday, 3 January.
    await swipe(-80);
    expect([texts('#title'), texts('td')[0]]).toEqual([['JANUARY, 2022'], '3']);
    all('.handle')[0].click();
    await waitForChanges();
    // Once the handle has opened the picker, the same swipe moves on by a month.
    await swipe(-80);
    expect([texts('#title'), all('td').length]).toEqual([['FEBRUARY, 2022'], 49]);
    // Only one cell is picked here from the tab order; a step left from 1 February has to load
    // January and focus its last day.
    all('td[tabindex="0"]')[0].focus();
    await userEvent.keyboard('{ArrowLeft}');
    // The focus can move only after the other month is rendered, so the check is repeated for up
    // to five seconds.
    await vi.waitFor(() => expect([texts('#title'), root.shadowRoot!.activeElement?.textContent]).toEqual([['JANUARY, 2022'], '31']), 5000);
  });
});

describe('lx-fixed-range-picker', () => {
  // Cell 4 is May, and floor(4 / 3) = 1 is the quarter from April to June. The reversed years are
  // swapped to 2020 to 2030, so cell 1 is 2021.
  it.each([
    [{}, 0, 4, { type: 'monthly', month: 'May', year: '2021' }],
    [{}, 1, 4, { type: 'quarterly', startMonth: 'Apr', endMonth: 'Jun', year: '2021' }],
    [{ startingYear: 2030, endingYear: 2020 }, 2, 1, { type: 'yearly', year: '2021' }],
  ])('with %o, reports in tab %i a tap on cell %i', async (props, tabsSelected, cell, detail) => {
    const { tap, sent, all } = await show('lx-fixed-range-picker', { referenceYear: 2021, tabsSelected, ...props });
    await tap('td', cell);
    expect(sent()).toEqual([detail]);
    // A chosen quarter marks its three months, the other tabs a single cell.
    expect(all('.selected').length).toBe(tabsSelected === 1 ? 3 : 1);
  });

  it("marks a month only in its own year, and returns to the page's selection", async () => {
    const { tap, texts } = await show('lx-fixed-range-picker', {
      referenceYear: 2021,
      preSelectedMonth: { monthName: 'mar', relatedYear: '2021' },
    });
    await tap('td', 0);
    expect(texts('.selected')).toEqual(['Jan']);
    // Changing the year applies the page's selection again: January gives way to March 2021, which
    // is not marked in 2022 but is on the way back. The lower-case "mar" matches, as letter case
    // is ignored.
    await tap('.arrow', 1);
    expect(texts('.selected')).toEqual([]);
    await tap('.arrow', 0);
    expect(texts('.selected')).toEqual(['Mar']);
  });
});

describe('small pickers', () => {
  // The bar shows at most four segments here, and none when there are fewer than two to choose
  // from.
  it.each([
    [6, 4],
    [1, 0],
    [0, 0],
  ])('lx-calendar-picker with %i segments shows %i', async (count, shown) => {
    const timeArray = Array.from({ length: count }, (_, at) => ({ title: `${at}.svg`, isIcon: true }));
    const { all, tap, sent } = await show('lx-calendar-picker', { timeArray });
    expect(all('.bar button').length).toBe(shown);
    if (!shown) return;
    await tap('.bar button', 2);
    expect([sent(), all('[aria-pressed=true]').length]).toEqual([['2.svg'], 1]);
  });

  it('lx-day-picker unselects a day that is tapped again', async () => {
    // Modules run in strict mode, where writing to a frozen object throws, so the picker must
    // toggle the day without changing the page's data.
    const { tap, sent } = await show('lx-day-picker', { radioButtons: Object.freeze([Object.freeze({ day: 'Lundi', selected: false })]) });
    await tap('button');
    await tap('button');
    expect(sent()).toEqual([
      { day: 'Lundi', selected: true },
      { day: 'Lundi', selected: false },
    ]);
  });

  it('lx-hour-picker continues past midnight by keys, and reports each half hour', async () => {
    const { all, sent } = await show('lx-hour-picker', { title: 'Heure' });
    const wheel = all('lx-swiper-picker')[0];
    wheel.querySelector<HTMLElement>('[role=slider]')!.focus();
    await userEvent.keyboard('{ArrowRight}');
    // The wheel reports through its carousel, so the test waits for each event before the next
    // key. A failed try empties the list too, which loses nothing while it is still empty.
    await vi.waitFor(() => expect(sent()).toEqual(['00:30']));
    await userEvent.keyboard('{ArrowLeft}');
    await vi.waitFor(() => expect(sent()).toEqual(['00:00']));
    // The wheel is endless: a step back from 00:00, index 0, reaches 23:30, index 47.
    await userEvent.keyboard('{ArrowLeft}');
    await vi.waitFor(() => expect(sent()).toEqual(['23:30']));
  });

  it('lx-slider-range-2 moves by quarters of an hour, and its handles never cross', async () => {
    const { all, sent, texts, waitForChanges } = await show('lx-slider-range-2', { minRange: '8:20', maxRange: '20:15' });
    const track = all('lx-sliding-range')[0];
    // 8:20 rounds down to 8:15, quarter 33, and 20:15 is quarter 81. Half of the 48 quarters leads
    // to quarter 57, 14:15; 50.4 % rounds to the same one and sends no second event. Without
    // `isSecondSlider`, the first handle moves.
    for (const slidedPercentage of [50, 50.4]) track.dispatchEvent(new CustomEvent('sliderMoved', { detail: { slidedPercentage } }));
    await waitForChanges();
    expect([sent(), texts('.range')]).toEqual([[{ minHours: '14:15', maxHours: '20:15' }], ['14:15 - 20:15']]);
    all('[role=slider]')[1].focus();
    // The second handle goes to 20:00 and back to 20:15; the last key is stopped by the end of the
    // range and sends nothing.
    await userEvent.keyboard('{ArrowLeft}{ArrowRight}{ArrowRight}');
    expect(sent()).toEqual([
      { minHours: '14:15', maxHours: '20:00' },
      { minHours: '14:15', maxHours: '20:15' },
    ]);
    // 24:00 counts as 96 quarters, so a range can reach the end of the day.
    expect((await show('lx-slider-range-2', { minRange: '8:00', maxRange: '24:00' })).texts('.range')).toEqual(['8:00 - 24:00']);
  });
});
