import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, input, output, signal, untracked } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { Store, TypedSelector } from '@ngxs/store';
import type { Annuity, Contract } from 'app/contracts/api/customer-records';
import type { ModalRPA } from 'app/contracts/rules/certificate-requests';
import { familyOf, isEligibleDocumentsPriips, isWZSavingsEligible } from 'app/contracts/rules/contract-helper';
import { productCode } from 'app/contracts/rules/matches-product';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { staticDocumentsOf } from 'app/contracts/rules/static-documents';
import type { ManageItem } from 'app/contracts/rules/manage-item';
import { PartnerSitesService } from 'app/contracts/state/partner-sites.service';

import { CalendarDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import type { TrackParams } from 'app/core/tracking/track-records';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { certificateLabel } from '../../rules/certificate-label';
import { DocumentType } from '../../rules/document-types';
import type { GeneratedDocument, SavingsDocument } from '../../rules/generated-documents';
import * as Actions from '../../state/documents.actions';
import { DocumentState } from '../../state/documents.state';

interface Row {
  id?: string;
  title: string;
  /** "DDMMYYYY" */
  date?: string;
  /** The row leads to a request in place of a document. */
  isRequest?: boolean;
  tracking?: [key: string, params: TrackParams];
  open: () => void;
}

const PAGE = 10;
const writtenDay = new Intl.DateTimeFormat('fr-FR', { dateStyle: 'medium' });

/** The documents of a contract or an annuity: those written already, those that can be had now, and forms. A tap opens the document. */
@Component({
  selector: 'ecl-documents-list',
  imports: [NgTemplateOutlet, SectionComponent, StateBoxComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './documents-list.component.scss',
  templateUrl: './documents-list.component.html',
})
export class DocumentListComponent {
  private readonly partnerSites = inject(PartnerSitesService);
  private readonly store = inject(Store);
  private readonly text = translator();
  private readonly routeData = toSignal(inject(ActivatedRoute).data, { initialValue: {} as Record<string, unknown> });

  readonly contract = input<Contract>();
  readonly annuity = input<Annuity>();
  /** By which the annuity's documents are found. */
  readonly annuityNumber = input('');
  /** Online requests for documents. */
  readonly fastItems = input<ManageItem[]>([]);
  /** Certificates that are written after some questions. */
  readonly modalFastItem = input<ModalRPA[]>([]);
  readonly hideEmptyMessage = input(false);

  readonly modalFastItemClicked = output<ModalRPA>();

  private readonly shownCount = signal(PAGE);
  private readonly isSavingsWZ = computed(() => !!this.contract() && isWZSavingsEligible(this.contract()!));

  /** How the load of the documents stands. */
  protected readonly status = computed(() => {
    const contract = this.contract();
    if (this.annuity()) return this.read(DocumentState.annuityDocumentsStatus);
    return contract && !this.isSavingsWZ() ? this.read(DocumentState.contractDocumentsStatus(contract.numero)) : 'loaded';
  });

  private readonly written = computed<Row[]>(() => {
    const [annuity, contract] = [this.annuity(), this.contract()];
    if (annuity) return (this.read(DocumentState.annuityDocuments(this.annuityNumber())) ?? []).map(this.annuityRow(annuity));
    if (!contract) return [];
    const rows = this.isSavingsWZ()
      ? this.read(DocumentState.savingsWzContractGeneratedDocuments(contract.numero)).map(this.savingsRow)
      : this.read(DocumentState.contractGeneratedDocuments(contract.numero)).map(this.contractRow(contract));
    return isEligibleDocumentsPriips(contract) ? [...rows, this.keyInformationRow(contract)] : rows;
  });
  protected readonly documents = computed(() => (this.annuity() ? this.written() : this.written().slice(0, this.shownCount())));
  protected readonly hasMore = computed(() => this.documents().length < this.written().length);

  private readonly certificates = computed<Row[]>(() => {
    const contract = this.contract();
    if (!contract || this.isSavingsWZ()) return [];
    return this.read(DocumentState.generatedOnTheFlyDocuments(contract.numero)).map((certificate) => ({
      title: certificateLabel(certificate, this.text),
      tracking: [this.trackIdFast(), { product_category: this.family(), document_name: certificate.libelleDocument }],
      open: () => this.store.dispatch(new Actions.ContractPageDownloadAttestationDocument(certificate)),
    }));
  });

  /** What can be had now. */
  protected readonly others = computed<Row[]>(() => [
    ...(this.isSavingsWZ() ? [this.situationRow(this.contract()!)] : []),
    ...this.certificates(),
    ...this.modalFastItem().map((modal): Row => {
      const title = this.text(`${modal}.title`);
      return { title, isRequest: true, tracking: [modal, { act_label: title }], open: () => this.modalFastItemClicked.emit(modal) };
    }),
    ...this.fastItems().map(({ label, tracking = '', open }): Row => ({
      title: label,
      isRequest: true,
      tracking: [tracking, { act_label: label }],
      open: () => this.store.dispatch(open),
    })),
  ]);

  protected readonly forms = computed<Row[]>(() => {
    const contract = this.contract();
    return (contract ? staticDocumentsOf(contract) : []).map(({ name, path }) => ({
      title: this.text(name),
      tracking: this.download(this.text(name)),
      open: () => this.store.dispatch(new Actions.DocumentListDownloadStaticLocalContractDocument({ documentName: path })),
    }));
  });

  protected readonly isEmpty = computed(
    () => !this.hideEmptyMessage() && !this.written().length && !this.certificates().length && !this.forms().length,
  );

  constructor() {
    effect(() => this.load());
  }

  protected load(): void {
    const load = this.annuity()
      ? new Actions.DocumentStateGetAllAnnuityDocument()
      : this.contract() && !this.isSavingsWZ() && new Actions.DocumentListGetContractDocuments(this.contract()!.numero);
    if (load) untracked(() => this.store.dispatch(load));
  }

  protected showMore(): void {
    this.shownCount.update((count) => count + PAGE);
  }

  protected writtenDay(date: string | undefined): string {
    const day = CalendarDate.read(date);
    return day ? writtenDay.format(day.toDate()) : '';
  }

  protected isNew(date: string | undefined): boolean {
    const day = CalendarDate.read(date);
    return !!day && day > CalendarDate.today().plus({ months: -1 });
  }

  private readonly annuityRow =
    ({ idRente = '' }: Annuity) =>
    ({ id, label, date }: GeneratedDocument, index: number): Row => ({
      id: `annuity-document-${index}`,
      title: label,
      date,
      tracking: [this.trackIdDownload(), { product_category: idRente, document_name: label }],
      open: () =>
        this.store.dispatch(
          new Actions.DocumentStateDownloadAnnuityDocument({ annuityNumber: idRente, documentId: id, documentLabel: label }),
        ),
    });

  private readonly contractRow =
    ({ numero: contractNumber }: Contract) =>
    ({ id, label, date, type }: GeneratedDocument, index: number): Row => ({
      id: `classic-generated-document-${index}`,
      title: type === DocumentType.COTISATION ? this.text(label) : label,
      date,
      tracking: this.download(label),
      open: () =>
        this.store.dispatch(new Actions.ContractPageDownloadEditicDocument({ contractNumber, documentId: id, documentLabel: label })),
    });

  private readonly savingsRow = (document: SavingsDocument, index: number): Row => {
    const { dateEnvoi, dateEtatSituation, dateIFU, libelle, typeAvenant, url = '' } = document;
    const name = typeAvenant || (dateIFU && libelle) || (dateEtatSituation && 'documents.situationState.label') || '';
    return {
      id: `generated-document-savings-wz-${index}`,
      title: this.text(name),
      date: dateEnvoi ?? dateEtatSituation ?? dateIFU,
      tracking: this.download(name),
      open: () => this.store.dispatch(new Actions.ContractPageDownloadSavingsWZDocument({ name, url })),
    };
  };

  private keyInformationRow(contract: Contract): Row {
    const document = { productCode: productCode(contract), subscriptionDate: contract.dateEffet ?? '' };
    return {
      title: this.text('documents.priips.keyInformationDocument.access.label'),
      open: () => this.store.dispatch(new Actions.ContractPageDownloadPriipsDocument(document)),
    };
  }

  private situationRow({ numero }: Contract): Row {
    return {
      title: this.text('documents.situationState.onTheFly.label'),
      open: () => this.partnerSites.openSavingsSite(numero, 'etatsituation'),
    };
  }

  private download(name: string): Row['tracking'] {
    return [this.trackIdDownload(), { product_category: this.family(), document_name: name }];
  }

  private family(): string {
    const contract = this.contract();
    return contract ? familyOf(contract) : '';
  }

  private trackIdDownload(): string {
    const page = this.family() === ProductFamily.PREVOYANCE_SALARIE ? 'contract.prevoyance.employee' : `contracts.${this.pageName()}`;
    return `${page}.documents.download`;
  }

  private trackIdFast(): string {
    const names: Partial<Record<string, string>> = { [ProductFamily.PREVOYANCE_SALARIE]: 'salaried', [ProductFamily.EPARGNE]: 'savings' };
    return `contracts.${names[this.family()] ?? this.pageName()}.documents.fast`;
  }

  /** What the page is called in tracking keys. */
  private pageName(): string {
    return String(this.routeData()['contractTypeTrackId']);
  }

  private read<Value>(selector: (...held: never[]) => Value): Value {
    return this.store.selectSignal(selector as TypedSelector<Value>)();
  }
}
