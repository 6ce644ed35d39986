import type { TrackRouteDefinition } from 'app/core/tracking/track-records';

/** Product that asks whether the deposit is to be deducted from taxes. */
export const YES_NO_DEDUCTION_PRODUCT_CODE = '467';
/** Products that ask how. */
export const DEDUCTION_METHOD_PRODUCT_CODES: readonly string[] = ['428', '448'];

/** Articles 163 quatervicies and 154 bis of the tax code, or no deduction. */
export const DeductionMethod = { ART_163: '1', ART_154: '2', NO: '3' } as const;
export type DeductionMethod = (typeof DeductionMethod)[keyof typeof DeductionMethod];

/** Gross, in euros. Two messages name them: `individual.retirement.step1.amount.error`. */
export const DEPOSIT_MIN_AMOUNT = 100;
export const DEPOSIT_MAX_AMOUNT = 99999;

export const PERCENTAGE_MIN = 0;
export const PERCENTAGE_MAX = 100;

export const EURO_FUND_FAMILY_CODE = '01';
/** Real-estate funds, which an online deposit never goes to. */
export const EXCLUDED_REAL_ESTATE_ISINS: readonly string[] = ['QZ0000000534', 'FR0013473667', 'FR0013528932'];

/** The deposit is split like the periodic contribution, or anew. */
export const RepartitionMethod = { SAME: 'SAME', NEW: 'NEW' } as const;
export type RepartitionMethod = (typeof RepartitionMethod)[keyof typeof RepartitionMethod];

/** Who decides on the funds of a contract. */
export const ManagementMode = {
  LIBRE: "Programme d'investissement libre",
  SECURE: "Programme d'investissement sécurisé",
  MANAGED_CAUTIOUS: 'Gestion pilotée : Prudent Vestalio',
  MANAGED_DYNAMIC: 'Gestion pilotée : Dynamique Vestalio',
  MANAGED_BALANCE: 'Gestion pilotée : Equilibre Vestalio',
} as const;

/** In these modes the customer has no choice of funds. */
export const isManagedProfile = (mode: string | undefined): boolean =>
  [ManagementMode.MANAGED_CAUTIOUS, ManagementMode.MANAGED_DYNAMIC, ManagementMode.MANAGED_BALANCE].some((managed) => managed === mode);

/** The contract invests in the euro fund only, or in others too. */
export const RepartitionUcEuro = { EURO: 'EURO', EURO_UC: 'EURO_UC' } as const;

/** Why a contract can't receive a deposit. */
export const IneligibilityReason = {
  IBAN_ABSENT: 'IBAN_ABSENT',
  MOBILE_ABSENT: 'MOBILE_ABSENT',
  VERSEMENT_EN_COURS: 'VERSEMENT_EN_COURS',
  PLAFOND_ATTEINT: 'PLAFOND_ATTEINT',
  CONTRAT_INACTIF: 'CONTRAT_INACTIF',
  ERREUR_INCONNUE: 'ERREUR_INCONNUE',
} as const;

/** Where the modal about it starts, before it knows the reason. */
export const DEFAULT_ELIGIBILITY_ERROR_KEY = 'default';

/** The page view of a step or modal: `depositPageView('etape_1_montant_versement')`. */
export const depositPageView = (name: string): TrackRouteDefinition => ({
  page_name: `versement_exceptionnel_${name}`,
  page_cat1: 'contrats',
  page_cat2: 'versement_exceptionnel',
});
