export const AnnuityStatusCode = {
  ACTIF_DIFFEREE: '02',
  ACTIF_VIGUEUR: '03',
  INACTIF_TERMINEE: '05',
  ACTIF_EN_COURS: '07',
} as const;
export type AnnuityStatusCode = (typeof AnnuityStatusCode)[keyof typeof AnnuityStatusCode];

/** The line of business that pays an annuity. */
export const AnnuityDematChannel = { IARD_DEMAT_ANNUITY: 'IARD', RETIREMENT_DEMAT_ANNUITY: 'RETRAITE' } as const;
export type AnnuityDematChannel = (typeof AnnuityDematChannel)[keyof typeof AnnuityDematChannel];

/** Labels of an annuity's periodicity. */
export const AnnuityPeriodicity = {
  ANNUAL: 'Annuel',
  BIANNUAL: 'Semestriel',
  QUARTERLY: 'Trimestriel',
  MONTHLY: 'Mensuel',
  SINGLE_TERM: 'Terme unique',
} as const;
export type AnnuityPeriodicity = (typeof AnnuityPeriodicity)[keyof typeof AnnuityPeriodicity];

/** Codes of the periodicity. The back end sends them in place of the labels if it can only provide a part of the annuity's data. */
export const AnnuityPeriodicityCode = { ANNUAL: '12', BIANNUAL: '06', QUARTERLY: '03', MONTHLY: '01', SINGLE_TERM: '00' } as const;

/** Labels of the payment methods, by code. */
export const AnnuityPaymentMethod: Partial<Record<string, string>> = {
  C: 'Chèque',
  E: "À l'étranger",
  P: 'Franc pacifique',
  V: 'Virement',
  W: 'Virement international',
};
