const MASK = '***';
const SECRET_NAME = /password|passe|^mdp$|otp|token|domain_?key/i;
const SECRET_PARAMETERS = /([?&](?:otp-response|access_token)=)[^&#]*/g;

/** A copy for the log, in which no password, one-time code, token or key can be read. */
export const maskSecrets = (value: unknown): unknown => masked(value, []);

/** A record within itself would never end, and can't be written down. */
function masked(value: unknown, holders: unknown[]): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (holders.includes(value)) return undefined;
  const inside = [...holders, value];
  if (Array.isArray(value)) return value.map((member) => masked(member, inside));
  if (!isRecord(value)) return String(value);
  return Object.fromEntries(
    Object.entries(value).map(([name, member]) => [name, SECRET_NAME.test(name) && member ? MASK : masked(member, inside)]),
  );
}

export const maskAddress = (address: string): string => address.replace(SECRET_PARAMETERS, `$1${MASK}`);

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));
