import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { IonModalToken } from '@ionic/angular';
import { inputAccept } from '../attachments/document-upload-rules';
import { ModalComponent } from '../frames/modal/modal.component';
import { SharedModule } from '../shared.module';

/**
 * Replaces Android's own file chooser, which has no camera: offers to take a photo or to choose a file.
 * Closes with `{ inputEvent }`, the `change` event of the field with the chosen files.
 */
@Component({
  selector: 'ecl-file-picker-modal',
  imports: [ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './file-picker.modal.scss',
  template: `
    <ecl-modal (closeButtonClicked)="dialog.dismiss(undefined, 'close')">
      <button type="button" [trackEventClick]="trackingKey + '.pick.photo'" (click)="camera.click()">
        <img src="assets/img/icons/g57-photo.svg" alt="" />
        {{ 'health.request.step.uploadDocuments.pickerModal.cameraChoice' | translate }}
      </button>
      <input
        #camera
        hidden
        type="file"
        id="picker-choice_camera"
        accept="image/*"
        capture="environment"
        [multiple]="multiple()"
        (change)="give($event)"
      />
      <lx-divider [hrShow]="true" [fullWidth]="true" />
      <button type="button" [trackEventClick]="trackingKey + '.pick.file'" (click)="file.click()">
        <img src="assets/img/icons/g06-my-claims.svg" alt="" />
        {{ 'health.request.step.uploadDocuments.pickerModal.fileChoice' | translate }}
      </button>
      <input #file hidden type="file" id="picker-choice_file" [accept]="accept" [multiple]="multiple()" (change)="give($event)" />
    </ecl-modal>
  `,
})
export class FilePickerModal {
  protected readonly dialog = inject(IonModalToken);

  readonly multiple = input(false);

  protected readonly accept = inputAccept;
  protected readonly trackingKey = trackingKeyOf(inject(Router));

  protected give(inputEvent: Event): void {
    void this.dialog.dismiss({ inputEvent });
  }
}

/** Returns the beginning of the analytics keys, which is defined in the route of the page under the modal. */
function trackingKeyOf({ routerState }: Router): string {
  let route = routerState.snapshot.root;
  while (route.firstChild) route = route.firstChild;
  return route.data['eventBaseTrackId'] as string;
}
