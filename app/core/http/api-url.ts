type Value = string | number | boolean;

/**
 * Joins a back end's base address and a path, and encodes every value that goes into it:
 * `apiUrl(base, '/contrats/{number}/detail', { number: 'A/12' })`. `{{number}}` encodes twice, as some calls want it.
 */
export function apiUrl(base: string, path: string, values: Record<string, Value> = {}): string {
  return (
    base +
    path.replace(/\{(\{\w+\})\}|\{(\w+)\}/g, (_, twice?: string, once?: string) => {
      const name = once ?? twice!.slice(1, -1);
      if (!(name in values)) throw new Error(`No value for "${name}" in ${path}`);
      const encoded = encodeURIComponent(values[name]);
      return twice ? encodeURIComponent(encoded) : encoded;
    })
  );
}
