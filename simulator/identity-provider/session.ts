import { randomUUID } from 'node:crypto';
import { environment } from '../addresses.ts';
import { claimsOf } from './claims.ts';
import { sign } from './tokens.ts';

const SECONDS = 3600;

/**
 * Returns what the app stores in the session storage after a login. End-to-end tests start with this instead of filling in the login form.
 */
export async function session(login: string): Promise<Record<string, string>> {
  const now = Math.floor(Date.now() / 1000);
  // A separate account, so that the tests don't see each other's changes.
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
