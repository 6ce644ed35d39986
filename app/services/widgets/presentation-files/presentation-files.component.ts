/*
 * Turns each `PresentationFile` into a row whose label is translated and whose tap is tracked
 * under the file's own `trackId`. The tap passes the file's path to `open`, which puts the
 * configured document address before it and leaves the opening to `OutsideService`.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { OutsideService } from 'app/core/platform/outside.service';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';
import type { PresentationFile } from '../../rules/service-media';

/** List of PDFs about a service. A tap opens the file outside the app. */
@Component({
  selector: 'ecl-presentation-files',
  imports: [TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', '[style.display]': "'block'" },
  template: `
    @for (file of files(); track file.filePath) {
      <lx-list-item-black-title-2
        [componentText]="file.label | translate"
        [iconLeftActive]="true"
        icon="assets/img/icons/g07-pdf-document.svg"
        [iconRightActive]="true"
        [icon2]="'assets/img/icons/f12-download-arrow.svg'"
        [padding]="true"
        [trackEventClick]="file.trackId"
        (checkEvent)="open(file.filePath)"
      />
    }
  `,
})
export class PresentationFilesComponent {
  private readonly environment = inject(EnvironmentService);
  private readonly outside = inject(OutsideService);

  /**
   * Rows are tracked by `filePath`, so a path should occur only once in the list. An empty list
   * gives no rows.
   */
  readonly files = input.required<PresentationFile[]>();

  /**
   * The path is relative and has no leading slash, as the slash is added here: "guides/a.pdf"
   * becomes the configured address followed by "/guides/a.pdf".
   */
  protected open(path: string): void {
    this.outside.open(`${this.environment.environment.orvantisDocumentDatabase}/${path}`);
  }
}
