/*
 * Lets the customer add files to a question and mirrors their names in its form control. Added
 * files go to the shared attachment list, the names are computed from that list, and an effect
 * writes them to the control. The list is thus the source, and the control follows when a file is
 * removed elsewhere.
 */
import { Component, computed, effect, inject, untracked } from '@angular/core';
import { AddFilesComponent } from 'app/shell/attachments/add-files.component';
import { AnswerControl } from './asked-question';
import { ChosenFilesService } from './chosen-files.service';

/** Button for choosing one or several files. The list of all chosen files is below the questions. */
@Component({
  selector: 'ecl-file-answer',
  imports: [AddFilesComponent],
  template: `
    <!--
      A question for a single file is hidden once the file is chosen. Its button must be removed, not only hidden, so that the focus moves
      on to the next field.
    -->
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
  private readonly attachments = inject(ChosenFilesService).attachments;

  protected readonly isMultiple = computed(() => this.asked().kind.takesFiles === 'several');
  /**
   * The list holds the files of all questions, so they are told apart by the question's id.
   */
  protected readonly names = computed(() =>
    this.attachments
      .files()
      .filter(({ documentType }) => documentType.idQuestion === this.words().idQuestion)
      .map(({ name }) => name),
  );

  constructor() {
    super();
    effect(() => {
      const names = this.names();
      // Untracked, so that signals read while the control is set don't become triggers of this
      // effect.
      untracked(() => this.asked().control.setValue(names));
    });
  }

  protected add(files: File[]): void {
    const { idQuestion, libelle: label, obligatoire = false } = this.words();
    this.attachments.add(files, { idQuestion, label, type: 0, isRequired: obligatoire });
  }
}
