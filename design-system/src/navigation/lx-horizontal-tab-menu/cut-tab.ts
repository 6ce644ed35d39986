import type Swiper from 'swiper';

/** How much closer than usual the tabs may stand where all fit then: in pixels, at each side. */
const CLOSER = 4;

/**
 * How much space each tab of a strip gets at its sides beyond the usual, so that the last one in sight is cut through its middle and shows
 * that more follow. The first one gets it at its end alone: the strip begins where the page does.
 */
export function spreadTabs(widths: number[], room: number): { spread: number; isCut: boolean } {
  const rest = room - widths.reduce((sum, width) => sum + width, 0);
  if (rest >= 0) return { spread: 0, isCut: false };
  // A little less than that, as widths are rounded.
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

/** Where the strip may come to rest: the tab before the first whole one is cut through its middle, too, and shows that others stand there. */
export function restBehindCutTab(swiper: Swiper): void {
  const { slidesSizesGrid: widths, snapGrid } = swiper;
  const end = snapGrid.at(-1)!;
  swiper.slidesGrid = swiper.slidesGrid.map((start, at) => (at ? start - widths[at - 1] / 2 : start));
  swiper.snapGrid = [...new Set(swiper.slidesGrid.map((start) => Math.min(start, end)))];
}
