/*
 * Lists the main sections from the menu state and turns each choice into an action for the store.
 * The entries come through a signal, so a change in the state, such as another marked section,
 * shows without further code here.
 */
import { Component, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { SharedModule } from '../shared.module';
import { MenuListComponent } from './menu-list.component';
import { MenuPanelComponent } from './menu-panel.component';
import { MenuItem, SideMenuActivateHeaderTab, SideMenuToggleSideMenu, UserSendSuggestion } from './menu.actions';
import { MenuState } from './menu.state';

/** The menu with the main sections. */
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
  protected readonly items = this.store.selectSignal(MenuState.primaryActions);

  protected close(): void {
    this.store.dispatch(new SideMenuToggleSideMenu(false));
  }

  /**
   * An item with `mail` starts an e-mail, and its value is passed on; any other item, including
   * one whose `mail` is empty, opens as a section.
   */
  protected open(item: MenuItem): void {
    this.store.dispatch(item.mail ? new UserSendSuggestion(item.mail) : new SideMenuActivateHeaderTab(item));
  }
}
