import { NULLS } from './in-form';

/**
 * Removes `null` members and entries from an answer, as the app expects them to be missing. Only needed for answers that aren't read with
 * `inForm`, such as the demo's. `asItCame` restores the members. An answer that is neither a record nor a list stays unchanged.
 */
export function withoutNulls<Answer>(answer: Answer): Answer;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(isThere).map(withoutNulls);
  if (!isRecord(value)) return value;
  const nulls = Object.keys(value).filter((name) => !isThere(value[name]));
  const members = Object.entries(value).filter(([, member]) => isThere(member));
  const record = Object.fromEntries(members.map(([name, member]) => [name, withoutNulls(member)]));
  return nulls.length ? { ...record, [NULLS]: nulls } : record;
}

const isThere = (value: unknown): boolean => value !== null;
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
