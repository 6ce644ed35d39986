import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { DemoAware } from 'app/core/demo/demo-aware';
import { EnvironmentService } from 'app/core/environment/environment.service';
import type { VisionClient } from './customer-records';

/** The customer's own records. */
@Injectable({ providedIn: 'root' })
export class CustomerApiService {
  private readonly http = inject(HttpClient);
  private readonly environment = inject(EnvironmentService);

  @DemoAware('CustomerApiService', 'getVisionClient')
  getVisionClient(): Observable<VisionClient> {
    return this.http.get<VisionClient>(`${this.environment.environment.oapiUrl}/oapi-eci-ws/api/user/me/v2/visionClient`);
  }
}
