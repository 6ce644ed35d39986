import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { firstValueFrom, takeUntil } from 'rxjs';
import { NOTIFICATIONS_SETTING_STORAGE_KEY } from 'app/core/app-constants';
import { LocalNotificationsService } from 'app/core/notifications/local-notifications.service';
import { MarketingCloudService } from 'app/core/notifications/marketing-cloud.service';
import { customerDataCleared } from 'app/core/state/clear-customer-data';
import { StorageService } from 'app/core/storage/storage.service';
import { getUserUniqueKey } from 'app/core/storage/user-storage-key.helper';
import { NotificationSubscriberKeyService } from '../api/notification-subscriber-key.service';
import type { Enrollment } from './user.actions';

/** Enrolls this phone for the customer's push notifications, or unenrolls it. Failures are never thrown. */
@Injectable({ providedIn: 'root' })
export class PushEnrollmentService {
  private readonly customerLeaves$ = customerDataCleared();
  private readonly localNotifications = inject(LocalNotificationsService);
  private readonly marketingCloud = inject(MarketingCloudService);
  private readonly storage = inject(StorageService);
  private readonly store = inject(Store);
  private readonly subscriberKey = inject(NotificationSubscriberKeyService);

  /** Returns whether the enrollment has succeeded. */
  async enroll({ idRce, isFromBrokerNetwork }: Enrollment): Promise<boolean> {
    try {
      // A key that arrives after the logout would enroll the phone for the wrong customer.
      const subscriberKey = this.subscriberKey.getSubscriberKey().pipe(takeUntil(this.customerLeaves$));
      const key = isFromBrokerNetwork ? idRce : (await firstValueFrom(subscriberKey))?.subscriptionKey;
      if (!key) return false;
      await this.marketingCloud.enrollUser(key);
      void this.marketingCloud.setAttribute('ID_RCE', idRce);
      return true;
    } catch {
      return false;
    }
  }

  /**
   * Returns whether the customer's notification setting is to be on. If the customer wants notifications, enrolls the phone first where
   * necessary.
   */
  async reconcile(enrollment: Enrollment, isWanted: boolean): Promise<boolean> {
    try {
      const isEnrolled = await this.marketingCloud.isUserIsEnrolled();
      if (isWanted) return isEnrolled || (await this.enroll(enrollment));
      return isEnrolled && (await this.localNotifications.areEnabled());
    } catch {
      return isWanted;
    }
  }

  /** Returns whether the phone has been unenrolled. */
  unenroll(): Promise<boolean> {
    return this.marketingCloud.unenrollUser().catch(() => false);
  }

  /** Unenrolls the phone if the customer's notifications are switched on: the phone's next customer must not get them. */
  async unenrollCustomer(): Promise<void> {
    const key = getUserUniqueKey(NOTIFICATIONS_SETTING_STORAGE_KEY, this.store);
    if (await this.storage.getObject<boolean>(key).catch(() => false)) await this.unenroll();
  }
}
