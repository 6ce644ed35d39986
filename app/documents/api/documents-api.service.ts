/*
 * Fetches the lists and files of a customer's documents and sends the request for a claims
 * statement, through two back ends and, for documents shipped with the app, plain HTTP. List
 * answers are read against the forms in `document-records`, while files come back as blobs without
 * such a form. A caller first gets a list, then uses the numbers in its entries to ask for a file.
 * The service keeps no answers, so a repeated call builds a new request.
 */
import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import { Form, asItCame, inForm } from 'app/core/http/in-form';
import {
  ANNUITY_DOCUMENT,
  CONTRACT_DOCUMENTS,
  INFORMATION_STATEMENT_REPLY,
  AnnuityDocument,
  AttestationDocument,
  ContractDocuments,
  EmailReportRequest,
  InformationStatementReply,
} from './document-records';

const SERVICE = 'DocumentsApiService';
const CONTRACTS = '/oapi-eci-ws/api/user/contrats';
const SAVINGS = '/oapi-eci-ws/api/epargneWz/document';
const ANNUITIES = '/vunclient/api/private/clients/v1/documents';
/**
 * Passed as the last argument for the savings files only; the request for a certificate leaves
 * that argument out.
 */
const ANY_FILE = 'application/octet-stream';

/** Reads a list of documents. Many back ends send no body if there are none. */
const orNone = <const F extends Form>(form: F, none: object) => map((answer: unknown) => inForm(form)(answer ?? none));

/** Requests about documents: their lists, their files and the claims statement of a vehicle. */
@Injectable({ providedIn: 'root' })
export class DocumentsApiService {
  /**
   * Serves the annuity documents; the contract and savings requests go through `oapi`.
   */
  private readonly apigee = backEnd('apigeeUrl');
  private readonly http = inject(HttpClient);
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware(SERVICE, 'getDocumentsByContractNumber')
  getDocumentsByContractNumber(contractNumber: string): Observable<ContractDocuments> {
    // Asks for 'any' so that `orNone` sees the raw answer: a null body becomes `{}` before the
    // form is applied. Passing the form to `get` directly would skip that replacement.
    return this.oapi.get('any', `${CONTRACTS}/{contractNumber}/documents`, { contractNumber }).pipe(orNone(CONTRACT_DOCUMENTS, {}));
  }

  /** Returns the documents of all contracts. */
  @DemoAware(SERVICE, 'getClientDocuments', -1)
  getClientDocuments(): Observable<ContractDocuments> {
    return this.oapi.get(CONTRACT_DOCUMENTS, `${CONTRACTS}/documents`);
  }

  /**
   * `id` is the document's `numeroCourrier` from the list. The keys of the last argument must
   * match the names in braces in the path.
   */
  @DemoAware(SERVICE, 'getBinaryEditicDocument', 1)
  getBinaryEditicDocument(contractNumber: string, id: string): Observable<Blob> {
    return this.oapi.getFile('/oapi-eci-ws/api/editique/documents/{contractNumber}/{id}/binaires', { contractNumber, id });
  }

  /** Makes the back end write a certificate, and returns its file. */
  getDocumentAttestation(attestation: AttestationDocument): Observable<Blob> {
    // The fields are taken from what `asItCame` returns, not from `attestation` itself, so the
    // body and the contract number in the path come from the same record.
    const asked = asItCame(attestation);
    const { detailAttestation, typeAttestation, nomBeneficiaire, prenomBeneficiaire, numeroSite } = asked;
    // The request uses other names than the list: `libelleDocument` is sent as
    // `libelleAttestation`, and `dateNaissanceBeneficiaire` as `naissanceBeneficiaire`. The
    // contract number goes into the path only.
    const body = {
      categorieDocument: asked.categorieDocument,
      dtoAttestation: { libelleAttestation: asked.libelleDocument, detailAttestation, typeAttestation },
      naissanceBeneficiaire: asked.dateNaissanceBeneficiaire,
      nomBeneficiaire,
      prenomBeneficiaire,
      numeroSite,
    };
    return this.oapi.postForFile(`${CONTRACTS}/{numeroContrat}/attestation`, body, { numeroContrat: asked.numeroContrat });
  }

  @DemoAware(SERVICE, 'getAnnuityDocumentList', -1)
  getAnnuityDocumentList(): Observable<AnnuityDocument[]> {
    // The fallback must be a list here, as the form is one: a null body yields `[]`.
    return this.apigee.get('any', ANNUITIES).pipe(orNone([ANNUITY_DOCUMENT], []));
  }

  @DemoAware(SERVICE, 'getBinaryAnnuityDocument', 1)
  getBinaryAnnuityDocument(annuityNumber: string, id: string): Observable<Blob> {
    return this.apigee.getFile(`${ANNUITIES}/rente/{annuityNumber}/{id}/binary`, { annuityNumber, id });
  }

  getWzSavingsDocument(name: string, url: string): Observable<Blob> {
    // Only the name is part of the path. The document's own URL travels in the body.
    return this.oapi.postForFile(`${SAVINGS}/{name}`, { url }, { name }, ANY_FILE);
  }

  /** Returns the key information document of a savings product, in the version for the subscription date ("DDMMYYYY"). */
  getPriipsDocument(product: string, day: string): Observable<Blob> {
    // The body is empty because the path already holds the product and the day.
    return this.oapi.postForFile(`${SAVINGS}/priips/kid/{product}/{day}`, {}, { product, day }, ANY_FILE);
  }

  getClaimJuridicProtectionDocument(contractNumber: string, claim: string, name: string): Observable<Blob> {
    const path = `${CONTRACTS}/epj/{contractNumber}/sinistres/{claim}/documentGDS/{name}/download`;
    return this.oapi.getFile(path, { contractNumber, claim, name });
  }

  @DemoAware(SERVICE, 'sendEmailRequestReport', -1)
  sendEmailReportRequest(request: EmailReportRequest): Observable<InformationStatementReply> {
    return this.oapi.ask(INFORMATION_STATEMENT_REPLY, '/oapi-eci-ws/api/editique/emails/releveInformations', request);
  }

  /** Returns a document that is part of the app's files. */
  getStaticLocalContractDocument(fileName: string): Observable<Blob> {
    // Encoding keeps the name a single path segment: "a/b.pdf" is requested as "a%2Fb.pdf". The
    // path is relative, so it follows the page's base address.
    return this.http.get(`assets/documents/static/${encodeURIComponent(fileName)}`, { responseType: 'blob' });
  }
}
