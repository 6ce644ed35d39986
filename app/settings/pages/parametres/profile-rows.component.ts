/*
 * Renders the rows it is given and reports taps to its parent, which decides what page to open. It
 * holds no state of its own.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { ProfileRow } from '../../rules/profile-rows';

/** Rows with the customer's details. A pencil marks those that can be changed. */
@Component({
  selector: 'ecl-profile-rows',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { class: 'rows', '[style.display]': "'block'", '[style.--lx-clamp]': "'block'" },
  template: `
    @for (row of rows(); track row.id) {
      <lx-list-item-grey-title-1
        [componentText]="row.value"
        [subtitle]="row.label | translate"
        [iconLeftActive]="true"
        [icon]="row.icon"
        [iconRightActive]="row.isEditable"
        icon-2="f09-edit"
        [disableCursorPointer]="!row.isEditable"
        color-bg="grey"
        [padding]="true"
        (checkEvent)="tap(row)"
      />
    }
  `,
})
export class ProfileRowsComponent {
  private readonly tracking = inject(TrackingService);

  /**
   * The IDs must be unique within the list, as the template tracks the rows by them.
   */
  readonly rows = input.required<ProfileRow[]>();

  /** Sent when the customer taps a detail that can be changed. */
  readonly edit = output<ProfileRow>();

  protected tap(row: ProfileRow): void {
    // Independent of the next check: a row with a tracking name is tracked even if it can't be
    // changed.
    if (row.tracking) this.tracking.sendTrackEvent(row.tracking);
    // The missing pencil alone doesn't stop a tap from arriving here, so read-only rows are held
    // back at this point.
    if (row.isEditable) this.edit.emit(row);
  }
}
