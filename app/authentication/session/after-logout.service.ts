import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { WindowService } from 'app/core/device/window.service';
import { ShowStickyBox, StickyBoxMessage, StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { SessionStorageService } from 'app/core/storage/session-storage.service';

const AFTER_LOGOUT_KEY = 'after_logout';

interface AfterLogout {
  /** Segments from the root on. */
  page: string[];
  message?: StickyBoxMessage;
}

/** The web logout leaves the site for the identity provider: the page that was to follow, and the message on screen, wait for the return. */
@Injectable({ providedIn: 'root' })
export class AfterLogoutService {
  private readonly session = inject(SessionStorageService).sessionStorage;
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  keep(page: string[]): void {
    const leave = () => {
      const isShown = !this.store.selectSnapshot(StickyBoxState.isHidden);
      const message = isShown ? this.store.selectSnapshot(StickyBoxState.message) : undefined;
      this.session.setItem(AFTER_LOGOUT_KEY, JSON.stringify({ page, message } satisfies AfterLogout));
    };
    this.window.addEventListener('pagehide', leave, { once: true });
  }

  /** On the login page, to which the identity provider leads back. */
  resume(): void {
    const kept = this.session.getItem(AFTER_LOGOUT_KEY);
    if (!kept) return;
    this.session.removeItem(AFTER_LOGOUT_KEY);
    const { page, message } = JSON.parse(kept) as AfterLogout;
    if (message) this.store.dispatch(new ShowStickyBox(message));
    if (page.length > 1) this.store.dispatch(new Navigate(['/', ...page]));
  }
}
