/*
 * Registers the area's child routes and provides `ServicesState` along with them, for the pages to
 * select from.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './services.routes';
import { ServicesState } from './state/services.state';

@NgModule({ imports: [RouterModule.forChild(routes)], providers: [provideStates([ServicesState])] })
export class ServicesModule {}
