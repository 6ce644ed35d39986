/** Prepares an e-mail in which the customer asks to delete the account. */
export class SettingsPageDeleteAccountMail {
  static readonly type = '[SettingsPage] Delete Account mail';
}
