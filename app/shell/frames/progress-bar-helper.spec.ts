/*
 * Checks that opening "b" marks "a" as compiled on copies, while the given first step stays
 * active.
 */
import { updateProgressBar } from './progress-bar-helper';

it('marks the steps of a funnel without changing the given list', () => {
  const steps = [{ status: 'active' as const }, {}, {}];
  expect(updateProgressBar('b', ['a', 'b', 'c'], steps).map(({ status }) => status)).toEqual(['compiled', 'active', undefined]);
  expect(steps[0].status).toBe('active');
});
