// The app is delivered with made-up names, numbers and addresses of the insurer. To replace them, fill in "yours" in company.json, then run
// `npm run company`.
import { readFileSync, readdirSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const ROOT = fileURLToPath(new URL('../', import.meta.url));
const LIST = `${ROOT}tools/company.json`;
const BLANKS = '(?:\\s|&nbsp;)+';
const GAP = `(?:${BLANKS}|[.-])?`;

export const readDetails = () => JSON.parse(readFileSync(LIST, 'utf8'));

const isNumber = (value) => /^\+?[\d ]+$/.test(value);
const isPhone = (value) => /^0[1-9]\d{8}$/.test(value.replaceAll(' ', ''));

/**
 * Returns a pattern for all forms of a value. Phone numbers, and numbers that the list writes with spaces, may have any separators or none;
 * phone numbers may also start with "+33". All other numbers must have no separators, or they could match unrelated digits. Words may be on
 * two lines or escaped for HTML.
 */
function pattern(value) {
  if (isNumber(value)) {
    const gap = isPhone(value) || value.includes(' ') ? GAP : '';
    const digits = value.replaceAll(' ', '').match(/\+?\d/g);
    if (isPhone(value)) digits[0] = '(?:\\+33|0)';
    return `(?<!\\d)${digits.join(gap).replace(/^\+/, '\\+')}(?!\\d)`;
  }
  const words = value.replace(/[.*+?^${}()|[\]\\/]/g, '\\$&');
  return `(?:\\bd['’])?${words.replaceAll(' ', BLANKS).replaceAll("'", "['’]").replaceAll('@', '(?:@|&#64;)')}(?!\\w)`;
}

/** Returns the value from "yours", written in the same form as the text that it replaces. */
function inPlaceOf(found, yours) {
  if (isNumber(yours)) {
    const gap = found.match(/\d(\D+)\d+$/)?.[1] ?? '';
    const pairs = isPhone(yours) ? yours.replaceAll(' ', '').replace(/\d\d(?=\d)/g, '$& ') : yours;
    const number = found.startsWith('+33') && isPhone(yours) ? pairs.replace('0', '+33 ') : pairs;
    return number.replaceAll(' ', gap.includes('\n') ? ' ' : gap);
  }
  const before = /^d['’]/.test(found) ? (/^[aeiouyhàâéèêîôû]/i.test(yours) ? "d'" : 'de ') : '';
  return (before + yours).replaceAll(' ', found.match(/\u00a0|&nbsp;/)?.[0] ?? ' ').replaceAll('@', found.match(/&#64;/)?.[0] ?? '@');
}

/** Replaces each value of the list with the result of `write`. Longer values come first, as they may contain shorter ones. */
function rewrite(text, details, write) {
  const known = Object.entries(details).sort(([, a], [, b]) => b.shown.length - a.shown.length);
  const places = new RegExp(known.map(([, { shown }]) => `(${pattern(shown)})`).join('|'), 'g');
  return text.replace(places, (found, ...groups) => write(found, ...known[groups.indexOf(found)]));
}

/** Returns the text with the values from "yours", and the names of the entries that were replaced. */
export function withYours(text, details) {
  const names = new Set();
  const changed = rewrite(text, details, (found, name, { shown, yours }) => {
    if (!yours || yours === shown) return found;
    names.add(name);
    return inPlaceOf(found, yours);
  });
  return { changed, names };
}

const PHONE = `(?<![\\d.])(?:\\+33${GAP}|0)[1-9](?:${GAP}\\d\\d){4}(?!\\d)`;
const ADDRESS = '(?:https?://|[\\w.+-]+(?:@|&#64;)|www\\.)[\\w.-]*\\.example\\b(?!\\.\\w)[\\w/.-]*';
const ZEROS = '(?<![\\d#[]\\s?)0(?:\\s?0){4,}[\\s\\w]*';

/** Returns the phone numbers and made-up values that have no entry in the list. */
export function withoutEntry(text, details) {
  const rest = rewrite(text, details, (found) => '|'.repeat(found.length));
  return Array.from(rest.matchAll(new RegExp([PHONE, ADDRESS, ZEROS].join('|'), 'g')), ({ index, 0: value }) => ({ index, value }));
}

/** Replaces quotation marks in values for TypeScript files and escapes them for JSON files, as they would end the text around them. */
const escaped = (value, file) =>
  file.endsWith('.ts')
    ? value.replaceAll("'", '’').replaceAll('"', '”')
    : file.endsWith('.json')
      ? JSON.stringify(value).slice(1, -1)
      : value;

/**
 * Returns the names of entries that share a value now, but are to get different ones. The texts don't show which entry is meant, so these
 * values can't be replaced automatically.
 */
export function mixedUp(details) {
  const plain = (value) => value.replaceAll(' ', '');
  const groups = Object.values(Object.groupBy(Object.entries(details), ([, { shown }]) => plain(shown)));
  return groups
    .filter((entries) => new Set(entries.map(([, { shown, yours }]) => plain(yours || shown))).size > 1)
    .flatMap((entries) => entries.map(([name]) => name));
}

function replaceAll() {
  const details = readDetails();
  const filesIn = (folder) => readdirSync(ROOT + folder, { recursive: true }).map((file) => `${folder}/${file}`);
  const files = [...filesIn('app'), ...filesIn('assets/i18n'), 'tools/phone/identity.json'].filter((file) =>
    /(?<!\.spec)\.(json|ts|html|webmanifest)$/.test(file),
  );
  const mixed = mixedUp(details);
  if (mixed.length) {
    const sought = new RegExp(mixed.map((name) => pattern(details[name].shown)).join('|'));
    const places = files.filter((file) => sought.test(readFileSync(ROOT + file, 'utf8')));
    console.error(`Nothing was changed. These entries have the same value, so they can't be told apart in the texts:
- ${mixed.map((name) => `${name}: ${details[name].shown}`).join('\n- ')}
Write the new values into these files by hand, also where they have dots or other spaces, and set "shown" of each entry in tools/company.json:
- ${places.join('\n- ')}`);
    process.exit(1);
  }
  const places = {};
  const next = {};
  for (const file of files) {
    const text = readFileSync(ROOT + file, 'utf8');
    const entries = Object.entries(details).map(([name, { shown, yours }]) => [name, { shown, yours: escaped(yours, file) }]);
    const { changed, names } = withYours(text, Object.fromEntries(entries));
    if (changed !== text) writeFileSync(ROOT + file, changed);
    for (const name of names) places[name] = (places[name] ?? 0) + 1;
  }
  for (const [name, detail] of Object.entries(details)) {
    const { shown, yours } = detail;
    if (yours && yours !== shown) console.log(`${name}: ${yours} ${places[name] ? `in ${places[name]} files` : 'not found in any file'}`);
    next[name] = { shown: places[name] ? yours : withYours(shown, details).changed, yours };
  }
  writeFileSync(LIST, `${JSON.stringify(next, null, 2)}\n`);

  const left = Object.keys(next).filter((name) => !next[name].yours);
  if (left.length) console.log(`Still invented:\n- ${left.join('\n- ')}`);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) replaceAll();
