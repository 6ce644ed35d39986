/**
 * The steps of a long workflow with its completed beginning folded into `link`: all of it with "also-first", all but the first step with
 * "not-first". Any other word folds nothing.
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
