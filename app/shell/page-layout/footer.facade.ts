/*
 * Stands between the page layout and the NGXS store: the layout reads the footer's data from one
 * observable, and clicks go back as actions, which `FooterState` handles.
 */
import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { FooterLogoClick, FooterNavItem, FooterNavItemClick } from './footer.actions';
import { FooterSelectors } from './footer.state';

@Injectable({ providedIn: 'root' })
export class FooterFacadeService {
  private readonly store = inject(Store);

  readonly footerData$ = this.store.select(FooterSelectors.footerData);

  logoClick(): void {
    this.store.dispatch(new FooterLogoClick());
  }

  navItemClick(navItem: FooterNavItem): void {
    this.store.dispatch(new FooterNavItemClick(navItem));
  }
}
