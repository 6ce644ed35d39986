import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import type { Chart, ChartConfiguration } from 'chart.js';
import { chartBase } from '../../shared/chart';
import { amountText, axisNumber, categoryAxis, drawBubble, drawing, labelsFor, ticksOf } from '../../shared/graph';
import { numberOf, pointOf } from '../../shared/numbers';

export interface AreaSeries {
  /** The values, one for each label. */
  items: number[];
  textLegend?: string;
}

/** Each palette has colours for the areas of `dataArray`, and for the three areas that are shown without `dataArray`. */
const PALETTES: Partial<Record<string, [six: string[], three: string[]]>> = {
  grey: [
    ['#7E8C9A', '#9AA5B0', '#A3ADB7', '#AFB8C1', '#C1C8CF', '#DBDFE3'],
    ['#AFB8C1', '#C1C8CF', '#DBDFE3'],
  ],
  blue: [
    ['#00799E', '#3192AF', '#63ABC1', '#95C4D3', '#ADD0DB', '#DFE9ED'],
    ['#95C4D3', '#ADD0DB', '#DBDFE3'],
  ],
  red: [
    ['#EF7562', '#F08373', '#F2A093', '#F5BDB5', '#F5CBC5', '#F7E7E5'],
    ['#EF7562', '#F2A093', '#F5CBC5'],
  ],
};
const EDGE = 'rgba(32,37,43,0.9)';

/** Areas in front of each other, to compare how values develop. */
@Component({ tag: 'lx-area-graph', styleUrl: 'lx-area-graph.scss', shadow: true })
export class LxAreaGraph {
  /** Adds space around the graph. */
  @Prop() padding = false;
  /** Values of the third area, which is shown only without `dataArray`. */
  @Prop() aggressiveBasket: number[] = [];
  /** Values of the second area, which is shown only without `dataArray`. */
  @Prop() balancedBasket: number[] = [];
  /** Values of the first area, which is shown only without `dataArray`. */
  @Prop() fixedRent: number[] = [];
  /** The labels under the graph. */
  @Prop() labelsX: string[] = [];
  /** Legend of `fixedRent`. */
  @Prop() textLegend1?: string;
  /** Legend of `balancedBasket`. */
  @Prop() textLegend2?: string;
  /** Legend of `aggressiveBasket`. */
  @Prop() textLegend3?: string;
  /** Unit of the values. */
  @Prop() unit?: string;
  /** "left" puts the unit before the value. Any other text, or none, puts it after the value. */
  @Prop() unitPosition?: string;
  /** Palette of the areas: "red" or "blue"; with any other value, grey. */
  @Prop() selectedPalette?: string;
  /** Up to six areas, in place of `fixedRent`, `balancedBasket` and `aggressiveBasket`. */
  @Prop() dataArray: AreaSeries[] = [];
  /** Writes the numbers of the axis in thousands. */
  @Prop() showCompactNumber = false;
  /** Adds the label to the bubble that shows the value of a point. */
  @Prop() addLabelDataArrayToTooltip = false;
  /** Gives the bubble that shows the value of a point a white background. */
  @Prop() addBackgroundToTooltip = false;
  /** Maximum number of labels; 0 shows as many as fit. */
  @Prop() maxXAxeValues = 0;

  /** Sent when a point is chosen; `dataset` is the legend of its area, and `index` the index of its label. */
  @Event() dataClick!: EventEmitter<{ value: number; dataset: string | undefined; index: number }>;

  /** Index of the point reached with the keyboard, counted through all areas. */
  @State() private reached = -1;

  @Element() readonly host!: HTMLElement;

  canvas?: HTMLCanvasElement;
  private readonly chart = chartBase(this);

  connectedCallback() {
    this.chart.draw();
  }

  componentDidRender() {
    this.chart.draw();
  }

  disconnectedCallback() {
    this.chart.end();
  }

  private get items(): AreaSeries[] {
    if (this.dataArray?.length) return this.dataArray.slice(0, 6);
    return [
      { items: this.fixedRent, textLegend: this.textLegend1 },
      { items: this.balancedBasket, textLegend: this.textLegend2 },
      { items: this.aggressiveBasket, textLegend: this.textLegend3 },
    ].filter(({ items }) => items);
  }

  private get colors(): string[] {
    return (PALETTES[this.selectedPalette ?? ''] ?? PALETTES['grey']!)[this.dataArray?.length ? 0 : 1];
  }

  /** The points of all areas, one after the other. */
  private get points() {
    return this.items.flatMap(({ items }, series) => (items ?? []).map((value, index) => ({ value: numberOf(value), series, index })));
  }

  get chartConfig(): ChartConfiguration<'line'> {
    const { items, colors } = this;
    const ticks = ticksOf(this.canvas!);
    return {
      type: 'line',
      data: {
        labels: labelsFor(this.labelsX, Math.max(0, ...items.map((series) => series.items?.length ?? 0))),
        datasets: items.map((series, at) => ({
          data: (series.items ?? []).map(pointOf),
          fill: 'origin',
          backgroundColor: colors[at],
          borderColor: at === items.length - 1 ? EDGE : colors[at],
          borderWidth: 1,
          tension: 0.1,
          pointRadius: 0,
          pointHoverRadius: 7,
          pointHoverBackgroundColor: '#ffffff',
          pointHoverBorderColor: EDGE,
          pointHoverBorderWidth: 1,
        })),
      },
      options: {
        events: ['mousemove', 'mouseout'],
        interaction: { mode: 'nearest', intersect: false },
        maintainAspectRatio: false,
        layout: { padding: { top: 35 } },
        plugins: { filler: { drawTime: 'beforeDatasetsDraw' } },
        scales: {
          x: categoryAxis(this.canvas!, { maxTicksLimit: this.maxXAxeValues }),
          y: {
            beginAtZero: true,
            border: { display: false },
            grid: { drawTicks: false },
            // Shows only the top number of the axis, above its grid line.
            ticks: {
              ...ticks,
              mirror: true,
              padding: 0,
              labelOffset: -ticks.font.size * 0.7,
              callback: (value, at, all) => (at === all.length - 1 ? axisNumber(value, this.showCompactNumber) : null),
            },
          },
        },
      },
      plugins: [{ id: 'values', afterDatasetsDraw: (chart) => this.drawValue(chart) }],
    };
  }

  private drawValue(chart: Chart) {
    const reached = this.points[this.reached];
    const [{ datasetIndex, index } = { datasetIndex: reached?.series, index: reached?.index }] = chart.getActiveElements();
    const point = datasetIndex === undefined ? undefined : chart.getDatasetMeta(datasetIndex).data[index];
    if (!point || Number.isNaN(pointOf(this.items[datasetIndex].items[index]))) return;
    const lines = [this.textOf(numberOf(this.items[datasetIndex].items[index]))];
    if (this.addLabelDataArrayToTooltip) lines.push(this.labelsX?.[index] ?? '');
    drawBubble(chart, point, lines, this.addBackgroundToTooltip ? '#ffffff' : 'transparent');
  }

  private textOf(value: number): string {
    return amountText(value, this.unit, this.unitPosition, true);
  }

  private choose(series: number, index: number) {
    const { items, textLegend } = this.items[series];
    this.dataClick.emit({ value: items[index], dataset: textLegend, index });
  }

  private readonly reach = (at: number) => {
    this.reached = at;
    const { series, index } = this.points[at];
    this.choose(series, index);
  };

  private readonly tap = (event: MouseEvent) => {
    const item = this.chart.itemAt(event, 'nearest');
    if (item) this.choose(item.datasetIndex, item.index);
  };

  render() {
    const { items, colors, points } = this;
    const texts = points.map(({ value, series, index }) =>
      [items[series].textLegend, this.labelsX?.[index], this.textOf(value)].filter(Boolean).join(' '),
    );
    return (
      <div class={{ padded: this.padding }}>
        {drawing(this, { texts, chosen: () => this.reached, choose: this.reach, row: this.labelsX?.length, onClick: this.tap })}
        <ul class={{ legend: true, many: this.dataArray?.length > 3 }}>
          {items
            .map(({ textLegend }, at) => (
              <li>
                <span class="square" style={{ background: colors[at] }} />
                {textLegend}
              </li>
            ))
            .reverse()}
        </ul>
      </div>
    );
  }
}
