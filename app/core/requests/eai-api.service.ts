import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { EnvironmentService } from 'app/core/environment/environment.service';

const REQUEST_ENDPOINT = '/oapi-ws/api/eai/demande';

/** Where every finished request of a customer goes. */
@Injectable({ providedIn: 'root' })
export class EaiApiService {
  private readonly http = inject(HttpClient);
  private readonly environment = inject(EnvironmentService);

  /** Sends the request as it is; only success or failure matters of the answer. */
  @DemoAware('EaiApiService', 'request')
  request(request: object): Observable<unknown> {
    return this.http.post(this.environment.environment.oapiUrl + REQUEST_ENDPOINT, request);
  }
}
