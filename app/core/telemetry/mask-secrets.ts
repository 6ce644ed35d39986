const MASK = '***';
const SECRET_NAME = /password|passe|^mdp$|otp|token|domain_?key|securiteSociale|^valeur$/i;
/**
 * Names of private data in actions and requests, such as a customer's health, wealth, public offices and date of birth, and of what customers
 * type: comments, answers to questions, and what they search for.
 */
const PRIVATE_NAME =
  /^(reimbursement|quotation|recipient|orboxPieces|slot|situationProfessionnelle|patrimoine|(proche)?ppe|motif|reponses.*|data|query|search.*)$|naissance|birth|comment|value$/i;
const SECRET_PARAMETERS = /([?&](?:otp-response|access_token|iban|g-recaptcha-response|adresse|valeurDuFiltre)=)[^&#]*/g;
/** Names of personal data in the back ends and in the app, such as a person's name, home, car, bank account and contact details. */
const PERSONAL_NAME =
  /^((pre)?nom(Assure)?|raisonSociale|socialReason|company|nomRue|(ligne|ad)\d)$|complement|add?ress|lieudit|iban|mail|^tel|phone|mobile|landline|(first|last|family|given)_?name|titulaire|^libelle\dContrat$|immatriculation/i;
/** IBANs and e-mail addresses anywhere in a text. A phone number is only masked if it is the whole text, as contract numbers look alike. */
const PERSONAL_TEXT = /\b[A-Z]{2}\d{2}(?:(?: |%20)?[A-Z\d]{4}){3,7}(?:(?: |%20)?[A-Z\d]{1,3})?\b|[\w.+-]{1,64}(?:@|%40)[\w-]+\.[\w.-]+/gi;
const PHONE_NUMBER = /^(?:\+33|0)[1-9](?:[ .-]?\d{2}){4}$/;

/**
 * Returns a copy for the logs, without passwords, one-time codes, tokens and keys, and without names, bank accounts, phone numbers, e-mail
 * addresses and health data.
 */
export const maskSecrets = (value: unknown): unknown => masked(value, []);

/** Leaves out a record that contains itself: masking it would never end, and it can't be logged. */
function masked(value: unknown, holders: unknown[]): unknown {
  if (typeof value === 'string') return PHONE_NUMBER.test(value) ? MASK : maskText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (holders.includes(value)) return undefined;
  const inside = [...holders, value];
  if (Array.isArray(value)) return value.map((member) => masked(member, inside));
  if (!isRecord(value)) return String(value);
  return Object.fromEntries(Object.entries(value).map(([name, member]) => [name, isSecret(name, member) ? MASK : masked(member, inside)]));
}

/** Whether a member is masked as a whole. A record under a personal name isn't: its own members are checked instead. */
const isSecret = (name: string, member: unknown): boolean =>
  !!member &&
  (SECRET_NAME.test(name) ||
    PRIVATE_NAME.test(name) ||
    (PERSONAL_NAME.test(name) && typeof member !== 'object' && typeof member !== 'boolean'));

/** Masks the secrets and personal data in a URL or another text. */
export const maskText = (text: string): string => text.replace(SECRET_PARAMETERS, `$1${MASK}`).replace(PERSONAL_TEXT, MASK);

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && [Object.prototype, null].includes(Object.getPrototypeOf(value));
