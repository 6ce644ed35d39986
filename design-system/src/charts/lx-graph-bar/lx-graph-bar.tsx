import { Component, Element, Prop, h } from '@stencil/core';
import type { Chart, ChartConfiguration } from 'chart.js';
import { chartBase } from '../../shared/chart';
import { drawn } from '../../shared/colors';
import { roundedTop } from '../../shared/columns';
import { amountText, axisNumber, drawing, penOf, ticksOf } from '../../shared/graph';
import { numberOf, sumOf } from '../../shared/numbers';

export interface BarSegment {
  value: number;
  /** CSS colour of the part, and of the dashed line beside it. */
  backgroundColor: string;
  label?: string;
}

export interface Benchmark {
  value: number;
  /** CSS colour of the benchmark's line; grey by default. */
  backgroundColor?: string;
  label?: string;
}

interface Mark {
  y: number;
  from: number;
  to: number;
  color: string | undefined;
  /** Lines of text, from the bottom up. */
  texts: string[];
  align: CanvasTextAlign;
}

/** A column that adds up several amounts, and a line for another amount to compare with their total. */
@Component({ tag: 'lx-graph-bar', styleUrl: 'lx-graph-bar.scss', shadow: true })
export class LxGraphBar {
  /** Adds space around the graph. */
  @Prop() padding = false;
  /** The amounts, from the bottom up. */
  @Prop() graphBarData?: BarSegment[];
  /** Symbol of the currency. */
  @Prop() currencySymbol?: string;
  /** "left" writes the currency symbol before the amounts, any other value after them. */
  @Prop() currencyPosition = 'left';
  /** The amount to compare with the total, shown as a dashed line. */
  @Prop() benchmark?: Benchmark;
  /** Despite its name, writes the numbers of the axis in full; by default, they are in thousands. */
  @Prop() showCompactNumber = false;
  /** Hides the numbers of the axis. */
  @Prop() lateralNumberNotPresent = false;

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

  private get segments(): BarSegment[] {
    return this.graphBarData ?? [];
  }

  private get total(): number {
    return sumOf(this.segments.map(({ value }) => numberOf(value)));
  }

  get chartConfig(): ChartConfiguration<'bar'> {
    const { total } = this;
    const pen = penOf(this.canvas!);
    const goal = numberOf(this.benchmark?.value);
    return {
      type: 'bar',
      data: {
        labels: [this.write(total)],
        datasets: this.segments.map(({ value, backgroundColor }) => ({
          data: [numberOf(value)],
          backgroundColor: drawn(backgroundColor),
          barPercentage: 0.3,
          borderRadius: roundedTop,
          borderSkipped: false,
        })),
      },
      options: {
        maintainAspectRatio: false,
        layout: { padding: { top: 8 } },
        scales: {
          x: {
            stacked: true,
            grid: { display: false },
            ticks: { color: pen.color('--color-black', '#181716'), font: pen.font(22, '--font-family-bold') },
          },
          y: {
            stacked: true,
            // Leaves room for the texts above the line of a benchmark that is higher than the total.
            suggestedMax: goal > total ? total + 1.25 * (goal - total) : undefined,
            border: { display: false },
            ticks: {
              ...ticksOf(this.canvas!),
              maxTicksLimit: 5,
              padding: 10,
              callback: (value) => (value && !this.lateralNumberNotPresent ? axisNumber(value, !this.showCompactNumber) : ''),
            },
          },
        },
      },
      plugins: [{ id: 'marks', afterDatasetsDraw: (chart) => this.marksOf(chart).forEach((mark) => drawMark(chart, mark)) }],
    };
  }

  private write(amount: number, isShort = false): string {
    return amountText(amount, this.currencySymbol, this.currencyPosition, isShort);
  }

  private textOf({ label, value }: BarSegment | Benchmark): string {
    return `${label ?? ''} ${this.write(value, true)}`.trim();
  }

  /** Returns dashed lines with their texts: one beside the middle of each part, and one for the benchmark. */
  private marksOf(chart: Chart): Mark[] {
    const { chartArea, scales, width } = chart;
    const [column] = (chart.getDatasetMeta(0)?.data ?? []) as unknown as { x: number; width: number }[];
    const end = column ? column.x + column.width / 2 : chartArea.right;
    const heightOf = (value: number) => scales['y'].getPixelForValue(value);
    let below = 0;
    const marks: Mark[] = this.segments.map((segment) => {
      const value = numberOf(segment.value);
      below += value;
      const texts = [this.textOf(segment)];
      return { y: heightOf(below - value / 2), from: end, to: width, color: segment.backgroundColor, texts, align: 'right' };
    });
    if (this.benchmark) {
      const { value, backgroundColor, label } = this.benchmark;
      const texts = [this.write(value, true), label ?? ''];
      marks.push({ y: heightOf(numberOf(value)), from: chartArea.left + 10, to: end, color: backgroundColor, texts, align: 'left' });
    }
    return marks;
  }

  render() {
    const { benchmark } = this;
    const texts = [this.write(this.total), ...this.segments.map((segment) => this.textOf(segment))];
    if (benchmark) texts.push(this.textOf(benchmark));
    return <div class={{ padded: this.padding }}>{drawing(this, { texts })}</div>;
  }
}

function drawMark({ ctx, canvas }: Chart, { y, from, to, color, texts, align }: Mark) {
  const pen = penOf(canvas);
  const { size, family } = pen.font(12, '--font-family-bold');
  ctx.save();
  ctx.font = `${size}px ${family}`;
  ctx.textAlign = align;
  ctx.strokeStyle = color ? drawn(color) : pen.color('--grey-16', '#aeb0b1');
  ctx.setLineDash([4, 5]);
  ctx.beginPath();
  ctx.moveTo(from, y);
  ctx.lineTo(to, y);
  ctx.stroke();
  // The text is black, as the colours of most parts are too light to be read. The coloured line shows to which part the text belongs.
  ctx.fillStyle = pen.color('--color-black', '#181716');
  texts.forEach((text, at) => ctx.fillText(text, align === 'right' ? to : from, y - 4 - at * size * 1.1));
  ctx.restore();
}
