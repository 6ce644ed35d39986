import type Swiper from 'swiper';

/** Pixels by which the space at each side of a tab may shrink to make all tabs fit. */
const CLOSER = 6;

/**
 * Returns the additional space at each side of a tab, which is negative if the tabs must move closer together. If not all tabs fit, the
 * last visible one is cut through its middle, to show that more follow. The first tab gets the space only at its end, as the strip begins
 * at the edge of the page.
 */
export function spreadTabs(widths: number[], room: number): { spread: number; isCut: boolean } {
  const rest = room - widths.reduce((sum, width) => sum + width, 0);
  if (rest >= 0) return { spread: 0, isCut: false };
  // Half a pixel less, as widths are rounded.
  const toFit = (rest - 0.5) / (2 * widths.length - 1);
  if (toFit >= -CLOSER) return { spread: toFit, isCut: false };

  let before = 0;
  let spread = 0;
  for (const [at, width] of widths.entries()) {
    const left = room - before - width / 2;
    if (at && left >= 0) spread = left / (2 * at);
    before += width;
  }
  return { spread, isCut: true };
}

/**
 * Makes the strip stop where the first visible tab is cut through its middle, to show that there are more before it. The two ends of the
 * strip are exceptions. If the next tab is too wide to be in view then, the first one is cut further. `spread` is the additional space at
 * each side of a tab.
 */
export function restBehindCutTab(swiper: Swiper, spread: number): void {
  const { size: room, slidesSizesGrid: widths, snapGrid } = swiper;
  const end = snapGrid.at(-1)!;
  swiper.slidesGrid = swiper.slidesGrid.map((start, at) => (at ? start - Math.min(widths[at - 1] / 2, room - widths[at] + spread) : start));
  swiper.snapGrid = [...new Set(swiper.slidesGrid.map((start) => Math.min(start, end)))];
}
