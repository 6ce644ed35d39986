import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { FastTrackingState } from 'app/online-forms/state/fast-tracking.state';
import { routes } from './demandes.routes';

@NgModule({ imports: [RouterModule.forChild(routes)], providers: [provideStates([FastTrackingState])] })
export class DemandesModule {}
