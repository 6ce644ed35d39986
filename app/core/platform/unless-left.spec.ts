import { unlessLeft } from './unless-left';

describe('a call that has ended without an answer', () => {
  beforeEach(() => vi.useFakeTimers());
  afterEach(() => vi.useRealTimers());

  it.each([
    ['soon, where no other page follows', () => undefined, 4000, true],
    ['not while the next page is awaited', () => dispatchEvent(new Event('beforeunload')), 14_000, false],
    ['after all, where the page stays', () => dispatchEvent(new Event('beforeunload')), 16_000, true],
    ['never, where the page has been left', () => setTimeout(() => dispatchEvent(new Event('pagehide'))), 60_000, false],
  ])('fails %s', async (_, leave, time, hasFailed) => {
    vi.advanceTimersByTime(60_000);
    leave();
    const tell = vi.fn();
    void unlessLeft(new Error('Failed to fetch')).catch(tell);
    await vi.advanceTimersByTimeAsync(time);
    expect(tell).toHaveBeenCalledTimes(hasFailed ? 1 : 0);
  });
});
