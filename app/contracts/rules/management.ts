/**
 * Tells whether a contract's management is delegated; no status means false.
 */
export const isStatutGestionDeleguee = (contract: { statutGestion?: string }): boolean => contract.statutGestion === 'DELEGUEE';
