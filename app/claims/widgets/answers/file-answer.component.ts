import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, effect, inject, untracked } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { inputAccept } from 'app/shell/attachments/document-upload-rules';
import { AnswerControl } from './asked-question';
import { ChosenFilesService } from './chosen-files.service';

/** Chooses one file, or several. The list of all chosen files stands under the questions. */
@Component({
  selector: 'ecl-file-answer',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './file-answer.component.scss',
  template: `
    @if (isMultiple() || !names().length) {
      <button type="button" (click)="choose(field)">
        <img src="assets/img/icons/plus-outline-red.svg" alt="" />
        <span>{{ words().libelle }} {{ mark() }}</span>
      </button>
      @if (words().infos; as infos) {
        <p>{{ infos }}</p>
      }
    }
    <input
      #field
      hidden
      type="file"
      [id]="'document-type-' + words().idQuestion"
      [attr.aria-label]="words().libelle"
      [accept]="accept"
      [multiple]="isMultiple()"
      (change)="take(field)"
    />
  `,
})
export class FileAnswerComponent extends AnswerControl {
  private readonly device = inject(DeviceService);
  private readonly files = inject(ChosenFilesService);

  protected readonly accept = inputAccept;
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

  /** Android's own chooser offers no camera. */
  protected async choose(field: HTMLInputElement): Promise<void> {
    if (!this.device.isApp() || !this.device.isAndroid()) return field.click();
    const { data } = await this.modals.open(() => import('app/shell/modals/file-picker.modal').then((m) => m.FilePickerModal), {
      multiple: this.isMultiple(),
    });
    const chosen = (data as { inputEvent?: Event } | undefined)?.inputEvent;
    if (chosen) this.take(chosen.target as HTMLInputElement);
  }

  /** The same file can be chosen again. */
  protected take(field: HTMLInputElement): void {
    const { idQuestion, libelle: label, obligatoire = false } = this.words();
    const files = Array.from(field.files ?? []).slice(0, this.isMultiple() ? undefined : 1);
    field.value = '';
    this.files.add(files, { idQuestion, label, type: 0, isRequired: obligatoire });
  }
}
