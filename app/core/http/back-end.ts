import { HttpClient, HttpErrorResponse, HttpResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { Observable, catchError, map, of, throwError } from 'rxjs';
import type { Environment } from 'app/core/environment/environment';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { PathValues, apiUrl } from './api-url';
import { Form, Read, asItCame, inForm } from './in-form';

interface CallOptions {
  headers?: Record<string, string>;
  withCredentials?: boolean;
}

/**
 * The calls of one back end, for an API service: `private readonly oapi = backEnd('oapiUrl')`, then
 * `this.oapi.get(PLAN, '/contrats/{/number}/plan', { number })`, where `PLAN` is the form of the answer (`inForm`) and values are written
 * as `apiUrl` tells. The base address is read anew for each call, since a link may change it while the app runs.
 */
export function backEnd(address: Extract<keyof Environment, `${string}Url`>) {
  const http = inject(HttpClient);
  const environment = inject(EnvironmentService);
  const url = (path: string, values?: PathValues) => apiUrl(environment.environment[address], path, values);

  return {
    /** For a call that isn't among these. */
    url,

    get<const F extends Form>(form: F, path: string, values?: PathValues, options?: CallOptions): Observable<Read<F>> {
      return http.get(url(path, values), options).pipe(map(inForm(form)));
    },

    /** A question that doesn't fit into an address. */
    ask<const F extends Form>(form: F, path: string, question: unknown, values?: PathValues, options?: CallOptions): Observable<Read<F>> {
      return http.post(url(path, values), asItCame(question), options).pipe(map(inForm(form)));
    },

    /** Carries something out: only success or failure matters, and the answer may be any text. */
    post(path: string, body: unknown, values?: PathValues, options?: CallOptions): Observable<unknown> {
      return http.post(url(path, values), asItCame(body), options).pipe(catchError(unread));
    },

    put(path: string, body: unknown, values?: PathValues, options?: CallOptions): Observable<unknown> {
      return http.put(url(path, values), asItCame(body), options).pipe(catchError(unread));
    },

    /** A PDF. */
    getFile(path: string, values?: PathValues): Observable<Blob> {
      return http.get(url(path, values), { responseType: 'blob', headers: { accept: 'application/pdf' } });
    },

    postForFile(path: string, body: unknown, values?: PathValues, accept = 'application/pdf'): Observable<Blob> {
      return http.post(url(path, values), asItCame(body), { responseType: 'blob', headers: { accept } });
    },

    /** The whole response, for a call whose answer also tells something in its headers or status. */
    respond<const F extends Form>(form: F, method: 'GET' | 'POST', path: string, body?: unknown): Observable<HttpResponse<Read<F>>> {
      const response$ = http.request(method, url(path), { body, observe: 'response' });
      return response$.pipe(map((response) => response.clone({ body: inForm(form)(response.body) })));
    },

    /** Hands a document to an engine, which gives back the next form of it: what the app doesn't know goes round as it came. */
    exchange<Document>(path: string, document: object): Observable<Document> {
      return http.post<Document>(url(path), document);
    },
  };
}

/** The client counts a success that it can't read among the failures. */
const unread = (error: unknown): Observable<unknown> =>
  error instanceof HttpErrorResponse && error.status >= 200 && error.status < 300 ? of(undefined) : throwError(() => error);
