const MASK = '***';
const SECRET_NAME = /password|passe|^mdp$|otp|token|domain_?key|securiteSociale|^valeur$/i;
/** What customers tell of their health, their means and their offices, by the names that it has in actions and calls. */
const PRIVATE_NAME =
  /^(reimbursement|quotation|recipient|comment|orboxPieces|slot|situationProfessionnelle|patrimoine|(proche)?ppe)$|naissance|birth/i;
const SECRET_PARAMETERS = /([?&](?:otp-response|access_token|iban|g-recaptcha-response)=)[^&#]*/g;
/** Members that name a person, their home or car, or tell how to reach them, in the words of the back ends and of the app. */
const PERSONAL_NAME =
  /^(nom|prenom|raisonSociale|socialReason|company)$|iban|mail|telephone|^tel|phone|mobile|landline|(first|last|family|given)_?name|titulaire|^libelle\dContrat$|immatriculation/i;
/** The same wherever they stand in a text; a phone number only where it is all of it, since contract numbers look alike. */
const PERSONAL_TEXT = /\b[A-Z]{2}\d{2}(?:(?: |%20)?[A-Z\d]{4}){3,7}(?:(?: |%20)?[A-Z\d]{1,3})?\b|[\w.+-]+(?:@|%40)[\w-]+\.[\w.-]+/gi;
const PHONE_NUMBER = /^(?:\+33|0)[1-9](?:[ .-]?\d{2}){4}$/;

/** A copy for the log, in which no password, one-time code, token or key can be read, and nobody's name, account, address or health. */
export const maskSecrets = (value: unknown): unknown => masked(value, []);

/** A record within itself would never end, and can't be written down. */
function masked(value: unknown, holders: unknown[]): unknown {
  if (typeof value === 'string') return PHONE_NUMBER.test(value) ? MASK : maskText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (holders.includes(value)) return undefined;
  const inside = [...holders, value];
  if (Array.isArray(value)) return value.map((member) => masked(member, inside));
  if (!isRecord(value)) return String(value);
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, isSecret(name, member) ? MASK : masked(member, inside)]));
}

/** Records are masked by their members. */
const isSecret = (name: string, member: unknown): boolean =>
  !!member &&
  (SECRET_NAME.test(name) ||
    PRIVATE_NAME.test(name) ||
    (PERSONAL_NAME.test(name) && typeof member !== 'object' && typeof member !== 'boolean'));

/** Of an address, or a text in which one may stand. */
export const maskText = (text: string): string => text.replace(SECRET_PARAMETERS, `$1${MASK}`).replace(PERSONAL_TEXT, MASK);

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));
