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

/** Slices of a ring, each as a stroke along its share of the way. An arc that ends where it began would be none. */
export function arcs(slices: { value: unknown; color?: string }[], { x, y, radius, from = 0, to = 359.99 }: Circle) {
  let angle = from;
  const place = (degrees: number) => {
    const turn = (degrees * Math.PI) / 180;
    return `${x + radius * Math.sin(turn)} ${y - radius * Math.cos(turn)}`;
  };
  return sharesOf(slices.map(({ value }) => Math.max(0, numberOf(value)))).map((share, at) => {
    const start = place(angle);
    const span = ((to - from) * share) / 100;
    angle += span;
    return (
      span > 0 && (
        <path class="slice" d={`M ${start} A ${radius} ${radius} 0 ${span > 180 ? 1 : 0} 1 ${place(angle)}`} stroke={slices[at].color} />
      )
    );
  });
}
