declare const code: unique symbol;

/** A text that is one of a few codes. */
interface Code<Codes> {
  readonly [code]: Codes;
}

/** The words for single values, with their types. */
interface Values {
  text: string;
  line: string;
  number: number;
  value: string | number;
  flag: boolean;
  any: unknown;
}

/**
 * Describes a back end's record as the app needs it: `{ 'numero!': 'text', cotisation: 'number', garanties: [GUARANTEE] }`.
 * A record is useless without the members whose names end in "!". All others may be missing.
 * A 'value' is a text or a number. A 'line' is a text, read without the spaces around it.
 */
export type Form = keyof Values | Code<unknown> | readonly [Form] | { readonly [member: string]: Form };

/** The type of a record in this form: `export type Plan = Read<typeof PLAN>`. */
export type Read<F> = F extends keyof Values
  ? Values[F]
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

/** A member that holds one of a few codes: `statut: oneOf<Status>()`. Codes that the app doesn't know are kept. */
export const oneOf = <Codes extends string>(): Code<Codes> => 'text' as unknown as Code<Codes>;

/**
 * Converts a back end's answer to its form: a number sent as a text becomes a number; `null` and unreadable values become missing. So one
 * wrong value doesn't break the page, but is only missing there. Fails if the answer lacks a required member.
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

/** Key for the names of the members that came as `null`. Copies of a record keep it, and JSON leaves it out. */
export const NULLS = Symbol('null');

/** Members that the form doesn't name stay unchanged, as some records are sent back. */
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
 * Prepares a value for a back end: members that came as `null` become `null` again, unless they have got another value. The methods of
 * `backEnd` that post or put data do this, except `exchange` and `respond`. Code that copies single members of a record into a request must
 * first call this function for the record.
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
