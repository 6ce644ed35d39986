import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { LoadAndroidPromptStatus } from 'app/authentication/state/user.actions';
import { UserState } from 'app/authentication/state/user.state';
import { WindowService } from 'app/core/device/window.service';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import type { BeforeInstallPromptEvent } from '../modals/android-prompt.modal';

/** Puts our own invitation in place of the one by which a browser offers to install the web site. */
@Injectable({ providedIn: 'root' })
export class InstallPromptService {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly window = inject(WindowService).window;

  /** Once, when the app starts; a visitor who never wants to be asked again isn't. */
  initInstallPrompt(): void {
    this.store.dispatch(new LoadAndroidPromptStatus()).subscribe(() => {
      if (this.store.selectSnapshot(UserState.androidPromptBlocked)) return;
      this.window.addEventListener('beforeinstallprompt', (event) => {
        event.preventDefault();
        void this.modals.open(
          later(() => import('../modals/android-prompt.modal').then((m) => m.AndroidPromptModal)),
          { beforeInstallEvent: event as BeforeInstallPromptEvent },
          { isUnasked: true },
        );
      });
    });
  }
}
