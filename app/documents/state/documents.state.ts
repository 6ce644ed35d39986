/*
 * Keeps the customer's documents by contract, for all contracts and for annuities, plus the
 * certificates that can be requested, and handles the actions that load, open or request them.
 * Loads record their status under the key that the matching status selector reads. The list of all
 * contracts is also split by contract, so either load fills what the contract selectors show.
 * Downloads only pass a request and a file name on and don't touch this state. A certificate takes
 * two actions: one opens the modal and, if the customer sends the form, dispatches the other.
 */
import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Action, State, StateContext, StateToken, Store, createSelector } from '@ngxs/store';
import { catchError, concatMap, tap } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import type { WzSavingsContractDetails } from 'app/contracts/api/savings-records';
import { type ModalRPA, buildEaiRequest, certificatesOf, isRPAEligibleNetwork } from 'app/contracts/rules/certificate-requests';
import { contractPath } from 'app/contracts/rules/contract-path';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { contractByNumber, savingsWzContractDetail } from 'app/contracts/state/contract.selectors';
import { INFORMATION_STATEMENT_REQUEST_ROUTE, REQUEST_CONFIRMATION_ROUTE } from 'app/core/area-constants';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { documentOpener } from 'app/core/files/document-opener';
import { capitalize } from 'app/core/formats/string-utils';
import { NetworkError } from 'app/core/http/network-error';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { EaiApiService } from 'app/core/requests/eai-api.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, brought, loadStatus, loading } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import { sending } from 'app/core/state/sending';
import { TrackingService } from 'app/core/tracking/tracking.service';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { ClearFastTracking } from 'app/online-forms/state/fast-tracking.actions';
import type { AnnuityDocument, ContractDocuments } from '../api/document-records';
import { DocumentsApiService } from '../api/documents-api.service';
import * as Documents from '../rules/generated-documents';
import * as Actions from './documents.actions';

interface DocumentStateModel extends WithLoads {
  /** Documents by contract number. */
  documents: Record<string, ContractDocuments>;
  /**
   * Undefined until loaded, which the `annuityDocuments` selector passes on, so that a page can
   * tell "not loaded" from "none".
   */
  annuityDocuments?: AnnuityDocument[];
  /** Documents of all contracts. */
  clientDocuments?: ContractDocuments;
  /** Certificates that the customer can request, by contract number. */
  documentsRPA: Record<string, ModalRPA[]>;
}

type Context = StateContext<DocumentStateModel>;

const DOCUMENTS = new StateToken<DocumentStateModel>('documents');
const select = selectorOf(DOCUMENTS);

/**
 * The optional lists are absent here on purpose: their absence means that they haven't been
 * loaded.
 */
const defaults: DocumentStateModel = { documents: {}, documentsRPA: {} };

/**
 * A contract that isn't loaded gives empty lists, not undefined, so only the loading status tells
 * the two apart. The lists are filtered by number again when read, as an answer is stored under
 * the requested number with all it contains.
 */
const documentsOf = (number: string) => select(({ documents }) => Documents.documentsOfContract(documents[number] ?? {}, number));

/** Loads the lists of the customer's documents, opens their files and sends requests for documents. */
@State<DocumentStateModel>({ name: DOCUMENTS, defaults })
@Injectable()
export class DocumentState {
  private readonly api = inject(DocumentsApiService);
  private readonly text = translator();
  private readonly load = loading<DocumentStateModel>('documents.state');
  private readonly modals = inject(ModalService);
  /**
   * Takes the request for a file and the name to give it. The download methods below return its
   * result, so that NGXS can wait for it.
   */
  private readonly open = documentOpener('documents.state');
  private readonly reportFailure = failureReporter('documents.state');
  private readonly requests = inject(EaiApiService);
  private readonly sendCertificateRequest = sending('documents.state', 'contract.documents.rpa.outcome', { isRepeatable: true });
  private readonly sendStatementRequest = sending('documents.state', 'auto.report.request.outcome', { isRepeatable: true });
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  /**
   * Each call creates a new selector, so a caller benefits from memoization only while it keeps
   * the one it got. The sorting works on a new array and leaves the stored lists as they are.
   */
  static readonly contractGeneratedDocuments = (number: string) => createSelector([documentsOf(number)], Documents.generatedDocuments);

  /** Certificates that are written when the customer requests them. */
  static readonly generatedOnTheFlyDocuments = (number: string) => createSelector([documentsOf(number)], Documents.documentsOnTheFly);

  /** Loading status of a contract's documents. */
  static readonly contractDocumentsStatus = (number: string) => select((state) => loadStatus(state, ['documents', number]));

  static readonly annuityDocumentsStatus = select((state) => loadStatus(state, 'annuityDocuments'));

  static readonly allDocumentsStatus = select((state) => loadStatus(state, 'clientDocuments'));

  /** Documents of all contracts and annuities. Empty until the contracts' documents are loaded. */
  static readonly allGeneratedDocuments = select(({ clientDocuments, annuityDocuments }) =>
    clientDocuments ? Documents.withAnnuityDocuments(Documents.generatedDocuments(clientDocuments), annuityDocuments) : [],
  );

  /** Documents of an annuity. Undefined until they are loaded. */
  static readonly annuityDocuments = (number: string) =>
    createSelector(
      [DOCUMENTS],
      ({ annuityDocuments }: DocumentStateModel) =>
        annuityDocuments &&
        Documents.withAnnuityDocuments(
          [],
          annuityDocuments.filter(({ numeroRente }) => numeroRente === number),
        ),
    );

  /**
   * The cast adds undefined, which the record's type hides: a contract has no entry until
   * certificates have been found for it.
   */
  static readonly documentsRPA = (number: string) => select(({ documentsRPA }) => documentsRPA[number] as ModalRPA[] | undefined);

  /**
   * Reads the contract state instead of this one, as the documents of savings contracts come with
   * the contract's details. Without details the list is empty.
   */
  static readonly savingsWzContractGeneratedDocuments = (number: string) =>
    createSelector([savingsWzContractDetail(number)], (details: WzSavingsContractDetails | undefined) =>
      Documents.savingsDocuments(details?.contrat ?? {}),
    );

  @Action([ClearCustomerData, Actions.AuthenticationServiceClearDocumentState])
  clearState({ setState }: Context) {
    // Replaces the whole state instead of patching it. A patch would keep the annuity and client
    // documents, as `defaults` doesn't mention them, and would show them to the next customer.
    setState(defaults);
  }

  @Action(Actions.DocumentListGetContractDocuments)
  getContractDocuments(context: Context, { contractNumber }: Actions.DocumentListGetContractDocuments) {
    const request = () => this.api.getDocumentsByContractNumber(contractNumber);
    // The key has two parts, matching `contractDocumentsStatus`. If they differed, the status
    // selector would never see this load.
    return this.load(context, ['documents', contractNumber], request, { withLoader: true, failureText: true });
  }

  /** Also stores the documents by contract, so that they aren't requested again for each contract. */
  @Action(Actions.DocumentListGetAllDocuments)
  getAllDocuments(context: Context) {
    const { getState, patchState } = context;
    // With `rethrow`, a failure reaches the dispatcher and the `tap` is skipped. The state is read
    // inside `tap`, after the answer has arrived, so changes made during the request aren't
    // overwritten. For contracts A and B, `documents` gets the entries A and B.
    return this.load(context, 'clientDocuments', () => this.api.getClientDocuments(), { rethrow: true }).pipe(
      tap((all) => patchState(brought(getState(), 'documents', Documents.byContract(all)))),
    );
  }

  /** Doesn't show the loader, as the home page must stay usable meanwhile. */
  @Action(Actions.DocumentStateGetAllAnnuityDocument)
  getAllAnnuityDocuments(context: Context) {
    return this.load(context, 'annuityDocuments', () => this.api.getAnnuityDocumentList(), { failureText: true });
  }

  /**
   * One handler for both pages. It is typed with one of the actions, which works because both have
   * the same payload, so a change to one payload must be made to the other.
   */
  @Action([Actions.ContractPageDownloadEditicDocument, Actions.HomePageDownloadEditicDocument])
  downloadEditicDocument(_: Context, { payload }: Actions.ContractPageDownloadEditicDocument) {
    const { contractNumber, documentId, documentLabel } = payload;
    // Ids may be numbers or strings in the lists, whereas the API is given a string.
    return this.open(this.api.getBinaryEditicDocument(contractNumber, String(documentId)), `${documentLabel}.pdf`);
  }

  @Action(Actions.DocumentStateDownloadAnnuityDocument)
  downloadAnnuityDocument(_: Context, { payload }: Actions.DocumentStateDownloadAnnuityDocument) {
    const { annuityNumber, documentId, documentLabel } = payload;
    return this.open(this.api.getBinaryAnnuityDocument(annuityNumber, String(documentId)), `${documentLabel}.pdf`);
  }

  @Action(Actions.ContractPageDownloadAttestationDocument)
  downloadAttestationDocument(_: Context, { attestation }: Actions.ContractPageDownloadAttestationDocument) {
    // There is no label to use, so the name comes from the document type. Certificates from
    // `generatedOnTheFlyDocuments` all have the same type and therefore the same file name.
    return this.open(this.api.getDocumentAttestation(attestation), `${capitalize(attestation.typeDocument)}.pdf`);
  }

  @Action(Actions.ContractPageDownloadSavingsWZDocument)
  downloadSavingsWzDocument(_: Context, { payload: { name, url } }: Actions.ContractPageDownloadSavingsWZDocument) {
    // Only the file name is translated; the request gets the untranslated key.
    return this.open(this.api.getWzSavingsDocument(name, url), `${this.text(name)}.pdf`);
  }

  @Action(Actions.ContractPageDownloadPriipsDocument)
  downloadPriipsDocument(_: Context, { payload: { productCode, subscriptionDate } }: Actions.ContractPageDownloadPriipsDocument) {
    const title = this.text('documents.priips.keyInformationDocument.label');
    return this.open(this.api.getPriipsDocument(productCode, subscriptionDate), `${title}.pdf`);
  }

  @Action(Actions.ClaimDetailJuridicProtectionPageDownloadDocument)
  downloadClaimJuridicProtectionDocument(_: Context, { payload }: Actions.ClaimDetailJuridicProtectionPageDownloadDocument) {
    const { contractNumber, claimId, documentName } = payload;
    return this.open(this.api.getClaimJuridicProtectionDocument(contractNumber, claimId, documentName), `${documentName}.pdf`);
  }

  @Action(Actions.DocumentListDownloadStaticLocalContractDocument)
  downloadStaticDocument(_: Context, { payload: { documentName } }: Actions.DocumentListDownloadStaticLocalContractDocument) {
    // No extension is added, unlike in the other downloads, as `documentName` is already a
    // complete file name.
    return this.open(this.api.getStaticLocalContractDocument(documentName), documentName);
  }

  /** Sets the certificates that the customer can request for a contract. If there are none, the earlier ones stay. */
  @Action(Actions.HomePageInitDocumentRPAs)
  initDocumentsRPA({ getState, patchState }: Context, { payload: { contract } }: Actions.HomePageInitDocumentRPAs) {
    const isEligibleNetwork = isRPAEligibleNetwork(this.store.selectSnapshot(AuthenticationState.userInfo));
    // Becomes false both when there are no contact details and when the number is empty.
    const hasMobile = !!this.store.selectSnapshot(CustomerInfoState.customerInfo).contactPerso?.telPortable;
    const certificates = certificatesOf(contract, isEligibleNetwork, hasMobile);
    // `patchState` merges only the top level, so the entries of other contracts have to be copied,
    // or they would be lost.
    if (certificates.length) patchState({ documentsRPA: { ...getState().documentsRPA, [contract.numero]: certificates } });
  }

  @Action(Actions.ContractDocumentSectionOpenRPAModal)
  async openModalRpa({ dispatch }: Context, { payload: { modal: id, contractNumber } }: Actions.ContractDocumentSectionOpenRPAModal) {
    // `sendRPA` reads the address from the same place, so the form shows the one that is used.
    // Without an address the field is empty.
    const formData = this.store.selectSnapshot(AuthenticationState.userInfo)?.email ?? '';
    // The dynamic import keeps the modal and its form out of the code that is loaded with this
    // state.
    const load = later(() => import('../modals/certificate.modal').then((m) => m.ModalDocumentsRpaComponent));
    // The keys must be the names of the modal's inputs. The promise resolves when the modal has
    // closed.
    const { role, data } = await this.modals.open(load, { id, formData });
    // Leaving by "cancel" or "close" sets no such role, so nothing is sent. The inner dispatch
    // isn't returned, so this action completes without waiting for the request.
    if (role === 'send') dispatch(new Actions.DocumentStateSendRPA({ data: data as object, modalId: id, contractNumber }));
  }

  @Action(Actions.DocumentStateSendRPA)
  sendRPA({ dispatch }: Context, { payload: { data, modalId, contractNumber } }: Actions.DocumentStateSendRPA) {
    const customer = this.store.selectSnapshot(CustomerInfoState.customerInfo);
    const intermediary = this.store.selectSnapshot(CustomerInfoSelectors.intermediary(customer.infosGeneralesClient?.codeIntermediaire));
    // The contract must already be in the contract state: the assertion only silences the compiler
    // and wouldn't catch an unknown number.
    const contract = this.store.selectSnapshot(contractByNumber(contractNumber))!;
    // If this is missing or empty, the spread below adds nothing and the address in the customer's
    // record stays.
    const mail = this.store.selectSnapshot(AuthenticationState.userInfo)?.email;
    // The certificate goes to the e-mail address shown in the form, which may differ from the one in the customer's record.
    const asker = { ...customer, contactPerso: { ...customer.contactPerso, ...(mail && { mail }) } };
    const request = buildEaiRequest(asker, intermediary, contract, data, modalId);
    // Handed over as a function, so nothing is dispatched unless the sending helper calls it.
    const whenUnknown = () => dispatch(new ClearFastTracking());
    return this.sendCertificateRequest(this.requests.request(request), { whenUnknown }).pipe(
      tap(() => {
        // Reached only when the request has brought an answer without an error, so the fast
        // tracking data survives a failure that ends in `catchError`.
        dispatch(new ClearFastTracking());
        dispatch(new ShowStickyBox({ text: 'contract.documents.rpa.validation' }, { green: true }));
        this.tracking.sendTrackEvent(`${modalId}.sticky.green`);
      }),
      catchError((error: unknown) => {
        // A network error is reported below like the others but doesn't count as a "red" event.
        if (!(error instanceof NetworkError)) this.tracking.sendTrackEvent(`${modalId}.sticky.red`);
        // `reportFailure` returns a handler, which is called here at once with the error. Its
        // result must be returned, as `catchError` continues with it.
        return this.reportFailure('certificate', 'The certificate cannot be asked for', 'fast.form.send.error')(error);
      }),
    );
  }

  @Action(Actions.AutoReportRequestPageSendReportRequest)
  sendEmailReportRequest({ dispatch }: Context, { request }: Actions.AutoReportRequestPageSendReportRequest) {
    // The order matters: family, contract number and the two routes are spread as the arguments of
    // `contractPath`.
    const confirmation = [ProductFamily.AUTO_MOTO, request.numerocontrat, INFORMATION_STATEMENT_REQUEST_ROUTE, REQUEST_CONFIRMATION_ROUTE];
    return this.sendStatementRequest(this.api.sendEmailReportRequest(request)).pipe(
      concatMap(({ ok }) => {
        // A refusal arrives as a normal answer. Throwing turns it into an error, so it takes the
        // same way through `catchError` as a failed request and the confirmation page isn't
        // opened.
        if (!ok) throw new Error('The request for a statement was refused');
        // Returned to `concatMap`, so the action completes only after the navigation has been
        // dispatched and handled.
        return dispatch(new Navigate(contractPath(...confirmation)));
      }),
      catchError(this.reportFailure('statement', 'The statement cannot be asked for')),
    );
  }
}
