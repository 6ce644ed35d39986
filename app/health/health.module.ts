/*
 * Registers the health routes and adds `HealthNavigateState` to the store for the area that loads
 * this module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './health.routes';
import { HealthNavigateState } from './state/health-navigate.state';

@NgModule({ imports: [RouterModule.forChild(routes)], providers: [provideStates([HealthNavigateState])] })
export class HealthModule {}
