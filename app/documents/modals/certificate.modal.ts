/*
 * Shows a form whose questions depend on the required `id`, and closes with the answers. The id
 * selects the form; its rows and a read-only e-mail row are displayed together, while the validity
 * of its group decides whether the send button is enabled. Both ways out close the modal through
 * the injected dialog and report an event whose name starts with the id, but only sending passes
 * data to the opener.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, OnInit, computed, inject, input, signal } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonModalToken } from '@ionic/angular';
import type { ModalRPA } from 'app/contracts/rules/certificate-requests';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SubmitOnPressDirective } from 'app/design-system/submit-on-press.directive';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';
import { CERTIFICATE_DETAILS, certificateForm } from './certificate-form';

/** Asks for the details that a certificate needs. If the customer sends them, the modal closes with the answers and the role "send". */
@Component({
  selector: 'ecl-modal-documents-rpa',
  imports: [FormFieldsComponent, ModalComponent, ReactiveFormsModule, SharedModule, SubmitOnPressDirective],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './certificate.modal.scss',
  template: `
    <ecl-modal [title]="id() + '.title' | translate" (closeButtonClicked)="dismiss('close')">
      <form [formGroup]="group()" (ngSubmit)="send()">
        @if (detail(); as detail) {
          <p>{{ detail | translate }}</p>
        }
        <ecl-form-fields [fields]="rows()" />
        <p>* {{ 'contract.documents.rpa.mandatory' | translate }}</p>
        <div class="buttons">
          <lx-primary-button eclSubmitOnPress eclAction="contract.documents.rpa.send" [disabled]="!isValid()" />
          <lx-primary-button secondary eclAction="contract.documents.rpa.cancel" (buttonClicked)="dismiss('cancel')" />
        </div>
      </form>
    </ecl-modal>
  `,
})
export class ModalDocumentsRpaComponent implements OnInit {
  private readonly dialog = inject(IonModalToken);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();

  readonly id = input.required<ModalRPA>();
  /** E-mail address to which the certificate will be sent. */
  readonly formData = input('');

  protected readonly detail = computed(() => CERTIFICATE_DETAILS[this.id()]);
  /**
   * Computed once per id, so `group` and `rows` refer to the same controls: what is typed in the
   * rows is what `send` reads from the group.
   */
  private readonly form = computed(() => certificateForm(this.id(), this.text));
  protected readonly group = computed(() => this.form().group);
  /**
   * Copy of the group's validity. The validity of a form group isn't a signal, so the template
   * reads this one instead.
   */
  protected readonly isValid = signal(false);

  /**
   * This control isn't added to the group, so the address is displayed but is not among the
   * answers that `send` returns.
   */
  private readonly email = computed((): FormField => ({
    kind: 'email',
    control: new FormControl({ value: this.formData(), disabled: true }),
    label: 'contract.documents.rpa.email',
    mark: '*',
    instruction: 'contract.documents.rpa.emailInstruction',
  }));
  protected readonly rows = computed(() => [...this.form().rows(), this.email()]);

  ngOnInit(): void {
    const group: FormGroup = this.group();
    // Set by hand first, because `statusChanges` emits only later changes, not the status at the
    // time of subscribing.
    this.isValid.set(group.valid);
    group.statusChanges.subscribe(() => this.isValid.set(group.valid));
  }

  protected async send(): Promise<void> {
    // An invalid group stops here and the modal stays open. `dismiss` resolves to false if the
    // modal was already closed, so a second press doesn't track a second event.
    const isFirst = this.group().valid && (await this.dialog.dismiss(this.group().value, 'send'));
    if (isFirst) this.tracking.sendTrackEvent(`${this.id()}.send`);
  }

  protected dismiss(by: 'cancel' | 'close'): void {
    // Passes neither data nor the role "send", so the opener treats both "cancel" and "close" as
    // no request.
    void this.dialog.dismiss();
    this.tracking.sendTrackEvent(`${this.id()}.${by}`);
  }
}
