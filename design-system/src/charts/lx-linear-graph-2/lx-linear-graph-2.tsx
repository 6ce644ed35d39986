import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import type { Chart, ChartConfiguration } from 'chart.js';
import { chartBase } from '../../shared/chart';
import { drawn } from '../../shared/colors';
import { readDateBy, readMoment, writeDate } from '../../shared/date-patterns';
import { drawing, labelsFor } from '../../shared/graph';
import { numberOf, pointOf } from '../../shared/numbers';

const LINE = '#6c6c6c';
const POINT = '#cbcbcb';
const GRID = '#eaeaea';

/** A thin line with points, one of which is selected. */
@Component({ tag: 'lx-linear-graph-2', styleUrl: 'lx-linear-graph-2.scss', shadow: true })
export class LxLinearGraph2 {
  /** Adds space around the graph. */
  @Prop() padding = false;
  /** The values, one for each label. Values given as texts may have a decimal comma. */
  @Prop() chartData: (number | string)[] = [123, 143, 156, 122];
  /** Dates or other texts, one for each value. */
  @Prop() labelsX: string[] = [];
  /** Colour of the selected point and of its vertical line. */
  @Prop() activeColor = '#72cdB9';
  /** Shows the selected value and its label under the graph. */
  @Prop() showSelectedInfo = false;
  /** Index of the point that is selected at first, and again after a change of the data. */
  @Prop() selectedData = 0;
  /** Format in which dates are shown. */
  @Prop() dateFormat = 'MM/YYYY';
  /** Unit, shown directly after the value. */
  @Prop() unit?: string;
  /** Has no effect: the graph has no axis with numbers. */
  @Prop() showCompactNumber = false;
  /** Locale in which numbers are written; without one, the values are shown as given. */
  @Prop() locale = '';
  /** Radius of the points. */
  @Prop() pointRadius = 4;
  /** Format of the dates in `labelsX`; without one, the usual formats are recognised. */
  @Prop() dateImported = '';
  /** Shows a dashed line at each point. */
  @Prop() showBackgroundLine = true;

  /** Sent when a point is selected; `index` counts from 0. */
  @Event() dataClick!: EventEmitter<{ value: number; index: number }>;

  @State() private currentIndex = 0;

  @Element() readonly host!: HTMLElement;

  canvas?: HTMLCanvasElement;
  private readonly chart = chartBase(this);

  connectedCallback() {
    this.chart.draw();
  }

  componentWillLoad() {
    this.selectData();
  }

  componentDidRender() {
    this.chart.draw();
  }

  disconnectedCallback() {
    this.chart.end();
  }

  @Watch('chartData')
  @Watch('labelsX')
  @Watch('selectedData')
  selectData() {
    this.currentIndex = this.chartData?.[this.selectedData] === undefined ? 0 : this.selectedData;
  }

  get chartConfig(): ChartConfiguration<'line'> {
    return {
      type: 'line',
      data: {
        labels: labelsFor(this.labelsX, this.chartData?.length),
        datasets: [
          {
            data: (this.chartData ?? []).map(pointOf),
            borderColor: LINE,
            borderWidth: 1,
            pointRadius: this.pointRadius,
            pointBackgroundColor: POINT,
            pointBorderColor: 'transparent',
          },
        ],
      },
      options: {
        maintainAspectRatio: false,
        layout: { padding: 10 },
        scales: {
          x: {
            ticks: { display: false },
            border: { dash: [8, 4], color: GRID },
            grid: { display: this.showBackgroundLine, color: GRID, drawTicks: false },
          },
          y: { display: false },
        },
      },
      plugins: [{ id: 'marker', afterDatasetsDraw: (chart) => this.drawMarker(chart) }],
    };
  }

  private drawMarker(chart: Chart) {
    const point = chart.getDatasetMeta(0).data[this.currentIndex];
    if (!point) return;
    const { ctx, chartArea } = chart;
    ctx.save();
    ctx.strokeStyle = ctx.fillStyle = drawn(this.activeColor);
    ctx.lineWidth = 3;
    ctx.beginPath();
    ctx.moveTo(point.x, chartArea.top);
    ctx.lineTo(point.x, chartArea.bottom);
    ctx.stroke();
    ctx.beginPath();
    ctx.arc(point.x, point.y, 8, 0, 2 * Math.PI);
    ctx.fill();
    ctx.restore();
  }

  private readonly choose = (index: number) => {
    this.currentIndex = index;
    this.dataClick.emit({ value: numberOf(this.chartData[index]), index });
  };

  private readonly tap = (event: MouseEvent) => {
    const item = this.chart.itemAt(event, 'index');
    if (item) this.choose(item.index);
  };

  private readonly writeLabel = (label: string): string => {
    const text = String(label ?? '').replaceAll('/', '-');
    const date = (this.dateImported && readDateBy(text, this.dateImported)) || readMoment(text);
    return date ? writeDate(date, this.dateFormat) : label;
  };

  private writeValue(value: number | string | undefined): number | string {
    if (!this.locale || typeof value !== 'number') return value ?? '';
    return value.toLocaleString(this.locale, { minimumFractionDigits: value % 1 ? 2 : 0, maximumFractionDigits: 2 });
  }

  render() {
    const { currentIndex, unit = '' } = this;
    const labels = (this.labelsX ?? []).map(this.writeLabel);
    const texts = (this.chartData ?? []).map((value, at) => `${labels[at] ?? ''} ${this.writeValue(value)}${unit}`.trim());
    return (
      <div class={{ padded: this.padding }}>
        {drawing(this, { texts, chosen: () => this.currentIndex, choose: this.choose, onClick: this.tap })}
        <div class="ends">
          <span>{labels[0]}</span>
          <span>{labels.at(-1)}</span>
        </div>
        {this.showSelectedInfo && [
          <div class="value">
            {this.writeValue(this.chartData?.[currentIndex])}
            {unit}
          </div>,
          <div class="label">{labels[currentIndex]}</div>,
        ]}
      </div>
    );
  }
}
