import { DestroyRef, Signal, inject, signal } from '@angular/core';

const AT_ONCE = 25;

export interface DrawnRows {
  /** Number of rows to render. */
  count: Signal<number>;
  /** Whether the customer has asked for all rows. Stays true, so that a change of the filter doesn't shorten the list again. */
  isWhole: Signal<boolean>;
  drawAll: () => void;
}

/**
 * Creates the state of a list that begins with a few rows. The others are rendered step by step, as hundreds at once would block the page
 * for seconds.
 */
export function drawnRows(atFirst: number, total: () => number): DrawnRows {
  const destroyRef = inject(DestroyRef);
  const count = signal(atFirst);
  const isWhole = signal(false);
  const drawMore = (): void => {
    const isDone = destroyRef.destroyed || count() >= total();
    count.set(isDone ? Infinity : count() + AT_ONCE);
    if (!isDone) requestAnimationFrame(drawMore);
  };
  const drawAll = (): void => {
    isWhole.set(true);
    drawMore();
  };
  return { count, isWhole, drawAll };
}
