import { isReplaced } from 'app/core/platform/new-delivery';
import { failureReporter } from 'app/core/state/report-failure';

/**
 * Loads code that comes only when it is needed: `const load = codeLoader()`, then `await load(() => import('./x'))`.
 * Where it can't be had, the customer is told and gets nothing; the next tap tries again.
 */
export function codeLoader() {
  const reportFailure = failureReporter('code-loader');
  return async <Code>(load: () => Promise<Code>): Promise<Code | undefined> => {
    try {
      return await load();
    } catch (error) {
      reportFailure('1', 'Code cannot be loaded', 'app.error.network.unavailable')(error);
      void isReplaced(error).then((isGone) => isGone && location.reload());
      return undefined;
    }
  };
}
