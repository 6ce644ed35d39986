import { Injectable } from '@angular/core';
import { Observable } from 'rxjs';
import { backEnd } from 'app/core/http/back-end';

const APIGEE_SUBSCRIBER_KEY_ENDPOINT = '/v1/api/user/notification/subscriber-key';

/** Loads the key by which the push notification service knows a customer. */
@Injectable({ providedIn: 'root' })
export class NotificationSubscriberKeyService {
  private readonly apigee = backEnd('apigeeUrl');

  getSubscriberKey(): Observable<{ subscriptionKey?: string }> {
    return this.apigee.get({ subscriptionKey: 'text' }, APIGEE_SUBSCRIBER_KEY_ENDPOINT);
  }
}
