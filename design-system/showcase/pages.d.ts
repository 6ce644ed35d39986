/**
 * Types the showcase's page list for TypeScript importers; only `words` may be absent.
 */
export const pages: { address: string; page: string; title: string; words?: string; elements: string[] }[];
