/*
 * Shows advice about the green card between the choice of the event and the page about repairs. It
 * keeps no state and reads nothing from the store: family, event and contract come from the URL,
 * and both buttons pass on what the neighbouring page needs. The store serves just to dispatch the
 * navigation.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { NavigateToClaimsEventsPage } from 'app/claims/state/claims-navigation.actions';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView, trackedAddress } from 'app/claims/widgets/claim-frame/claim-page-view';
import { CLAIMS_ROUTE } from 'app/core/app-constants';
import { CLAIM_GREEN_CARD_PATH, CLAIM_REPAIRS_PATH } from 'app/core/area-constants';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/**
 * Names the page in tracking, both as the page view's name and as part of the address that
 * trackedAddress builds.
 */
const PAGE = 'auto_bdg_carte_verte';

/**
 * Shown in place of the questions if a vehicle's broken glass needs no declaration. Asks the customer to check the cover before the repair.
 */
@Component({
  selector: 'ecl-claim-auto-green-card',
  imports: [ClaimFrameComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    img {
      display: block;
      width: 100%;
      max-width: 48rem;
      margin: 2.4rem auto;
    }
    p {
      margin-bottom: 2.4rem;
      color: var(--color-grey-800);
      font-size: var(--typescale-subtitle-font-size);
    }
  `,
  template: `
    <ecl-claim-frame
      heading="claims.auto.green.card.title"
      backTracking="claim.declaration.auto.greenCard.back"
      cancelTracking="claim.declaration.auto.greenCard.cancel"
      (goBack)="back()"
    >
      <lx-suggestion-card
        icon="f40-light-bulb"
        [description]="'claims.auto.green.card.description' | translate"
        [isEllipsisActiveOnDescription]="false"
        [noWidthLimit]="true"
        [whiteBackground]="true"
        [padding]="true"
        [pointer]="false"
      />
      <img src="assets/img/green-card.png" alt="" />
      <p>{{ 'claims.auto.green.card.subtext' | translate }}</p>
      <lx-primary-button eclAction="claims.infos.form.submitButton" tracking="greencard.next" (buttonClicked)="next()" />
    </ecl-claim-frame>
  `,
})
export class ClaimAutoGreenCardPage {
  /**
   * The cast is a promise to the compiler and checks nothing at run time. It treats the family as
   * present, while event and contract may be undefined. As a snapshot, the values are those with
   * which the page was opened.
   */
  private readonly query = inject(ActivatedRoute).snapshot.queryParams as { famille: string; evenement?: string; contrat?: string };
  private readonly store = inject(Store);

  constructor() {
    const { famille, evenement } = this.query;
    // Reports an address built from path, page name, family and event instead of the one in the
    // browser.
    claimPageView()(PAGE, 4, { page_uri: trackedAddress(CLAIM_GREEN_CARD_PATH, PAGE, famille, evenement) });
  }

  /**
   * Family and event go into the query of the next page, where they can be read after a reload
   * too.
   */
  protected next(): void {
    const { famille, evenement } = this.query;
    // The path is split because the router encodes a slash inside a later segment. 'a/b' has to be
    // passed as 'a' and 'b', or it would become the single segment 'a%2Fb'.
    this.store.dispatch(new Navigate(['/', CLAIMS_ROUTE, ...CLAIM_REPAIRS_PATH.split('/')], { famille, evenement }));
  }

  /**
   * Passes family and contract but not the event, since the event is what the customer chooses
   * again on that page.
   */
  protected back(): void {
    this.store.dispatch(new NavigateToClaimsEventsPage(this.query.famille, this.query.contrat));
  }
}
