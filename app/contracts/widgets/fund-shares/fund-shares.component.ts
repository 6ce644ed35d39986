import { Component, computed, input, output } from '@angular/core';
import { percent2 } from 'app/core/formats/amounts';
import { translator } from 'app/core/i18n/translator';
import type { LoadStatus } from 'app/core/state/loading';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import type { FundShare } from '../../rules/fund-shares';
import { buildDistribution, numberedDot } from '../../rules/share-chart';
import { ShareChartComponent } from '../share-chart/share-chart.component';

/** Width of a row's icon, in pixels. */
const ICON_SIZE = 32;

/**
 * Shows which funds hold the savings: a ring chart of their shares, and a row with the details of each fund. Without funds, only shows that
 * they are being loaded or couldn't be loaded, or nothing at all.
 */
@Component({
  selector: 'ecl-fund-shares',
  imports: [AccordionGroupDirective, AccordionRowComponent, InfoLinesComponent, SectionComponent, ShareChartComponent, StateBoxComponent],
  template: `
    @if (shares().length || status() === 'loading' || status() === 'failed') {
      <ecl-section [heading]="heading()">
        <ecl-state-box [status]="status()" [errorText]="errorText()" retryText="app.error.retry" (retry)="retry.emit()">
          <div class="rows" eclAccordionGroup>
            @if (slots().length) {
              <ecl-share-chart chartId="saving-details-chart" [shares]="slots()" [hasDetails]="true" />
            }
            @for (fund of funds(); track $index) {
              <ecl-accordion-row
                [blockId]="'distribution-details-container_' + $index"
                [title]="fund.label"
                [subtitle]="fund.percent"
                [dot]="fund.dot"
                [tracking]="tracking() && tracking() + '.enabled'"
                [trackingClose]="tracking() && tracking() + '.disabled'"
              >
                <ecl-info-lines [lines]="fund.lines" colorBg="grey" />
              </ecl-accordion-row>
            }
          </div>
        </ecl-state-box>
      </ecl-section>
    }
  `,
})
export class FundSharesComponent {
  private readonly text = translator();

  /** Translation key. */
  readonly heading = input.required<string>();
  readonly shares = input.required<FundShare[]>();
  readonly status = input<LoadStatus>('loaded');
  /** Translation key. */
  readonly errorText = input<string>();
  /** Analytics key, sent with ".enabled" or ".disabled" after it when a fund is opened or closed. */
  readonly tracking = input('');

  readonly retry = output<void>();

  /** Funds with an unknown share aren't in the chart, and come last in the list. */
  private readonly distribution = computed(() => {
    const known = this.shares().filter(({ percent }) => percent !== undefined);
    const others = this.text('contract.savings.distribution.others');
    return buildDistribution(
      known,
      ({ percent }) => percent!,
      ({ label }) => label,
      others,
    );
  });
  protected readonly slots = computed(() =>
    this.distribution().slots.map(({ percent, ...slot }) => ({ ...slot, amount: percent, value: percent2(percent) })),
  );
  protected readonly funds = computed(() => [
    ...this.distribution().entries.map(({ entry, color, percent }, at) => ({
      ...entry,
      dot: numberedDot(color, Math.min(at + 1, this.slots().length), ICON_SIZE),
      percent: percent2(percent),
    })),
    ...this.shares()
      .filter(({ percent }) => percent === undefined)
      .map((fund) => ({ ...fund, dot: numberedDot('none', '', ICON_SIZE), percent: '-' })),
  ]);
}
