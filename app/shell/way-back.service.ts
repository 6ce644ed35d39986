import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { NavController } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { hasPageBefore } from 'app/core/device/has-page-before';
import { WindowService } from 'app/core/device/window.service';
import { homeTarget } from './navigation-header/home-target';

/** Leads to the page before. One that was opened by its address, as in a new tab, has none: it leads to the start of its area, or home. */
@Injectable({ providedIn: 'root' })
export class WayBackService {
  private readonly navigation = inject(NavController);
  private readonly router = inject(Router);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  goBack(): void {
    if (hasPageBefore(this.window)) {
      this.window.history.back();
      return;
    }
    const [area, ...below] = this.router.url.split(/[?#]/)[0].split('/').slice(1);
    // In the place of this page, or the next way back would lead here again.
    void this.navigation.navigateRoot(['/', below.length ? area : homeTarget(this.store)], { replaceUrl: true });
  }
}
