import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input, signal } from '@angular/core';
import { numberedDot } from '../../rules/share-chart';

/** Smallest part of the ring that has room for its number, as a fraction of the whole. */
const SMALLEST_NUMBERED = 0.07;

export interface Share {
  /** Name of the share. The legend shows it and `value` as they are. */
  label: string;
  color: string;
  /** Size of the share in the ring, in proportion to the others. */
  amount: number;
  value: string;
}

/**
 * Shows a ring chart with its legend, which is beside it on large screens and below it on small ones. `rules/share-chart` provides the
 * colours.
 */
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
            <img [src]="dots()[$index]" alt="" /><span>{{ share.label.replace(' :', '\\u00a0:') }}</span> <b>{{ share.value }}</b>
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
  /** Lets a click on a share highlight its line in the legend. The shares then keep their order. */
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
