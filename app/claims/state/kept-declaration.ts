import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { usernameOf } from 'app/core/state/session';
import type { ClaimsPathPayload } from '../api/claims-path-records';
import type { ClaimDeclaration } from '../rules/claim-declaration';

const STORAGE_KEY = 'claimDeclaration';

interface KeptDeclaration {
  currentClaimDeclaration?: ClaimDeclaration;
  currentODMResponse?: ClaimsPathPayload;
}

/** Keeps a declaration over a reload of the page, in this tab and for the customer who began it. */
export function keptDeclaration() {
  const storage = inject(SessionStorageService).sessionStorage;
  const store = inject(Store);
  let last: KeptDeclaration = {};
  return {
    read(): KeptDeclaration {
      const { username, ...kept } = JSON.parse(storage.getItem(STORAGE_KEY) ?? '{}') as KeptDeclaration & { username?: string };
      return username && username === usernameOf(store) ? kept : {};
    },

    /** Follows the state, most of whose changes are about something else. */
    write({ currentClaimDeclaration, currentODMResponse }: KeptDeclaration): void {
      if (currentClaimDeclaration === last.currentClaimDeclaration && currentODMResponse === last.currentODMResponse) return;
      last = { currentClaimDeclaration, currentODMResponse };
      if (currentClaimDeclaration) storage.setItem(STORAGE_KEY, JSON.stringify({ username: usernameOf(store), ...last }));
      else storage.removeItem(STORAGE_KEY);
    },
  };
}
