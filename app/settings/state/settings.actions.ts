/** Prepares the mail by which customers ask for the end of their account. */
export class SettingsPageDeleteAccountMail {
  static readonly type = '[SettingsPage] Delete Account mail';
}
