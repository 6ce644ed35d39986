/*
 * Exercises the login client against a simulated identity provider: the tests generate RSA keys,
 * sign ID tokens themselves and answer the HTTP requests for the discovery document and the key
 * set. `leave` starts a login and returns what the client asked for; `claimsFor` and `sign` turn
 * that into a token, and `comeBack` hands it to the client as a URL fragment. `leave` has to run
 * first, as the nonce and the state come from its result. The outcome is then read from
 * `storedSession`, which outlives the services of a test unless the session storage is cleared.
 */
import { CLAIM_KEY } from './storage-keys';
import { HttpTestingController } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular';
import { testApp } from 'app/testing/test-app';
import { IdentityProviderService } from './identity-provider.service';
import { ProviderLoginService } from './provider-login.service';
import { renewPageOfFormerSession } from './renew-page';
import { storedSession } from './stored-session';

const ISSUER = 'https://id.example/issuer';
const DISCOVERY = 'https://id.example/discovery';
const KEYS = 'https://id.example/keys';
const HOUR = 3600;
const ACCESS_TOKEN = 'access';

const environment = {
  kyrelBaseUrl: 'https://id.example',
  kyrelConfigurationPath: '/discovery',
  kyrelIssuer: ISSUER,
  kyrelClientId: 'area',
};

/**
 * Base64url without padding, as tokens need it: the bytes 251 and 255 give "+/8=" in plain base64
 * and "-_8" here.
 */
const encode = (bytes: Uint8Array): string =>
  btoa(String.fromCharCode(...bytes))
    .replace(/\+/g, '-')
    .replace(/\//g, '_')
    .replace(/=/g, '');
/**
 * `JSON.stringify` drops properties that are undefined, so a claim set to undefined is missing
 * from the token.
 */
const json = (value: unknown): string => encode(new TextEncoder().encode(JSON.stringify(value)));

describe("the identity provider's client", () => {
  const newKey = () =>
    crypto.subtle.generateKey(
      { name: 'RSASSA-PKCS1-v1_5', modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1]), hash: 'SHA-256' },
      true,
      ['sign', 'verify'],
    );

  // `kid` is the name by which a token's header refers to its key.
  const keySet = async ({ publicKey }: CryptoKeyPair, kid: string) => ({
    keys: [{ ...(await crypto.subtle.exportKey('jwk', publicKey)), kid, alg: 'RS256', use: 'sig' }],
  });

  let http: HttpTestingController;
  let login: ProviderLoginService;
  let provider: IdentityProviderService;
  let key: CryptoKeyPair;

  /** Starts a login, and returns the query parameters in the URL of the login form. */
  async function leave(): Promise<URLSearchParams> {
    login.configure('contrats/1&2');
    // Not awaited yet: the promise can't settle before the two requests below are answered, so
    // waiting here would hang.
    const discovery = login.loadDiscoveryDocument();
    http = TestBed.inject(HttpTestingController);
    http.expectOne(DISCOVERY).flush({ issuer: ISSUER, authorization_endpoint: 'https://id.example/authorize', jwks_uri: KEYS });
    http.expectOne(KEYS).flush(await keySet(key, '1'));
    await discovery;
    return new URL(await login.getLoginUrl()).searchParams;
  }

  // The header is written as given, but the signature is made with RSA and SHA-256 whatever
  // algorithm the header names.
  async function sign(claims: object, signer = key, header: object = { alg: 'RS256', kid: '1' }): Promise<string> {
    // `at_hash` ties the access token to the ID token: it is the first half of the SHA-256 hash,
    // 16 of 32 bytes.
    const accessTokenHash = new Uint8Array(await crypto.subtle.digest('SHA-256', new TextEncoder().encode(ACCESS_TOKEN)));
    const text = `${json(header)}.${json({ ...claims, at_hash: encode(accessTokenHash.slice(0, 16)) })}`;
    const signature = await crypto.subtle.sign('RSASSA-PKCS1-v1_5', signer.privateKey, new TextEncoder().encode(text));
    return `${text}.${encode(new Uint8Array(signature))}`;
  }

  // Times are in whole seconds, as tokens count them, not in the milliseconds of `Date.now`.
  const claimsFor = (asked: URLSearchParams) => {
    const now = Math.floor(Date.now() / 1000);
    return { iss: ISSUER, aud: 'area', sub: '1', nonce: asked.get('nonce'), iat: now, exp: now + HOUR };
  };

  // A refusal rejects the promise; it becomes false here, so that a test can go on to check the
  // stored session.
  const comeBack = (idToken: string, state: string | null) =>
    login.receiveTokens(`#id_token=${idToken}&access_token=${ACCESS_TOKEN}&state=${encodeURIComponent(state ?? '')}`).catch(() => false);

  beforeAll(async () => {
    key = await newKey();
  });

  beforeEach(() => {
    // Tokens, the typed name or the mark of a foreign session left by one test would change the
    // next login.
    sessionStorage.clear();
    vi.spyOn(console, 'error').mockImplementation(() => undefined);
    vi.spyOn(console, 'warn').mockImplementation(() => undefined);
    testApp({ environment, providers: [provideIonicAngular()] });
    login = TestBed.inject(ProviderLoginService);
    provider = TestBed.inject(IdentityProviderService);
  });

  it('logs in with a token that it has requested, and returns to the wanted page', async () => {
    login.configure();
    login.keepSessionOf('ab12');
    const asked = await leave();
    // The "&" survives because the page is encoded within the redirect address. Unencoded, the
    // parameter would end at "contrats/1".
    expect(new URL(asked.get('redirect_uri')!).searchParams.get('redirection')).toBe('contrats/1&2');
    expect(await comeBack(await sign(claimsFor(asked)), asked.get('state'))).toBe(true);
    expect(storedSession.isValid).toBe(true);
  });

  it('also ends a session in an old copy of the session storage that the browser restores', async () => {
    const asked = await leave();
    await comeBack(await sign(claimsFor(asked)), asked.get('state'));
    // Taken before the logout, as a browser's copy of the tab would be.
    const copy = { ...sessionStorage, [`customer/1/${CLAIM_KEY}`]: '{}' };
    void provider.logOut();
    Object.assign(sessionStorage, copy);
    // Proves that the restored copy counts as a session, so that its end below is due to
    // `renewPageOfFormerSession`.
    expect(storedSession.isValid).toBe(true);
    renewPageOfFormerSession();
    expect([storedSession.isValid, storedSession.token]).toEqual([false, null]);
    // The client may store other entries in a new version.
    expect(Object.keys({ ...sessionStorage })).toEqual(['logout_address']);
  });

  it.each([-300, 0, 300])("a session lasts as long as its token if the device's clock is %i seconds ahead", async (ahead) => {
    const asked = await leave();
    const { iat, exp, ...claims } = claimsFor(asked);
    // With the device 300 seconds ahead, `iat` is now - 300 and `exp` is now + 3300. The
    // difference stays 3600, and the session's end is counted from that.
    await comeBack(await sign({ ...claims, iat: iat - ahead, exp: exp - ahead }), asked.get('state'));
    const login = Date.now();
    const isValidAfter = (seconds: number) => {
      // Replaces a single reading of the clock; a second reading within `isValid` would get the
      // real time.
      vi.spyOn(Date, 'now').mockReturnValueOnce(login + seconds * 1000);
      return storedSession.isValid;
    };
    // The 30 seconds leave room for the time that passes between the login and the reading of the
    // clock above.
    expect([HOUR - 30, HOUR].map(isValidAfter)).toEqual([true, false]);
  });

  it("ends a session even if the browser's storage is full", async () => {
    const asked = await leave();
    await comeBack(await sign(claimsFor(asked)), asked.get('state'));
    const full = vi.spyOn(localStorage, 'setItem').mockImplementation(() => {
      throw new DOMException('', 'QuotaExceededError');
    });
    // Not awaited: the session must be over as soon as the call returns.
    void provider.logOut();
    full.mockRestore();
    expect(storedSession.isValid).toBe(false);
  });

  it.each<[string, (claims: ReturnType<typeof claimsFor>) => object]>([
    ['another issuer', (claims) => ({ ...claims, iss: 'https://id.example' })],
    ['another application', (claims) => ({ ...claims, aud: 'other' })],
    ['another login', (claims) => ({ ...claims, nonce: 'other' })],
    ['the past', (claims) => ({ ...claims, iat: claims.iat - 2 * HOUR, exp: claims.exp - 2 * HOUR })],
    ['unlimited validity', (claims) => ({ ...claims, exp: undefined })],
    ['another customer', (claims) => ({ ...claims, login: 'CD34' })],
  ])('refuses a token of %s', async (what, change) => {
    login.configure();
    login.keepSessionOf('ab12');
    const asked = await leave();
    // `change` comes after the default login, so that a row can replace it. In the other rows the
    // customer matches, and the refusal has another cause.
    await comeBack(await sign({ login: 'AB12', ...change(claimsFor(asked)) }), asked.get('state'));
    expect(storedSession.isValid).toBe(false);
    expect(storedSession.token).toBeNull();
    // The token of the past was issued 7200 seconds ago, beyond the tolerated 600. The others
    // carry the current time, so the clock isn't blamed.
    expect(provider.isClockWrong).toBe(what === 'the past');
  });

  it('makes the provider ask for the password after an answer for another customer', async () => {
    const prompts = [];
    // The answer for CD34 leaves a mark that adds the prompt to the second login; the accepted
    // answer for AB12 removes it before the third.
    for (const customer of ['CD34', 'AB12', 'AB12']) {
      login.configure();
      login.keepSessionOf('ab12');
      const asked = await leave();
      prompts.push(asked.get('prompt'));
      await comeBack(await sign({ ...claimsFor(asked), login: customer }), asked.get('state'));
    }
    expect(prompts).toEqual([null, 'login', null]);
    expect(storedSession.isValid).toBe(true);
  });

  it.each([
    ['ab12', true],
    ['cd34', false],
  ])('keeps the session of AB12 when %s logs in: %s', async (username, isKept) => {
    const asked = await leave();
    await comeBack(await sign({ ...claimsFor(asked), login: 'AB12' }), asked.get('state'));
    // User names are compared in capitals, so "ab12" matches the token's "AB12".
    login.keepSessionOf(username);
    expect(storedSession.isValid).toBe(isKept);
  });

  it.each([
    ['the signature of another key', { alg: 'RS256', kid: '1' }],
    ['no signature', { alg: 'none' }],
    ['another algorithm', { alg: 'HS256', kid: '1' }],
  ])('refuses a token with %s', async (_, header) => {
    const asked = await leave();
    // The header may name key 1, but the signature comes from a fresh pair that the provider
    // hasn't published.
    await comeBack(await sign(claimsFor(asked), await newKey(), header), asked.get('state'));
    expect(storedSession.isValid).toBe(false);
  });

  it('refuses a token that it has not requested', async () => {
    const asked = await leave();
    // The token itself is in order; just the state differs from the one sent with the login.
    await comeBack(await sign(claimsFor(asked)), 'other');
    expect(storedSession.isValid).toBe(false);
  });

  it('loads the keys again after the provider has changed them', async () => {
    const asked = await leave();
    const changed = await newKey();
    // Key 2 isn't in the set loaded by `leave`, so the client asks for the keys again. Awaiting
    // the answer here would block the test before it could serve them.
    const back = comeBack(await sign(claimsFor(asked), changed, { alg: 'RS256', kid: '2' }), asked.get('state'));
    // The request goes out after asynchronous steps; `expectOne` throws until then, and `waitFor`
    // tries again.
    const request = await vi.waitFor(() => http.expectOne(KEYS));
    request.flush(await keySet(changed, '2'));
    expect(await back).toBe(true);
  });
});
