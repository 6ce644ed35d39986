/** Answers to the yes/no questions about the home. The claims engine receives them in capitals. */
export const YES = 'Oui';
export const NO = 'Non';

/** The ways to occupy a home, with their codes in the contract's details. */
export const OCCUPANT_QUALITIES = [
  { value: 'COLOCATAIRE', text: 'claims.infos.quality.coloc', codes: ['mrh.pavra.maresidence.occupant.coloc'] },
  {
    value: 'COPROPRIETAIRE_NON_OCCUPANT',
    text: 'claims.infos.quality.cop.nonocc',
    codes: ['mrh.pavra.maresidence.occupant.cop.nonocc'],
  },
  {
    value: 'COPROPRIETAIRE_OCCUPANT',
    text: 'claims.infos.quality.cop.occ',
    codes: ['mrh.pavra.maresidence.occupant.cop.occ', 'mrh.maresidence.qualiteCoProprietaire'],
  },
  {
    value: 'LOCATAIRE',
    text: 'claims.infos.quality.loc',
    codes: ['mrh.pavra.maresidence.occupant.loc', 'mrh.maresidence.qualiteLocataire'],
  },
  {
    value: 'NU_PROPRIETAIRE',
    text: 'claims.infos.quality.nopro',
    codes: ['mrh.pavra.maresidence.occupant.nopro', 'mrh.maresidence.qualiteNuProprietaire'],
  },
  {
    value: 'OCCUPANT_GRATUIT',
    text: 'claims.infos.quality.occ.grat',
    codes: ['mrh.pavra.maresidence.occupant.occ.grat', 'mrh.pavra.maresidence.occupant.occ.part', 'mrh.maresidence.qualiteOccupant'],
  },
  {
    value: 'PROPRIETAIRE_NON_OCCUPANT',
    text: 'claims.infos.quality.pro.nonocc',
    codes: ['mrh.pavra.maresidence.occupant.pro.nonocc', 'mrh.maresidence.typeResidentNonOccupant'],
  },
  {
    value: 'PROPRIETAIRE_OCCUPANT',
    text: 'claims.infos.quality.pro.occ',
    codes: ['mrh.pavra.maresidence.occupant.pro.occ', 'mrh.maresidence.qualiteProprietaire'],
  },
  {
    value: 'USUFRUITIER',
    text: 'claims.infos.quality.usuf',
    codes: ['mrh.pavra.maresidence.occupant.usuf', 'mrh.maresidence.qualiteUsufruitier'],
  },
];

/**
 * These texts must equal the `value` entries of OCCUPANT_QUALITIES letter for letter. Both are
 * plain strings, so the compiler does not notice if one side is renamed, and the questions would
 * just stop appearing.
 */
const TENANTS = ['LOCATAIRE', 'COLOCATAIRE'];
const LANDLORDS = ['PROPRIETAIRE_NON_OCCUPANT', 'COPROPRIETAIRE_NON_OCCUPANT'];

/** Further questions in the order in which they are asked. Each one depends on the answers before it. */
export const OCCUPANCY_QUESTIONS = ['rentFurnished', 'occupantInPlace', 'holiday', 'holidayDate'] as const;
/**
 * Derived from the list above, so a question added there also becomes a required key of the
 * answers below, and needs its own case in isAsked.
 */
export type OccupancyQuestion = (typeof OCCUPANCY_QUESTIONS)[number];

/**
 * Decides from the current answers alone. A quality in neither group, such as
 * PROPRIETAIRE_OCCUPANT or an empty text, leads to no further question. For
 * PROPRIETAIRE_NON_OCCUPANT with occupantInPlace 'Non', the first two questions are asked and the
 * holiday ones are not.
 */
export function isAsked(question: OccupancyQuestion, answers: Record<'quality' | OccupancyQuestion, string>): boolean {
  const { quality, occupantInPlace, holiday } = answers;
  switch (question) {
    case 'rentFurnished':
      return [...TENANTS, ...LANDLORDS].includes(quality);
    case 'occupantInPlace':
      return LANDLORDS.includes(quality);
    case 'holiday':
      // Tenants are not asked about an occupant in place, so that answer must not count for them.
      // For a landlord, an unanswered question has the same effect as 'Non'.
      return TENANTS.includes(quality) || (LANDLORDS.includes(quality) && occupantInPlace === YES);
    case 'holidayDate':
      // Asks again whether the holiday question applies, because an old answer to it may remain.
      // If a landlord changes occupantInPlace from 'Oui' to 'Non' while holiday is still 'Oui',
      // the date is no longer asked.
      return isAsked('holiday', answers) && holiday === YES;
  }
}
