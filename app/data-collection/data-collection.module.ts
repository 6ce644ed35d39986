/*
 * Registers the routes of the regulatory update together with its navigation state, so that both
 * are available once this module is loaded.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './data-collection.routes';
import { LcbftDataCollectionNavigateState } from './state/data-collection-navigation.state';

@NgModule({ imports: [RouterModule.forChild(routes)], providers: [provideStates([LcbftDataCollectionNavigateState])] })
export class LcbftDataCollectionModule {}
