import { Component, Element, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import type { Chart, ChartConfiguration } from 'chart.js';
import { chartBase } from '../../shared/chart';
import { drawn } from '../../shared/colors';
import { roundedTop } from '../../shared/columns';
import { axisNumber, drawing, penOf } from '../../shared/graph';
import { numberOf, sumOf } from '../../shared/numbers';

export interface BarColumn {
  /** Text under the column. */
  label: string;
  /** Values of the column's parts, from the bottom up. */
  data: number[];
  /** Text above the column. */
  barTopLabel?: string;
}

/** Height in pixels of the space below the labels, for the mark of the selected column. */
const POINTER = 20;

/** Columns in several parts. A column can be selected. */
@Component({ tag: 'lx-multiple-bar-graph', styleUrl: 'lx-multiple-bar-graph.scss', shadow: true })
export class LxMultipleBarGraph {
  /** Adds a background, and space around the graph. */
  @Prop() padding = false;
  /** The columns. */
  @Prop() dataSet: BarColumn[] = [];
  /** Colours of the parts, from the bottom up. */
  @Prop() colors: string[] = [];
  /** Id of the drawing. */
  @Prop() chartId = '';
  /** Colour of the mark under the selected column. */
  @Prop() pointerColor = '#F0F0F0';
  /** Shows a mark under the selected column; `enableClick` must be set, too. */
  @Prop() enablePointers = false;
  /** Lets the customer select columns. */
  @Prop() enableClick = false;
  /** Value at the top of the axis. */
  @Prop() maxValue?: number;
  /** Writes the numbers of the axis in thousands. */
  @Prop() showCompactNumber = false;
  /** Shows the horizontal grid lines. */
  @Prop() showHorizontalGrid = true;
  /** Shows the vertical grid lines. */
  @Prop() showVerticalGrid = true;
  /** Shows the line of the value axis. */
  @Prop() showYAxesBorder = false;
  /** Shows the line under the columns. */
  @Prop() showXAxesBorder = true;
  /** Shows the numbers of the value axis. */
  @Prop() showYLabels = true;
  /** Prevents the customer from selecting columns, even if `enableClick` is set. */
  @Prop() isGraphLocked = false;
  /** Index of the column to select; -1 for none. */
  @Prop() preselectedBar = -1;

  /**
   * Sent when a column is selected or unselected. Without a selected column, `value` is "" and `index` is -1. Unless a column is
   * preselected, this event is also sent at the start and after a change of `dataSet` or `preselectedBar`.
   */
  @Event() dataClick!: EventEmitter<{ value: BarColumn | ''; index: number }>;

  @State() private chartClickedIndex = -1;

  @Element() readonly host!: HTMLElement;

  canvas?: HTMLCanvasElement;
  private readonly chart = chartBase(this);

  connectedCallback() {
    this.chart.draw();
  }

  componentWillLoad() {
    this.chartClickedIndex = this.preselectedBar;
  }

  componentDidLoad() {
    this.highlightData();
  }

  componentDidRender() {
    this.chart.draw();
  }

  disconnectedCallback() {
    this.chart.end();
  }

  @Watch('dataSet')
  @Watch('preselectedBar')
  highlightData() {
    if (this.preselectedBar >= 0) this.chartClickedIndex = this.preselectedBar;
    else this.choose(-1);
  }

  private get columns(): BarColumn[] {
    return this.dataSet ?? [];
  }

  private get hasPointer(): boolean {
    return this.enableClick && this.enablePointers;
  }

  get chartConfig(): ChartConfiguration<'bar'> {
    const { columns, chartClickedIndex: chosen } = this;
    const pen = penOf(this.canvas!);
    const ticks = {
      color: pen.color('--lx-multiple-bar-graph-value-color', '#6e6f71'),
      font: pen.font(12, '--lx-multiple-bar-graph-font-family'),
    };
    const grid = pen.color('--color-line', '#e4e1de');
    const height = Math.max(0, ...columns.map(({ data }) => data?.length ?? 0));
    return {
      type: 'bar',
      data: {
        labels: columns.map(({ label }) => label),
        datasets: Array.from({ length: height }, (_, part) => ({
          data: columns.map(({ data }) => numberOf(data?.[part])),
          backgroundColor: columns.map((__, at) => drawn(this.colors?.[part], chosen < 0 || chosen === at ? 1 : 0.5)),
          borderRadius: roundedTop,
          borderSkipped: false,
        })),
      },
      options: {
        maintainAspectRatio: false,
        layout: { padding: { top: 24, bottom: this.hasPointer ? POINTER : 0 } },
        scales: {
          x: {
            stacked: true,
            border: { display: this.showXAxesBorder, dash: [8, 4], color: grid },
            grid: { display: this.showVerticalGrid, color: grid, drawTicks: false },
            ticks: { ...ticks, autoSkip: false, padding: 8 },
          },
          y: {
            stacked: true,
            beginAtZero: true,
            max: this.maxValue,
            border: { display: this.showYAxesBorder, color: grid },
            grid: { display: this.showHorizontalGrid, color: grid, drawTicks: false },
            ticks: {
              ...ticks,
              display: this.showYLabels,
              stepSize: this.maxValue && this.maxValue / 5,
              padding: 8,
              callback: (value) => (value ? axisNumber(value, this.showCompactNumber) : null),
            },
          },
        },
      },
      plugins: [{ id: 'labels', afterDatasetsDraw: (chart) => this.drawLabels(chart) }],
    };
  }

  private drawLabels(chart: Chart) {
    const { ctx, scales, height } = chart;
    const pen = penOf(chart.canvas);
    const { size, family } = pen.font(12);
    ctx.save();
    ctx.font = `${size}px ${family}`;
    ctx.fillStyle = pen.color('--black-1', '#090e15');
    ctx.textAlign = 'center';
    this.columns.forEach(({ data, barTopLabel }, at) => {
      const top = scales['y'].getPixelForValue(sumOf((data ?? []).map(numberOf)));
      if (barTopLabel) ctx.fillText(barTopLabel.trim(), scales['x'].getPixelForValue(at), top - 10);
    });
    if (this.hasPointer && this.columns[this.chartClickedIndex]) {
      const [x, side] = [scales['x'].getPixelForValue(this.chartClickedIndex), POINTER * 0.6];
      ctx.fillStyle = pen.color('', drawn(this.pointerColor));
      ctx.beginPath();
      ctx.moveTo(x, height - POINTER + 3);
      ctx.lineTo(x + side, height);
      ctx.lineTo(x - side, height);
      ctx.fill();
    }
    ctx.restore();
  }

  private readonly choose = (index: number) => {
    const isAgain = index === this.chartClickedIndex;
    this.chartClickedIndex = isAgain ? -1 : index;
    this.dataClick.emit({ value: this.columns[this.chartClickedIndex] ?? '', index: this.chartClickedIndex });
  };

  private readonly tap = (event: MouseEvent) => {
    if (this.columns.length) this.choose(this.chart.itemAt(event)?.index ?? -1);
  };

  render() {
    const isOpen = this.enableClick && !this.isGraphLocked;
    const texts = this.columns.map(({ label, data, barTopLabel }) => [label, barTopLabel ?? (data ?? []).join(', ')].join(' '));
    return (
      <div class={{ graph: true, padded: this.padding, locked: this.isGraphLocked }}>
        {drawing(this, {
          texts,
          chosen: () => this.chartClickedIndex,
          choose: isOpen ? this.choose : undefined,
          onClick: isOpen ? this.tap : undefined,
          id: this.chartId || undefined,
        })}
      </div>
    );
  }
}
