import { Injectable, inject } from '@angular/core';
import { DeviceService } from 'app/core/device/device.service';
import { ModalService } from 'app/core/modals/modal.service';
import { RemoteConfigService } from 'app/core/remote-config/remote-config.service';

/** Makes customers update an outdated app before they log in. */
@Injectable({ providedIn: 'root' })
export class OutdatedAppService {
  private readonly device = inject(DeviceService);
  private readonly modals = inject(ModalService);
  private readonly remoteConfig = inject(RemoteConfigService);

  /** Returns whether the app is outdated. If so, opens a modal that leads to the app store. */
  async checkIfAppIsOutdatedAndUpdate(): Promise<boolean> {
    const isOutdated = await this.remoteConfig.isAppOutdated();
    if (isOutdated) {
      const texts = {
        title: 'app.update.title',
        paragraphs: ['app.update.description'],
        buttons: [{ text: 'app.update.update', action: () => this.device.openStorePage(), tracking: 'update-app.update' }],
      };
      void this.modals.openText(texts, { isUnasked: true });
    }
    return isOutdated;
  }
}
