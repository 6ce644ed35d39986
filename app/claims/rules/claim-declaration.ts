import type { OrboxUpload } from 'app/core/files/orbox-api.service';
import type { Contract } from 'app/customer/api/customer-records';
import type { ClaimDriver } from '../api/claims-path-records';

/** The claim that is being declared. Each step of the declaration adds its data. */
export interface ClaimDeclaration {
  /** The contract, or a copy of it for one of its vehicles. */
  product?: Contract;
  /** The claim family, such as "MRH" for a home or "AUTO" for a vehicle. */
  family?: string;
  customer?: ClaimDeclarationCustomer;
  /** Code of the declared event. */
  event?: string;
  vehicle?: { type?: string; immatriculation?: string; conducteurs?: ClaimDriver[] };
  documents?: UploadedClaimDocument[];
}

export interface ClaimDeclarationCustomer {
  lastName?: string | null;
  firstName?: string | null;
  companyName?: string | null;
  email?: string;
  /** Without spaces. */
  phone?: string;
  /** Whether the customer has corrected the e-mail address from the profile. `majTelephone` tells the same of the phone number. */
  majEmail?: boolean;
  majTelephone?: boolean;
  /** How the customer occupies the home: one of `OCCUPANT_QUALITIES`. */
  quality?: string;
  /** "Oui" or "Non", like the next two members. */
  rentFurnished?: string;
  occupantInPlace?: string;
  holiday?: string;
  /** "YYYY-MM-DD" */
  holidayDate?: string;
  /** Whether the customer is still changing these data: the next steps stay closed until they are complete. */
  isIncomplete?: boolean;
}

/** The question that a file answers. */
export interface ClaimDocumentType {
  idQuestion: string;
  label: string;
  type: number;
  isRequired: boolean;
}

/** A file of the declaration: its content, or its upload if it was sent before a reload of the page. */
export interface ClaimFileToUpload {
  documentType: ClaimDocumentType;
  file?: File;
  orboxData?: OrboxUpload;
}

export interface UploadedClaimDocument {
  documentType: ClaimDocumentType;
  orboxData: OrboxUpload;
}
