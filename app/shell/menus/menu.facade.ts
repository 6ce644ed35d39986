import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import * as MenuActions from './menu.actions';
import { SENT_REQUESTS } from './menu.state';

/** Access to the menus for other parts of the app. */
@Injectable({ providedIn: 'root' })
export class MenuFacadeService {
  private readonly store = inject(Store);

  fastTrackingStateSetMenuItem(): void {
    this.store.dispatch(new MenuActions.SetTabFastMenuItem());
  }

  /** Opens the page with the customer's sent requests. */
  homePageActivateHeaderTab(): void {
    this.store.dispatch(new MenuActions.HomePageActivateHeaderTab({ ...SENT_REQUESTS, title: '', active: true }));
  }
}
