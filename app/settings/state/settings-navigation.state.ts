/*
 * Connects the navigation actions of the settings with their routes. The state class holds no
 * data; it only gives the table a state on which the actions can be handled. An action without an
 * entry in the table opens nothing here.
 */
import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import * as AppConstants from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import * as Actions from './settings-navigation.actions';

/** Opens the settings and their pages, also before their code is loaded. */
@State({ name: 'settingsNavigate' })
@Injectable()
export class SettingsNavigateState {}

/**
 * Adds `allowBack` to the navigation state, which travels with the history entry and not in the
 * URL: `withBack('a', 'b')` gives the path ['a', 'b'] and `allowBack: true`. The settings page
 * itself is opened without it.
 */
const withBack = (...path: string[]) => ({ path, extras: { state: { allowBack: true } } });

navigationTable(SettingsNavigateState, [
  opens(Actions.NavigateToSettingsPage, { path: [AppConstants.SETTINGS_ROUTE] }),
  opens(Actions.NavigateToUpdateMaritalStatusPage, withBack(AppConstants.SETTINGS_ROUTE, AreaConstants.MARITAL_STATUS_ROUTE)),
  opens(Actions.NavigateToUpdateHousingQualityPage, withBack(AppConstants.SETTINGS_ROUTE, AreaConstants.OCCUPANT_QUALITY_ROUTE)),
  opens(Actions.NavigateToUpdateChildrenCountPage, withBack(AppConstants.SETTINGS_ROUTE, AreaConstants.CHILDREN_COUNT_ROUTE)),
  opens(Actions.NavigateToUpdateProfessionPage, withBack(AppConstants.SETTINGS_ROUTE, AreaConstants.PROFESSION_ROUTE)),
  opens(Actions.NavigateToUpdateHomeIncomePage, withBack(AppConstants.SETTINGS_ROUTE, AreaConstants.INCOME_BRACKET_ROUTE)),
  opens(Actions.NavigateFromSettingsToContactPage, withBack(AppConstants.CONTACT_ROUTE)),
]);
