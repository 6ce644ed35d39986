import type { TrackParams } from './track-records';

const PLACEHOLDER = /{{\s?([^{}\s]*)\s?}}/g;

/** Fills the placeholders in a record's texts. One without a value stays unchanged. */
export function interpolate<T extends object>(record: T, values: TrackParams = {}): T {
  return Object.fromEntries(
    Object.entries(record).map(([name, text]) => [
      name,
      String(text).replace(PLACEHOLDER, (place, key: string) => String(values[key] ?? place)),
    ]),
  ) as T;
}
