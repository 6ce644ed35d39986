/*
 * Confirms a declared claim and shows what the claims engine answered. The URL names an event and
 * a contract, and the answer in the store is used if the current declaration still matches both.
 * Message and cards are derived from that answer once, while the page is created, so later changes
 * in the store don't alter them. Without a matching answer the general confirmation remains.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { ActivatedRoute, type Params } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { outcomeCards, rocketMessage } from 'app/claims/rules/outcome';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import { OutcomeCardsComponent } from 'app/claims/widgets/outcome-cards/outcome-cards.component';
import { HOME_ROUTE } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';

/** Last page of a declaration, which confirms that the insurer has received it. */
@Component({
  selector: 'ecl-claim-confirmation-page',
  imports: [ClaimFrameComponent, OutcomeCardsComponent, ResultBlockComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: '../outcome.scss',
  template: `
    <ecl-claim-frame [hasBack]="false" [hasCancel]="false">
      <ecl-result-block
        picture="green-rocket.svg"
        heading="claims.declaration.end.title"
        [texts]="['claims.declaration.end.subText']"
        buttonText="claims.declaration.leave.button"
        buttonTracking="claims.declare.end"
        (buttonClicked)="leave()"
      >
        @if (message) {
          <p>{{ message }}</p>
        }
        <ecl-outcome-cards [cards]="cards" tracking="claim.declare.end.piec" />
      </ecl-result-block>
    </ecl-claim-frame>
  `,
})
export class ClaimConfirmationPage {
  /**
   * Must stay above the next field. Fields are initialised from top to bottom, and isHeld, called
   * for the next one, already reads the store.
   */
  private readonly store = inject(Store);
  /** The claims engine's last answer; undefined if the customer has begun or declared another claim since. */
  private readonly response = this.isHeld(inject(ActivatedRoute).snapshot.queryParams)
    ? this.store.selectSnapshot(ClaimsState.getCurrentODMResponse)
    : undefined;

  /**
   * Undefined without an answer, in which case the template leaves out the paragraph.
   */
  protected readonly message = this.response && rocketMessage(this.response);
  protected readonly cards = this.response ? outcomeCards(this.response) : [];

  constructor() {
    const { pathname, search } = inject(WindowService).window.location;
    // Reports the browser's real path and query, without the origin.
    claimPageView()('confirmation', 'last', { page_uri: pathname + search });
  }

  /**
   * That a claim is declared isn't enough, because it may be a later one. If the URL names
   * contract A and the store meanwhile holds a declared claim for contract B, the result is false
   * and B's answer isn't shown under A's address. Without any declaration, event and product are
   * undefined instead of causing an error.
   */
  private isHeld({ evenement, contrat }: Params): boolean {
    const { event, product } = this.store.selectSnapshot(ClaimsState.currentDeclaration) ?? {};
    return this.store.selectSnapshot(ClaimsState.isDeclared) && event === evenement && product?.numero === contrat;
  }

  protected leave(): void {
    this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
  }
}
