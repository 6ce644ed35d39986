/*
 * Turns the error code in the URL into a message with a link and a way back to the login page. The
 * texts found for the code also decide where the link leads. Links inside the app are caught by a
 * click listener on the host and opened through the router. If the navigation brought along the
 * process and step where the error arose, the error is tracked.
 */
import { Component, inject } from '@angular/core';
import { ActivatedRoute, Router } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { ACCOUNT_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { pathWithinApp } from 'app/core/platform/path-within-app';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';
import { PROCESSES } from '../../rules/processes';
import { errorTexts } from '../../rules/refusals';
import { ClearStateOnErrorPage } from '../../state/account-access-processes.actions';

/**
 * Already encoded for a URL, with `%20` for each space, so it must not be encoded again.
 */
const REQUEST_FORM =
  '/mes-demandes-en-ligne/Espace%20client/acte/?SELECTED_BRANCHE=Espace%20client&SELECTED_ACTE=Autres%20demandes%20espace%20client';

/**
 * Built from the same constants as the routes, so it follows any change of these paths.
 */
const NEW_ACCOUNT = `/${ACCOUNT_ROUTE}/${PROCESSES.ACTIVATION.path}/${PROCESSES.ACTIVATION.steps.identification.path}`;

/** Error page: tells why the customer can't go on and how to get help. */
@Component({
  selector: 'ecl-account-access-error-page',
  imports: [ResultBlockComponent],
  host: { '(click)': 'follow($event)' },
  template: `
    <ecl-result-block
      class="sheet"
      buttonText="generic.error.page.button.home.back"
      [heading]="words.title"
      [texts]="words.text ? [words.text] : []"
      [values]="{ formUrl }"
      (buttonClicked)="goToLogin()"
    />
  `,
})
export class GenericErrorPage {
  private readonly router = inject(Router);
  private readonly store = inject(Store);

  private readonly errorCode = inject(ActivatedRoute).snapshot.params['errorCode'] as string;
  /**
   * Must stay above `formUrl`, which reads it during initialization.
   */
  protected readonly words = errorTexts(this.errorCode);
  /** URL for the link in the message: the request form, or the first step to a new account if the message is only a title. */
  protected readonly formUrl = this.words.text
    ? inject(EnvironmentService).environment.orvantisWebSite + REQUEST_FORM
    : location.origin + NEW_ACCOUNT;

  constructor() {
    // The router offers the current navigation only while it is running, so the state has to be
    // read in the constructor. A page opened by its URL has no such state.
    const { process, originStep } = (this.router.currentNavigation()?.extras.state ?? {}) as Record<string, string | undefined>;
    if (!process || !originStep) return;
    // For the process `LOST_ID` and an origin step `channel`, the event is
    // `lost_id.channel.error`, with the error code as its label.
    inject(TrackingService).sendTrackEvent(`${process.toLowerCase()}.${originStep}.error`, { label: this.errorCode });
  }

  /**
   * Listens on the host because the link is part of the message text, where the template can't
   * bind a handler. If `pathWithinApp` finds no path, the router isn't used.
   */
  protected follow(tap: Event): void {
    const path = pathWithinApp(tap);
    if (path) void this.router.navigateByUrl(path);
  }

  protected goToLogin(): void {
    // The clearing action comes first in the list, so NGXS starts it before the navigation.
    this.store.dispatch([new ClearStateOnErrorPage(), new Navigate(['/', LOGIN_ROUTE])]);
  }
}
