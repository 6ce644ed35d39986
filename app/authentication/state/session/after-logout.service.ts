import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { WindowService } from 'app/core/device/window.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { SessionStorageService } from 'app/core/storage/session-storage.service';

const AFTER_LOGOUT_KEY = 'after_logout';

interface AfterLogout {
  /** Segments from the root on. */
  page: string[];
  /** The message on screen. */
  shown?: ShowStickyBox;
}

/** The web logout leaves the site for the identity provider: the page that was to follow, and the message on screen, wait for the return. */
@Injectable({ providedIn: 'root' })
export class AfterLogoutService {
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  keep(page: string[]): void {
    const leave = () => {
      const shown = this.store.selectSnapshot(StickyBoxState.shown);
      this.session.setItem(AFTER_LOGOUT_KEY, JSON.stringify({ page, shown } satisfies AfterLogout));
    };
    this.window.addEventListener('pagehide', leave, { once: true });
  }

  /** On the login page, to which the identity provider leads back. */
  resume(): void {
    const kept = this.session.getItem(AFTER_LOGOUT_KEY);
    if (!kept) return;
    this.session.removeItem(AFTER_LOGOUT_KEY);
    const { page, shown } = JSON.parse(kept) as AfterLogout;
    if (shown) this.store.dispatch(new ShowStickyBox(shown.message, shown.stickyBoxOptions, shown.trackLabel));
    if (page.length > 1) this.store.dispatch(new Navigate(['/', ...page]));
  }
}
