/**
 * Returns the index of the option that an arrow key reaches in an open list, or `undefined` for any other key. The first option follows the
 * last. `at` is the index of the active option, or -1 if there is none. With `hasEnds`, the keys "Home" and "End" reach the first and the
 * last option. In a field with typed text, they must move the cursor instead.
 */
export function optionAfter(key: string, at: number, count: number, hasEnds = false): number | undefined {
  if (!count) return;
  if (hasEnds && key === 'Home') return 0;
  if (hasEnds && key === 'End') return count - 1;
  if (key === 'ArrowDown') return (at + 1) % count;
  if (key === 'ArrowUp') return (at > 0 ? at : count) - 1;
}
