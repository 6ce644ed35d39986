/*
 * Actions that open the settings, the pages for single personal details, and the contact page.
 * They add nothing to `NavigateAction` but their `type`, by which NGXS finds the handler, so each
 * string has to stay unique. The routes are assigned in the navigation table of the settings.
 */
import { NavigateAction } from 'app/core/state/navigate-action';

export class NavigateToSettingsPage extends NavigateAction {
  static readonly type = '[Navigate] Settings Page';
}

export class NavigateToUpdateMaritalStatusPage extends NavigateAction {
  static readonly type = '[Navigate] Update Marital Status Page';
}

export class NavigateToUpdateHousingQualityPage extends NavigateAction {
  static readonly type = '[Navigate] Update Housing Quality Page';
}

export class NavigateToUpdateChildrenCountPage extends NavigateAction {
  static readonly type = '[Navigate] Update Children Count Page';
}

export class NavigateToUpdateProfessionPage extends NavigateAction {
  static readonly type = '[Navigate] Update Profession Page';
}

export class NavigateToUpdateHomeIncomePage extends NavigateAction {
  static readonly type = '[Navigate] Update Home Income Page';
}

export class NavigateFromSettingsToContactPage extends NavigateAction {
  static readonly type = '[Navigate] Settings Page to Contact Page';
}
