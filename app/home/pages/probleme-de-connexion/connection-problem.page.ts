/*
 * Connects the store to a list of questions and answers that can be searched, and offers the
 * address of an online form. The questions are requested once, when the page is created, and each
 * search dispatches its own action.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { FaqConnectionProblemPageSearch, FaqInitConnectionProblem } from '../../state/faq.actions';
import { FaqComponent } from '../../widgets/faq/faq.component';

/**
 * Already URL-encoded, so it must not be encoded again. It begins with a slash, so the site
 * address must end without one.
 */
const FORM_PATH = '/mes-demandes-en-ligne/Espace%20client/acte/?SELECTED_BRANCHE=Espace+client&SELECTED_ACTE=Autres+demandes+espace+client';

/** Questions and answers for customers who can't log in. */
@Component({
  selector: 'ecl-connection-problem-page',
  imports: [FaqComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './connection-problem.page.scss',
  templateUrl: './connection-problem.page.html',
})
export class ConnectionProblemPage {
  private readonly store = inject(Store);

  protected readonly formAddress = inject(EnvironmentService).environment.orvantisWebSite + FORM_PATH;

  constructor() {
    this.store.dispatch(new FaqInitConnectionProblem());
  }

  protected search(term: string): void {
    this.store.dispatch(new FaqConnectionProblemPageSearch(term));
  }
}
