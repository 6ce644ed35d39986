/*
 * Turns document records of several shapes into uniform rows with a title, an optional date,
 * analytics parameters and an `open` callback, so a list can show and open a row without knowing
 * its kind. Building a row downloads nothing: the work starts when `open` runs, which dispatches
 * an action to the store or, for the savings statement, calls the partner site service. The
 * analytics keys depend on the data of the active route, so the class has to be provided where
 * that route can be injected.
 */
import { Injectable, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { productCode } from 'app/contracts/rules/matches-product';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { staticDocumentsOf } from 'app/contracts/rules/static-documents';
import { PartnerSitesService } from 'app/contracts/state/partner-sites.service';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import type { TrackParams } from 'app/core/tracking/track-records';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import type { AttestationDocument } from '../../api/document-records';
import { certificateLabel } from '../../rules/certificate-label';
import { DocumentType } from '../../rules/document-types';
import type { GeneratedDocument, SavingsDocument } from '../../rules/generated-documents';
import * as Actions from '../../state/documents.actions';

/**
 * The optional fields really are absent for some kinds: the key information and savings statement
 * rows, for example, have no `id`, `date` or `tracking`.
 */
export interface DocumentRow {
  id?: string;
  title: string;
  /** "DDMMYYYY" */
  date?: string;
  /** Whether the row opens a request instead of a document. */
  isRequest?: boolean;
  /**
   * Analytics key first, then its parameters.
   */
  tracking?: [key: string, params: TrackParams];
  open: () => void;
}

/** Creates the rows of `ecl-documents-list` for each kind of document: title, analytics and what a tap opens. */
@Injectable()
export class DocumentRows {
  private readonly partnerSites = inject(PartnerSitesService);
  /**
   * Held as a signal, so a computed value that builds rows is computed again when the route's data
   * changes.
   */
  private readonly routeData = toSignal(inject(ActivatedRoute).data, { initialValue: {} as Record<string, unknown> });
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * The row ids come from the position in the list, so they identify a place and not a document.
   * The document's own `id` goes only into the action.
   */
  ofAnnuity({ idRente = '' }: Annuity, documents: readonly GeneratedDocument[]): DocumentRow[] {
    return documents.map(({ id, label, date }, index) => ({
      id: `annuity-document-${index}`,
      title: label,
      date,
      tracking: [`contracts.${this.page()}.documents.download`, { product_category: idRente, document_name: label }],
      // The result of `dispatch` isn't needed: the store runs an action without a subscription.
      open: () =>
        this.store.dispatch(
          new Actions.DocumentStateDownloadAnnuityDocument({ annuityNumber: idRente, documentId: id, documentLabel: label }),
        ),
    }));
  }

  ofContract(contract: Contract, documents: readonly GeneratedDocument[]): DocumentRow[] {
    // For the type COTISATION the label is a translation key, while other labels are shown as they
    // come. Analytics and the action get the untranslated label in both cases.
    return documents.map(({ id, label, date, type }, index) => ({
      id: `classic-generated-document-${index}`,
      title: type === DocumentType.COTISATION ? this.text(label) : label,
      date,
      tracking: this.download(contract, label),
      open: () =>
        this.store.dispatch(
          new Actions.ContractPageDownloadEditicDocument({ contractNumber: contract.numero, documentId: id, documentLabel: label }),
        ),
    }));
  }

  ofSavings(contract: Contract, documents: readonly SavingsDocument[]): DocumentRow[] {
    return documents.map(({ dateEnvoi, dateEtatSituation, dateIFU, libelle, typeAvenant, url = '' }, index) => {
      // The first match wins: `typeAvenant`, then `libelle` if there is a `dateIFU`, then the
      // general statement label. A record with only `dateEtatSituation` gets
      // "documents.situationState.label". The name serves as translation key for the title and
      // goes untranslated to analytics and the action.
      const name = typeAvenant || (dateIFU && libelle) || (dateEtatSituation && 'documents.situationState.label') || '';
      return {
        id: `generated-document-savings-wz-${index}`,
        title: this.text(name),
        date: dateEnvoi ?? dateEtatSituation ?? dateIFU,
        tracking: this.download(contract, name),
        open: () => this.store.dispatch(new Actions.ContractPageDownloadSavingsWZDocument({ name, url })),
      };
    });
  }

  /** Returns the row for the key information document of a savings product. */
  keyInformation(contract: Contract): DocumentRow {
    // Brings the different spellings of the start date into one form, such as "2019-04-01" to
    // "01042019". A date that is missing or can't be read becomes an empty text, and the row is
    // still created.
    const subscriptionDate = CalendarDate.read(contract.dateEffet)?.format('DDMMYYYY') ?? '';
    const document = { productCode: productCode(contract), subscriptionDate };
    return {
      title: this.text('documents.priips.keyInformationDocument.access.label'),
      open: () => this.store.dispatch(new Actions.ContractPageDownloadPriipsDocument(document)),
    };
  }

  /** Returns the row that opens the current statement of a savings contract, on the site that manages the contract. */
  savingsState({ numero }: Contract): DocumentRow {
    return {
      title: this.text('documents.situationState.onTheFly.label'),
      open: () => this.partnerSites.openSavingsSite(numero, 'etatsituation'),
    };
  }

  /** Returns the rows for certificates that are created when the customer taps them. */
  certificates(contract: Contract, certificates: readonly AttestationDocument[]): DocumentRow[] {
    const family = familyOf(contract);
    // Families with a name of their own here don't use the page's name. For EPARGNE the key is
    // "contracts.savings.documents.fast"; for a family that isn't listed, on a page named
    // "summary", it is "contracts.summary.documents.fast".
    const names: Partial<Record<string, string>> = { [ProductFamily.PREVOYANCE_SALARIE]: 'salaried', [ProductFamily.EPARGNE]: 'savings' };
    const key = `contracts.${names[family] ?? this.page()}.documents.fast`;
    return certificates.map((certificate) => ({
      title: certificateLabel(certificate, this.text),
      tracking: [key, { product_category: family, document_name: certificate.libelleDocument }],
      open: () => this.store.dispatch(new Actions.ContractPageDownloadAttestationDocument(certificate)),
    }));
  }

  /** Returns the rows for forms and guides that are part of the app. */
  forms(contract: Contract): DocumentRow[] {
    // `name` is a translation key, and analytics get the translated text here. The action finds
    // the document by `path`.
    return staticDocumentsOf(contract).map(({ name, path }) => ({
      title: this.text(name),
      tracking: this.download(contract, this.text(name)),
      open: () => this.store.dispatch(new Actions.DocumentListDownloadStaticLocalContractDocument({ documentName: path })),
    }));
  }

  /**
   * Builds the analytics entry shared by contract, savings and form rows. On a page named
   * "summary" the key is "contracts.summary.documents.download". For PREVOYANCE_SALARIE it is
   * "contract.prevoyance.employee.documents.download" on any page, with "contract" in the
   * singular.
   */
  private download(contract: Contract, name: string): DocumentRow['tracking'] {
    const family = familyOf(contract);
    const page = family === ProductFamily.PREVOYANCE_SALARIE ? 'contract.prevoyance.employee' : `contracts.${this.page()}`;
    return [`${page}.documents.download`, { product_category: family, document_name: name }];
  }

  /** Returns the name of the page in analytics keys. */
  private page(): string {
    // The route has to define `contractTypeTrackId`: `String` turns a missing value into the text
    // "undefined", which would then be part of the key.
    return String(this.routeData()['contractTypeTrackId']);
  }
}
