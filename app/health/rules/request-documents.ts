/*
 * Builds the lists of document slots that a health request offers for upload. For a reimbursement,
 * the list is put together on each call: first the papers for the kind of care, then two general
 * slots that are offered in any case. For a quotation, the list is one constant array, which its
 * importers share.
 */
import { QuotationDocumentType, ReimbursementDocumentType, ReimbursementType } from './health-codes';

/** A type of document that the customer can add to a request. */
export interface DocumentSlot {
  /** A `ReimbursementDocumentType` or a `QuotationDocumentType`. */
  type: number;
  /** Translation key. */
  label: string;
  isRequired: boolean;
}

type Name = keyof typeof ReimbursementDocumentType;

/**
 * The translation key is the enum name with its first letter in lower case: `PaidInvoice` gives
 * `health.reimbursementPage.step3.document.paidInvoice`. Renaming a member of the enum therefore
 * also changes the key.
 */
const reimbursementSlot = (name: Name, isRequired = false): DocumentSlot => ({
  type: ReimbursementDocumentType[name],
  label: `health.reimbursementPage.step3.document.${name[0].toLowerCase()}${name.slice(1)}`,
  isRequired,
});

/** The documents for each kind of care. Only the first one is required. */
const PAPERS: Record<ReimbursementType, Name[]> = {
  [ReimbursementType.Optical]: ['PaidInvoice', 'SocialSecurityStatement'],
  [ReimbursementType.Dental]: ['PaidInvoice', 'SocialSecurityStatement'],
  [ReimbursementType.General]: ['SocialSecurityStatement', 'PaidInvoice'],
  [ReimbursementType.Hospitalization]: ['PaidBillingSlip', 'FeeNoteInvoice'],
  [ReimbursementType.Maternity]: ['PaidBillingSlip', 'FeeNoteInvoice'],
  [ReimbursementType.Cure]: ['PaidInvoice', 'SocialSecurityStatementIfCopaymentNotPaid'],
  [ReimbursementType.AlternativeMedicine]: ['PaidInvoice'],
  [ReimbursementType.NotCoveredBySocialSecurity]: ['PaidInvoice'],
};

/**
 * For `Dental` this gives PaidInvoice (required), SocialSecurityStatement,
 * FirstMutualBenefitStatement and OtherDocument. Without a type, just the last two remain and
 * nothing is required.
 */
export const reimbursementDocuments = (type?: ReimbursementType): DocumentSlot[] => [
  ...(type === undefined ? [] : PAPERS[type]).map((name, at) => reimbursementSlot(name, at === 0)),
  reimbursementSlot('FirstMutualBenefitStatement'),
  reimbursementSlot('OtherDocument'),
];

export const QUOTATION_DOCUMENTS: DocumentSlot[] = [
  { type: QuotationDocumentType.Quotation, label: 'health.quotationPage.step2.document.quotation', isRequired: true },
  { type: QuotationDocumentType.OtherDocument, label: 'health.quotationPage.step2.document.otherDocument', isRequired: false },
];
