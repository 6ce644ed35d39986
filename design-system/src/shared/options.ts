/**
 * Where an arrow key leads in an open list while the focus stays in its field: from one option to the next, round the ends of the list.
 * -1 is no option; undefined for any other key. `hasEnds`: "Home" and "End" lead to the first and the last one, where they have no typed
 * text to move in.
 */
export function optionAfter(key: string, at: number, count: number, hasEnds = false): number | undefined {
  if (!count) return;
  if (hasEnds && key === 'Home') return 0;
  if (hasEnds && key === 'End') return count - 1;
  if (key === 'ArrowDown') return (at + 1) % count;
  if (key === 'ArrowUp') return (at > 0 ? at : count) - 1;
}
