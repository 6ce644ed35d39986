import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Store } from '@ngxs/store';
import * as ClaimsSelectors from 'app/claims/state/claims.selectors';
import { ClaimQuestionsComponent } from 'app/claims/widgets/claim-questions/claim-questions.component';
import { ClaimTitleComponent } from 'app/claims/widgets/claim-title/claim-title.component';
import { familyOf } from 'app/contracts/rules/contract-helper';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { plainNumber } from 'app/core/formats/amounts';
import { shortDate } from 'app/core/formats/calendar-date';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** What is known of a claim whose course can't be followed step by step. */
@Component({
  selector: 'ecl-claim-summary',
  imports: [ClaimQuestionsComponent, ClaimTitleComponent, InfoLinesComponent, SCREEN_IMPORTS, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-screen width="list" header="app.side.menu.claims.button" heading="claims.summary.votreSinistre" [hasBack]="true">
      @if (claim(); as claim) {
        <ecl-section>
          <ecl-claim-title [claim]="claim" />
        </ecl-section>
        <ecl-section title="claims.summary.infoSinistre">
          <lx-list-item-multiple-lines
            [columnOne]="true"
            [titlefirstColumn]="'claims.summary.date.declaration' | translate"
            [contribution]="shortDate(claim.dateSaisie)"
            [columnTwo]="true"
            [titleSecondColumn]="'claims.summary.date.cloture' | translate"
            [date]="shortDate(claim.dateCloture)"
            [isTextSmaller]="true"
            [padding]="true"
          />
          <ecl-info-lines [lines]="lines()" />
        </ecl-section>
        <ecl-section>
          <ecl-claim-questions words="claims.summary" tracking="claims.summary.intermediaries" />
        </ecl-section>
      }
    </ecl-screen>
  `,
})
export class ClaimSummaryPage {
  private readonly id = inject(ActivatedRoute).snapshot.paramMap.get('claimId') ?? '';

  protected readonly claim = inject(Store).selectSignal(ClaimsSelectors.claimById(this.id));
  protected readonly shortDate = shortDate;

  protected readonly lines = computed(() => {
    const { contrat, cumulReglementsAssure = 0 } = this.claim()!;
    const isPaid = familyOf(contrat) !== ProductFamily.PROTECTION_NUMERIQUE;
    return [
      { label: 'claims.summary.nature', value: contrat.libelle1Contrat ?? undefined },
      { label: 'claims.summary.total', value: isPaid ? `${plainNumber(cumulReglementsAssure)} €` : undefined },
    ];
  });
}
