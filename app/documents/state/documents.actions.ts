/*
 * Declares the messages through which pages and services ask the document state to load lists,
 * open files and send requests. Each class has a `type` string, by which NGXS finds the handlers,
 * and those with input carry it in a read-only constructor property. The handlers are in
 * `DocumentState`, which also dispatches one of these actions itself when the certificate modal
 * closes with answers.
 */
import type { CertificateForms, ModalRPA } from 'app/contracts/rules/certificate-requests';
import type { Contract } from 'app/customer/api/customer-records';
import type { AttestationDocument, EmailReportRequest } from '../api/document-records';

export class AuthenticationServiceClearDocumentState {
  static readonly type = '[AuthenticationService] Clear document state';
}

/**
 * The contract number is also part of the key under which the loading status is kept, so each
 * contract has a status of its own.
 */
export class DocumentListGetContractDocuments {
  static readonly type = '[DocumentList] Get contract Documents';

  constructor(readonly contractNumber: string) {}
}

export class DocumentListGetAllDocuments {
  static readonly type = '[DocumentList] Get all Documents';
}

export class DocumentStateGetAllAnnuityDocument {
  static readonly type = '[DocumentState] get All Annuity Document';
}

/**
 * Shared by the two download actions below, which one handler serves. `documentLabel` becomes the
 * file name, without its extension.
 */
interface EditicDocumentRequest {
  contractNumber: string;
  documentId: string | number;
  documentLabel: string;
}

export class ContractPageDownloadEditicDocument {
  static readonly type = '[ContractPage] Download Editic Document';

  constructor(readonly payload: EditicDocumentRequest) {}
}

export class HomePageDownloadEditicDocument {
  static readonly type = '[HomePage] Download Editic Document';

  constructor(readonly payload: EditicDocumentRequest) {}
}

export class DocumentStateDownloadAnnuityDocument {
  static readonly type = '[DocumentState] download Annuity Document';

  constructor(readonly payload: { annuityNumber: string; documentId: string | number; documentLabel: string }) {}
}

/**
 * Carries the whole record instead of an id, because the certificate is only created on request
 * and the record is what the back end gets.
 */
export class ContractPageDownloadAttestationDocument {
  static readonly type = '[ContractPage] Download Attestation Document';

  constructor(readonly attestation: AttestationDocument) {}
}

/**
 * Unlike the labels of other downloads, the name is used unchanged, so it must include the
 * extension.
 */
export class DocumentListDownloadStaticLocalContractDocument {
  static readonly type = '[DocumentList] Download static local contract document';

  /** `documentName`: name of the file. */
  constructor(readonly payload: { documentName: string }) {}
}

/**
 * `name` is used twice: in the request for the file and as the translation key of the file name.
 */
export class ContractPageDownloadSavingsWZDocument {
  static readonly type = '[ContractPage] Download Savings WZ Document';

  constructor(readonly payload: { name: string; url: string }) {}
}

export class ContractPageDownloadPriipsDocument {
  static readonly type = '[ContractPage] Download Priips Document';

  /** `subscriptionDate`: "DDMMYYYY" */
  constructor(readonly payload: { productCode: string; subscriptionDate: string }) {}
}

export class ClaimDetailJuridicProtectionPageDownloadDocument {
  static readonly type = '[ClaimDetailJuridicProtectionPage] Download Document';

  constructor(readonly payload: { contractNumber: string; claimId: string; documentName: string }) {}
}

/** Determines which certificates the customer can request for a contract. */
export class HomePageInitDocumentRPAs {
  static readonly type = '[HomePage] init document RPAs';

  constructor(readonly payload: { contract: Contract }) {}
}

export class ContractDocumentSectionOpenRPAModal {
  static readonly type = '[ContractDocumentSection] open RPA modal';

  constructor(readonly payload: { modal: ModalRPA; contractNumber: string }) {}
}

/**
 * Follows `ContractDocumentSectionOpenRPAModal`. The type of `data` is the union of all forms, so
 * the compiler doesn't check that the answers belong to `modalId`; the sender must pass both from
 * the same modal.
 */
export class DocumentStateSendRPA {
  static readonly type = '[DocumentState] send RPA';

  constructor(readonly payload: { data: CertificateForms[ModalRPA]; modalId: ModalRPA; contractNumber: string }) {}
}

export class AutoReportRequestPageSendReportRequest {
  static readonly type = '[AutoReportRequestPage] Send request to receive report auto';

  constructor(readonly request: EmailReportRequest) {}
}
