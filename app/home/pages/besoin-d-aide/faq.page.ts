/*
 * Wraps the shared questions and answers widget in a screen for customers who are logged in. It
 * dispatches the initial action when the page is built and turns each search of the widget into
 * another one.
 */
import { Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { FaqInit, FaqPageSearch } from '../../state/faq.actions';
import { FaqComponent } from '../../widgets/faq/faq.component';

/** Questions and answers for logged-in customers. */
@Component({
  selector: 'ecl-faq-page',
  imports: [FaqComponent, SCREEN_IMPORTS],
  template: `
    <ecl-screen header="app.side.menu.aide.link" heading="app.side.menu.aide.link" width="form" [hasBack]="true">
      <ecl-faq idPrefix="faq" searchTracking="faq.help.logged.search" (searched)="search($event)" />
    </ecl-screen>
  `,
})
export class FaqPage {
  private readonly store = inject(Store);

  constructor() {
    this.store.dispatch(new FaqInit());
  }

  /**
   * The results don't come back here, as the method only dispatches the term.
   */
  protected search(term: string): void {
    this.store.dispatch(new FaqPageSearch(term));
  }
}
