import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { backEnd } from 'app/core/http/back-end';
import type { FastTrackingWorkflow } from './fast-tracking-records';

/** The back end of online requests. */
@Injectable({ providedIn: 'root' })
export class FastApiService {
  private readonly apigee = backEnd('apigeeUrl');

  /** The requests that the customer has sent. */
  @DemoAware('FastApiService', 'fastTracking', -1)
  getFastTracking(): Observable<FastTrackingWorkflow> {
    return this.apigee.get('/vunclient/api/private/clients/v1/suivi/DEMANDE_FAST');
  }
}
