/*
 * Loads the customer's global view, with its contracts, annuities and intermediaries, in a single
 * request without parameters.
 */
import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import type { VisionClient } from './customer-records';

/** The customer's own records. */
@Injectable({ providedIn: 'root' })
export class CustomerApiService {
  private readonly oapi = backEnd('oapiUrl');

  @DemoAware('CustomerApiService', 'getVisionClient')
  getVisionClient(): Observable<VisionClient> {
    // No form is passed here, so members typed as optional or nullable must be checked by the
    // callers.
    return this.oapi.get('/oapi-eci-ws/api/user/me/v2/visionClient');
  }
}
