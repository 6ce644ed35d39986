import { randomUUID } from 'node:crypto';
import { environment } from '../addresses.ts';
import { claimsOf } from './claims.ts';
import { sign } from './tokens.ts';

const SECONDS = 3600;

/** What the app keeps in its session storage after a login: a journey begins with it in place of the login's forms. */
export async function session(login: string): Promise<Record<string, string>> {
  const now = Math.floor(Date.now() / 1000);
  // An account of its own, so that nothing that a journey changes is met by another.
  const account = `${randomUUID()}.${login}`;
  const { kyrelIssuer, kyrelClientId } = environment;
  const claims = { ...claimsOf(account)!, iss: kyrelIssuer, aud: kyrelClientId, iat: now, exp: now + SECONDS, nonce: 'journey' };
  const [storedAt, expiresAt] = [String(now * 1000), String((now + SECONDS) * 1000)];
  return {
    id_token: await sign(claims),
    id_token_claims_obj: JSON.stringify(claims),
    id_token_stored_at: storedAt,
    id_token_expires_at: expiresAt,
    access_token: 'journey',
    access_token_stored_at: storedAt,
    expires_at: expiresAt,
  };
}
