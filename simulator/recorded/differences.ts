/**
 * Changes to a recorded answer, by the contract's number or family, then by the path in the answer. An object is merged in, any other value
 * replaces the recorded one.
 */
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
