/*
 * Sets the colour and style of the status bar through the platform port. The preset methods go
 * through `setColor`, which uses the two public setters, and each of those checks `isApp` before
 * it touches the port. A new method that calls the port directly needs the same check.
 */
import { Injectable, inject } from '@angular/core';
import { BLACK_COLOR, BRAND_RED_COLOR, RED_15_COLOR } from 'app/core/app-constants';
import { PLATFORM, StatusBarStyle } from 'app/core/platform/platform-port';
import { DeviceService } from './device.service';

/** Colours the phone's status bar above the app. Does nothing on the web site. */
@Injectable({ providedIn: 'root' })
export class StatusBarService {
  private readonly bar = inject(PLATFORM).statusBar;
  private readonly device = inject(DeviceService);

  async setDefaultStatusBar(): Promise<void> {
    await this.setColor(this.device.isIos() ? BRAND_RED_COLOR : RED_15_COLOR);
  }

  async setBlackStatusBar(): Promise<void> {
    await this.setColor(BLACK_COLOR);
  }

  async setBackgroundColor(options: { color: string }): Promise<void> {
    if (this.device.isApp()) await this.bar.setBackgroundColor(options);
  }

  async setStyle(options: { style: StatusBarStyle }): Promise<void> {
    if (this.device.isApp()) await this.bar.setStyle(options);
  }

  private async setColor(color: string): Promise<void> {
    // Both changes start together; if either fails, the returned promise fails too.
    await Promise.all([this.setBackgroundColor({ color }), this.setStyle({ style: 'DARK' })]);
  }
}
