import type { Injector } from '@angular/core';
import { MarketingCloudService } from 'app/core/notifications/marketing-cloud.service';
import { DeepLinkService } from '../deep-link.service';
import { InactivityService } from '../inactivity.service';
import { WayBackService } from '../way-back.service';

/** What only the phone app needs for its whole life; the web site doesn't load it. */
export function startPhoneServices(injector: Injector): void {
  injector.get(DeepLinkService).initDeepLink();
  injector.get(MarketingCloudService).setOnNotificationOpenedListener();
  injector.get(InactivityService).initTimer();
  injector.get(WayBackService).followPhone();
}
