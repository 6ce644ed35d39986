/*
 * Registers the route of the home page as a child route and adds DocumentState to the store with
 * it.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { DocumentState } from 'app/documents/state/documents.state';
import { routes } from './home-page.routes';

@NgModule({ imports: [RouterModule.forChild(routes)], providers: [provideStates([DocumentState])] })
export class HomePageModule {}
