import { unlessLeft } from './unless-left';

describe('a call that has ended without an answer', () => {
  const beLeft = () => void dispatchEvent(new Event('beforeunload'));
  const goAway = () => {
    beLeft();
    setTimeout(() => dispatchEvent(new Event('pagehide')));
  };

  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it.each<[string, () => void, number, boolean, string[]?]>([
    ['at once, where no other page follows', () => undefined, 100, true],
    ['not while the next page is awaited', beLeft, 14_000, false],
    ['after all, where the page stays', beLeft, 16_000, true],
    ['never, where the page has been left', goAway, 60_000, false],
    ['not at once on an iPhone, which tells of no next page', () => undefined, 2000, false, ['ios']],
  ])('fails %s', async (_, leave, time, hasFailed, platforms = []) => {
    Object.assign(window, { Ionic: { platforms } });
    vi.advanceTimersByTime(60_000);
    leave();
    const tell = vi.fn();
    void unlessLeft(new Error('Failed to fetch')).catch(tell);
    await vi.advanceTimersByTimeAsync(time);
    expect(tell).toHaveBeenCalledTimes(hasFailed ? 1 : 0);
  });
});
