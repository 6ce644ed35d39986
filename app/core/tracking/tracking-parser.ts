import type { TrackParams } from './track-records';

const PLACEHOLDER = /{{\s?([^{}\s]*)\s?}}/g;

/** Puts the values into the places that a record's texts keep for them; a place without a value stays as it is. */
export function interpolate<T extends object>(record: T, values: TrackParams = {}): T {
  return Object.fromEntries(
    Object.entries(record).map(([name, text]) => [
      name,
      String(text).replace(PLACEHOLDER, (place, key: string) => String(values[key] ?? place)),
    ]),
  ) as T;
}
