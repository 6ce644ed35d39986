import type { DocumentType } from '../rules/document-types';

// Days are "DDMMYYYY" texts.

/** The documents of one contract, or of all. Any list may be missing. */
export interface ContractDocuments {
  documentsAttestations?: ContractAttestations[];
  documentsCotisations?: EditicDocument[];
  documentsAutres?: EditicDocument[];
  documentsFormulaires?: EditicDocument[];
}

export interface ContractAttestations {
  numeroContrat: string;
  /** Written already. */
  listDocumentEditique?: EditicDocument[];
  /** Written when the customer asks. */
  listDocumentAttestation?: AttestationDocument[];
}

/** A letter or certificate. */
export interface EditicDocument {
  categorieDocument?: string;
  libelleDocument?: string;
  numeroContrat: string;
  /** By which its file is found. */
  numeroCourrier?: number | string | null;
  dateGeneration?: string | null;
  typeDocument: DocumentType;
}

export interface AttestationDocument extends EditicDocument {
  /** Such as "FILIP080". */
  typeAttestation?: string;
  /** The insured premises. */
  numeroSite?: string | null;
  nomBeneficiaire?: string | null;
  prenomBeneficiaire?: string | null;
  dateNaissanceBeneficiaire?: string | null;
  /** What the certificate tells: its language, the beneficiary's names. */
  detailAttestation?: { code: string; libelle: string }[];
}

export interface AnnuityDocument {
  categorieDocument?: string;
  libelleDocument?: string;
  numeroRente: string;
  numeroCourrier: string;
  dateGeneration?: string;
  typeDocument?: DocumentType;
}

/** Asks for the statement of a vehicle's claims. */
export interface EmailReportRequest {
  vehicules: { marqueModel: string; immatriculation: string }[];
  motif: string;
  destinataireMail?: string;
  numerocontrat: string;
}

export interface InformationStatementReply {
  /** The request was taken. */
  ok?: boolean;
}
