import { inject } from '@angular/core';
import { IdentityProviderService } from 'app/authentication/state/session/identity-provider.service';
import { SessionStorageService } from 'app/core/storage/session-storage.service';
import type { ExceptionalDepositStateModel } from './deposit.selectors';

const STORAGE_KEY = 'depositOutcome';

type Outcome = Pick<ExceptionalDepositStateModel, 'contractNumber' | 'outcome'>;

/** Keeps what has become of a deposit for a customer whose session has run out meanwhile: they read it after the login. */
export function keptOutcome() {
  const identityProvider = inject(IdentityProviderService);
  const storage = inject(SessionStorageService).sessionStorage;
  /** As the session began: one that runs out takes its customer's name with it. The demo has none. */
  let customer: unknown;
  return {
    write(outcome: Outcome): void {
      if (customer && !identityProvider.hasValidSession) storage.setItem(STORAGE_KEY, JSON.stringify({ customer, ...outcome }));
    },

    /** At the beginning of a session, and once. */
    take(): Partial<Outcome> {
      const { customer: writer, ...outcome } = JSON.parse(storage.getItem(STORAGE_KEY) ?? '{}') as Partial<Outcome> & {
        customer?: unknown;
      };
      storage.removeItem(STORAGE_KEY);
      customer = identityProvider.claims?.['sub'];
      return writer === customer ? outcome : {};
    },
  };
}
