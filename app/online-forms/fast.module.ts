/*
 * Lazy-loadable module that registers the routes of the online forms together with `FastState`,
 * which their pages read.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './fast.routes';
import { FastState } from './state/fast.state';

@NgModule({ imports: [RouterModule.forChild(routes)], providers: [provideStates([FastState])] })
export class FastModule {}
