/*
 * Checks the entries, joined by spaces, for a single page, both ends and the middle.
 */
import { pageEntries } from './pagination.component';

it.each([
  [1, 1, '< 1 >'],
  [1, 5, '< 1 2 … 5 >'],
  [3, 5, '< 1 2 3 4 5 >'],
  [5, 10, '< 1 … 4 5 6 … 10 >'],
  [10, 10, '< 1 … 9 10 >'],
])('page %i of %i shows as "%s"', (current, last, expected) => {
  expect(pageEntries(current, last).join(' ')).toBe(expected);
});
