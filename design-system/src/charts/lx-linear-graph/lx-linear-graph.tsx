import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import type { Chart, ChartConfiguration, ScriptableContext } from 'chart.js';
import { chartBase } from '../../shared/chart';
import { drawn, mixOf } from '../../shared/colors';
import { axisNumber, categoryAxis, drawBubble, drawing, labelsFor, ticksOf, withUnit } from '../../shared/graph';
import { numberOf, pointOf } from '../../shared/numbers';
import { platform } from '../../shared/platform';

/** A line whose colour changes with its height. */
@Component({ tag: 'lx-linear-graph', styleUrl: 'lx-linear-graph.scss', shadow: true })
export class LxLinearGraph {
  /** Adds space around the graph. */
  @Prop() padding = false;
  /** The values, one for each label. */
  @Prop() chartData?: number[];
  /** The labels under the graph. */
  @Prop() labelsX: string[] = [];
  /** Colour of the line at zero. */
  @Prop() startLineGradientColor = '#72CDB9';
  /** Colour of the line at the top of the axis. */
  @Prop() endLineGradientColor = '#7B98B1';
  /** Unit of the values. */
  @Prop() unit = '';
  /** "left" puts the unit before the value. Any other text, or none, puts it after the value. */
  @Prop() unitPosition?: string;
  /** Writes the numbers of the axis in thousands. */
  @Prop() showCompactNumber = false;

  /** Sent when a point is selected; `index` counts from 0. */
  @Event() dataClick!: EventEmitter<{ value: number; index: number }>;

  /** Index of the selected point, or -1. Except on mobile devices, the value of this point stays visible. */
  @State() private clicked = -1;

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

  @Watch('chartData')
  @Watch('labelsX')
  forgetClicked() {
    this.clicked = -1;
  }

  get chartConfig(): ChartConfiguration<'line'> {
    const ticks = ticksOf(this.canvas!);
    return {
      type: 'line',
      data: {
        labels: labelsFor(this.labelsX, this.chartData?.length ?? 0),
        datasets: [
          {
            data: (this.chartData ?? []).map(pointOf),
            borderColor: this.colorLine,
            borderWidth: 5,
            pointRadius: 0,
            pointHoverRadius: 0,
          },
        ],
      },
      options: {
        events: ['mousemove', 'mouseout'],
        interaction: { mode: 'index', intersect: false },
        maintainAspectRatio: false,
        layout: { padding: { top: 25 } },
        scales: {
          x: categoryAxis(this.canvas!),
          y: {
            beginAtZero: true,
            border: { display: false },
            grid: { drawTicks: false },
            ticks: {
              ...ticks,
              maxTicksLimit: 6,
              padding: 10,
              callback: (value) => (value ? axisNumber(value, this.showCompactNumber) : null),
            },
          },
        },
      },
      plugins: [{ id: 'values', afterDatasetsDraw: (chart) => this.drawValues(chart) }],
    };
  }

  private readonly colorLine = ({ chart: { ctx, scales, chartArea } }: ScriptableContext<'line'>) => {
    if (!chartArea) return drawn(this.startLineGradientColor);
    const { y } = scales;
    const gradient = ctx.createLinearGradient(0, y.getPixelForValue(0), 0, y.getPixelForValue(y.max));
    gradient.addColorStop(0, drawn(this.startLineGradientColor));
    gradient.addColorStop(1, drawn(this.endLineGradientColor));
    return gradient;
  };

  private drawValues(chart: Chart) {
    const places = new Set(chart.getActiveElements().map(({ index }) => index));
    if (this.clicked >= 0 && !platform.mobile()) places.add(this.clicked);
    for (const at of places) {
      const point = chart.getDatasetMeta(0).data[at];
      const value = numberOf(this.chartData?.[at]);
      const ground = mixOf(this.startLineGradientColor, this.endLineGradientColor, value / chart.scales['y'].max);
      if (point && !Number.isNaN(pointOf(this.chartData?.[at]))) drawBubble(chart, point, [this.textOf(value)], ground);
    }
  }

  private textOf(value: number): string {
    return withUnit(value, this.unit, this.unitPosition);
  }

  private readonly choose = (index: number) => {
    this.clicked = index;
    this.dataClick.emit({ value: this.chartData![index], index });
  };

  private readonly tap = (event: MouseEvent) => {
    const item = this.chart.itemAt(event, 'index');
    if (item) this.choose(item.index);
  };

  render() {
    const texts = (this.chartData ?? []).map((value, at) => `${this.labelsX?.[at] ?? ''} ${this.textOf(value)}`.trim());
    return (
      <div class={{ padded: this.padding }}>
        {drawing(this, { texts, chosen: () => this.clicked, choose: this.choose, onClick: this.tap })}
      </div>
    );
  }
}
