/**
 * How far to move a strip of tabs to the right, so that the last one in sight is cut through its middle and shows that more follow.
 * With less than half of it in sight, it is pushed out and the one before it is cut. Undefined when all tabs fit.
 */
export function offsetToCut(widths: number[], room: number): number | undefined {
  let rest = room;
  for (const [at, width] of widths.entries()) {
    const half = width / 2;
    const offsetToCutPrevious = rest + widths[at - 1] / 2;
    if (at === widths.length - 1) return rest > half ? undefined : offsetToCutPrevious;
    if (rest > width) rest -= width;
    else if (rest > half) return rest - half;
    else if (at > 0) return at === 1 ? 0 : offsetToCutPrevious;
  }
}
