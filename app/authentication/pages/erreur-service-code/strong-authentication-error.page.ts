/*
 * Shows a picture and two translated texts, with one button that dispatches a router navigation to
 * the home route. It makes no request and keeps no state.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { HOME_ROUTE } from 'app/core/app-constants';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Says that no one-time code can be sent at the moment. */
@Component({
  selector: 'ecl-error-page',
  imports: SCREEN_IMPORTS,
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: '../one-time-code.scss',
  host: { class: 'centred' },
  template: `
    <img src="assets/img/icons/notFound.png" alt="" />
    <h1 [innerHTML]="'strong.auth.error.page.text1' | translate | safeHtml"></h1>
    <p [innerHTML]="'strong.auth.error.page.text2' | translate | safeHtml"></p>
    <lx-primary-button eclAction="strong.auth.error.page.button" (buttonClicked)="goToHome()" />
  `,
})
export class StrongAuthenticationErrorPage {
  private readonly store = inject(Store);

  protected goToHome(): void {
    // The leading "/" makes the path absolute, so the target doesn't depend on the page that is
    // open.
    this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
  }
}
