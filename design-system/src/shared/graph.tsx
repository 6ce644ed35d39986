import { h } from '@stencil/core';
import type { Chart } from 'chart.js';
import { carriesWhiteText } from './colors';
import { between } from './numbers';
import { words } from './words';

interface Drawing {
  /** What each point or column shows, in words. */
  texts: string[];
  /** Place of the chosen one, asked at each key: keys can be quicker than the drawing. */
  chosen?: () => number;
  /** Chooses one by the keyboard; without it the drawing is a picture. */
  choose?: (at: number) => void;
  /** The keys up and down go on by so many. */
  row?: number;
  /** Further members of the canvas. */
  [member: string]: unknown;
}

/** The canvas of a graph. Where its points can be chosen, it is a slider for the keyboard and for screen readers. */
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

/** How a graph writes: in the colours and fonts of its style sheet, and as large as the page's texts. */
export function penOf(canvas: HTMLCanvasElement) {
  const style = getComputedStyle(canvas);
  const read = (name: string) => style.getPropertyValue(name).trim();
  return {
    /** High-contrast modes have one colour for all texts. */
    color: (name: string, fallback: string) => (matchMedia('(forced-colors: active)').matches ? style.color : read(name) || fallback),
    font: (pixels: number, family = '--font-family-roman') => ({ size: pixels * rem(), family: read(family) || style.fontFamily }),
  };
}

/** The labels of an axis. */
export function ticksOf(canvas: HTMLCanvasElement) {
  const pen = penOf(canvas);
  return { color: pen.color('--grey-13', '#6e6f71'), font: pen.font(11) };
}

/** A label for each value, also where the page gives fewer. */
export const labelsFor = (labels: string[] | null | undefined, count: number): string[] =>
  Array.from({ length: Math.max(labels?.length ?? 0, count) }, (_, at) => labels?.[at] ?? '');

/** The labels under a graph, with room at the sides of its plot. */
export const categoryAxis = (canvas: HTMLCanvasElement, ticks: object = {}) => ({
  grid: { display: false },
  border: { display: false },
  ticks: { ...ticksOf(canvas), maxRotation: 0, ...ticks },
  afterFit: (axis: object) => Object.assign(axis, { paddingLeft: 32, paddingRight: 32 }),
});

/** The number beside a line of a graph, in thousands when it is to be short. */
export const axisNumber = (value: number | string, isShort: boolean): string => (isShort ? `${Number(value) / 1000}k` : String(value));

/** A value with its unit before or after it. */
export const withUnit = (value: number | string, unit: string | undefined, position: string | undefined, gap = ' '): string =>
  unit ? (position === 'left' ? [unit, value] : [value, unit]).join(gap) : String(value);

/** Writes lines in a bubble above a point, within the drawing. */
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
