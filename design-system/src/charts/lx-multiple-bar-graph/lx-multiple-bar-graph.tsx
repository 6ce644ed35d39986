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
  /** The parts of the column, the lowest first. */
  data: number[];
  /** Text above the column. */
  barTopLabel?: string;
}

/** Pixels under the labels for the mark of the chosen column. */
const POINTER = 20;

/** Columns made of parts, one of which can be chosen. */
@Component({ tag: 'lx-multiple-bar-graph', styleUrl: 'lx-multiple-bar-graph.scss', shadow: true })
export class LxMultipleBarGraph {
  /** Space around the graph, and a ground of its own. */
  @Prop() padding = false;
  /** The columns. */
  @Prop() dataSet: BarColumn[] = [];
  /** The colour of the parts at the same height. */
  @Prop() colors: string[] = [];
  /** Id of the drawing. */
  @Prop() chartId = '';
  /** Colour of the mark under the chosen column. */
  @Prop() pointerColor = '#F0F0F0';
  /** Marks the chosen column from below, too. */
  @Prop() enablePointers = false;
  /** Columns can be chosen. */
  @Prop() enableClick = false;
  /** Value at the top of the axis. */
  @Prop() maxValue?: number;
  /** Writes the axis in thousands. */
  @Prop() showCompactNumber = false;
  /** Shows the lines at the values. */
  @Prop() showHorizontalGrid = true;
  /** Shows the dashed lines between the columns. */
  @Prop() showVerticalGrid = true;
  /** Shows the line of the value axis. */
  @Prop() showYAxesBorder = false;
  /** Shows the line under the columns. */
  @Prop() showXAxesBorder = true;
  /** Shows the values of the axis. */
  @Prop() showYLabels = true;
  /** The graph takes no taps. */
  @Prop() isGraphLocked = false;
  /** Place of the column that the page chooses; -1 for none. */
  @Prop() preselectedBar = -1;

  /** A column was chosen, or none is any more: then with the value "" and the index -1. */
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
