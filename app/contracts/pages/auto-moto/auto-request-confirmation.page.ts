/*
 * Shows a fixed result with one button, which leads to the home page. It reads nothing from the
 * request or the contract, so all its texts are translation keys.
 */
import { Component, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { HOME_ROUTE } from 'app/core/app-constants';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Confirms the request for the statement of a vehicle's claims. */
@Component({
  selector: 'ecl-auto-request-confirmation-step-page',
  imports: [ResultBlockComponent, SCREEN_IMPORTS],
  template: `
    <ecl-screen header="app.side.menu.contracts.button" width="form" [hasBack]="true">
      <ecl-result-block
        class="sheet"
        picture="green-rocket.svg"
        heading="auto.report.request.step.confirmation.title"
        buttonText="auto.report.request.step.confirmation.goToHome"
        (buttonClicked)="goHome()"
      />
    </ecl-screen>
  `,
})
export class AutoRequestConfirmationStepPage {
  private readonly store = inject(Store);

  /**
   * Navigates by dispatching a router action to the store, as the other pages here do, so the page
   * needs no router of its own.
   */
  protected goHome(): void {
    this.store.dispatch(new Navigate([HOME_ROUTE]));
  }
}
