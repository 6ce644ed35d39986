/*
 * Opens an e-mail about the deletion of the account, filled with the customer's `idRce`. The state
 * keeps no data of its own and reads the id from the customer's state at the moment of the action.
 */
import { Injectable, inject } from '@angular/core';
import { Action, State, Store } from '@ngxs/store';
import { OutsideService } from 'app/core/platform/outside.service';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { SettingsPageDeleteAccountMail } from './settings.actions';

@State({ name: 'settings' })
@Injectable()
export class SettingsState {
  private readonly outside = inject(OutsideService);
  private readonly store = inject(Store);

  /** Only prepares the e-mail. The customer decides whether to send it. */
  @Action(SettingsPageDeleteAccountMail)
  sendMailDeleteAccount(): void {
    // If the general information or the id is missing, no e-mail is opened.
    const idRce = this.store.selectSnapshot(CustomerInfoState.customerInfo).infosGeneralesClient?.idRce;
    if (idRce) this.outside.mailTo('settings.account.delete.mail', { idRce });
  }
}
