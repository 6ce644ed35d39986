import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import type { ChartConfiguration } from 'chart.js';
import { chartBase } from '../../shared/chart';
import { drawn } from '../../shared/colors';
import { categoryAxis, drawing, labelsFor, ticksOf } from '../../shared/graph';
import { pointOf } from '../../shared/numbers';
import { PercentageColor } from '../../shared/settings';

export interface LineSeries {
  /** The values, one for each label. */
  chartData: number[];
  /** CSS colour of the line. */
  lineColor: string;
  /** Title in the legend. */
  text1?: string;
  /** Number beside the title. */
  text2?: string;
  /** Colour of `text2`, one of `PercentageColor`. */
  percentageColor?: string;
  /** Line under the title. */
  text3?: string;
}

const COLORS: Partial<Record<string, string>> = {
  [PercentageColor.RED]: 'var(--red-11)',
  [PercentageColor.ORANGE]: 'var(--orange-1)',
  [PercentageColor.GREEN]: 'var(--green-10)',
  [PercentageColor.GREY]: 'var(--grey-10)',
};

/** Number of intervals on the value axis. */
const STEPS = 5;

/** A graph with several lines, one of which can be highlighted from the legend. */
@Component({ tag: 'lx-multi-linear-graph', styleUrl: 'lx-multi-linear-graph.scss', shadow: true })
export class LxMultiLinearGraph {
  /** The lines, in the order of the legend. */
  @Prop() chartData?: LineSeries[];
  /** The labels under the graph. */
  @Prop() xAxisData: string[] | null = [];
  /** The five labels beside the graph, from the top down. "0" is added at the bottom. */
  @Prop() yAxisData: string[] | null = [];
  /** Title under the graph. */
  @Prop() xAxisText?: string;
  /** Title at the left of the graph. */
  @Prop() yAxisText?: string;
  /** Shows the legend. */
  @Prop() showLegend = false;
  /** Value at the top of the axis; with 0, the axis ends above the highest value. */
  @Prop() yMaxValue = 0;

  /** Sent when an entry of the legend is tapped; the detail is its index. */
  @Event() legendClick!: EventEmitter<number>;

  @State() private lastLineClickedIndex = -1;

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

  private get lines(): LineSeries[] {
    return this.chartData ?? [];
  }

  get chartConfig(): ChartConfiguration<'line'> {
    const { lines, lastLineClickedIndex: chosen } = this;
    const values = lines.map(({ chartData }) => (chartData ?? []).map(pointOf));
    const max = this.yMaxValue || 1.2 * Math.max(0, ...values.flat().filter(Boolean)) || 1;
    const labels = [...(this.yAxisData ?? ['100 %', '80 %', '60 %', '40 %', '20 %']), '0'];
    return {
      type: 'line',
      data: {
        labels: labelsFor(
          this.xAxisData ?? ['5k €', '10k €', '15k €', '20k €', '25k €', '30k €'],
          Math.max(0, ...values.map(({ length }) => length)),
        ),
        datasets: lines.map(({ lineColor }, at) => ({
          data: values[at],
          borderColor: drawn(lineColor, !lines[chosen] || chosen === at ? 1 : 0.3),
          borderWidth: 2,
          pointRadius: 0,
        })),
      },
      options: {
        maintainAspectRatio: false,
        layout: { padding: { top: 16 } },
        scales: {
          x: categoryAxis(this.canvas!, { padding: 10 }),
          y: {
            min: 0,
            max,
            border: { display: false },
            ticks: {
              ...ticksOf(this.canvas!),
              stepSize: max / STEPS,
              padding: 10,
              callback: (_, at) => labels[STEPS - at] ?? '',
            },
          },
        },
      },
    };
  }

  private choose(at: number) {
    this.lastLineClickedIndex = this.lastLineClickedIndex === at ? -1 : at;
    this.legendClick.emit(at);
  }

  private readonly renderEntry = ({ lineColor, text1, text2, text3, percentageColor }: LineSeries, at: number) => (
    <button type="button" aria-pressed={String(at === this.lastLineClickedIndex)} onClick={() => this.choose(at)}>
      <span class="dot" style={{ background: lineColor }} />
      <span class="texts">
        <span class="line">
          <span class="first">{text1}</span>
          <span class="percentage" style={{ color: COLORS[percentageColor ?? ''] }}>
            {text2}
          </span>
        </span>
        <span class="bottom">{text3}</span>
      </span>
    </button>
  );

  render() {
    const { lines, xAxisText, yAxisText } = this;
    return [
      <div class="plot">
        {yAxisText && <span class="y-label">{yAxisText}</span>}
        {drawing(this, { texts: lines.map(({ text1, chartData }) => [text1, ...(chartData ?? [])].join(' ')) })}
      </div>,
      xAxisText && <div class="x-label">{xAxisText}</div>,
      this.showLegend && <div class="legend">{lines.map(this.renderEntry)}</div>,
    ];
  }
}
