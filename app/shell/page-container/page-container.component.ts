import { NgComponentOutlet } from '@angular/common';
import { Component, ElementRef, Signal, Type, ViewEncapsulation, computed, effect, inject, signal } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { IonRouterOutlet } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { delay, filter, take } from 'rxjs';
import { codeLoader } from 'app/core/feedback/code-loader';
import { type Later, later } from 'app/core/platform/later';
import { isLogged$ } from 'app/core/state/session';
import { loadElements } from 'app/design-system/register-elements';
import { closeMenus } from '../menus/menu.actions';
import { ProfileMenuState, SideMenuState } from '../menus/menu.state';
import { focusTitle } from './focus-title';
import { PageStackDirective } from './page-stack.directive';

const PREFETCH_DELAY_MS = 3000;

/** Contains every page, with the two menus above it. */
@Component({
  selector: 'ecl-page-container',
  imports: [IonRouterOutlet, NgComponentOutlet, PageStackDirective],
  encapsulation: ViewEncapsulation.None,
  styleUrl: './page-container.component.scss',
  template: `
    @for (menu of [profileMenu(), sideMenu()]; track $index) {
      @if (menu) {
        <div animate.leave="closing-menu"><ng-container *ngComponentOutlet="menu" /></div>
      }
    }
    <section id="main-content" class="ion-page"><ion-router-outlet eclPageStack (activate)="focusTitle()" /></section>
  `,
})
export class PageContainerComponent {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly store = inject(Store);
  private readonly loadCode = codeLoader();
  private isFirstPage = true;

  constructor() {
    // `keepFocus` is loaded at the first key press, as only the keyboard needs it. The document listens for the key, because it may be
    // pressed while no element has the focus.
    const load = later(() => import('./keep-focus').then((m) => m.keepFocus));
    document.addEventListener('keydown', () => void load.ahead().then((keepFocus) => keepFocus?.(this.element)), { once: true });
    // Preloads the elements of the logout button, which must also be visible offline.
    const loggedIn$ = isLogged$(this.store).pipe(filter(Boolean), take(1), delay(PREFETCH_DELAY_MS));
    loggedIn$.pipe(takeUntilDestroyed()).subscribe(() => loadElements('lx-divider', 'lx-list-item-black-title-2'));
  }

  protected readonly profileMenu = this.menu(
    this.store.selectSignal(ProfileMenuState.isVisible),
    later(() => import('../menus/profile-menu.component').then((m) => m.ProfileMenuComponent)),
  );
  protected readonly sideMenu = this.menu(
    this.store.selectSignal(SideMenuState.isVisible),
    later(() => import('../menus/side-menu.component').then((m) => m.SideMenuComponent)),
  );

  /** Returns the menu while it is open. Its code is loaded shortly after the start, or when the menu is first opened. */
  private menu(isOpen: Signal<boolean>, load: Later<Type<unknown>>) {
    const component = signal<Type<unknown> | null>(null);
    setTimeout(load.cache, PREFETCH_DELAY_MS);
    effect(async () => {
      if (!isOpen() || component()) return;
      const menu = await this.loadCode(load);
      if (menu) component.set(menu);
      else this.store.dispatch(closeMenus());
    });
    return computed(() => (isOpen() ? component() : null));
  }

  protected focusTitle(): void {
    if (!this.isFirstPage) focusTitle(this.element);
    this.isFirstPage = false;
  }
}
