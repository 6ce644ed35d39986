/*
 * Shows an `AttachmentList` that the parent passes in, and holds no files itself. Accepted files
 * become rows that can be opened or removed, and files still being checked get a loader. Both
 * groups are computed from the list's signals, so a file leaves the loaders once its check ends
 * and turns into a row if it was accepted. An optional document type narrows both groups in the
 * same way.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { FileUtilsService } from 'app/core/files/file-utils.service';
import { TrackEventRightIconEventDirective } from 'app/core/tracking/track-event.directives';
import type { Attachment, AttachmentList } from './attachment-list';
import type { DocumentType } from './attachment.service';

/** Lists the files of a request, or only those of one type. The customer can open and remove them. */
@Component({
  selector: 'ecl-attachments',
  imports: [TrackEventRightIconEventDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', 'aria-live': 'polite' },
  styleUrl: './attachments.component.scss',
  template: `
    @for (chosen of files(); track chosen) {
      <lx-list-item-black-title-2
        icon-2="./assets/img/icons/g09-delete-trash.svg"
        [eclTrackEventRightIconEvent]="tracking()"
        [padding]="true"
        [iconRightActive]="true"
        [componentText]="chosen.documentType.label || chosen.name"
        [subtitle]="chosen.documentType.label ? chosen.name : ''"
        [rightIconAction]="'claims.form.delete' | translate: { name: chosen.name }"
        (textEvent)="open(chosen)"
        (rightIconEvent)="list().remove(chosen)"
      />
    }
    @for (chosen of pending(); track chosen) {
      <div class="pending">
        <p>
          {{ chosen.documentType.label }}
          <small>{{ 'app.attachments.pending' | translate: { name: chosen.name } }}</small>
        </p>
        <lx-loader-2 gif-icon="loading" [isActive]="true" [backgroundOpacity]="false" [imgHeight]="32" [imgWidth]="32" />
      </div>
    }
  `,
})
export class AttachmentsComponent {
  private readonly viewer = inject(FileUtilsService);

  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  readonly list = input.required<AttachmentList<any>>();
  /** Shows only the files of this type. */
  readonly documentType = input<DocumentType>();
  /** Analytics key of the removal. */
  readonly tracking = input<string>();

  /**
   * `isShown` is declared further down, which works because a computed signal runs when it is
   * first read, after all fields are set.
   */
  protected readonly files = computed(() => this.list().files().filter(this.isShown()));
  protected readonly pending = computed(() => this.list().pending().filter(this.isShown()));

  /**
   * Returns a predicate rather than a result, so one filter serves both groups and is rebuilt when
   * the wanted type changes.
   */
  private readonly isShown = computed(() => {
    const wanted = this.documentType();
    // Number and label must both match: two types that share the number 0 but have different
    // labels are kept apart.
    return ({ documentType }: Attachment) => !wanted || (documentType.type === wanted.type && documentType.label === wanted.label);
  });

  protected open({ file }: Attachment): void {
    // The blank tab is an argument, so it is requested before the preview starts, while the tap is
    // still being handled. An attachment without content does nothing here, and a failed preview
    // is ignored.
    if (file) this.viewer.openForPreviewFile(file, this.viewer.openBlankTab()).catch(() => undefined);
  }
}
