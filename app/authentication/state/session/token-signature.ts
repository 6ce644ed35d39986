import { AbstractValidationHandler, DefaultHashHandler, type ValidationParams } from 'angular-oauth2-oidc';
import { base64url, compactVerify } from 'jose';

interface Key {
  kty?: string;
  kid?: string;
  use?: string;
  n?: string;
  e?: string;
}

/** Checks the signature of an identity token. The provider's client checks the content itself. */
export class TokenSignature extends AbstractValidationHandler {
  async validateSignature({ idToken, idTokenHeader, jwks, loadKeys }: ValidationParams): Promise<void> {
    const { kid } = idTokenHeader as Key;
    const find = (set: object) =>
      (set as { keys: Key[] }).keys.find((key) => key.kty === 'RSA' && key.use !== 'enc' && (!kid || key.kid === kid));
    // The provider may have changed its keys since they were loaded.
    const key = find(jwks) ?? find(await loadKeys());
    if (!key) throw new Error('The provider has no key for this token');
    await compactVerify(idToken, { kty: 'RSA', n: withoutZeros(key.n), e: withoutZeros(key.e) }, { algorithms: ['RS256'] });
  }

  protected calcHash(text: string, algorithm: string): Promise<string> {
    return new DefaultHashHandler().calcHash(text, algorithm);
  }
}

/** Removes zero bytes before a number, and the padding behind its text: some providers write them, but Chrome can't read such a key. */
function withoutZeros(number = ''): string {
  const bytes = base64url.decode(number.replace(/=+$/, ''));
  return base64url.encode(bytes.subarray(bytes.findIndex(Boolean)));
}
