import { h } from '@stencil/core';
import { numberOf, sharesOf } from './numbers';

interface Circle {
  x: number;
  y: number;
  radius: number;
  /** Degrees from the top, clockwise. */
  from?: number;
  to?: number;
}

interface Arc {
  /** The way of a stroke. */
  d: string;
  /** The point in the middle of the way. */
  middle: [x: number, y: number];
  /** Degrees at which it begins. */
  start: number;
}

/** A point on a circle. */
export function pointAt({ x, y, radius }: Circle, degrees: number): [x: number, y: number] {
  const turn = (degrees * Math.PI) / 180;
  return [x + radius * Math.sin(turn), y - radius * Math.cos(turn)];
}

/** The part of a circle that each value takes; none for 0. An arc that ended where it began would be none, too. */
export function arcsOf(values: unknown[], circle: Circle): (Arc | undefined)[] {
  const { radius, from = 0, to = 359.99 } = circle;
  let start = from;
  return sharesOf(values.map((value) => Math.max(0, numberOf(value)))).map((share) => {
    const span = ((to - from) * share) / 100;
    const arc = {
      d: `M ${pointAt(circle, start).join(' ')} A ${radius} ${radius} 0 ${span > 180 ? 1 : 0} 1 ${pointAt(circle, start + span).join(' ')}`,
      middle: pointAt(circle, start + span / 2),
      start,
    };
    start += span;
    return span > 0 ? arc : undefined;
  });
}

/** Slices of a ring, each as a stroke along its share of the way. */
export const arcs = (slices: { value: unknown; color?: string }[], circle: Circle) =>
  arcsOf(
    slices.map(({ value }) => value),
    circle,
  ).map((arc, at) => arc && <path class="slice" d={arc.d} stroke={slices[at].color} />);

/** A text in the hole of a ring, as big as it has room. */
export const centreText = (text: string, { x, y }: Circle, hole: number) => (
  <text x={x} y={y} font-size={hole * Math.min(0.45, 0.9 / text.length)}>
    {text}
  </text>
);
