import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { ShowStickyBox } from './sticky-box.state';

/**
 * Loads code that comes only when it is needed: `const load = codeLoader()`, then `await load(() => import('./x'))`.
 * Where it can't be had, the customer is told and gets nothing; the next tap tries again.
 */
export function codeLoader() {
  const store = inject(Store);
  const telemetry = inject(TelemetryService);
  return async <Code>(load: () => Promise<Code>): Promise<Code | undefined> => {
    try {
      return await load();
    } catch (error) {
      telemetry.trackError('code-loader', '1', 'Code cannot be loaded', error);
      store.dispatch(new ShowStickyBox({ text: 'app.error.network.unavailable' }));
      return undefined;
    }
  };
}
