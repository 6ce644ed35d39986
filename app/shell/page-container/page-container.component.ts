import { Component, ViewEncapsulation, inject } from '@angular/core';
import { IonRouterOutlet } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { ProfileMenuState, SideMenuState } from '../menus/menu.state';
import { ProfileMenuComponent } from '../menus/profile-menu.component';
import { SideMenuComponent } from '../menus/side-menu.component';

/** What every page lies in, with the two menus over it. */
@Component({
  selector: 'ecl-page-container',
  imports: [IonRouterOutlet, ProfileMenuComponent, SideMenuComponent],
  encapsulation: ViewEncapsulation.None,
  styleUrl: './page-container.component.scss',
  template: `
    @defer (when isProfileMenuOpen(); prefetch on timer(3s)) {
      @if (isProfileMenuOpen()) {
        <ecl-profile-menu />
      }
    }
    @defer (when isSideMenuOpen(); prefetch on timer(3s)) {
      @if (isSideMenuOpen()) {
        <ecl-side-menu />
      }
    }
    <section id="main-content" class="ion-page"><ion-router-outlet /></section>
  `,
})
export class PageContainerComponent {
  private readonly store = inject(Store);

  protected readonly isProfileMenuOpen = this.store.selectSignal(ProfileMenuState.isVisible);
  protected readonly isSideMenuOpen = this.store.selectSignal(SideMenuState.isVisible);
}
