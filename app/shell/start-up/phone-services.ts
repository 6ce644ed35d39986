import { type Injector, runInInjectionContext } from '@angular/core';
import { Platform } from '@ionic/angular';
import { MarketingCloudService } from 'app/core/notifications/marketing-cloud.service';
import { PLATFORM } from 'app/core/platform/platform-port';
import { customerDataCleared } from 'app/core/state/clear-customer-data';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { DeepLinkService } from '../deep-link.service';
import { InactivityService } from '../inactivity.service';
import { WayBackService } from '../way-back.service';
import { backClosesLists } from './back-closes-lists';

/** Starts what only the phone app needs while it is running. The web site doesn't load this code. */
export function startPhoneServices(injector: Injector): void {
  injector.get(DeepLinkService).initDeepLink();
  injector.get(MarketingCloudService).setOnNotificationOpenedListener();
  injector.get(InactivityService).initTimer();
  injector.get(WayBackService).followPhone();
  backClosesLists(injector.get(Platform));
  runInInjectionContext(injector, customerDataCleared).subscribe(() => removeDocuments(injector));
}

/** Deletes the documents that a customer has opened, as the next one must not find them on the phone. */
function removeDocuments(injector: Injector): void {
  const telemetry = injector.get(TelemetryService);
  const removal = injector.get(PLATFORM).files.clear();
  removal.catch((error: unknown) => telemetry.trackError('phone-services', '1', 'The documents stay on the phone', error));
}
