import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { IdentityProviderService } from 'app/authentication/state/session/identity-provider.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import { isDemo } from 'app/core/state/session';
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
  const identityProvider = inject(IdentityProviderService);
  const store = inject(Store);
  /** The demo has no session. A typed name is none of the customer's whose session has run out. */
  const customer = () => identityProvider.claims?.['sub'] ?? (isDemo(store) ? 'demo' : undefined);
  let last: KeptDeclaration = {};
  /** A session that runs out takes its customer's name with it, but not what they were declaring. */
  let owner: string | undefined;
  return {
    read(): KeptDeclaration {
      const { owner: writer, ...kept } = JSON.parse(storage.getItem(STORAGE_KEY) ?? '{}') as KeptDeclaration & { owner?: string };
      owner = customer();
      if (writer && writer === owner) return kept;
      storage.removeItem(STORAGE_KEY);
      return {};
    },

    /** Follows the state, most of whose changes are about something else. */
    write({ currentClaimDeclaration, currentODMResponse }: KeptDeclaration): void {
      if (currentClaimDeclaration === last.currentClaimDeclaration && currentODMResponse === last.currentODMResponse) return;
      last = { currentClaimDeclaration, currentODMResponse };
      owner = customer() ?? owner;
      if (currentClaimDeclaration) storage.setItem(STORAGE_KEY, JSON.stringify({ owner, ...last }));
      else storage.removeItem(STORAGE_KEY);
    },
  };
}
