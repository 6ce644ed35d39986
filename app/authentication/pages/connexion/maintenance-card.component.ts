/*
 * Renders a centred picture, a translated title and a message handed in by the parent; it has no
 * logic or state of its own.
 */
import { Component, input } from '@angular/core';
import { SharedModule } from 'app/shell/shared.module';

/** Replaces the login form during maintenance. */
@Component({
  selector: 'ecl-maintenance-card',
  imports: [SharedModule],
  styles: `
    :host {
      display: grid;
      justify-items: center;
      gap: 1.6rem;
      text-align: center;
    }

    h2 {
      font-family: var(--typescale-h4-headline-font-family);
      font-size: var(--typescale-h4-headline-font-size);
      line-height: var(--typescale-h4-headline-line-height);
    }
  `,
  template: `
    <img src="assets/img/icons/maintenance/maintenance.svg" alt="" width="88" height="88" />
    <h2>{{ 'maintenance.title' | translate }}</h2>
    <p>{{ maintenanceMessage() }}</p>
  `,
})
export class MaintenanceCardComponent {
  /**
   * Required, so a template that uses the card without binding a message doesn't compile. The text
   * is shown as given, without translation.
   */
  readonly maintenanceMessage = input.required<string>();
}
