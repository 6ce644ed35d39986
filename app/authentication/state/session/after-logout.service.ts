import { Injectable, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { WindowService } from 'app/core/device/window.service';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { SessionStorageService } from 'app/core/storage/session-storage.service';

const AFTER_LOGOUT_KEY = 'after_logout';

interface AfterLogout {
  /** Path segments from the root. */
  page: string[];
  /** The message that was visible when the site was left. */
  shown?: ShowStickyBox;
}

/**
 * The web logout leaves the site for the identity provider. Meanwhile, this service keeps the page to open next and the visible message.
 */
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

  /** Called by the login page, to which the identity provider leads back: shows the kept message and opens the kept page. */
  resume(): void {
    const kept = this.session.getItem(AFTER_LOGOUT_KEY);
    if (!kept) return;
    this.session.removeItem(AFTER_LOGOUT_KEY);
    const { page, shown } = JSON.parse(kept) as AfterLogout;
    if (shown) this.store.dispatch(new ShowStickyBox(shown.message, shown.stickyBoxOptions, shown.trackLabel));
    if (page.length > 1) this.store.dispatch(new Navigate(['/', ...page]));
  }
}
