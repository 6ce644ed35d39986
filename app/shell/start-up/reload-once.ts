import { unlessLeft } from 'app/core/platform/unless-left';

/**
 * Reloads the page, unless it has already been reloaded. Browsers that protect from fingerprinting don't tell how the page was opened, so it
 * isn't reloaded there.
 */
export async function reloadOnce(): Promise<void> {
  const openings = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (!openings.some(({ type }) => type !== 'reload')) return;
  location.reload();
  await unlessLeft('The page is still open');
}
