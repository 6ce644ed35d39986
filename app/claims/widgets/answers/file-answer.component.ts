import { Component, computed, effect, inject, untracked } from '@angular/core';
import { AddFilesComponent } from 'app/shell/attachments/add-files.component';
import { AnswerControl } from './asked-question';
import { ChosenFilesService } from './chosen-files.service';

/** Chooses one file, or several. The list of all chosen files stands under the questions. */
@Component({
  selector: 'ecl-file-answer',
  imports: [AddFilesComponent],
  template: `
    <!-- The question hides then, too; but only from a button that is gone does the focus go on to the next field. -->
    @if (isMultiple() || !names().length) {
      <ecl-add-files
        [fieldId]="'document-type-' + words().idQuestion"
        [label]="words().libelle"
        [mark]="mark()"
        [info]="words().infos"
        [isMultiple]="isMultiple()"
        (chosen)="add($event)"
      />
    }
  `,
})
export class FileAnswerComponent extends AnswerControl {
  private readonly files = inject(ChosenFilesService);

  protected readonly isMultiple = computed(() => this.asked().kind.takesFiles === 'several');
  protected readonly names = computed(() =>
    this.files
      .list()
      .filter(({ documentType }) => documentType.idQuestion === this.words().idQuestion)
      .map(({ name }) => name),
  );

  constructor() {
    super();
    effect(() => {
      const names = this.names();
      untracked(() => this.asked().control.setValue(names));
    });
  }

  protected add(files: File[]): void {
    const { idQuestion, libelle: label, obligatoire = false } = this.words();
    this.files.add(files, { idQuestion, label, type: 0, isRequired: obligatoire });
  }
}
