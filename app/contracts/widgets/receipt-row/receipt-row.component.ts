/*
 * Draws one clickable row with a PDF icon and a download arrow. It loads nothing itself: the list
 * item's `checkEvent` is passed on as `opened`, and the parent decides what follows.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { TRACK_EVENT_DIRECTIVES } from 'app/core/tracking/track-event.directives';

/** Row that opens the statement of a payment. */
@Component({
  selector: 'ecl-receipt-row',
  imports: [TRACK_EVENT_DIRECTIVES, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <lx-list-item-black-title-2
      [trackEventClick]="tracking()"
      [colorBg]="colorBg()"
      [componentText]="'contract.prevoyance.payments.receipt' | translate"
      [iconLeftActive]="true"
      icon="assets/img/icons/g07-pdf-document.svg"
      [iconRightActive]="true"
      icon-2="assets/img/icons/f12-download-arrow.svg"
      [padding]="true"
      (checkEvent)="opened.emit()"
    />
  `,
})
export class ReceiptRowComponent {
  readonly tracking = input.required<string>();
  readonly colorBg = input('white');

  /**
   * Carries no data, so a parent with several rows must know from its own template which payment
   * was chosen.
   */
  readonly opened = output<void>();
}
