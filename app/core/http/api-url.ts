export type PathValues = Record<string, string | number | boolean>;

/** Encodes a path segment. "." and ".." lead to another path, even if they are encoded once, so their dots are encoded twice. */
const encode = (text: string): string => (/^\.\.?$/.test(text) ? text.replaceAll('.', '%252E') : encodeURIComponent(text));

const keepingSlashes = (text: string): string => text.split('/').map(encode).join('/');

/** How a value is encoded, by the character before its name. */
const WRITINGS: Record<string, (text: string) => string> = {
  '': encode,
  '/': keepingSlashes,
  _: (text) => keepingSlashes(text.replace('/', '_')),
  '{': (text) => encodeURIComponent(encode(text)),
};

/**
 * Joins a back end's base URL and a path, and inserts each value in the encoding that the back end expects. For the contract "12/A 3/4",
 * - `{number}` gives "12%2FA%203%2F4", which is right for most values;
 * - `{/number}` keeps the slashes: "12/A%203/4";
 * - `{_number}` replaces the first slash by "_": "12_A%203/4";
 * - `{{number}}` encodes twice: "12%252FA%25203%252F4".
 */
export function apiUrl(base: string, path: string, values: PathValues = {}): string {
  return (
    base +
    path.replace(/\{([{/_]?)(\w+)\}{1,2}/g, (_, writing: string, name: string) => {
      if (!(name in values)) throw new Error(`No value for "${name}" in ${path}`);
      return WRITINGS[writing](String(values[name]));
    })
  );
}
