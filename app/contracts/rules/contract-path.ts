import { CONTRACTS_ROUTE } from 'app/core/app-constants';

/**
 * Returns the unencoded segments of a contract page's URL, from the root on. The router encodes them, including spaces and slashes in a
 * number.
 */
export const contractPath = (...segments: string[]): string[] => [CONTRACTS_ROUTE, ...segments];
