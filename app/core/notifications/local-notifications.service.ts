import { Injectable, inject } from '@angular/core';
import { PLATFORM } from 'app/core/platform/platform-port';

@Injectable({ providedIn: 'root' })
export class LocalNotificationsService {
  private readonly notifications = inject(PLATFORM).notifications;

  /** Whether the device lets the app show notifications. */
  areEnabled(): Promise<boolean> {
    return this.notifications.areAllowed();
  }
}
