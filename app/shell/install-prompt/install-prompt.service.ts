import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { LoadAndroidPromptStatus } from 'app/authentication/state/user.actions';
import { UserState } from 'app/authentication/state/user.state';
import { WindowService } from 'app/core/device/window.service';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import type { BeforeInstallPromptEvent } from '../modals/android-prompt.modal';

const loadInvite = later(() => import('./invite').then((m) => m.invite));

/** Replaces the browser's offer to install the web site with our own invitation. */
@Injectable({ providedIn: 'root' })
export class InstallPromptService {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  /** Called once when the app starts. Does nothing for a visitor who has chosen not to be asked again. */
  initInstallPrompt(): void {
    this.store.dispatch(new LoadAndroidPromptStatus()).subscribe(() => {
      if (this.store.selectSnapshot(UserState.androidPromptBlocked)) return;
      this.window.addEventListener('beforeinstallprompt', (event) => {
        event.preventDefault();
        void loadInvite.ahead().then((invite) => invite?.(this.modals, event as BeforeInstallPromptEvent));
      });
    });
  }
}
