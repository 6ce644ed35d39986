import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import type { EaiRequest } from './eai-request';

const REQUEST_ENDPOINT = '/oapi-ws/api/eai/demande';

/** Where every finished request of a customer goes. */
@Injectable({ providedIn: 'root' })
export class EaiApiService {
  private readonly oapi = backEnd('oapiUrl');

  /** Sends the request as it is; only success or failure matters of the answer. */
  @DemoAware('EaiApiService', 'request')
  request(request: EaiRequest): Observable<unknown> {
    return this.oapi.post(REQUEST_ENDPOINT, request);
  }
}
