import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import type { EaiRequest } from './eai-request';

const REQUEST_ENDPOINT = '/oapi-ws/api/eai/demande';

/** Sends the customers' finished requests to the back end. */
@Injectable({ providedIn: 'root' })
export class EaiApiService {
  private readonly oapi = backEnd('oapiUrl');

  /** Sends a request. Only success or failure matters, not the answer's content. */
  @DemoAware('EaiApiService', 'request')
  request(request: EaiRequest): Observable<unknown> {
    return this.oapi.post(REQUEST_ENDPOINT, request);
  }
}
