import { FetchBackend, HttpErrorResponse, HttpEvent, HttpRequest } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { Observable, catchError } from 'rxjs';
import { unlessLeft } from 'app/core/platform/unless-left';

/**
 * Sends the requests of Angular's HTTP client. A request that is cancelled because the customer leaves the page doesn't count as failed.
 * One that only reads is sent once more if there is no answer: when a device changes its network, the browser cancels all open requests,
 * but the next ones succeed.
 */
@Injectable()
export class PageBackend extends FetchBackend {
  override handle(request: HttpRequest<unknown>, canRepeat = request.method === 'GET'): Observable<HttpEvent<unknown>> {
    const answer$ = super.handle(request);
    return answer$.pipe(
      catchError((failure: HttpErrorResponse) => {
        if (failure.status > 0) throw failure;
        return canRepeat ? this.handle(request, false) : unlessLeft(failure);
      }),
    );
  }
}
