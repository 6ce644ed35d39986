import { VNode, h } from '@stencil/core';

/** The line between two steps: "done" once the later one is reached, "dashed" where steps are left out. */
export type RailSegment = { done?: boolean; dashed?: boolean; other?: boolean };

interface RailPoint {
  /** The line up to the step before; none at the top. */
  above?: RailSegment;
  /** The line down to the next step; none at the foot. */
  below?: RailSegment;
  done?: boolean;
  /** The point has the second pair of colours. */
  other?: boolean;
  /** Stands in place of the point. */
  picture?: VNode;
}

/** One step's piece of a vertical rail, beside its texts. `shared/step-rail` draws it. */
export const stepRail = ({ above, below, done, other, picture }: RailPoint) => (
  <span class="rail" aria-hidden="true">
    <span class={{ segment: true, upper: true, none: !above, ...above }} />
    {picture ?? <span class={{ point: true, done: !!done, other: !!other }} />}
    <span class={{ segment: true, none: !below, ...below }} />
  </span>
);
