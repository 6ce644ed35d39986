import { failureReporter } from 'app/core/state/report-failure';

/**
 * Returns a function that loads code for a tap: `const load = codeLoader()`, then `await load(later(() => import('./x')))`. If the code
 * can't be loaded, shows a message and returns `undefined`; the next tap tries again.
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
