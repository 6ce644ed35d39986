import { failureReporter } from 'app/core/state/report-failure';

/**
 * Loads code that a tap needs: `const load = codeLoader()`, then `await load(later(() => import('./x')))`. Where it can't be had, the
 * customer is told and gets nothing; the next tap tries again.
 */
export function codeLoader() {
  const reportFailure = failureReporter('code-loader');
  return async <Code>(load: () => Promise<Code>): Promise<Code | undefined> => {
    try {
      return await load();
    } catch (error) {
      reportFailure('1', 'Code cannot be loaded', 'app.error.network.unavailable')(error);
      return undefined;
    }
  };
}
