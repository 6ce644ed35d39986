/*
 * Lays out a claim in two sections: its title, then label and value lines computed from the claim
 * and the total. Labels are translation keys, while the values are ready to show.
 */
import { Component, computed, input } from '@angular/core';
import { shortDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import type { Claim } from '../../api/claim-records';
import { ClaimTitleComponent } from '../claim-title/claim-title.component';

/** Shows the data of a claim: product, number, dates, nature and the total paid. */
@Component({
  selector: 'ecl-claim-facts',
  imports: [ClaimTitleComponent, InfoLinesComponent, SectionComponent],
  template: `
    <ecl-section>
      <ecl-claim-title [claim]="claim()" />
    </ecl-section>
    <ecl-section heading="claims.summary.infoSinistre">
      <ecl-info-lines [lines]="lines()" />
    </ecl-section>
  `,
})
export class ClaimFactsComponent {
  readonly claim = input.required<Claim>();
  /** Total paid in euros. Some claims have none. */
  readonly total = input<number>();

  private readonly text = translator();
  /**
   * The closing date sits beside the declaration date on the same line. The total is compared with
   * undefined rather than tested for truth, so that 0 still shows as an amount: 0 gives "0 " plus
   * the translated euro symbol, whereas a missing total leaves the value undefined.
   */
  protected readonly lines = computed(() => [
    {
      label: 'claims.summary.date.declaration',
      value: shortDate(this.claim().dateSaisie),
      beside: { label: 'claims.summary.date.cloture', value: shortDate(this.claim().dateCloture) },
    },
    { label: 'claims.summary.nature', value: this.claim().contrat.libelle1Contrat ?? undefined },
    {
      label: 'claims.summary.total',
      value: this.total() === undefined ? undefined : `${this.total()} ${this.text('contract.euro.symbol')}`,
    },
  ]);
}
