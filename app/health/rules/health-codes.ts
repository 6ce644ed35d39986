/**
 * Holds the fixed codes of the health area and the French texts that stand for them in requests to
 * the back office. The codes are constant objects whose literal values the compiler knows, so they
 * can serve both as values and as types. Pages and rules work with the codes; the label tables are
 * applied when a request is assembled for sending.
 */
export const RecipientStatus = { ACTIVE: 'DROITS_EN_COURS', INACTIVE: 'RESILIE_MOINS_DE_DEUX_ANS' } as const;
/**
 * The display order in health-helper.ts lists the insured, spouse and child; an ancestor isn't in
 * it and sorts after them.
 */
export const FamilyLink = { ADHERENT: 'ADHERENT', CHILD: 'ENFANT', SPOUSE: 'CONJOINT', ANCESTOR: 'ASCENDANT' } as const;

/** Recipient of a payment: a health professional or the insured. */
export const ReimbursementRecipientType = { TIERS: 'Tiers', ASSURE: 'Assuré' } as const;

/** Kinds of care for which a reimbursement can be requested. */
export const ReimbursementType = {
  Cure: 0,
  Dental: 1,
  Hospitalization: 2,
  Maternity: 3,
  General: 4,
  Optical: 5,
  AlternativeMedicine: 6,
  NotCoveredBySocialSecurity: 7,
} as const;
/**
 * Union of the codes 0 to 7. A new kind of care therefore doesn't compile until
 * REIMBURSEMENT_TYPE_LABELS has a text for it. As 0 is a real kind, compare with undefined instead
 * of testing for truthiness.
 */
export type ReimbursementType = (typeof ReimbursementType)[keyof typeof ReimbursementType];

/** Types of documents in a request for a reimbursement. */
export const ReimbursementDocumentType = {
  OtherDocument: 0,
  FirstMutualBenefitStatement: 1,
  PaidInvoice: 2,
  SocialSecurityStatement: 3,
  PaidBillingSlip: 4,
  FeeNoteInvoice: 5,
  SocialSecurityStatementIfCopaymentNotPaid: 6,
} as const;

/** Types of documents in a request for a quotation. */
export const QuotationDocumentType = { OtherDocument: 0, Quotation: 1 } as const;

/** Names that the back office uses for the kinds of care. */
export const REIMBURSEMENT_TYPE_LABELS: Record<ReimbursementType, string> = {
  [ReimbursementType.Optical]: 'Remboursement optique',
  [ReimbursementType.Dental]: 'Remboursement dentaire',
  [ReimbursementType.Maternity]: 'Remboursement maternité',
  [ReimbursementType.Hospitalization]: 'Remboursement hospitalisation',
  [ReimbursementType.Cure]: 'Remboursement cure',
  [ReimbursementType.General]: 'Remboursement médecine générale ou spécialisée remboursée par le régime obligatoire',
  [ReimbursementType.AlternativeMedicine]: 'Remboursement médecine douce',
  [ReimbursementType.NotCoveredBySocialSecurity]: "Remboursement d'actes non pris en charge par la Sécurité Sociale",
};

/**
 * Fills the field that holds the label of the kind of care in a reimbursement request, as a
 * quotation request has no kind.
 */
export const QUOTATION_REQUEST_TYPE = 'Devis';

/**
 * Codes 3 and 6 share a text, so a label can't be turned back into its code. The key type is
 * number, so the compiler doesn't report a missing entry.
 */
export const REIMBURSEMENT_DOCUMENT_TYPE_LABELS: Record<number, string> = {
  [ReimbursementDocumentType.PaidInvoice]: 'Feuille de soin et facture',
  [ReimbursementDocumentType.SocialSecurityStatement]: 'Décompte du régime obligatoire',
  [ReimbursementDocumentType.SocialSecurityStatementIfCopaymentNotPaid]: 'Décompte du régime obligatoire',
  [ReimbursementDocumentType.FirstMutualBenefitStatement]: 'Justif rbt mutuelle rang 1',
  [ReimbursementDocumentType.PaidBillingSlip]: 'Facture hospitalière acquittée avec repas ou lit accompagnant',
  [ReimbursementDocumentType.FeeNoteInvoice]: 'Note d honoraires',
  [ReimbursementDocumentType.OtherDocument]: 'Autre',
};

/**
 * Needs its own table because the numbers overlap: 1 is a quotation here, but a mutual benefit
 * statement in a reimbursement.
 */
export const QUOTATION_DOCUMENT_TYPE_LABELS: Record<number, string> = {
  [QuotationDocumentType.Quotation]: 'Devis',
  [QuotationDocumentType.OtherDocument]: 'Autre',
};
