import { DestroyRef, Signal, inject, signal } from '@angular/core';

const AT_ONCE = 25;

export interface DrawnRows {
  /** So many rows of the list are drawn. */
  count: Signal<number>;
  /** The customer has asked for all of them. For good: a change of the filter doesn't cut the list again. */
  isWhole: Signal<boolean>;
  drawAll: () => void;
}

/** A list that begins with a few rows. When all are wanted, they come by and by: hundreds at once would stop the page for seconds. */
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
