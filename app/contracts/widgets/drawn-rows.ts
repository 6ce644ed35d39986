import { Signal, effect, linkedSignal, signal } from '@angular/core';

const ROWS_PER_FRAME = 10;

export interface DrawnRows {
  /** Number of rows to render. */
  count: Signal<number>;
  /** Whether the customer has asked for all rows. Stays true, so that a change of the filter doesn't shorten the list again. */
  isWhole: Signal<boolean>;
  drawAll: () => void;
}

/**
 * Creates the state of a list that begins with a few rows. The others are rendered step by step, as hundreds at once would block the page
 * for seconds, also rows that a filter brings back. `total`: number of rows that match the filter.
 */
export function drawnRows(atFirst: number, total: () => number): DrawnRows {
  const isWhole = signal(false);
  const count = linkedSignal<number, number>({
    source: total,
    computation: (rows, former) => Math.max(atFirst, Math.min(rows, former?.value ?? 0)),
  });
  effect(() => {
    if (isWhole() && count() < total()) requestAnimationFrame(() => count.update((drawn) => drawn + ROWS_PER_FRAME));
  });
  return { count, isWhole, drawAll: () => isWhole.set(true) };
}
