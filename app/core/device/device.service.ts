import { Injectable, inject } from '@angular/core';
import { Platform, isPlatform } from '@ionic/angular';
import { DeviceInfo, PLATFORM } from 'app/core/platform/platform-port';
import { buildEnvironment } from 'app/core/environment/build-environment';

/** Id of the phone app in the App Store. */
const APP_STORE_ID = 'id0000000002';

/** Information about the device, above all whether this is the phone app or the web site. */
@Injectable({ providedIn: 'root' })
export class DeviceService {
  private readonly platform = inject(Platform);
  private readonly port = inject(PLATFORM);

  isApp(): boolean {
    return buildEnvironment.useFakeApp || isPlatform('hybrid');
  }

  isIos(): boolean {
    return isPlatform('ios');
  }

  isAndroid(): boolean {
    return isPlatform('android');
  }

  isTablet(): boolean {
    return isPlatform('tablet');
  }

  isDesktop(): boolean {
    return isPlatform('desktop');
  }

  isMobile(): boolean {
    return isPlatform('mobile');
  }

  isMobileWeb(): boolean {
    return isPlatform('mobileweb');
  }

  isSamsung(): boolean {
    return navigator.userAgent.includes('SamsungBrowser');
  }

  isMi(): boolean {
    return navigator.userAgent.includes('MiuiBrowser');
  }

  /** Returns the app's version and build. Both are empty on the web site. */
  async getAppInfo(): Promise<{ version: string; build: string }> {
    return this.isApp() ? this.port.app.info() : { version: '', build: '' };
  }

  getDeviceInfo(): Promise<DeviceInfo> {
    return this.port.device.info();
  }

  ready(): Promise<string> {
    return this.platform.ready();
  }

  /** Makes Ionic detect the platforms again. */
  clearPlatformsCache(): void {
    delete (window as { Ionic?: { platforms?: string[] } }).Ionic?.platforms;
  }

  /** Opens the phone's settings for this app, where the customer grants its permissions. */
  openAppSettings(): Promise<void> {
    return this.port.appSettings.open();
  }

  async openStorePage(): Promise<void> {
    const { id } = await this.port.app.info();
    const address = this.isAndroid() ? `market://details?id=${id}` : `https://apps.apple.com/fr/app/${APP_STORE_ID}`;
    window.open(address, '_system');
  }
}
