import { Component, inject } from '@angular/core';
import { Router } from '@angular/router';
import { HOME_ROUTE } from 'app/core/app-constants';
import { TextModal } from './text.modal';

/** Asks whether the customer really wants to leave a request, and if so, opens the home page. */
@Component({
  selector: 'ecl-request-cancel-modal',
  imports: [TextModal],
  template: `
    <ecl-text-modal
      [title]="'health.request.cancel.title'"
      [paragraphs]="['health.request.cancel.message']"
      [buttons]="buttons"
      [closeTracking]="trackingKey + 'close'"
    />
  `,
})
export class RequestCancelModal {
  /** The type of the request precedes the contract and the step in the URL: "/sante/demande-remboursement/12/etape-2". */
  private readonly requestType = inject(Router).url.split('/').at(-3);

  protected readonly trackingKey = `health.${this.requestType}.cancel.popin.clic.on.`;
  protected readonly buttons = [
    { text: 'health.back.request.label', role: 'close', tracking: `${this.trackingKey}close` },
    { text: 'health.cancel.request.label', target: [HOME_ROUTE], tracking: `${this.trackingKey}confirm` },
  ];
}
