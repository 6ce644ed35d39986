/** Where answers differ from the recorded one, by a contract's number or family: what to put or to merge in, by path. */
export type Differences = Record<string, Record<string, unknown>>;

type Branch = Record<string, unknown>;

export function differing(record: unknown, differences: Differences, ...keys: string[]): unknown {
  for (const [path, value] of keys.flatMap((key) => Object.entries(differences[key] ?? {}))) {
    const names = path.split('.');
    const last = names.pop()!;
    const parent = names.reduce((part, name) => part[name] as Branch, record as Branch);
    const isMerged = value && !Array.isArray(value) && typeof value === 'object';
    parent[last] = isMerged ? { ...(parent[last] as object), ...value } : value;
  }
  return record;
}
