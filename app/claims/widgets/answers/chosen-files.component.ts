/*
 * Lists the files held by the shared service, so a file added or removed elsewhere shows up here,
 * too. A press on a row previews its file, and the bin removes it through the service. The whole
 * element is hidden while the list is empty.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { FileUtilsService } from 'app/core/files/file-utils.service';
import { ChosenFile, ChosenFilesService } from './chosen-files.service';

/** All files of the declaration, to look at and to take back. */
@Component({
  selector: 'ecl-chosen-files',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', '[hidden]': '!files.list().length' },
  styles: ':host(:not([hidden])) { display: block; }',
  template: `
    @for (chosen of files.list(); track chosen.file ?? chosen.documentType) {
      <lx-list-item-black-title-2
        icon-2="./assets/img/icons/g09-delete-trash.svg"
        [padding]="true"
        [iconRightActive]="true"
        [componentText]="chosen.documentType.label"
        [subtitle]="chosen.name"
        [rightIconAction]="'claims.form.delete' | translate: { name: chosen.name }"
        (textEvent)="open(chosen)"
        (rightIconEvent)="files.remove(chosen)"
      />
    }
  `,
})
export class ChosenFilesComponent {
  private readonly viewer = inject(FileUtilsService);
  protected readonly files = inject(ChosenFilesService);

  protected open({ file }: ChosenFile): void {
    // An entry without its content can't be previewed, so a press on it does nothing. The blank
    // tab is opened first, still within the click, as browsers may block one that is opened later.
    // A rejected preview is ignored.
    if (file) this.viewer.openForPreviewFile(file, this.viewer.openBlankTab()).catch(() => undefined);
  }
}
