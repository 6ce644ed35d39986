export const RecipientStatus = { ACTIVE: 'DROITS_EN_COURS', INACTIVE: 'RESILIE_MOINS_DE_DEUX_ANS' } as const;
export const FamilyLink = { ADHERENT: 'ADHERENT', CHILD: 'ENFANT', SPOUSE: 'CONJOINT', ANCESTOR: 'ASCENDANT' } as const;

/** Whom a payment went to: a health professional, or the insured. */
export const ReimbursementRecipientType = { TIERS: 'Tiers', ASSURE: 'Assuré' } as const;
