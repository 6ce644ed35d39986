import { Read, oneOf } from 'app/core/http/in-form';
import type { DocumentType } from '../rules/document-types';

// Dates are "DDMMYYYY" texts.

const DOCUMENT = {
  categorieDocument: 'text',
  libelleDocument: 'text',
  /** Identifies the document when its file is requested. */
  numeroCourrier: 'value',
  dateGeneration: 'text',
  'typeDocument!': oneOf<DocumentType>(),
} as const;

/** A letter or certificate. `numeroContrat` may be missing in `listDocumentEditique`, as the number is also beside that list. */
const EDITIC_DOCUMENT = { ...DOCUMENT, numeroContrat: 'text' } as const;
export type EditicDocument = Read<typeof EDITIC_DOCUMENT>;

const ATTESTATION_DOCUMENT = {
  ...DOCUMENT,
  'numeroContrat!': 'text',
  /** Code such as "FILIP080". */
  typeAttestation: 'text',
  /** Number of the insured premises. */
  numeroSite: 'text',
  nomBeneficiaire: 'text',
  prenomBeneficiaire: 'text',
  dateNaissanceBeneficiaire: 'text',
  /** Details of the certificate, such as its language or the beneficiary's names. */
  detailAttestation: [
    {
      code: 'text',
      libelle: 'text',
    },
  ],
} as const;
export type AttestationDocument = Read<typeof ATTESTATION_DOCUMENT>;

const CONTRACT_ATTESTATIONS = {
  numeroContrat: 'text',
  /** Documents that are already written. */
  listDocumentEditique: [EDITIC_DOCUMENT],
  /** Certificates that are written when the customer requests them. */
  listDocumentAttestation: [ATTESTATION_DOCUMENT],
} as const;
export type ContractAttestations = Read<typeof CONTRACT_ATTESTATIONS>;

/** The documents of one contract or of all contracts. Any list may be missing. */
export const CONTRACT_DOCUMENTS = {
  documentsAttestations: [CONTRACT_ATTESTATIONS],
  documentsCotisations: [EDITIC_DOCUMENT],
  documentsAutres: [EDITIC_DOCUMENT],
  documentsFormulaires: [EDITIC_DOCUMENT],
} as const;
export type ContractDocuments = Read<typeof CONTRACT_DOCUMENTS>;

export const ANNUITY_DOCUMENT = {
  categorieDocument: 'text',
  libelleDocument: 'text',
  'numeroRente!': 'text',
  'numeroCourrier!': 'text',
  dateGeneration: 'text',
  typeDocument: oneOf<DocumentType>(),
} as const;
export type AnnuityDocument = Read<typeof ANNUITY_DOCUMENT>;

/** Request for the claims statement of one or more vehicles. */
export interface EmailReportRequest {
  vehicules: { marqueModel: string; immatriculation: string }[];
  motif: string;
  destinataireMail?: string;
  numerocontrat: string;
}

export const INFORMATION_STATEMENT_REPLY = {
  /** Whether the request was accepted. */
  ok: 'flag',
} as const;
export type InformationStatementReply = Read<typeof INFORMATION_STATEMENT_REPLY>;
