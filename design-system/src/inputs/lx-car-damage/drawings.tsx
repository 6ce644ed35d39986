import { h } from '@stencil/core';

interface Drawing {
  /** The vehicle as SVG elements, in a view box of 320 by 200. */
  shape: unknown;
  /** The centre of each area; its index is the area's id. */
  places: [x: number, y: number][];
}

const body = { fill: '#f7f5f3', stroke: '#54514e', 'stroke-width': '3' };
const glass = { ...body, fill: '#d9e4ea' };
const wheel = { ...body, fill: '#2b2624' };

/**
 * The car is seen from above, the other vehicles from the side. Colours are attributes, as styles would be missing in the exported picture.
 */
export const DRAWINGS: Partial<Record<string, Drawing>> = {
  CAR: {
    shape: [
      <rect {...wheel} x="62" y="34" width="44" height="132" rx="8" />,
      <rect {...wheel} x="214" y="34" width="44" height="132" rx="8" />,
      <rect {...body} x="20" y="42" width="280" height="116" rx="42" />,
      <path {...glass} d="M100 58 L126 66 L126 134 L100 142 Q84 100 100 58 Z" />,
      <path {...glass} d="M236 60 L212 68 L212 132 L236 140 Q248 100 236 60 Z" />,
    ],
    places: [
      [38, 100],
      [60, 56],
      [60, 144],
      [169, 50],
      [169, 100],
      [169, 150],
      [264, 56],
      [264, 144],
      [284, 100],
    ],
  },
  TRUCK: {
    shape: [
      <rect {...body} x="104" y="36" width="196" height="110" rx="6" />,
      <path {...body} d="M20 146 L20 100 L42 64 L98 64 L98 146 Z" />,
      <path {...glass} d="M34 98 L48 74 L84 74 L84 98 Z" />,
      <ellipse {...wheel} cx="62" cy="150" rx="20" ry="20" />,
      <ellipse {...wheel} cx="210" cy="150" rx="20" ry="20" />,
      <ellipse {...wheel} cx="258" cy="150" rx="20" ry="20" />,
    ],
    places: [
      [24, 124],
      [66, 64],
      [74, 118],
      [140, 60],
      [202, 92],
      [264, 60],
      [294, 120],
    ],
  },
  BIKE: {
    shape: [
      <ellipse {...body} cx="70" cy="136" rx="44" ry="44" fill="none" />,
      <ellipse {...body} cx="250" cy="136" rx="44" ry="44" fill="none" />,
      <path
        {...body}
        fill="none"
        stroke-width="6"
        d="M70 136 L120 70 L216 70 L160 136 L70 136 M120 70 L160 136 M250 136 L206 40 L184 40 M108 54 L136 54"
      />,
    ],
    places: [
      [70, 136],
      [122, 58],
      [160, 116],
      [200, 46],
      [250, 136],
    ],
  },
};
