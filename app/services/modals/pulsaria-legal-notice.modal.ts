/*
 * Shows a fixed French text, which does not pass through translation, inside the shared modal
 * frame. The frame's close button leads to the dismissal of the Ionic modal around it.
 */
import { Component, inject } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';

/** Legal notice of the company that runs the wellness programme. */
@Component({
  selector: 'ecl-pulsaria-legal-notice-modal',
  imports: [ModalComponent],
  template: `
    <ecl-modal title="Mentions légales" (closeButtonClicked)="dismiss()">
      <p>
        <strong>Pulsaria SARL</strong><br />
        Société à responsabilité limitée de droit français<br />
        8 rue du Bien-Être, 00000 Villeneuve-l'Exemple
      </p>
      <p><strong>Gérants :</strong> Camille Exemple, Dominique Exemple</p>
      <p><strong>Registre du commerce :</strong> Villeneuve-l'Exemple, 000 000 005</p>
      <p><strong>Numéro de TVA :</strong> FR00 000 000 005</p>
    </ecl-modal>
  `,
})
export class PulsariaLegalNoticeModal {
  private readonly dialog = inject(IonModalToken);

  protected dismiss(): void {
    // Closes without data and with the role 'close', which the opener can read from the result.
    // The promise is deliberately not awaited.
    void this.dialog.dismiss(undefined, 'close');
  }
}
