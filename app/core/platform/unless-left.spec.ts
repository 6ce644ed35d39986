/*
 * Replays the browser's events for leaving a page and checks when, if at all, `unlessLeft`
 * rejects. Fake timers move the clock, and the times that the module remembers carry over from
 * case to case.
 */
import { unlessLeft } from './unless-left';

describe('a request without an answer', () => {
  const beLeft = () => void dispatchEvent(new Event('beforeunload'));
  const call = () => {
    const number = document.body.appendChild(Object.assign(document.createElement('a'), { href: 'tel:0199001010' }));
    number.dispatchEvent(new Event('click', { bubbles: true }));
    number.remove();
    beLeft();
  };
  const goAway = () => {
    beLeft();
    // `pagehide` comes in a later task, because `unlessLeft` is called right after `leave()` and
    // must already be listening.
    setTimeout(() => dispatchEvent(new Event('pagehide')));
  };

  beforeAll(() => vi.useFakeTimers());
  afterAll(() => vi.useRealTimers());

  it.each<[string, () => void, number, boolean, string[]?]>([
    ['at once if no other page follows', () => undefined, 100, true],
    ['not yet while the next page is loading', beLeft, 14_000, false],
    ['in the end if the page stays', beLeft, 16_000, true],
    ['never if the page has been left', goAway, 60_000, false],
    ['later on an iPhone, which does not announce the next page', () => undefined, 2000, false, ['ios']],
    ['at once after a tap on a phone number', call, 100, true],
  ])('fails %s', async (_, leave, time, hasFailed, platforms = []) => {
    Object.assign(window, { Ionic: { platforms } });
    // Puts the last case's `beforeunload` and tap more than 15 s and 1 s back, so that they no
    // longer count.
    vi.advanceTimersByTime(60_000);
    leave();
    const tell = vi.fn();
    void unlessLeft(new Error('Failed to fetch')).catch(tell);
    await vi.advanceTimersByTimeAsync(time);
    expect(tell).toHaveBeenCalledTimes(hasFailed ? 1 : 0);
  });
});
