/*
 * Renders a countdown card and checks its numbers, its colour and its threshold events while fake
 * time passes. `show` renders the card with visible seconds, records `thresholdEvent` and returns
 * functions that read the shadow root. `wait` moves the time by seconds and then lets the card
 * render, so the numbers can be read right after it. The last test works on `lx-timer` directly,
 * without `show`.
 */
import { afterEach, beforeEach, vi } from 'vitest';
import { describe, expect, h, it, render } from '@stencil/vitest';
import '../lx-timer/lx-timer';
import './lx-timer-card';

describe('lx-timer-card', () => {
  // `Date` is faked too, so that the clock moves along with the interval and a test can also set
  // it ahead without a tick.
  beforeEach(() => vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval', 'Date'] }));
  afterEach(() => vi.useRealTimers());

  async function show(remainingTime: object | undefined, props: object = {}) {
    const page = await render<HTMLLxTimerCardElement>(<lx-timer-card remainingTime={remainingTime} areSecondsVisible {...props} />);
    const { root, spyOnEvent, waitForChanges } = page;
    const reported = spyOnEvent('thresholdEvent');
    return {
      ...page,
      reported: () => reported.events.map(({ detail }) => detail.threshold),
      numbers: () => Array.from(root.shadowRoot!.querySelectorAll('.number'), ({ textContent }) => textContent).join(' '),
      look: () => root.shadowRoot!.querySelector('.card')!.className,
      wait: async (seconds: number) => {
        vi.advanceTimersByTime(seconds * 1000);
        await waitForChanges();
      },
    };
  }

  // The numbers are days, hours, minutes and seconds. A length may exceed its unit: 3700 seconds
  // are 3600 + 60 + 40, shown as "0 1 1 40".
  it.each([
    [{ seconds: 3700 }, {}, '0 1 1 40', '0 1 1 39'],
    [{ days: 1, hours: 0, minutes: 0, seconds: 0 }, {}, '1 0 0 0', '0 23 59 59'],
    [{ minutes: 5 }, { autoCountdown: false }, '0 0 5 0', '0 0 5 0'],
    [{ minutes: 5 }, { timerPaused: true }, '0 0 5 0', '0 0 5 0'],
    [{}, { noTimeAvailableDashes: true }, '-- -- -- --', '-- -- -- --'],
    [undefined, {}, '0 0 0 0', '0 0 0 0'],
  ])('counts down from %o with %o', async (time, props, before, after) => {
    const { numbers, wait } = await show(time, props);
    expect(numbers()).toBe(before);
    await wait(1);
    expect(numbers()).toBe(after);
  });

  // Of 120 seconds, 90 are left after 30 (orange), 30 after 90 (red) and none after 120. The waits
  // add up to 150 seconds, so the end is passed without a second "empty", and the interval must be
  // gone.
  it('reports each threshold once', async () => {
    const { wait, reported, look } = await show(
      { minutes: 2 },
      { orangeThreshold: { minutes: 1, seconds: 30 }, redThreshold: { seconds: 30 } },
    );
    await wait(29);
    expect(reported()).toEqual([]);
    await wait(1);
    expect(look()).toContain('orange');
    await wait(60);
    expect(look()).toContain('red');
    await wait(60);
    expect(reported()).toEqual(['orange', 'red', 'empty']);
    expect(vi.getTimerCount()).toBe(0);
  });

  // "normal" is reported by the first tick after the new time is set, not by the change of the
  // property itself.
  it('counts down a new time after the first one has run out', async () => {
    const { wait, reported, numbers, setProps } = await show({ seconds: 2 });
    await wait(2);
    await setProps({ remainingTime: { minutes: 1 } });
    await wait(1);
    expect([numbers(), reported()]).toEqual(['0 0 0 59', ['empty', 'normal']]);
  });

  // Moving the element disconnects and connects it again, which stops and restarts the ticks. The
  // time left is kept: 300 - 20 seconds are 4 min 40 s.
  it('continues when it is moved in the page, and stops when it is removed', async () => {
    const { root, wait, numbers } = await show({ minutes: 5 });
    await wait(10);
    const place = document.createElement('div');
    document.body.append(place);
    place.append(root);
    await wait(10);
    expect(numbers()).toBe('0 0 4 40');
    place.remove();
    expect(vi.getTimerCount()).toBe(0);
  });

  // The clock jumps 59 seconds without a tick, then one tick comes a second later. It has to take
  // off all 60 seconds, not just one.
  it('keeps the right time in a background tab', async () => {
    const { numbers, wait } = await show({ minutes: 5 });
    vi.setSystemTime(Date.now() + 59_000);
    await wait(1);
    expect(numbers()).toBe('0 0 4 0');
  });

  // An `updateInterval` of 1000 makes each counted unit last one second. The count goes from 3 to
  // 1 across the move, and the 5 further seconds pass zero, yet `finish` is sent once.
  it('has a round variant, `lx-timer`, that counts minutes, also after being moved in the page', async () => {
    const { root, spyOnEvent, waitForChanges } = await render<HTMLLxTimerElement>(<lx-timer count={3} updateInterval={1000} />);
    const finished = spyOnEvent('finish');
    vi.advanceTimersByTime(1000);
    document.body.append(root);
    vi.advanceTimersByTime(1000);
    expect([root.count, finished.events.length]).toEqual([1, 0]);
    vi.advanceTimersByTime(5000);
    await waitForChanges();
    expect([root.count, finished.events.length, root.shadowRoot!.querySelector('.running')]).toEqual([0, 1, null]);
  });
});
