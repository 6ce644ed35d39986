import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import { SETTINGS_ROUTE } from 'app/core/app-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { NavigateToSettingsPage } from './settings-navigation.actions';

@State({ name: 'settingsNavigate' })
@Injectable()
export class SettingsNavigateState {}

navigationTable(SettingsNavigateState, [opens(NavigateToSettingsPage, { path: [SETTINGS_ROUTE] })]);
