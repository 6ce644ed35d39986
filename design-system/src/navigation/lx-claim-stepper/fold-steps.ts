/**
 * Replaces the steps up to the last completed one with `link`, or only the first step if none is completed. With "not-first", the first
 * step stays in front of `link`. Other values of `folding` than "also-first" and "not-first" change nothing.
 */
export function foldSteps<Step extends { status?: string }>(steps: Step[], folding: string | undefined, link: Step): Step[] {
  const lastCompleted = Math.max(
    0,
    steps.findLastIndex(({ status }) => status === 'completed'),
  );
  const following = steps.slice(lastCompleted + 1);
  if (folding === 'also-first') return [link, ...following];
  if (folding === 'not-first') return [steps[0], link, ...following];
  return steps;
}
