/** How a member of an answer is read. What a record doesn't name stays as it came. */
type Form = 'text' | 'number' | 'flag' | readonly [Form] | { readonly [member: string]: Form };

/**
 * Brings a back end's answer into the form that the app counts on: a number that came as a text is one, and what can't be read is missing.
 * So a wrong member costs its own line, never the page or a sum: `.pipe(map(inForm<Answer>({ lines: [{ name: 'text', share: 'number' }] })))`.
 * An answer that is no record at all is a failure.
 */
export const inForm =
  <Answer>(form: Form) =>
  (answer: unknown): Answer => {
    const record = read(answer, form);
    if (record === undefined) throw new TypeError('The answer is no record');
    return record as Answer;
  };

function read(value: unknown, form: Form): unknown {
  if (form === 'text') return typeof value === 'number' ? String(value) : value === null || typeof value === 'string' ? value : undefined;
  if (form === 'number') return value === null ? null : numberIn(value);
  if (form === 'flag') return typeof value === 'string' ? value === 'true' : !!value;
  if (isList(form)) return Array.isArray(value) ? value.map((each) => read(each, form[0])).filter((each) => each != null) : undefined;
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
  const members = Object.entries(form).map(([name, member]) => [name, read((value as Record<string, unknown>)[name], member)]);
  return { ...value, ...(Object.fromEntries(members) as object) };
}

const isList = (form: Form): form is readonly [Form] => Array.isArray(form);

function numberIn(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value.replace(',', '.')) : value;
  return Number.isFinite(number) ? (number as number) : undefined;
}
