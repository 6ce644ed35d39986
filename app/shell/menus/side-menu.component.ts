import { Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { UserState } from 'app/authentication/state/user.state';
import { SharedModule } from '../shared.module';
import { MenuListComponent } from './menu-list.component';
import { MenuPanelComponent } from './menu-panel.component';
import { MenuItem, SideMenuActivateHeaderTab, SideMenuToggleSideMenu, UserSendSuggestion } from './menu.actions';
import { MenuState } from './menu.state';
import { VISITOR_ENTRIES } from './visitor-menu';

/** The main sections. */
@Component({
  selector: 'ecl-side-menu',
  imports: [MenuListComponent, MenuPanelComponent, SharedModule],
  template: `
    <ecl-menu-panel label="Menu" (closed)="close()">
      <nav aria-label="Menu">
        <ecl-menu-list trackPrefix="menu." [items]="items()" (chosen)="open($event)" />
      </nav>
    </ecl-menu-panel>
  `,
})
export class SideMenuComponent {
  private readonly store = inject(Store);
  private readonly isLogged = this.store.selectSignal(UserState.isLogged);
  private readonly customerEntries = this.store.selectSignal(MenuState.primaryActions);
  protected readonly items = computed(() => (this.isLogged() ? this.customerEntries() : VISITOR_ENTRIES));

  protected close(): void {
    this.store.dispatch(new SideMenuToggleSideMenu(false));
  }

  protected open(item: MenuItem): void {
    this.store.dispatch(item.mail ? new UserSendSuggestion(item.mail) : new SideMenuActivateHeaderTab(item));
  }
}
