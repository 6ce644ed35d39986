import { CONTRACTS_ROUTE } from 'app/core/app-constants';

/** The raw segments of a contract page, from the root on: the router encodes them, blanks and slashes of a number included. */
export const contractPath = (...segments: string[]): string[] => [CONTRACTS_ROUTE, ...segments];
