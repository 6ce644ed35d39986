/*
 * Signs and verifies the identity tokens with one RSA key pair. The key is loaded or created while
 * the module loads, so importing modules wait until it is ready. The provider and `session` sign
 * with it, `customerIn` checks the tokens of incoming requests against its public half, and
 * `spoil` turns a good token into a faulty one for customers who are meant to get that.
 */
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { exportJWK, generateKeyPair, importJWK, type JWK, type JWTPayload, jwtVerify, SignJWT } from 'jose';
import { environment } from '../addresses.ts';
import { customerOf } from '../customers/accounts.ts';
import type { Customer } from '../customers/customers.ts';
import { Refusal } from '../http/answer.ts';

const KEY_FOLDER = new URL('../../node_modules/.cache/simulator/', import.meta.url);
const KEY_FILE = new URL('signing-key.json', KEY_FOLDER);

/** Key that signs the tokens. Created at the first start and kept in a file, so that logins stay valid when the simulator restarts. */
export const signingKey = existsSync(KEY_FILE) ? (JSON.parse(readFileSync(KEY_FILE, 'utf8')) as JWK) : await makeKey();

/**
 * Runs during the initialisation of `signingKey`, so the constants for folder and file must stay
 * declared above that.
 */
async function makeKey(): Promise<JWK> {
  // Without `extractable`, `exportJWK` would fail and the key couldn't be written to the file.
  const { privateKey } = await generateKeyPair('RS256', { extractable: true });
  const key = { ...(await exportJWK(privateKey)), kid: 'simulator', alg: 'RS256', use: 'sig' };
  mkdirSync(KEY_FOLDER, { recursive: true });
  writeFileSync(KEY_FILE, JSON.stringify(key));
  return key;
}

const key = await importJWK(signingKey);
/**
 * Takes over only the public members; with the private ones, `importJWK` would return a private
 * key, which can't verify signatures.
 */
const publicKey = await importJWK({ kty: signingKey.kty, n: signingKey.n, e: signingKey.e, alg: 'RS256' });

async function verify(token: string): Promise<JWTPayload> {
  // `jwtVerify` also rejects expired tokens, but the nonce isn't compared here.
  const { payload } = await jwtVerify(token, publicKey, { issuer: environment.kyrelIssuer, audience: environment.kyrelClientId });
  return payload;
}

/** Returns the customer to whom the request's identity token belongs. Refuses a request without a valid token. */
export async function customerIn({ headers }: IncomingMessage): Promise<Customer> {
  // A missing header or another scheme gives an empty token, which fails the verification and so
  // ends in the same 401 as an expired token or an unknown account.
  const token = /^Bearer (.+)/.exec(headers.authorization ?? '')?.[1] ?? '';
  const payload = await verify(token).catch(() => undefined);
  const customer = payload?.sub && customerOf(payload.sub);
  if (!customer) throw new Refusal(401, { message: 'A valid identity token is missing' });
  return customer;
}

const FAULTS: Record<NonNullable<Customer['token']>, (claims: JWTPayload) => JWTPayload> = {
  signature: (claims) => claims,
  audience: (claims) => ({ ...claims, aud: 'another-client' }),
  nonce: (claims) => ({ ...claims, nonce: 'of-another-login' }),
  // With `iat` 10000, the new token runs from 6400 to 8200, so it had ended 1800 seconds before
  // the original was issued.
  expired: (claims) => ({ ...claims, iat: claims.iat! - 3600, exp: claims.iat! - 1800 }),
};

export const sign = (claims: JWTPayload): Promise<string> =>
  new SignJWT(claims).setProtectedHeader({ alg: 'RS256', kid: signingKey.kid }).sign(key);

/** Returns the token with one fault. */
export async function spoil(token: string, fault: NonNullable<Customer['token']>): Promise<string> {
  // Verifies first, so only a valid token can be spoilt, then signs the changed claims anew. All
  // faults but `signature` therefore carry a correct signature.
  const signed = await sign(FAULTS[fault](await verify(token)));
  // The last 20 characters belong to the signature, so header and claims can still be decoded.
  return fault === 'signature' ? signed.replace(/.{20}$/, 'A'.repeat(20)) : signed;
}
