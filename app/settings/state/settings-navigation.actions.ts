import { NavigateAction } from 'app/core/state/navigate-action';

export class NavigateToSettingsPage extends NavigateAction {
  static readonly type = '[Navigate] Settings Page';
}
