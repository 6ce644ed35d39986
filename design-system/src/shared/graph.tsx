import { h } from '@stencil/core';
import type { Chart } from 'chart.js';
import { carriesWhiteText } from './colors';
import { between } from './numbers';
import { words } from './words';

interface Drawing {
  /** A text for each point or column, which describes it to screen readers. */
  texts: string[];
  /** Returns the index of the chosen point or column. Called at each key press, as several can come before the graph is drawn again. */
  chosen?: () => number;
  /** Called when the keyboard chooses a point or column. Without this function, the graph is a picture for screen readers. */
  choose?: (at: number) => void;
  /** Number of points or columns by which the up and down keys move on. */
  row?: number;
  /** Further attributes and listeners of the canvas. */
  [member: string]: unknown;
}

/** Draws the canvas of a graph. If its points can be chosen, the canvas is a slider for the keyboard and for screen readers. */
export function drawing(element: { canvas?: HTMLCanvasElement }, { texts, chosen = () => -1, choose, row = 1, ...members }: Drawing) {
  const takeKey = (event: KeyboardEvent) => {
    const now = chosen();
    const goals: Record<string, number> = {
      ArrowLeft: now - 1,
      ArrowRight: now + 1,
      ArrowUp: now - row,
      ArrowDown: now + row,
      Home: 0,
      End: texts.length - 1,
    };
    if (!(event.key in goals)) return;
    event.preventDefault();
    const goal = between(0, goals[event.key], texts.length - 1);
    if (goal !== now) choose!(goal);
  };
  const role =
    choose && texts.length
      ? {
          role: 'slider',
          tabindex: '0',
          'aria-label': words.chart,
          'aria-valuemin': '0',
          'aria-valuemax': String(texts.length),
          'aria-valuenow': String(chosen() + 1),
          'aria-valuetext': texts[chosen()] ?? '',
          onKeyDown: takeKey,
        }
      : { role: 'img', 'aria-label': texts.join(', ') || words.chart };
  return (
    <div class={{ drawing: true, tappable: !!choose }}>
      <canvas ref={(canvas) => (element.canvas = canvas)} {...role} {...members} />
    </div>
  );
}

const rem = () => parseFloat(getComputedStyle(document.documentElement).fontSize) / 10;

/** Returns the colours and fonts for the texts in a graph. Both come from the style sheet, and the fonts follow the page's text size. */
export function penOf(canvas: HTMLCanvasElement) {
  const style = getComputedStyle(canvas);
  const read = (name: string) => style.getPropertyValue(name).trim();
  return {
    /** Returns the colour in a custom property. High-contrast modes have one colour for all texts. */
    color: (name: string, fallback: string) => (matchMedia('(forced-colors: active)').matches ? style.color : read(name) || fallback),
    font: (pixels: number, family = '--font-family-roman') => ({ size: pixels * rem(), family: read(family) || style.fontFamily }),
  };
}

/** Returns the colour and font for the labels of an axis. */
export function ticksOf(canvas: HTMLCanvasElement) {
  const pen = penOf(canvas);
  return { color: pen.color('--grey-13', '#6e6f71'), font: pen.font(11) };
}

/** Returns a label for each value, which is empty where the page gives none. */
export const labelsFor = (labels: string[] | null | undefined, count: number): string[] =>
  Array.from({ length: Math.max(labels?.length ?? 0, count) }, (_, at) => labels?.[at] ?? '');

/** Returns the options of the axis below a graph, with room at both sides. */
export const categoryAxis = (canvas: HTMLCanvasElement, ticks: object = {}) => ({
  grid: { display: false },
  border: { display: false },
  ticks: { ...ticksOf(canvas), maxRotation: 0, ...ticks },
  afterFit: (axis: object) => Object.assign(axis, { paddingLeft: 32, paddingRight: 32 }),
});

/** Formats a number on a graph's axis; `isShort` writes 12000 as "12k". */
export const axisNumber = (value: number | string, isShort: boolean): string => (isShort ? `${Number(value) / 1000}k` : String(value));

/** Returns a value with its unit before or after it. */
export const withUnit = (value: number | string, unit: string | undefined, position: string | undefined, gap = ' '): string =>
  unit ? (position === 'left' ? [unit, value] : [value, unit]).join(gap) : String(value);

/** Formats an amount as "1.234,50 €". Further decimals are cut, not rounded. `isShort` leaves out ",00". */
export function amountText(
  amount: number | null | undefined,
  sign: string | undefined,
  position: string | undefined,
  isShort = false,
): string {
  if (amount === null || amount === undefined) return '';
  const { format } = new Intl.NumberFormat('de', {
    minimumFractionDigits: 2,
    maximumFractionDigits: 2,
    roundingMode: 'trunc',
    trailingZeroDisplay: isShort ? 'stripIfInteger' : 'auto',
  });
  // The digits are cut as they are written: as a binary fraction, 0.29 is a little less. A text that isn't a number stays as it is.
  const digits = `${amount}` as const;
  return withUnit(digits.trim() && !Number.isNaN(Number(digits)) ? format(digits) : digits, sign, position);
}

/** Draws a bubble with lines of text above a point, within the canvas. */
export function drawBubble({ ctx, width, canvas }: Chart, point: { x: number; y: number }, lines: string[], ground: string) {
  const { size, family } = penOf(canvas).font(13, '--font-family-medium');
  const lineHeight = size * 1.4;
  ctx.save();
  ctx.font = `${size}px ${family}`;
  const [boxWidth, boxHeight] = [Math.max(...lines.map((line) => ctx.measureText(line).width)) + size, lines.length * lineHeight + 8];
  const left = between(0, point.x - boxWidth / 2, width - boxWidth);
  const top = Math.max(0, point.y - boxHeight - 10);
  ctx.fillStyle = ground;
  ctx.beginPath();
  ctx.roundRect(left, top, boxWidth, boxHeight, 8);
  ctx.fill();
  ctx.fillStyle = carriesWhiteText(ground) ? '#ffffff' : '#181716';
  ctx.textAlign = 'center';
  ctx.textBaseline = 'middle';
  lines.forEach((line, at) => ctx.fillText(line, left + boxWidth / 2, top + 4 + lineHeight * (at + 0.5)));
  ctx.restore();
}
