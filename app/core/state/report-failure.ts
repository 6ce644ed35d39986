import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { EMPTY, Observable } from 'rxjs';
import { NetworkError } from 'app/core/http/network-error';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { ShowStickyBox } from '../feedback/sticky-box.actions';

type ReportFailure = (code: string, message: string, text?: string | null) => (error: unknown) => Observable<never>;

/**
 * Returns a function with which a state handles its failed requests. It records the failure, shows a message and completes the stream.
 * Example: `private readonly reportFailure = failureReporter('customer-info.state')`, then
 * `request.pipe(catchError(this.reportFailure('12', 'The contracts cannot be loaded')))`.
 * If the text is null, no message is shown, as the screen itself shows the failure. While the device is offline, the failure is neither
 * recorded nor shown, as the customer has already been told.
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
