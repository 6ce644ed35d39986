/*
 * Puts the fields given by the parent into a form inside a modal and reports what the user
 * decides. Submitting emits `applied` and the second button emits `cleared`, but neither closes
 * the modal here; only the cross does, with the role "close" and no data.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input, output } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { TranslatePipe } from '@ngx-translate/core';
import { ActionDirective } from 'app/design-system/action.directive';
import { SubmitOnPressDirective } from 'app/design-system/submit-on-press.directive';
import { ModalComponent } from '../modal/modal.component';

/** Frame of a modal that filters a list: its fields, "apply" and "reset". Closing it with the cross leaves the list unchanged. */
@Component({
  selector: 'ecl-filter-modal',
  imports: [ActionDirective, ModalComponent, SubmitOnPressDirective, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './filter-modal.component.scss',
  template: `
    <ecl-modal [title]="heading() | translate" (closeButtonClicked)="dialog?.dismiss(undefined, 'close')">
      <form novalidate (submit)="$event.preventDefault(); applied.emit()">
        <div class="fields"><ng-content /></div>
        <div class="buttons">
          <lx-primary-button eclSubmitOnPress [eclAction]="applyText()" [disabled]="!canApply()" />
          <lx-primary-button secondary [eclAction]="resetText()" (buttonClicked)="cleared.emit()" />
        </div>
      </form>
      <ng-content select="[underButtons]" />
    </ecl-modal>
  `,
})
export class FilterModalComponent {
  /**
   * Optional, so that the frame can also be drawn outside a modal, where the cross does nothing.
   */
  protected readonly dialog = inject(IonModalToken, { optional: true });

  /** Translation keys. */
  readonly heading = input.required<string>();
  readonly applyText = input.required<string>();
  readonly resetText = input.required<string>();
  readonly canApply = input(true);

  /**
   * Emitted on the form's submit event, after the browser's own submission, which would load a
   * page, is prevented.
   */
  readonly applied = output<void>();
  /**
   * The frame holds no values, so the parent has to empty the fields.
   */
  readonly cleared = output<void>();
}
