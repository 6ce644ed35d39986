import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { shortDate } from 'app/core/formats/calendar-date';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import type { Claim } from '../../api/claim-records';
import { ClaimTitleComponent } from '../claim-title/claim-title.component';

/** What the contract's list tells of a claim: product and number, then its days, its nature and what was paid. */
@Component({
  selector: 'ecl-claim-facts',
  imports: [ClaimTitleComponent, InfoLinesComponent, SectionComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-section>
      <ecl-claim-title [claim]="claim()" />
    </ecl-section>
    <ecl-section heading="claims.summary.infoSinistre">
      <lx-list-item-multiple-lines
        [columnOne]="true"
        [titlefirstColumn]="'claims.summary.date.declaration' | translate"
        [contribution]="shortDate(claim().dateSaisie)"
        [columnTwo]="true"
        [titleSecondColumn]="'claims.summary.date.cloture' | translate"
        [date]="shortDate(claim().dateCloture)"
        [isTextSmaller]="true"
        [padding]="true"
      />
      <ecl-info-lines [lines]="lines()" />
    </ecl-section>
  `,
})
export class ClaimFactsComponent {
  readonly claim = input.required<Claim>();
  /** As it is shown; some claims have none. */
  readonly total = input<string>();

  protected readonly shortDate = shortDate;
  protected readonly lines = computed(() => [
    { label: 'claims.summary.nature', value: this.claim().contrat.libelle1Contrat ?? undefined },
    { label: 'claims.summary.total', value: this.total() },
  ]);
}
