export type PathValues = Record<string, string | number | boolean>;

/**
 * Joins a back end's base address and a path, and encodes every value that goes into it:
 * - `apiUrl(base, '/contrats/{number}/detail', { number: 'A/12' })` gives ".../contrats/A%2F12/detail";
 * - `{{number}}` encodes twice, as some calls want it: "A%252F12";
 * - `{_number}` writes "_" for the first slash, as other calls want it: "A_12".
 */
export function apiUrl(base: string, path: string, values: PathValues = {}): string {
  return (
    base +
    path.replace(/\{(\{\w+\}|\w+)\}/g, (_, place: string) => {
      const name = place.replace(/^[_{]|\}$/g, '');
      if (!(name in values)) throw new Error(`No value for "${name}" in ${path}`);
      const text = String(values[name]);
      // Of dots alone, it would lead to another path, also where they are encoded once.
      if (/^\.\.?$/.test(text)) return text.replaceAll('.', '%252E');
      if (place.startsWith('_')) return encodeURIComponent(text.replace('/', '_'));
      return place.startsWith('{') ? encodeURIComponent(encodeURIComponent(text)) : encodeURIComponent(text);
    })
  );
}
