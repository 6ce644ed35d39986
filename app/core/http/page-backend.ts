import { FetchBackend, HttpErrorResponse, HttpEvent, HttpRequest } from '@angular/common/http';
import { Injectable } from '@angular/core';
import { Observable, catchError, throwError } from 'rxjs';
import { unlessLeft } from 'app/core/platform/unless-left';

/**
 * Sends the requests of Angular's HTTP client. A request that is cancelled because the customer leaves the page doesn't count as failed.
 */
@Injectable()
export class PageBackend extends FetchBackend {
  override handle(request: HttpRequest<unknown>): Observable<HttpEvent<unknown>> {
    const isAnswered = ({ status }: HttpErrorResponse) => status > 0;
    return super
      .handle(request)
      .pipe(catchError((failure: HttpErrorResponse) => (isAnswered(failure) ? throwError(() => failure) : unlessLeft(failure))));
  }
}
