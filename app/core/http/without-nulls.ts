/** For answers that are read without a form, as the demo's are: the app knows only what is left out. Bare answers stay as they are. */
export function withoutNulls<Answer>(answer: Answer): Answer;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter(isThere).map(withoutNulls);
  if (!isRecord(value)) return value;
  const members = Object.entries(value).filter(([, member]) => isThere(member));
  return Object.fromEntries(members.map(([name, member]) => [name, withoutNulls(member)]));
}

const isThere = (value: unknown): boolean => value !== null;
const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
