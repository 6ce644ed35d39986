/*
 * Turns the customer's generated documents into tappable rows for the home page. One computed
 * value cuts the input to the maximum size, drops the types that aren't shown here and prepares
 * the title, date and badge for the template. A tap hands the document back to the parent through
 * an output. Without rows, the whole section is left out, heading included.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CalendarDate, shortDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import { DocumentType } from 'app/documents/rules/document-types';
import type { GeneratedDocument } from 'app/documents/rules/generated-documents';
import { SectionComponent } from 'app/shell/blocks/section/section.component';

/**
 * Typed as unknown[] so that includes() accepts whatever type a document has, even one outside
 * this list.
 */
const SHOWN_TYPES: unknown[] = [DocumentType.ATTESTATION, DocumentType.AUTRES, DocumentType.COTISATION];

/** The latest documents that were written for the customer. */
@Component({
  selector: 'ecl-home-documents-list',
  imports: [SectionComponent, TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    @if (rows().length) {
      <ecl-section heading="home.documents.title">
        @for (row of rows(); track $index) {
          <lx-list-item-black-title-2
            trackEventClick="home.documents.download"
            [trackParams]="{ document_name: row.title }"
            [componentText]="row.title"
            [subtitle]="'documents.emitted.label' | translate: { date: row.date }"
            [badgeActive]="row.isNew"
            [badgetitle]="'documents.status.new' | translate"
            [badgeStatus]="true"
            [iconRightActive]="true"
            [icon2]="'assets/img/icons/f12-download-arrow.svg'"
            [padding]="true"
            (checkEvent)="selectDocuments.emit(row.document)"
          />
        }
      </ecl-section>
    }
  `,
})
export class HomeDocumentsListComponent {
  private readonly text = translator();

  /** Maximum number of documents shown. */
  readonly maxSize = input.required<number>();
  /** Documents, sorted with the newest first. */
  readonly generatedDocuments = input.required<GeneratedDocument[]>();

  /**
   * Emits the document as it was received, not the displayed row. What happens with it is up to
   * the parent.
   */
  readonly selectDocuments = output<GeneratedDocument>();

  /**
   * The cut comes before the type filter, and places of dropped documents aren't filled up: with a
   * maximum of 3 and one other type among the first 3, two rows remain.
   */
  protected readonly rows = computed(() => {
    // A document dated exactly one month ago is no longer new: on 15 May the limit is 15 April, so
    // 16 April gets the badge and 15 April doesn't.
    const monthAgo = CalendarDate.today().plus({ months: -1 });
    return this.generatedDocuments()
      .slice(0, this.maxSize())
      .filter(({ type }) => SHOWN_TYPES.includes(type))
      .map((document) => {
        // For COTISATION the label is a translation key, while the other types bring a text that
        // is shown as it is.
        const { date, label, type } = document;
        const day = CalendarDate.read(date);
        return {
          document,
          title: type === DocumentType.COTISATION && label ? this.text(label) : label,
          date: shortDate(date),
          isNew: !!day && day > monthAgo,
        };
      });
  });
}
