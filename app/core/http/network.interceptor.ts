import { HttpEvent, HttpHandler, HttpInterceptor, HttpRequest } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { Observable, finalize, from, switchMap, throwError } from 'rxjs';
import { NetworkService } from 'app/core/device/network.service';
import { maskText, maskSecrets } from 'app/core/telemetry/mask-secrets';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { ShowStickyBox } from '../feedback/sticky-box.actions';
import { StickyBoxState } from '../feedback/sticky-box.state';
import { NetworkError } from './network-error';

/** Logs each request, and sends none while the device is offline: the customer gets one message, the caller a `NetworkError`. */
@Injectable()
export class NetworkInterceptor implements HttpInterceptor {
  private readonly telemetry = inject(TelemetryService);
  private readonly network = inject(NetworkService);
  private readonly store = inject(Store);

  intercept(request: HttpRequest<unknown>, next: HttpHandler): Observable<HttpEvent<unknown>> {
    this.telemetry.trackInfo('network.interceptor', 'Calling service', { url: maskText(request.url), body: maskSecrets(request.body) });
    return from(this.network.getStatus()).pipe(
      switchMap(({ connected }) => {
        if (connected) return next.handle(request);
        // Shown last, so that it replaces the caller's message about the failure. On a hidden page, it doesn't replace a message that waits for
        // the customer.
        const isWaiting = () => document.hidden && this.store.selectSnapshot(StickyBoxState.shown);
        const tell = () => isWaiting() || this.store.dispatch(new ShowStickyBox({ text: 'app.error.network.unavailable' }));
        return throwError(() => new NetworkError()).pipe(finalize(tell));
      }),
    );
  }
}
