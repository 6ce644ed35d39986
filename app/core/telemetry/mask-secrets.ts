const MASK = '***';
const SECRET_NAME = /password|passe|^mdp$|otp|token|domain_?key/i;
const SECRET_PARAMETERS = /([?&](?:otp-response|access_token)=)[^&#]*/g;

/** A copy for the log, in which no password, one-time code, token or key can be read. */
export function maskSecrets(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(maskSecrets);
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, SECRET_NAME.test(name) && member ? MASK : maskSecrets(member)]),
  );
}

export const maskAddress = (address: string): string => address.replace(SECRET_PARAMETERS, `$1${MASK}`);

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));
