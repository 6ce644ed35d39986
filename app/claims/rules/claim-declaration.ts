import type { OrboxUpload } from 'app/core/files/orbox-api.service';
import type { Contract } from 'app/customer/api/customer-records';
import type { ClaimDriver } from '../api/claims-path-records';

/** The claim that the customer is declaring; the steps of the declaration fill it. */
export interface ClaimDeclaration {
  /** The contract, or its copy for one of its vehicles. */
  product?: Contract;
  /** "MRH" or "AUTO". */
  family?: string;
  customer?: ClaimDeclarationCustomer;
  /** Code of what has happened. */
  event?: string;
  vehicle?: { type?: string; immatriculation?: string; conducteurs?: ClaimDriver[] };
  documents?: UploadedClaimDocument[];
}

export interface ClaimDeclarationCustomer {
  lastName?: string | null;
  firstName?: string | null;
  companyName?: string | null;
  /** On one line. */
  adress?: string;
  email?: string;
  /** Digits only. */
  phone?: string;
  /** They differ from the customer's profile. */
  majEmail?: boolean;
  majTelephone?: boolean;
  /** How the customer lives in the home. */
  quality?: string;
  /** These three are "Oui" or "Non". */
  rentFurnished?: string;
  occupantInPlace?: string;
  holiday?: string;
  /** "YYYY-MM-DD" */
  holidayDate?: string;
  /** They are being changed: the steps after them wait. */
  isIncomplete?: boolean;
}

/** The question that a file answers. */
export interface ClaimDocumentType {
  idQuestion: string;
  label: string;
  type: number;
  isRequired: boolean;
}

export interface ClaimFileToUpload {
  documentType: ClaimDocumentType;
  file: File;
}

export interface UploadedClaimDocument {
  documentType: ClaimDocumentType;
  orboxData: OrboxUpload;
}
