import { HttpClient, HttpErrorResponse, HttpResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { Observable, catchError, map, of, throwError } from 'rxjs';
import type { Environment } from 'app/core/environment/environment';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { isPage } from 'app/core/platform/new-release';
import { PathValues, apiUrl } from './api-url';
import { Form, Read, asItCame, inForm } from './in-form';

interface CallOptions {
  headers?: Record<string, string>;
  withCredentials?: boolean;
}

/**
 * Returns the calls of one back end, for an API service: `private readonly oapi = backEnd('oapiUrl')`, then `this.oapi.get(PLAN,
 * '/contrats/{/number}/plan', { number })`. `PLAN` is the form of the answer (see `inForm`), and the values are inserted by `apiUrl`. The
 * base URL is read for each call, as a link may change it while the app runs.
 */
export function backEnd(address: Extract<keyof Environment, `${string}Url`>) {
  const http = inject(HttpClient);
  const environment = inject(EnvironmentService);
  const url = (path: string, values?: PathValues) => apiUrl(environment.environment[address], path, values);

  return {
    /** Returns the URL, for a call that the other methods don't cover. */
    url,

    get<const F extends Form>(form: F, path: string, values?: PathValues, options?: CallOptions): Observable<Read<F>> {
      return http.get(url(path, values), options).pipe(map(inForm(form)));
    },

    /** Sends a POST request and reads its answer, for example for a query that doesn't fit into a URL. */
    ask<const F extends Form>(form: F, path: string, question: unknown, values?: PathValues, options?: CallOptions): Observable<Read<F>> {
      return http.post(url(path, values), asItCame(question), options).pipe(map(inForm(form)));
    },

    /** Changes data. Only success or failure matters, so the answer may be any text. */
    post(path: string, body: unknown, values?: PathValues, options?: CallOptions): Observable<unknown> {
      return http.post(url(path, values), asItCame(body), options).pipe(catchError(unread));
    },

    put(path: string, body: unknown, values?: PathValues, options?: CallOptions): Observable<unknown> {
      return http.put(url(path, values), asItCame(body), options).pipe(catchError(unread));
    },

    /** Loads a PDF. */
    getFile(path: string, values?: PathValues): Observable<Blob> {
      return http.get(url(path, values), { responseType: 'blob', headers: { accept: 'application/pdf' } });
    },

    postForFile(path: string, body: unknown, values?: PathValues, accept = 'application/pdf'): Observable<Blob> {
      return http.post(url(path, values), asItCame(body), { responseType: 'blob', headers: { accept } });
    },

    /** Returns the whole response, for a call whose headers or status are needed, too. */
    respond<const F extends Form>(form: F, method: 'GET' | 'POST', path: string, body?: unknown): Observable<HttpResponse<Read<F>>> {
      const response$ = http.request(method, url(path), { body, observe: 'response' });
      return response$.pipe(map((response) => response.clone({ body: inForm(form)(response.body) })));
    },

    /**
     * Sends a document to the claims engine or the rules service, which returns its next version. Nothing is converted, so members that the
     * app doesn't know are kept.
     */
    exchange<Document>(path: string, document: object): Observable<Document> {
      return http.post<Document>(url(path), document);
    },
  };
}

/**
 * Angular's client reports a successful answer that it can't parse as a failure. This makes it a success again, except for a page: some
 * firewalls refuse requests with one, and with the status 200.
 */
const unread = (error: unknown): Observable<unknown> =>
  error instanceof HttpErrorResponse && error.status >= 200 && error.status < 300 && !isPage(error)
    ? of(undefined)
    : throwError(() => error);
