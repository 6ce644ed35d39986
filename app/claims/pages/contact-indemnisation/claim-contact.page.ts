/*
 * Shows how to reach the claims office that handles the current declaration's contract. The
 * constructor starts a lookup whose result comes back through the store, where the contact signal
 * picks it up. A failed lookup sets the error signal, which the frame receives. ClaimContactGuard
 * has already made the same lookup before the page opens, and the page depends on that guard for a
 * declaration with a product.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject, signal } from '@angular/core';
import { Store } from '@ngxs/store';
import { CLAIMS_CONTACT_COMPANY_CODE, CLAIMS_CONTACT_CONTRACT_PREFIX } from 'app/claims/rules/claims-helper';
import { GetClaimContactInformations } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView, trackedAddress } from 'app/claims/widgets/claim-frame/claim-page-view';
import { HandlingSiteComponent } from 'app/claims/widgets/handling-site/handling-site.component';
import { CLAIM_QUESTIONNAIRE_PATH } from 'app/core/area-constants';
import { WindowService } from 'app/core/device/window.service';
import { showingLoader } from 'app/core/state/with-loader';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { WayBackService } from 'app/shell/way-back.service';

/**
 * Name of the page in tracking, also used to build its reported address.
 */
const PAGE = 'auto_bdg_contact_indemnisation';

/** Shows the contact for claims that can't be declared or followed online. */
@Component({
  selector: 'ecl-claim-contact',
  imports: [ClaimFrameComponent, HandlingSiteComponent, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    p {
      margin-bottom: 1.6rem;
    }
    ecl-section {
      margin: 0;
    }
  `,
  template: `
    <ecl-claim-frame
      heading="Votre contact sinistre"
      backTracking="claim.declaration.auto.contact.back"
      [hasCancel]="false"
      [error]="error()"
      (goBack)="back($event)"
    >
      <p>Pour les sinistres que vous ne pouvez pas déclarer en ligne ou suivre en ligne&nbsp;:</p>
      @if (contact(); as contact) {
        <ecl-section>
          <ecl-handling-site words="claims.contact" tracking="claim.declaration.auto.contact" [contact]="contact" />
        </ecl-section>
      }
    </ecl-claim-frame>
  `,
})
export class ClaimContactPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly wayBack = inject(WayBackService);
  private readonly window = inject(WindowService).window;

  /**
   * Follows the store and not the request below, so a contact found by the guard can be on screen
   * while the page's own lookup still runs.
   */
  protected readonly contact = this.store.selectSignal(ClaimsState.getClaimContact);
  protected readonly error = signal<string | undefined>(undefined);

  constructor() {
    // The assertions here and on the product rest on ClaimContactGuard, which redirects to the
    // home page if either is missing. On a route without that guard, this line would throw when
    // there is no declaration.
    const { product, family, event } = this.store.selectSnapshot(ClaimsState.currentDeclaration)!;
    // The view is reported under the path of the questionnaire, not under this page's own route.
    const address = trackedAddress(CLAIM_QUESTIONNAIRE_PATH, PAGE, family, event);
    claimPageView()(PAGE, 6, { page_url: `${this.window.location.origin}${address}`, page_uri: address });

    // Must build the number as the guard does, prefix first, or the page would ask for a different
    // contract than the one checked.
    const lookUp = new GetClaimContactInformations(CLAIMS_CONTACT_COMPANY_CODE, `${CLAIMS_CONTACT_CONTRACT_PREFIX}${product!.numero}`);
    // Success needs no handler, as the contact signal follows the store. A failure is turned into
    // a translation key for the frame.
    showingLoader()(this.store.dispatch(lookUp)).subscribe({ error: () => this.error.set('app.error.default.technical.message') });
  }

  /**
   * Tracks the click itself if the frame reports 'error' as its origin. The frame has the same
   * event name as its backTracking, so for other origins nothing is sent from here.
   */
  protected back(by: string): void {
    if (by === 'error') this.tracking.sendTrackEvent('claim.declaration.auto.contact.back');
    this.wayBack.goBack();
  }
}
