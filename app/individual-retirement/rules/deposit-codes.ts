import type { TrackRouteDefinition } from 'app/core/tracking/track-records';

/** Code of the product for which the form only asks whether to deduct the deposit from the taxable income. */
export const YES_NO_DEDUCTION_PRODUCT_CODE = '467';
/** Codes of the products for which the form asks how to deduct the deposit. */
export const DEDUCTION_METHOD_PRODUCT_CODES: readonly string[] = ['428', '448'];

/** Ways to deduct a deposit from the taxable income: under article 163 quatervicies or 154 bis of the tax code, or not at all. */
export const DeductionMethod = { ART_163: '1', ART_154: '2', NO: '3' } as const;
export type DeductionMethod = (typeof DeductionMethod)[keyof typeof DeductionMethod];

/** Gross amounts in euros. The error messages `individual.retirement.step1.amount.error.min` and `.max` contain the same amounts. */
export const DEPOSIT_MIN_AMOUNT = 100;
export const DEPOSIT_MAX_AMOUNT = 99999;

export const PERCENTAGE_MIN = 0;
export const PERCENTAGE_MAX = 100;

export const EURO_FUND_FAMILY_CODE = '01';
/** Real-estate funds, which don't receive online deposits. */
export const EXCLUDED_REAL_ESTATE_ISINS: readonly string[] = ['QZ0000000534', 'FR0013473667', 'FR0013528932'];

/** Whether the deposit is split like the periodic contribution, or in a new way. */
export const RepartitionMethod = { SAME: 'SAME', NEW: 'NEW' } as const;
export type RepartitionMethod = (typeof RepartitionMethod)[keyof typeof RepartitionMethod];

/** Ways to manage the funds of a contract, as the back end names them. */
export const ManagementMode = {
  LIBRE: "Programme d'investissement libre",
  SECURE: "Programme d'investissement sécurisé",
  MANAGED_CAUTIOUS: 'Gestion pilotée : Prudent Vestalio',
  MANAGED_DYNAMIC: 'Gestion pilotée : Dynamique Vestalio',
  MANAGED_BALANCE: 'Gestion pilotée : Equilibre Vestalio',
} as const;

/** Whether the funds are managed for the customer, who can't choose them. */
export const isManagedProfile = (mode: string | undefined): boolean =>
  [ManagementMode.MANAGED_CAUTIOUS, ManagementMode.MANAGED_DYNAMIC, ManagementMode.MANAGED_BALANCE].some((managed) => managed === mode);

/** Whether the contract only invests in the euro fund, or in other funds, too. */
export const RepartitionUcEuro = { EURO: 'EURO', EURO_UC: 'EURO_UC' } as const;

/** Reasons why a contract can't receive a deposit. */
export const IneligibilityReason = {
  IBAN_ABSENT: 'IBAN_ABSENT',
  MOBILE_ABSENT: 'MOBILE_ABSENT',
  VERSEMENT_EN_COURS: 'VERSEMENT_EN_COURS',
  PLAFOND_ATTEINT: 'PLAFOND_ATTEINT',
  CONTRAT_INACTIF: 'CONTRAT_INACTIF',
  ERREUR_INCONNUE: 'ERREUR_INCONNUE',
} as const;

/** Used in the translation keys if it's unknown why no deposit is possible. */
export const DEFAULT_ELIGIBILITY_ERROR_KEY = 'default';

/** Returns the page view of a step or modal: `depositPageView('etape_1_montant_versement')`. */
export const depositPageView = (name: string): TrackRouteDefinition => ({
  page_name: `versement_exceptionnel_${name}`,
  page_cat1: 'contrats',
  page_cat2: 'versement_exceptionnel',
});
