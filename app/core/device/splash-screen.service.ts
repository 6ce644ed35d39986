/*
 * Hides the splash screen through the platform port; the promise is the port's own.
 */
import { Injectable, inject } from '@angular/core';
import { PLATFORM } from 'app/core/platform/platform-port';

@Injectable({ providedIn: 'root' })
export class SplashScreenService {
  private readonly splashScreen = inject(PLATFORM).splashScreen;

  hide(): Promise<void> {
    return this.splashScreen.hide();
  }
}
