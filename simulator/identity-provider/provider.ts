import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Adapter, type AdapterPayload, interactionPolicy, Provider } from 'oidc-provider';
import { environment } from '../addresses.ts';
import { accountFor, cookie, customerOf } from '../customers/accounts.ts';
import { escape, page } from '../pages/page.ts';
import { claimsOf } from './claims.ts';
import { signingKey, spoil } from './tokens.ts';

/** Where the provider lives: the path of its issuer's address. */
export const MOUNT = new URL(environment.kyrelIssuer).pathname;

const SCOPES = {
  openid: ['sub'],
  profile: ['given_name', 'family_name'],
  email: ['email'],
  login: ['login'],
  idRCE: ['idRCE'],
  passwordExpirationTime: ['passwordExpirationTime'],
};

// Every login is a new one: the form, or in its place the gateway's cookie, tells whose it is. Nobody is asked for consent.
const policy = interactionPolicy.base();
policy.remove('consent');
policy.get('login')!.checks.add(new interactionPolicy.Check('new_login', '', 'login_required', ({ oidc }) => !oidc.result?.login));

/** What the provider has to remember between the steps of a login. */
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
  // Native clients may come back to any port of this machine: the web site's, and as "127.0.0.1" the simulated phone app's.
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

// The site asks to come back to "/connexion?redirection=…".
const { redirectUriAllowed } = provider.Client.prototype;
provider.Client.prototype.redirectUriAllowed = function (address) {
  return redirectUriAllowed.call(this, address.split('?')[0]);
};

// Some logins get a token with something wrong.
provider.use(async (ctx, next) => {
  await next();
  const address = ctx.response.get('location');
  const token = /id_token=([^&]+)/.exec(address)?.[1];
  const fault = token && customerOf(ctx.oidc.session!.accountId)?.token;
  if (fault) ctx.set('location', address.replace(token, await spoil(token, fault)));
});

// A logout ends the gateway's login too.
provider.on('end_session.success', (ctx) => ctx.res.appendHeader('set-cookie', cookie.of(accountFor(ctx.req, ''))));

const callback = provider.callback();

/** Hands a request on as the provider wants it: without its own path. */
export function identityProvider(request: IncomingMessage & { originalUrl?: string }, response: ServerResponse): void {
  request.originalUrl = request.url;
  request.url = request.url!.slice(MOUNT.length);
  void callback(request, response);
}
