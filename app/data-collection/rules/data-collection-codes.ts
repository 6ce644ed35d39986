/** Names of the back end's code lists. */
export const LcbftNomenclatureName = {
  CIVILITY: 'civilite',
  CSP: 'professionEtCategorieSocioProfessionnelle',
  CODE_NAF: 'codeNaf',
  BRACKET_INCOME: 'trancheRevenusFoyer',
  BRACKET_PATRIMONY: 'tranchePatrimoineFoyer',
  PATRIMONY_ORIGIN: 'originePatrimoine',
  PATRIMONY_TYPE: 'naturePatrimoine',
  PPE_FUNCTION: 'fonctionPPE',
  CLOSE_RELATION: 'relationProche',
  COUNTRY: 'pays',
  PCS_NIV_2: 'pcsNiv2',
  PROFESSIONAL_SITUATION: 'situationProfessionnelle',
} as const;
export type LcbftNomenclatureName = (typeof LcbftNomenclatureName)[keyof typeof LcbftNomenclatureName];

export const ProfessionalSituation = { IN_ACTIVITY: 'EN_ACTIVITE', NO_ACTIVITY: 'SANS_ACTIVITE', RETIRED: 'RETRAITE' } as const;

export const YesNoAnswer = { YES: 'yes', NO: 'no' } as const;

/** Prefixes of the occupational categories for retired customers and for those without activity. */
export const RETIRED_CSP_PREFIX = '7';
export const NO_ACTIVITY_CSP_PREFIX = '8';
/** Codes of the occupational categories that are never offered. */
export const EXCLUDED_CSP_LEVEL2_CODES: readonly string[] = ['70', '52', '65'];

/** In the highest bracket of income or wealth, the customer also enters the amount, which must exceed the threshold. */
export const INCOME_BRACKET_WITH_COMPLEMENT = '07';
export const INCOME_COMPLEMENT_THRESHOLD = 300000;
export const WEALTH_BRACKET_WITH_COMPLEMENT = '08';
export const WEALTH_COMPLEMENT_THRESHOLD = 10000000;

/** Code of the choice "other", which the customer has to explain. */
export const OTHER_ORIGIN_CODE = '99';
export const OTHER_NATURE_CODE = '99';
