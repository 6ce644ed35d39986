import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Adapter, type AdapterPayload, interactionPolicy, Provider } from 'oidc-provider';
import { environment } from '../addresses.ts';
import { accountFor, cookie, customerOf } from '../customers/accounts.ts';
import { escape, page } from '../pages/page.ts';
import { claimsOf } from './claims.ts';
import { signingKey, spoil } from './tokens.ts';

/** Path of the identity provider, from the URL of its issuer. */
export const MOUNT = new URL(environment.kyrelIssuer).pathname;

const SCOPES = {
  openid: ['sub'],
  profile: ['given_name', 'family_name'],
  email: ['email'],
  login: ['login'],
  idRCE: ['idRCE'],
  passwordExpirationTime: ['passwordExpirationTime'],
};

// Every login starts anew: the form or the gateway's cookie identifies the customer. The customer is not asked for consent.
const policy = interactionPolicy.base();
policy.remove('consent');
policy.get('login')!.checks.add(new interactionPolicy.Check('new_login', '', 'login_required', ({ oidc }) => !oidc.result?.login));

/** The provider's storage for logins and sessions. */
const remembered = new Map<string, AdapterPayload>();

const memory = (kind: string): Adapter => ({
  upsert: async (id, payload) => void remembered.set(`${kind} ${id}`, payload),
  find: async (id) => remembered.get(`${kind} ${id}`),
  findByUid: async (uid) => [...remembered.values()].find((payload) => payload.kind === kind && payload.uid === uid),
  destroy: async (id) => void remembered.delete(`${kind} ${id}`),
  findByUserCode: async () => undefined,
  consume: async () => undefined,
  revokeByGrantId: async () => undefined,
});

export const provider = new Provider(environment.kyrelIssuer, {
  adapter: memory,
  jwks: { keys: [signingKey] },
  scopes: Object.keys(SCOPES),
  claims: SCOPES,
  conformIdTokenClaims: false,
  responseTypes: ['id_token token', 'id_token'],
  // A native client may return to any port of this machine: `localhost` is the web site, `127.0.0.1` the simulated phone app.
  clients: [
    {
      client_id: environment.kyrelClientId,
      application_type: 'native',
      token_endpoint_auth_method: 'none',
      grant_types: ['implicit'],
      response_types: ['id_token token', 'id_token'],
      redirect_uris: ['http://localhost/connexion', 'http://127.0.0.1/connexion'],
      post_logout_redirect_uris: ['http://localhost/connexion'],
    },
  ],
  cookies: { keys: ['simulator'] },
  ttl: { AccessToken: 3600, IdToken: 3600, Interaction: 3600, Session: 3600, Grant: 3600 },
  interactions: { policy, url: (_, { uid }) => `${MOUNT}/auth/dologin/${uid}` },
  features: {
    devInteractions: { enabled: false },
    rpInitiatedLogout: {
      logoutSource(ctx, form) {
        ctx.body = page(
          '<p>Déconnexion…</p>' +
            form.replace('</form>', '<input type="hidden" name="logout" value="yes"></form><script>document.forms[0].submit()</script>'),
        );
      },
    },
  },
  findAccount(_, account) {
    const claims = claimsOf(account);
    return claims && { accountId: account, claims: () => claims };
  },
  async loadExistingGrant({ oidc }) {
    const grant = new oidc.provider.Grant({ clientId: oidc.client!.clientId, accountId: oidc.session!.accountId! });
    grant.addOIDCScope(Object.keys(SCOPES).join(' '));
    await grant.save();
    return grant;
  },
  renderError(ctx, { error_description, error }) {
    ctx.type = 'html';
    ctx.body = page(`<p role="alert">${escape(error_description ?? error)}</p>`);
  },
});

// Ignores the query of the URL to which a login returns, as the site asks for "/connexion?redirection=…".
const { redirectUriAllowed } = provider.Client.prototype;
provider.Client.prototype.redirectUriAllowed = function (address) {
  return redirectUriAllowed.call(this, address.split('?')[0]);
};

// Replaces the token of logins that are meant to get a faulty one.
provider.use(async (ctx, next) => {
  await next();
  const address = ctx.response.get('location');
  const token = /id_token=([^&]+)/.exec(address)?.[1];
  const fault = token && customerOf(ctx.oidc.session!.accountId)?.token;
  if (fault) ctx.set('location', address.replace(token, await spoil(token, fault)));
});

// Writes the keys like some providers: with a zero byte before the number, and with padding.
provider.use(async (ctx, next) => {
  await next();
  if (ctx.oidc?.route !== 'jwks') return;
  const { keys } = ctx.body as { keys: { n: string }[] };
  const padded = (n: string) => `${Buffer.concat([Buffer.alloc(1), Buffer.from(n, 'base64url')]).toString('base64url')}=`;
  ctx.body = { keys: keys.map((key) => ({ ...key, n: padded(key.n) })) };
});

// A logout also ends the login at the gateway.
provider.on('end_session.success', (ctx) => ctx.res.appendHeader('set-cookie', cookie.of(accountFor(ctx.req, ''))));

const callback = provider.callback();

/** Passes a request on to the provider, which expects the URL without `MOUNT`. */
export function identityProvider(request: IncomingMessage & { originalUrl?: string }, response: ServerResponse): void {
  request.originalUrl = request.url;
  request.url = request.url!.slice(MOUNT.length);
  void callback(request, response);
}
