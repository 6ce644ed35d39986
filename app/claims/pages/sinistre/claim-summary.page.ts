/*
 * Looks up one claim in the store by the id in the route and shows its facts, followed by a
 * section for questions about it. While the store has no such claim, the frame of the page stays
 * but its content is left out.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import * as ClaimsSelectors from 'app/claims/state/claims.selectors';
import { ClaimFactsComponent } from 'app/claims/widgets/claim-facts/claim-facts.component';
import { ClaimQuestionsComponent } from 'app/claims/widgets/claim-questions/claim-questions.component';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Shows the known data of a claim whose progress isn't available step by step. */
@Component({
  selector: 'ecl-claim-summary',
  imports: [ClaimFactsComponent, ClaimQuestionsComponent, SCREEN_IMPORTS, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-screen width="list" header="app.side.menu.claims.button" heading="claims.summary.votreSinistre" [hasBack]="true">
      @if (claim(); as claim) {
        <ecl-claim-facts [claim]="claim" [total]="total()" />
        <ecl-section>
          <ecl-claim-questions words="claims.summary" tracking="claims.summary.intermediaries" />
        </ecl-section>
      }
    </ecl-screen>
  `,
})
export class ClaimSummaryPage {
  /**
   * Must stay above `claim`, whose initializer uses it, as fields are set in the order in which
   * they're written.
   */
  private readonly id = inject(ActivatedRoute).snapshot.paramMap.get('claimId') ?? '';

  protected readonly claim = inject(Store).selectSignal(ClaimsSelectors.claimById(this.id));

  protected readonly total = computed(() => {
    // The assertion holds because the template reads `total` only inside its check for a claim,
    // and a computed signal doesn't run before it's read.
    const { contrat, cumulReglementsAssure = 0 } = this.claim()!;
    // A claim without a sum of payments gives 0, whereas this one family gives undefined, so that
    // the two cases stay distinct for the facts component.
    return familyOf(contrat) === ProductFamily.PROTECTION_NUMERIQUE ? undefined : cumulReglementsAssure;
  });
}
