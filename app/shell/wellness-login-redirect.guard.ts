import { Injectable, inject } from '@angular/core';
import { CanActivate } from '@angular/router';
import { WindowService } from 'app/core/device/window.service';
import { EnvironmentService } from 'app/core/environment/environment.service';

/** Redirects to the wellness programme's own site in place of the customer area. */
@Injectable({ providedIn: 'root' })
export class WellnessLoginRedirectGuard implements CanActivate {
  private readonly window = inject(WindowService).window;
  private readonly environment = inject(EnvironmentService);

  canActivate(): boolean {
    this.window.location.replace(`${this.environment.environment.pulsariaWebsite}/fr/fr`);
    return false;
  }
}
