declare const code: unique symbol;

/** A text that is one of a few codes. */
interface Code<Codes> {
  readonly [code]: Codes;
}

/**
 * What a back end's record holds, as the app counts on it: `{ 'numero!': 'text', cotisation: 'number', garanties: [GUARANTEE] }`.
 * A member whose name ends in "!" is always there: a record without it is of no use. Any other may be missing.
 * A 'value' is a text or a number, a 'line' a text without the blanks around it.
 */
export type Form =
  'text' | 'line' | 'number' | 'value' | 'flag' | 'any' | Code<unknown> | readonly [Form] | { readonly [member: string]: Form };

/** The type of such a record: `export type Plan = Read<typeof PLAN>`. */
export type Read<F> = F extends 'text' | 'line'
  ? string
  : F extends 'number'
    ? number
    : F extends 'value'
      ? string | number
      : F extends 'flag'
        ? boolean
        : F extends 'any'
          ? unknown
          : F extends Code<infer Codes>
            ? Codes
            : F extends readonly [infer Each]
              ? Read<Each>[]
              : Flat<
                  { -readonly [Name in keyof F as Name extends `${string}!` ? never : Name]?: Read<F[Name]> } & {
                    -readonly [Name in keyof F as Name extends `${infer Needed}!` ? Needed : never]: Read<F[Name]>;
                  }
                >;

type Flat<Members> = { [Name in keyof Members]: Members[Name] };

/** A member that holds one of a few codes: `statut: oneOf<Status>()`. Codes that the app doesn't know come through. */
export const oneOf = <Codes extends string>(): Code<Codes> => 'text' as unknown as Code<Codes>;

/**
 * Brings a back end's answer into its form: a number that came as a text is one, and what is `null` or can't be read is missing.
 * So a wrong member costs its own line, never the page or a sum. An answer without what it needs is a failure.
 */
export const inForm =
  <const F extends Form>(form: F) =>
  (answer: unknown): Read<F> => {
    const record = read(answer, form);
    if (record === undefined) throw new TypeError('The answer lacks what it needs');
    return record as Read<F>;
  };

function read(value: unknown, form: Form): unknown {
  if (form === 'any') return value;
  if (value === undefined || value === null) return undefined;
  if (form === 'text') return typeof value === 'object' ? undefined : String(value);
  if (form === 'line') return (read(value, 'text') as string | undefined)?.trim();
  if (form === 'number') return numberIn(value);
  if (form === 'value') return typeof value === 'string' ? value : numberIn(value);
  if (form === 'flag') return typeof value === 'string' ? value === 'true' : !!value;
  if (isList(form)) return Array.isArray(value) ? value.map((each) => read(each, form[0])).filter((each) => each !== undefined) : undefined;
  return typeof value === 'object' && !Array.isArray(value) ? recordIn(value, form as Record<string, Form>) : undefined;
}

/** Holds the names of the members that came as `null`. Copies of a record take it along, and JSON leaves it out. */
export const NULLS = Symbol('null');

/** What the form doesn't name stays as it came: some records go back. */
function recordIn(value: object, form: Record<string, Form>): object | undefined {
  const record: Record<string | symbol, unknown> = { ...value };
  const nulls: string[] = [];
  for (const [name, member] of Object.entries(form)) {
    const isNeeded = name.endsWith('!');
    const key = isNeeded ? name.slice(0, -1) : name;
    if (record[key] === null) nulls.push(key);
    const found = read(record[key], member);
    if (found !== undefined) record[key] = found;
    else if (isNeeded) return undefined;
    else delete record[key];
  }
  if (nulls.length) record[NULLS] = nulls;
  return record;
}

type AsItCame<Value> = Value extends readonly (infer Each)[]
  ? AsItCame<Each>[]
  : Value extends object
    ? { [Name in keyof Value]: AsItCame<Value[Name]> | (undefined extends Value[Name] ? null : never) }
    : Value;

/**
 * What goes back to a back end: a member that came as `null` is `null` again, unless something has taken its place. `backEnd` does it with
 * all that it sends; a rule that takes single members out of a record for a request does it first.
 */
export function asItCame<Value>(value: Value): AsItCame<Value>;
export function asItCame(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(asItCame);
  if (typeof value !== 'object' || value === null || Object.getPrototypeOf(value) !== Object.prototype) return value;
  const { [NULLS]: nulls = [], ...record } = value as { [NULLS]?: string[] };
  const members = Object.entries(record).map(([name, member]) => [name, asItCame(member)]);
  return { ...Object.fromEntries(nulls.map((name) => [name, null])), ...Object.fromEntries(members) };
}

const isList = (form: Form): form is readonly [Form] => Array.isArray(form);

function numberIn(value: unknown): number | undefined {
  const number = typeof value === 'string' && value.trim() ? Number(value.replace(/\s/g, '').replace(',', '.')) : value;
  return Number.isFinite(number) ? (number as number) : undefined;
}
