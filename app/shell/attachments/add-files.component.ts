import { Component, inject, input, output } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { TrackEventClickDirective } from 'app/core/tracking/track-event.directives';
import { inputAccept } from './document-upload-rules';

/** Button to choose one file or several. Files can also be dropped on it. */
@Component({
  selector: 'ecl-add-files',
  imports: [TrackEventClickDirective],
  styleUrl: './add-files.component.scss',
  template: `
    <button
      type="button"
      [trackEventClick]="tracking()"
      (click)="choose(field)"
      (dragenter)="$event.preventDefault()"
      (dragover)="$event.preventDefault()"
      (drop)="drop($event, field)"
    >
      <img src="assets/img/icons/plus-outline-red.svg" alt="" />
      <span>{{ label() }} {{ mark() }}</span>
    </button>
    @if (info(); as info) {
      <p>{{ info }}</p>
    }
    <input
      #field
      hidden
      type="file"
      [id]="fieldId()"
      [attr.aria-label]="label()"
      [accept]="accept"
      [multiple]="isMultiple()"
      (change)="take(field)"
    />
  `,
})
export class AddFilesComponent {
  private readonly device = inject(DeviceService);
  private readonly modals = inject(ModalService);

  /** Translated text; `info` is translated, too. */
  readonly label = input.required<string>();
  /** Shown after the label, such as "*". */
  readonly mark = input<string>();
  readonly info = input<string | null>();
  readonly fieldId = input('');
  readonly isMultiple = input(false);
  readonly tracking = input<string>();

  readonly chosen = output<File[]>();

  protected readonly accept = inputAccept;

  /** Opens the file chooser. On Android, it offers no camera, so the phone app opens its own modal there. */
  protected async choose(field: HTMLInputElement): Promise<void> {
    if (!this.device.isApp() || !this.device.isAndroid()) return field.click();
    const { data } = await this.modals.open(
      later(() => import('../modals/file-picker.modal').then((m) => m.FilePickerModal)),
      {
        multiple: this.isMultiple(),
      },
    );
    const picked = (data as { inputEvent?: Event } | undefined)?.inputEvent;
    if (picked) this.take(picked.target as HTMLInputElement);
  }

  protected drop(event: DragEvent, field: HTMLInputElement): void {
    event.preventDefault();
    field.files = event.dataTransfer!.files;
    this.take(field);
  }

  /** Takes the chosen files, and empties the field so that the same file can be chosen again. */
  protected take(field: HTMLInputElement): void {
    const files = Array.from(field.files ?? []).slice(0, this.isMultiple() ? undefined : 1);
    field.value = '';
    if (files.length) this.chosen.emit(files);
  }
}
