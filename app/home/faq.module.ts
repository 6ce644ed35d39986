/*
 * Registers the FAQ routes as child routes and adds FaqState to the store along with them.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './faq.routes';
import { FaqState } from './state/faq.state';

@NgModule({ imports: [RouterModule.forChild(routes)], providers: [provideStates([FaqState])] })
export class FAQModule {}
