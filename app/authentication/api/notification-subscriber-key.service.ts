import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { EnvironmentService } from 'app/core/environment/environment.service';

const APIGEE_SUBSCRIBER_KEY_ENDPOINT = '/v1/api/user/notification/subscriber-key';

/** The name under which the sender of the push notifications knows a customer. */
@Injectable({ providedIn: 'root' })
export class NotificationSubscriberKeyService {
  private readonly http = inject(HttpClient);
  private readonly environment = inject(EnvironmentService);

  getSubscriberKey(): Observable<{ subscriptionKey?: string } | null> {
    return this.http.get<{ subscriptionKey?: string }>(this.environment.environment.apigeeUrl + APIGEE_SUBSCRIBER_KEY_ENDPOINT);
  }
}
