import { Injectable, inject } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';
import { Action, State, StateContext, StateToken, createSelector } from '@ngxs/store';
import type { WzSavingsContractDetails } from 'app/contracts/api/savings-records';
import { savingsWzContractDetail } from 'app/contracts/state/contract.selectors';
import { documentOpener } from 'app/core/files/document-opener';
import { capitalize } from 'app/core/formats/string-utils';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { WithLoads, loadStatus, loading } from 'app/core/state/loading';
import type { AnnuityDocument, ContractDocuments } from '../api/document-records';
import { DocumentsApiService } from '../api/documents-api.service';
import * as Documents from '../rules/generated-documents';
import * as Actions from './documents.actions';

interface DocumentStateModel extends WithLoads {
  /** By the contract's number. */
  documents: Record<string, ContractDocuments>;
  annuityDocuments?: AnnuityDocument[];
  /** Of all contracts. */
  clientDocuments?: ContractDocuments;
}

type Context = StateContext<DocumentStateModel>;

const DOCUMENTS = new StateToken<DocumentStateModel>('documents');

const defaults: DocumentStateModel = { documents: {} };

const documentsOf = (number: string) =>
  createSelector([DOCUMENTS], ({ documents }: DocumentStateModel) => Documents.documentsOfContract(documents[number] ?? {}, number));

/** The customer's documents: lists that are loaded once, and files that open at a tap. */
@State<DocumentStateModel>({ name: DOCUMENTS, defaults })
@Injectable()
export class DocumentState {
  private readonly api = inject(DocumentsApiService);
  private readonly translate = inject(TranslateService);
  private readonly load = loading<DocumentStateModel>('documents.state');
  private readonly open = documentOpener('documents.state');

  static readonly contractGeneratedDocuments = (number: string) => createSelector([documentsOf(number)], Documents.generatedDocuments);

  /** Certificates that are written when the customer asks. */
  static readonly generatedOnTheFlyDocuments = (number: string) => createSelector([documentsOf(number)], Documents.documentsOnTheFly);

  /** How the load of a contract's documents stands. */
  static readonly contractDocumentsStatus = (number: string) =>
    createSelector([DOCUMENTS], (state: DocumentStateModel) => loadStatus(state, ['documents', number]));

  static readonly annuityDocumentsStatus = createSelector([DOCUMENTS], (state: DocumentStateModel) =>
    loadStatus(state, 'annuityDocuments'),
  );

  static readonly allDocumentsStatus = createSelector([DOCUMENTS], (state: DocumentStateModel) => loadStatus(state, 'clientDocuments'));

  /** Of all contracts and annuities; nothing until those of the contracts have come. */
  static readonly allGeneratedDocuments = createSelector([DOCUMENTS], ({ clientDocuments, annuityDocuments }: DocumentStateModel) =>
    clientDocuments ? Documents.withAnnuityDocuments(Documents.generatedDocuments(clientDocuments), annuityDocuments) : [],
  );

  /** Not there until they are loaded. */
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

  static readonly savingsWzContractGeneratedDocuments = (number: string) =>
    createSelector([savingsWzContractDetail(number)], (details: WzSavingsContractDetails | undefined) =>
      Documents.savingsDocuments(details?.contrat ?? {}),
    );

  @Action([ClearCustomerData, Actions.AuthenticationServiceClearDocumentState])
  clearState({ setState }: Context) {
    setState(defaults);
  }

  @Action(Actions.DocumentListGetContractDocuments)
  getContractDocuments(context: Context, { contractNumber }: Actions.DocumentListGetContractDocuments) {
    const request = () => this.api.getDocumentsByContractNumber(contractNumber);
    return this.load(context, ['documents', contractNumber], request, { withLoader: true });
  }

  @Action(Actions.DocumentListGetAllDocuments)
  getAllDocuments(context: Context) {
    return this.load(context, 'clientDocuments', () => this.api.getClientDocuments(), { rethrow: true });
  }

  @Action(Actions.DocumentStateGetAllAnnuityDocument)
  getAllAnnuityDocuments(context: Context) {
    return this.load(context, 'annuityDocuments', () => this.api.getAnnuityDocumentList());
  }

  @Action([Actions.ContractPageDownloadEditicDocument, Actions.HomePageDownloadEditicDocument])
  downloadEditicDocument(_: Context, { payload }: Actions.ContractPageDownloadEditicDocument) {
    const { contractNumber, documentId, documentLabel } = payload;
    return this.open(this.api.getBinaryEditicDocument(contractNumber, String(documentId)), `${documentLabel}.pdf`);
  }

  @Action(Actions.DocumentStateDownloadAnnuityDocument)
  downloadAnnuityDocument(_: Context, { payload }: Actions.DocumentStateDownloadAnnuityDocument) {
    const { annuityNumber, documentId, documentLabel } = payload;
    return this.open(this.api.getBinaryAnnuityDocument(annuityNumber, String(documentId)), `${documentLabel}.pdf`);
  }

  @Action(Actions.ContractPageDownloadAttestationDocument)
  downloadAttestationDocument(_: Context, { attestation }: Actions.ContractPageDownloadAttestationDocument) {
    return this.open(this.api.getDocumentAttestation(attestation), `${capitalize(attestation.typeDocument)}.pdf`);
  }

  @Action(Actions.ContractPageDownloadSavingsWZDocument)
  downloadSavingsWzDocument(_: Context, { payload: { name, url } }: Actions.ContractPageDownloadSavingsWZDocument) {
    return this.open(this.api.getWzSavingsDocument(name, url), `${name}.pdf`);
  }

  @Action(Actions.ContractPageDownloadPriipsDocument)
  downloadPriipsDocument(_: Context, { payload: { productCode, subscriptionDate } }: Actions.ContractPageDownloadPriipsDocument) {
    const title = this.translate.instant('documents.priips.keyInformationDocument.label') as string;
    return this.open(this.api.getPriipsDocument(productCode, subscriptionDate), `${title}.pdf`);
  }

  @Action(Actions.ClaimDetailJuridicProtectionPageDownloadDocument)
  downloadClaimJuridicProtectionDocument(_: Context, { payload }: Actions.ClaimDetailJuridicProtectionPageDownloadDocument) {
    const { contractNumber, claimId, documentName } = payload;
    return this.open(this.api.getClaimJuridicProtectionDocument(contractNumber, claimId, documentName), `${documentName}.pdf`);
  }

  @Action(Actions.DocumentListDownloadStaticLocalContractDocument)
  downloadStaticDocument(_: Context, { payload: { documentName } }: Actions.DocumentListDownloadStaticLocalContractDocument) {
    return this.open(this.api.getStaticLocalContractDocument(documentName), documentName);
  }
}
