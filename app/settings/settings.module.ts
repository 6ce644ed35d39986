/*
 * Registers the child routes of the settings together with the NGXS states listed here, so that
 * loading this module adds both to the app.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { ReferencesState } from 'app/customer/state/references.state';
import { routes } from './settings.routes';
import { IbanNavigateState, IbanState } from './state/iban.state';
import { SettingsState } from './state/settings.state';

@NgModule({
  imports: [RouterModule.forChild(routes)],
  providers: [provideStates([IbanNavigateState, IbanState, ReferencesState, SettingsState])],
})
export class SettingsModule {}
