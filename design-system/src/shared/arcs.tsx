import { h } from '@stencil/core';
import { numberOf, sharesOf } from './numbers';

interface Circle {
  x: number;
  y: number;
  radius: number;
  /** Start of the arcs, in degrees clockwise from the top. */
  from?: number;
  to?: number;
}

interface Arc {
  /** Path data of the arc, for an SVG `path`. */
  d: string;
  /** The point in the middle of the arc. */
  middle: [x: number, y: number];
  /** Start of the arc, in degrees clockwise from the top. */
  start: number;
}

/** Returns the point on a circle at an angle, in degrees clockwise from the top. */
export function pointAt({ x, y, radius }: Circle, degrees: number): [x: number, y: number] {
  const turn = (degrees * Math.PI) / 180;
  return [x + radius * Math.sin(turn), y - radius * Math.cos(turn)];
}

/**
 * Returns an arc for the share of each value, or `undefined` for 0. By default, the arcs end at 359.99 degrees, as SVG draws no full
 * circle.
 */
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

/** Draws the slices of a ring, each as the stroke of an arc. */
export const arcs = (slices: { value: unknown; color?: string }[], circle: Circle) =>
  arcsOf(
    slices.map(({ value }) => value),
    circle,
  ).map((arc, at) => arc && <path class="slice" d={arc.d} stroke={slices[at].color} />);

/** Draws a text in the hole of a ring, in a size that fits. */
export const centreText = (text: string, { x, y }: Circle, hole: number) => (
  <text x={x} y={y} font-size={hole * Math.min(0.45, 0.9 / text.length)}>
    {text}
  </text>
);
