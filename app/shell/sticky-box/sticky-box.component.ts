import { CUSTOM_ELEMENTS_SCHEMA, Component, ElementRef, afterRenderEffect, effect, inject, signal, viewChild } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { Actions, Store, ofActionDispatched } from '@ngxs/store';
import { filter, merge } from 'rxjs';
import { UserState } from 'app/authentication/state/user.state';
import { ChangeStickyBoxHiddenProperty, HideSeenStickyBox } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { isPageComing } from '../page-container/coming-pages';

/** In pixels. */
const HEADER_HEIGHT = 52;
/** Minimum time in which a customer notices a message. One that shows for longer also takes longer to read. */
const NOTICE_MS = 1000;

const shown = (selector: string) => Array.from(document.querySelectorAll(selector)).filter((place) => place.checkVisibility());

/** Returns how far a page's progress bar and back link extend below its header when the page isn't scrolled, in pixels. */
function uncoveredHeight(): number {
  // On a phone, the login page has no header, so the message covers the logo there, not the title.
  if (shown('ion-content:first-child').length) return -HEADER_HEIGHT;
  const places = shown('ion-content .uncovered');
  const startOf = (place: Element) => place.closest('ion-content')!.firstElementChild!.getBoundingClientRect().top;
  return Math.max(0, ...places.map((place) => place.getBoundingClientRect().bottom - startOf(place)));
}

/** Shows the message of the `sticky_box` state. It never covers an element with the class `uncovered`. */
@Component({
  selector: 'ecl-sticky-box',
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <lx-sticky-box
      #box
      id="sticky-box"
      [closeIcon]="options().closeIcon"
      [padding]="options().padding"
      [icon]="options().icon"
      [timerOn]="options().timerOn"
      [timer]="options().timer"
      [top]="'calc(' + options().top + ' + var(--header) + ' + uncovered() + 'px)'"
      [bottom]="options().bottom"
      [green]="options().green"
      [hidden]="isHidden()"
      [hideNotification]="true"
      (hideEvent)="makeRoom()"
    />
  `,
  // Together with the message's own margin, `--header` places the message just below the header.
  styles: `
    :host {
      --header: 2.8rem;
    }

    @media (min-width: 992px) {
      :host {
        --header: 4rem;
      }
    }
  `,
})
export class StickyBoxComponent {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly box = viewChild.required<ElementRef<HTMLLxStickyBoxElement>>('box');

  protected readonly options = this.store.selectSignal(StickyBoxState.stickyBox);
  protected readonly isHidden = this.store.selectSignal(StickyBoxState.isHidden);
  protected readonly uncovered = signal(0);
  /** Options of the last message that could be seen for long enough to be noticed. */
  private noticed?: unknown;

  constructor() {
    this.closeWhenSeen();
    // Reads the message as well as `isHidden`: if a new message comes at the moment when the last one closes, only the message changes.
    const message = this.store.selectSignal(StickyBoxState.message);
    effect(() => {
      if (message() && !this.isHidden()) void this.present();
    });
    // Moves the message below what it must not cover. Also runs when another page has opened under the message.
    afterRenderEffect(() => {
      if (message() && !this.isHidden() && !isPageComing()) this.uncovered.set(uncoveredHeight());
    });
  }

  /**
   * Closes a message that was there when the customer last tapped, as soon as another page opens, or a section that it would cover. A newer
   * one stays, as it may tell why the page has opened. So does a failure that came just before the tap, as it may be unread: it can be
   * about money. But before the login, a quick tap often answers the message, such as one on the link for a forgotten password.
   * A message always has its own options, so they identify it.
   */
  private closeWhenSeen(): void {
    const message = () => this.store.selectSnapshot(StickyBoxState.stickyBox);
    let seen: unknown;
    const see = () => {
      const current = message();
      if (current.green || current === this.noticed || !this.store.selectSnapshot(UserState.isLogged)) seen = current;
    };
    // Called before the tap takes effect, as it may show a new message at once.
    for (const tap of ['click', 'submit', 'ionBackButton']) addEventListener(tap, see, true);
    // The browser's own buttons, or a swipe. A step back that the app takes itself can come right after its message, which then stays.
    addEventListener('popstate', () => this.noticed === message() && see(), true);
    const opening$ = inject(Router).events.pipe(filter((event) => event instanceof NavigationStart));
    merge(opening$, inject(Actions).pipe(ofActionDispatched(HideSeenStickyBox))).subscribe(() => {
      if (seen === message()) this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    });
  }

  private async present(): Promise<void> {
    const { text, options } = this.store.selectSnapshot(StickyBoxState.message);
    const current = this.store.selectSnapshot(StickyBoxState.stickyBox);
    // Another message may have taken its place meanwhile.
    const notice = () => {
      if (this.options() === current) this.noticed = current;
    };
    // On a hidden page, the next frame only comes when the customer is back.
    requestAnimationFrame(() => setTimeout(notice, Math.max(NOTICE_MS, current.timer / 10)));
    await customElements.whenDefined('lx-sticky-box');
    const box = this.box().nativeElement;
    // Without a new text, the box would show its last one.
    if (!text) box.text = '';
    await box.present(text && this.text(text, options));
    this.report('show', this.store.selectSnapshot(StickyBoxState.trackLabel) || text);
  }

  protected makeRoom(): void {
    this.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    const { text } = this.store.selectSnapshot(StickyBoxState.message);
    if (text) this.report('close', text);
  }

  private report(event: 'show' | 'close', label: string): void {
    this.tracking.sendTrackEvent(`stickybox.${event}.${this.options().green ? 'success' : 'error'}`, { label });
  }
}
