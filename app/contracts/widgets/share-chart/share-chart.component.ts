import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input, signal } from '@angular/core';
import { numberedDot } from '../../rules/share-chart';

/** A smaller part of the ring has no room for its number. */
const SMALLEST_NUMBERED = 0.07;

export interface Share {
  /** As it is shown, like the value. */
  label: string;
  color: string;
  /** The shares' proportion in the ring. */
  amount: number;
  value: string;
}

/** A ring of shares with their legend: beside it on large windows, else below. `rules/share-chart` picks the colours. */
@Component({
  selector: 'ecl-share-chart',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './share-chart.component.scss',
  template: `
    <lx-sector-graph
      [chartId]="chartId()"
      [colors]="colors()"
      [dataSet]="sections()"
      [isDataSorted]="!hasDetails()"
      [isDetailedConfig]="true"
      [showDetails]="hasDetails()"
      (dataClick)="chosen.set($event.detail.isActive ? $event.detail.index : undefined)"
    />
    <div>
      @if (total(); as total) {
        <p>{{ total }}</p>
      }
      <ul>
        @for (share of shares(); track $index) {
          <li [class.chosen]="chosen() === $index">
            <img [src]="dots()[$index]" alt="" /><span>{{ share.label }}</span> <b>{{ share.value }}</b>
          </li>
        }
      </ul>
    </div>
  `,
})
export class ShareChartComponent {
  readonly chartId = input.required<string>();
  readonly shares = input.required<Share[]>();
  /** A sentence above the legend. */
  readonly total = input<string>();
  /** A tap on a share marks its line; the shares stay in their order then. */
  readonly hasDetails = input(false);

  protected readonly chosen = signal<number | undefined>(undefined);
  protected readonly colors = computed(() => this.shares().map(({ color }) => color));
  protected readonly dots = computed(() => this.shares().map(({ color }, at) => numberedDot(color, at + 1)));
  protected readonly sections = computed(() => {
    const total = this.shares().reduce((sum, { amount }) => sum + amount, 0);
    return this.shares().map(({ label, amount }, at) => ({
      sectionTitle: label,
      sectionPercentage: amount,
      icon: amount / total < SMALLEST_NUMBERED ? undefined : this.dots()[at],
    }));
  });
}
