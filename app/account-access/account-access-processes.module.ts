/*
 * Brings the child routes and the two NGXS states into the injector together, so that the guards
 * of these routes can read the process state when the router runs them.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './account-access-processes.routes';
import { AccountAccessProcessesState } from './state/account-access-processes.state';
import { AccountAccessStepsNavigateState } from './state/account-access-steps.state';

@NgModule({
  imports: [RouterModule.forChild(routes)],
  providers: [provideStates([AccountAccessProcessesState, AccountAccessStepsNavigateState])],
})
export class AccountAccessProcessesModule {}
