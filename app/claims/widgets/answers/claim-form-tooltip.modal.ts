/*
 * Shows the text it is given in a modal and keeps the line breaks in it. The close button
 * dismisses the dialog without data, under the role 'close'.
 */
import { Component, inject, input } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';

/** Explains a question. */
@Component({
  selector: 'ecl-claim-form-tooltip-modal',
  imports: [ModalComponent],
  styles: `
    p {
      /* Room for the close button, which stands beside the text. */
      padding-right: 3.2rem;
      white-space: pre-line;
    }
  `,
  template: `
    <ecl-modal (closeButtonClicked)="dialog.dismiss(undefined, 'close')">
      <p>{{ tooltipText() }}</p>
    </ecl-modal>
  `,
})
export class ClaimFormTooltipModal {
  protected readonly dialog = inject(IonModalToken);

  readonly tooltipText = input('');
}
