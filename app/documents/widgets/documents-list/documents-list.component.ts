/*
 * Collects the documents of one contract or annuity and offers them as groups of rows to the
 * template. When an input changes, an effect dispatches the load action; the computed values read
 * the results from the store and have `DocumentRows` build the rows. An annuity takes precedence
 * if both inputs are set. Contracts for which `isSavingsWZ` holds follow their own path: nothing
 * is loaded for them here, their documents come from a separate selector, and they get a statement
 * row instead of certificates.
 */
import { NgTemplateOutlet } from '@angular/common';
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, input, output, signal, untracked } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store, TypedSelector } from '@ngxs/store';
import type { ModalRPA } from 'app/contracts/rules/certificate-requests';
import { isEligibleDocumentsPriips, isWZSavingsEligible } from 'app/contracts/rules/contract-helper';
import type { ManageItem } from 'app/contracts/rules/manage-item';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import * as Actions from '../../state/documents.actions';
import { DocumentState } from '../../state/documents.state';
import { type DocumentRow, DocumentRows } from './document-rows';

/**
 * Both the number of rows shown at first and the number that each `showMore` adds.
 */
const PAGE = 10;
/**
 * Created once and shared. The method of the same name reaches it because a bare `writtenDay`
 * means this constant and not `this.writtenDay`.
 */
const writtenDay = new Intl.DateTimeFormat('fr-FR', { dateStyle: 'medium' });

/** Lists the documents of a contract or an annuity: those that already exist, those available on request, and forms. */
@Component({
  selector: 'ecl-documents-list',
  imports: [NgTemplateOutlet, SectionComponent, StateBoxComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  providers: [DocumentRows],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './documents-list.component.scss',
  templateUrl: './documents-list.component.html',
})
export class DocumentListComponent {
  private readonly rows = inject(DocumentRows);
  private readonly store = inject(Store);
  private readonly text = translator();

  readonly contract = input<Contract>();
  readonly annuity = input<Annuity>();
  /** Number by which the annuity's documents are selected. */
  readonly annuityNumber = input('');
  /** Links to online requests for documents. */
  readonly fastItems = input<ManageItem[]>([]);
  /** Certificates that the customer requests in a modal. */
  readonly modalFastItem = input<ModalRPA[]>([]);
  readonly hideEmptyMessage = input(false);

  readonly modalFastItemClicked = output<ModalRPA>();

  private readonly shownCount = signal(PAGE);
  /**
   * True only if there is a contract, which is why code behind this check may use
   * `this.contract()!`.
   */
  private readonly isSavingsWZ = computed(() => !!this.contract() && isWZSavingsEligible(this.contract()!));

  /** Loading status of the documents. */
  protected readonly status = computed(() => {
    const contract = this.contract();
    if (this.annuity()) return this.read(DocumentState.annuityDocumentsStatus);
    // Where `load` requests nothing, the status is "loaded" at once. Otherwise the list would wait
    // for an answer to a request that was never sent.
    return contract && !this.isSavingsWZ() ? this.read(DocumentState.contractDocumentsStatus(contract.numero)) : 'loaded';
  });

  /**
   * All rows for existing documents, before paging. The key information row comes last and counts
   * as a row: after ten documents it is the eleventh, so `documents` leaves it out until
   * `showMore` is called.
   */
  private readonly written = computed<DocumentRow[]>(() => {
    const [annuity, contract] = [this.annuity(), this.contract()];
    // The documents are selected by the `annuityNumber` input, not by the number in the annuity
    // record, so a caller has to set both inputs.
    if (annuity) return this.rows.ofAnnuity(annuity, this.read(DocumentState.annuityDocuments(this.annuityNumber())) ?? []);
    if (!contract) return [];
    const rows = this.isSavingsWZ()
      ? this.rows.ofSavings(contract, this.read(DocumentState.savingsWzContractGeneratedDocuments(contract.numero)))
      : this.rows.ofContract(contract, this.read(DocumentState.contractGeneratedDocuments(contract.numero)));
    return isEligibleDocumentsPriips(contract) ? [...rows, this.rows.keyInformation(contract)] : rows;
  });
  /**
   * Only a contract's rows are paged. For an annuity both lists have the same length, so `hasMore`
   * is false.
   */
  protected readonly documents = computed(() => (this.annuity() ? this.written() : this.written().slice(0, this.shownCount())));
  protected readonly hasMore = computed(() => this.documents().length < this.written().length);

  private readonly certificates = computed<DocumentRow[]>(() => {
    const contract = this.contract();
    if (!contract || this.isSavingsWZ()) return [];
    return this.rows.certificates(contract, this.read(DocumentState.generatedOnTheFlyDocuments(contract.numero)));
  });

  /** Rows for documents that are only created or requested when the customer taps them. */
  protected readonly others = computed<DocumentRow[]>(() => [
    ...(this.isSavingsWZ() ? [this.rows.savingsState(this.contract()!)] : []),
    ...this.certificates(),
    ...this.modalFastItem().map((modal): DocumentRow => {
      // The modal's name is used twice: as the prefix of the title's translation key and as the
      // analytics key.
      const title = this.text(`${modal}.title`);
      return { title, isRequest: true, tracking: [modal, { act_label: title }], open: () => this.modalFastItemClicked.emit(modal) };
    }),
    ...this.fastItems().map(({ label, tracking = '', open }): DocumentRow => ({
      title: label,
      isRequest: true,
      tracking: [tracking, { act_label: label }],
      // The item's `open` is the action to dispatch, unlike a row's `open`, which is a function to
      // call.
      open: () => this.store.dispatch(open),
    })),
  ]);

  protected readonly forms = computed(() => (this.contract() ? this.rows.forms(this.contract()!) : []));

  /**
   * Rows for requests and the savings statement don't count as documents here. A page that offers
   * such other ways can set `hideEmptyMessage`.
   */
  protected readonly isEmpty = computed(
    () => !this.annuity() && !this.hideEmptyMessage() && !this.written().length && !this.certificates().length && !this.forms().length,
  );

  constructor() {
    // Runs `load` again when the annuity, the contract or its savings check changes. `effect`
    // needs an injection context, which the constructor provides.
    effect(() => this.load());
  }

  protected load(): void {
    const load = this.annuity()
      ? new Actions.DocumentStateGetAllAnnuityDocument()
      : this.contract() && !this.isSavingsWZ() && new Actions.DocumentListGetContractDocuments(this.contract()!.numero);
    // `untracked` keeps signals that are read during the dispatch from becoming dependencies of
    // the effect, where a change of state could start the loading again. `load` is false or
    // undefined if there is nothing to request.
    if (load) untracked(() => this.store.dispatch(load));
  }

  protected showMore(): void {
    // The count may exceed the number of rows, since `slice` stops at the end: with 25 rows it
    // goes 10, 20, 30 and the last step shows 25.
    this.shownCount.update((count) => count + PAGE);
  }

  protected writtenDay(date: string | undefined): string {
    const day = CalendarDate.read(date);
    return day ? writtenDay.format(day.toDate()) : '';
  }

  /**
   * The limit itself is excluded: on 15 March, a document of 16 February is new and one of 15
   * February isn't. A missing or unreadable date is never new.
   */
  protected isNew(date: string | undefined): boolean {
    const day = CalendarDate.read(date);
    return !!day && day > CalendarDate.today().plus({ months: -1 });
  }

  /**
   * Reads the current value through a signal, so a computed value that calls this follows later
   * changes in the store. The cast lets selectors with different parameter lists share this
   * method.
   */
  private read<Value>(selector: (...held: never[]) => Value): Value {
    return this.store.selectSignal(selector as TypedSelector<Value>)();
  }
}
