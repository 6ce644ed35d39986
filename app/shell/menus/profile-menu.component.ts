/*
 * Shows the profile menu from the store's state and sends the customer's choices back to the store
 * as actions, without navigating or changing the menu itself. Name and entries are signals, so the
 * template follows the state while the menu is open. Creating the component also starts loading
 * the sent requests if the customer has access; their entry then arrives through the same
 * configuration signal.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { UserState } from 'app/authentication/state/user.state';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { start } from 'app/core/state/start';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { HomePageGetFastTracking } from 'app/online-forms/state/fast-tracking.actions';
import { SharedModule } from '../shared.module';
import { MenuListComponent } from './menu-list.component';
import { MenuPanelComponent } from './menu-panel.component';
import { MenuItem, ProfileMenuActivateHeaderTab, ProfileMenuToggleProfileMenu } from './menu.actions';
import { MenuState } from './menu.state';

/** The menu with the customer's name and profile, the sent requests and the logout. */
@Component({
  selector: 'ecl-profile-menu',
  imports: [MenuListComponent, MenuPanelComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './profile-menu.component.scss',
  host: { '[style.--numberOfElement]': 'configuration().profileActions.length' },
  template: `
    <ecl-menu-panel edge="right" label="Mon profil" (closed)="close()">
      <p class="customer">
        <img src="assets/img/icons/e11-man-profile.svg" alt="" />
        <span>{{ name() }}</span>
      </p>
      <ecl-menu-list trackPrefix="menu.profil." [items]="configuration().profileActions" (chosen)="open($event)" />
      @if (configuration().bottomAction; as logout) {
        <lx-divider [hrShow]="true" [fullWidth]="true" />
        <lx-list-item-black-title-2
          color-bg="transparent"
          [componentTitle]="logout.title | translate"
          [padding]="true"
          [whiteFont]="true"
          [trackEventClick]="'menu.profil.' + logout.id"
          (click)="open(logout)"
        />
      }
      @if (configuration().bottomLinks.length > 0) {
        <lx-responsive class="version" [breakpoints]="['S', 'M']">
          {{ 'app.footer.version.label' | translate: { version: environment.version, reference: environment.gitReference } }}
        </lx-responsive>
      }
    </ecl-menu-panel>
  `,
})
export class ProfileMenuComponent {
  /**
   * Must stay the first field: initialisers run in order, and the selectors below use it.
   */
  private readonly store = inject(Store);
  private readonly customer = this.store.selectSignal(CustomerInfoState.customerInfo);

  protected readonly environment = inject(EnvironmentService).environment;
  /**
   * Besides the template, the host binding reads it: the number of profile entries goes to the
   * stylesheet as `--numberOfElement`.
   */
  protected readonly configuration = this.store.selectSignal(MenuState.configuration);
  /**
   * Only "PART" and "PRO" are named by first and last name; another or a missing profile gets the
   * company name, or an empty text. With only the last name "B", the template string gives " B",
   * and `trim` makes it "B". `infosGeneralesClient` may be absent, but the customer information
   * itself must be an object.
   */
  protected readonly name = computed(() => {
    const { profil, prenom, nom, raisonSociale } = this.customer().infosGeneralesClient ?? {};
    return profil === 'PART' || profil === 'PRO' ? `${prenom ?? ''} ${nom ?? ''}`.trim() : (raisonSociale ?? '');
  });

  constructor() {
    // The menu only has an entry for the sent requests once they are loaded. On some pages, it also opens without a login.
    if (this.store.selectSnapshot(UserState.hasAccessToAccount)) start(this.store, new HomePageGetFastTracking());
  }

  /**
   * The panel only reports the wish to close; the visibility is held in the store.
   */
  protected close(): void {
    this.store.dispatch(new ProfileMenuToggleProfileMenu(false));
  }

  /**
   * Serves both the entries of the list and the logout, which is a menu item like them.
   */
  protected open(item: MenuItem): void {
    this.store.dispatch(new ProfileMenuActivateHeaderTab(item));
  }
}
