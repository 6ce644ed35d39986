/*
 * Lets components ask for the deletion e-mail or the contact page without knowing the store. Both
 * methods only dispatch an action and return nothing, so callers can't wait for the result.
 */
import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { NavigateFromSettingsToContactPage } from './settings-navigation.actions';
import { SettingsPageDeleteAccountMail } from './settings.actions';

@Injectable({ providedIn: 'root' })
export class SettingsFacade {
  private readonly store = inject(Store);

  settingsPageSendMailDeleteAccount(): void {
    this.store.dispatch(new SettingsPageDeleteAccountMail());
  }

  goToIntermediaryPage(): void {
    this.store.dispatch(new NavigateFromSettingsToContactPage());
  }
}
