import { Read, oneOf } from 'app/core/http/in-form';
import type { DocumentType } from '../rules/document-types';

// Days are "DDMMYYYY" texts.

const DOCUMENT = {
  categorieDocument: 'text',
  libelleDocument: 'text',
  /** By which its file is found. */
  numeroCourrier: 'value',
  dateGeneration: 'text',
  'typeDocument!': oneOf<DocumentType>(),
} as const;

/** A letter or certificate. Where it stands below a contract, it may not repeat the number. */
const EDITIC_DOCUMENT = { ...DOCUMENT, numeroContrat: 'text' } as const;
export type EditicDocument = Read<typeof EDITIC_DOCUMENT>;

const ATTESTATION_DOCUMENT = {
  ...DOCUMENT,
  'numeroContrat!': 'text',
  /** Such as "FILIP080". */
  typeAttestation: 'text',
  /** The insured premises. */
  numeroSite: 'text',
  nomBeneficiaire: 'text',
  prenomBeneficiaire: 'text',
  dateNaissanceBeneficiaire: 'text',
  /** What the certificate tells: its language, the beneficiary's names. */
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
  /** Written already. */
  listDocumentEditique: [EDITIC_DOCUMENT],
  /** Written when the customer asks. */
  listDocumentAttestation: [ATTESTATION_DOCUMENT],
} as const;
export type ContractAttestations = Read<typeof CONTRACT_ATTESTATIONS>;

/** The documents of one contract, or of all. Any list may be missing. */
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

/** Asks for the statement of a vehicle's claims. */
export interface EmailReportRequest {
  vehicules: { marqueModel: string; immatriculation: string }[];
  motif: string;
  destinataireMail?: string;
  numerocontrat: string;
}

export const INFORMATION_STATEMENT_REPLY = {
  /** The request was taken. */
  ok: 'flag',
} as const;
export type InformationStatementReply = Read<typeof INFORMATION_STATEMENT_REPLY>;
