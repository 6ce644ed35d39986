import { VNode, h } from '@stencil/core';

/** The line between two steps: `done` if the later one is reached, `dashed` if steps are left out, `other` for a second colour. */
export type RailSegment = { done?: boolean; dashed?: boolean; other?: boolean };

interface RailPoint {
  /** The line up to the previous step. The first step has none. */
  above?: RailSegment;
  /** The line down to the next step. The last step has none. */
  below?: RailSegment;
  done?: boolean;
  /** Gives the point the colour `--rail-other-color`. */
  other?: boolean;
  /** Picture in place of the point. */
  picture?: VNode;
}

/** Draws the part of a vertical rail that belongs to one step, beside the step's texts. The styles are in `shared/step-rail`. */
export const stepRail = ({ above, below, done, other, picture }: RailPoint) => (
  <span class="rail" aria-hidden="true">
    <span class={{ segment: true, upper: true, none: !above, ...above }} />
    {picture ?? <span class={{ point: true, done: !!done, other: !!other }} />}
    <span class={{ segment: true, none: !below, ...below }} />
  </span>
);
