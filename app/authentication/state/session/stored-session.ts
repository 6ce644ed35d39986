/** What the identity token says. Some tokens leave out the optional fields. */
interface Claims {
  /** Identifier of the customer. */
  sub: string;
  /** The user name. */
  login?: string;
  email?: string;
  given_name?: string;
  family_name?: string;
  /** When the token was issued and when it expires, in seconds since 1970. */
  iat: number;
  exp: number;
}

/** Keys of all entries that the OpenID Connect client stores. */
const KEYS = /^((id|access)_token|expires_at|granted_scopes|nonce|session_state)/;

/**
 * The session of this tab. The OpenID Connect client writes it into the session storage at the login. Everything else reads it here, and so
 * doesn't need the client, which is lazy-loaded.
 */
export const storedSession = {
  /** The raw identity token, or null without a session. */
  get token(): string | null {
    return sessionStorage.getItem('id_token');
  },

  /** Null without a session, or if the entry is damaged. */
  get claims(): Claims | null {
    try {
      return JSON.parse(sessionStorage.getItem('id_token_claims_obj')!) as Claims | null;
    } catch {
      return null;
    }
  },

  /** The user name in capitals, if the token contains it. */
  get login(): string | undefined {
    return this.claims?.login?.toUpperCase();
  },

  /** Time of the login, or 0 without a session. */
  get began(): number {
    return Number(sessionStorage.getItem('id_token_stored_at'));
  },

  get end(): number {
    return Number(sessionStorage.getItem('id_token_expires_at'));
  },

  set end(time: number) {
    sessionStorage.setItem('id_token_expires_at', String(time));
  },

  get isValid(): boolean {
    return !!this.token && Date.now() < this.end;
  },

  /** The `state` of the last login request, which the answer must repeat. */
  get requestedState(): string | null {
    return sessionStorage.getItem('nonce');
  },

  remove(): void {
    for (const key of Object.keys(sessionStorage)) if (KEYS.test(key)) sessionStorage.removeItem(key);
  },
};
