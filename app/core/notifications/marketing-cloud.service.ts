import { Injectable, inject } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { WindowService } from 'app/core/device/window.service';
import { OpenedNotification, PLATFORM } from 'app/core/platform/platform-port';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';

/** Manages the phone app's push notifications, and sends the marketing events that decide who receives them. */
@Injectable({ providedIn: 'root' })
export class MarketingCloudService {
  private readonly device = inject(DeviceService);
  private readonly plugin = inject(PLATFORM).marketingCloud;
  private readonly telemetry = inject(TelemetryService);
  private readonly window = inject(WindowService).window;

  async enrollUser(contactKey: string): Promise<true> {
    await this.recorded('setContactKey', '17', this.plugin.setContactKey({ key: contactKey }), { contactKeyMCC: contactKey });
    await this.recorded('enablePush', '20', this.plugin.enablePush());
    this.setOnNotificationOpenedListener();
    return true;
  }

  async unenrollUser(): Promise<true> {
    await this.recorded('disablePush', '59', this.plugin.disablePush());
    return true;
  }

  async isUserIsEnrolled(): Promise<boolean> {
    return (await this.recorded('isPushEnabled', '107', this.plugin.isPushEnabled())).enabled;
  }

  /** Neither waits for the plugin nor reports its failure to the caller. */
  async setAttribute(key: string, value: string): Promise<void> {
    this.recorded('setAttribute', '86', this.plugin.setAttribute({ key, value }), { key, value }).catch(() => undefined);
  }

  /** Sends a marketing event. Does nothing on the web site. */
  trackEvent(event: string): void {
    if (this.device.isApp()) this.plugin.track({ event }).catch(() => undefined);
  }

  /** Called at the app's start and after each enrolment, so it removes the previous listener first. */
  setOnNotificationOpenedListener(): void {
    this.plugin
      .removeAllListeners()
      .then(() => this.plugin.addListener('notificationOpened', (notification) => this.open(notification)))
      .catch(() => undefined);
  }

  /** On Android, opens the notification's URL, which may be a page or one of the app's own links. A script must not run. */
  private open({ values }: OpenedNotification): void {
    if (!values?.url || !this.device.isAndroid()) return;
    if (new URL(values.url, location.href).protocol !== 'javascript:') this.window.open(values.url, '_self');
  }

  private async recorded<T>(operation: string, code: string, answer: Promise<T>, context?: object): Promise<T> {
    try {
      const returnMCC = await answer;
      this.telemetry.trackInfo('marketing-cloud.service', `Success on ${operation}`, { returnMCC });
      return returnMCC;
    } catch (error) {
      this.telemetry.trackError('marketing-cloud.service', code, `Error on ${operation}`, error, context);
      throw error;
    }
  }
}
