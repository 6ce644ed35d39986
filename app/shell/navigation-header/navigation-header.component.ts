import { NgTemplateOutlet } from '@angular/common';
import {
  CUSTOM_ELEMENTS_SCHEMA,
  Component,
  EventEmitter,
  Output,
  ViewEncapsulation,
  computed,
  inject,
  input,
  linkedSignal,
  output,
} from '@angular/core';
import { IonHeader } from '@ionic/angular';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { UserState } from 'app/authentication/state/user.state';
import { translator } from 'app/core/i18n/translator';
import {
  NavigationHeaderActivateHeaderTab,
  NavigationHeaderToggleProfileMenu,
  NavigationHeaderToggleSideMenu,
} from '../menus/menu.actions';
import { MenuState, ProfileMenuState, SideMenuState } from '../menus/menu.state';
import { isOpenedWithBack } from '../opened-with-back';
import { SharedModule } from '../shared.module';
import { WayBackService } from '../way-back.service';
import { homeTarget } from './home-target';

export const HeaderBackgroundColor = { RED: 'red', TRANSPARENT: 'transparent', WHITE: 'white' } as const;
export type HeaderBackgroundColor = (typeof HeaderBackgroundColor)[keyof typeof HeaderBackgroundColor];

/** The header of nearly every page. Its form depends on the window, the login and the page's inputs. */
@Component({
  selector: 'ecl-navigation-header',
  imports: [IonHeader, NgTemplateOutlet, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  encapsulation: ViewEncapsulation.None,
  host: { '(wheel)': 'scrollPage($event)' },
  styleUrl: './navigation-header.component.scss',
  templateUrl: './navigation-header.component.html',
})
export class NavigationHeaderComponent {
  private readonly store = inject(Store);
  private readonly text = translator();
  private readonly wayBack = inject(WayBackService);

  /** Can be set by the pages, but has no effect: the variants with a logo always show it. */
  readonly logo = input(false);
  /** Translated title of the page. */
  readonly title = input('');
  /**
   * Shows a bar with a back button in place of the menus on small windows. By default, only if the page was opened as a detail of another
   * one.
   */
  readonly backIconLeft = input(isOpenedWithBack());
  /** Shows "Annuler" in the bar with the back button. */
  readonly cancelButton = input(false);
  /** Whether the page belongs to the profile, whose icon then stays marked. */
  readonly isProfile = input(false);
  readonly cancelButtonTracking = input('');
  readonly backIconTracking = input('');
  readonly backgroundColor = input<HeaderBackgroundColor>(HeaderBackgroundColor.RED);

  readonly cancelButtonClicked = output<void>();
  /** Sent when the back button is tapped. If the page listens, it decides what happens; if not, the app goes back. */
  @Output() readonly leftMobileClicked = new EventEmitter<void>();

  protected readonly isLogged = this.store.selectSignal(UserState.isLogged);
  protected readonly hasAccessToAccount = this.store.selectSignal(UserState.hasAccessToAccount);
  protected readonly isSideMenuOpen = this.store.selectSignal(SideMenuState.isVisible);
  protected readonly isProfileMenuOpen = this.store.selectSignal(ProfileMenuState.isVisible);

  /** Colour of the header. It becomes red when a menu is opened, until the page asks for another colour. */
  private readonly color = linkedSignal(this.backgroundColor);
  protected readonly isTranslucent = computed(() => this.color() === HeaderBackgroundColor.TRANSPARENT);
  protected readonly colorClasses = computed(() => `header header--${this.color()} lx-header--${this.color()}`);
  protected readonly mainClasses = computed(() => {
    const isMarked = this.isProfileMenuOpen() || this.isProfile();
    return `${this.colorClasses()} ${isMarked ? 'lx-right-icon--red-15' : 'lx-right-icon--orvantis'}`;
  });

  private readonly menu = this.store.selectSignal(MenuState.primaryActions);
  /**
   * The tabs, which stay the same while the page is open. Only the active one may change: the open section is marked a moment after the
   * header is created.
   */
  private readonly firstTabs = this.menu()
    .filter(({ isDesktopHeader }) => isDesktopHeader)
    .map((tab) => ({ ...tab, title: this.text(tab.title) }));
  protected readonly tabs = computed(() => {
    const active = this.menu().find((tab) => tab.active)?.id;
    return this.firstTabs.map((tab) => ({ ...tab, active: tab.id === active }));
  });

  /** After a click in the header, the pointer is still there, and the mouse's wheel must scroll the page. With Ctrl, it zooms. */
  protected scrollPage(event: WheelEvent): void {
    const content = (event.currentTarget as Element).nextElementSibling as HTMLIonContentElement;
    // While a menu is open, the content is inert.
    if (!event.ctrlKey && !content.inert) void content.scrollByPoint(0, event.deltaY, 0);
  }

  protected openTab({ detail: { id } }: CustomEvent<{ id?: string }>): void {
    this.store.dispatch(new NavigationHeaderActivateHeaderTab(this.tabs().find((tab) => tab.id === id)!));
  }

  protected openHome(): void {
    this.store.dispatch(new Navigate(['/', homeTarget(this.store)]));
  }

  protected toggleSideMenu(event: Event): void {
    // Keeps the event from the page, which would take it for this component's own event of the same name and go back.
    event.stopPropagation();
    this.color.set(HeaderBackgroundColor.RED);
    this.store.dispatch([new NavigationHeaderToggleSideMenu(), new NavigationHeaderToggleProfileMenu(false)]);
  }

  protected toggleProfileMenu(): void {
    this.color.set(HeaderBackgroundColor.RED);
    this.store.dispatch([new NavigationHeaderToggleProfileMenu(), new NavigationHeaderToggleSideMenu(false)]);
  }

  protected goBack(): void {
    if (this.leftMobileClicked.observed) this.leftMobileClicked.emit();
    else this.wayBack.goBack();
  }
}
