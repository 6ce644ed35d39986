import { inject } from '@angular/core';
import { CLAIM_KEY } from 'app/authentication/state/session/storage-keys';
import { asItCame } from 'app/core/http/in-form';
import { withoutNulls } from 'app/core/http/without-nulls';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import type { ClaimsPathPayload } from '../api/claims-path-records';
import type { ClaimDeclaration } from '../rules/claim-declaration';

interface KeptDeclaration {
  currentClaimDeclaration?: ClaimDeclaration;
  currentODMResponse?: ClaimsPathPayload;
  isDeclared?: boolean;
}

/** Stores the declaration so that it survives a reload or an expired session, including what its last page shows. */
export function keptDeclaration() {
  const storage = inject(CustomerStorageService);
  let last: KeptDeclaration = {};
  return {
    read(): KeptDeclaration {
      const kept = JSON.parse(storage.getItem(CLAIM_KEY) ?? '{}') as KeptDeclaration;
      return { ...kept, currentClaimDeclaration: withoutNulls(kept.currentClaimDeclaration) };
    },

    /** Called on every change of the claims state, so it writes only if the declaration has changed. */
    write({ currentClaimDeclaration, currentODMResponse, isDeclared }: KeptDeclaration): void {
      const now: KeptDeclaration = { currentClaimDeclaration, currentODMResponse, isDeclared };
      if (Object.entries(now).every(([name, value]) => value === last[name as keyof KeptDeclaration])) return;
      last = now;
      const kept = { ...now, currentClaimDeclaration: asItCame(currentClaimDeclaration) };
      if (currentClaimDeclaration) storage.setItem(CLAIM_KEY, JSON.stringify(kept));
      else storage.removeItem(CLAIM_KEY);
    },
  };
}
