import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { EMPTY, Observable } from 'rxjs';
import { NetworkError } from 'app/core/http/network-error';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { ShowStickyBox } from '../feedback/sticky-box.actions';

type ReportFailure = (code: string, message: string, text?: string | null) => (error: unknown) => Observable<never>;

/**
 * How a state ends a call that failed: the failure is recorded, the customer told, and the stream completes.
 * `private readonly reportFailure = failureReporter('customer-info.state')`, then
 * `request.pipe(catchError(this.reportFailure('12', 'The contracts cannot be loaded')))`.
 * Offline, the customer has been told already; without a text (null) the screen itself tells them.
 */
export function failureReporter(source: string): ReportFailure {
  const store = inject(Store);
  const telemetry = inject(TelemetryService);
  return (code, message, text = 'app.error.default.technical.message') =>
    (error) => {
      if (!(error instanceof NetworkError)) {
        telemetry.trackError(source, code, message, error);
        if (text !== null) store.dispatch(new ShowStickyBox({ text }));
      }
      return EMPTY;
    };
}
