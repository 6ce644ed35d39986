import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './account-access-processes.routes';
import { AccountAccessProcessesState } from './state/account-access-processes.state';

@NgModule({
  imports: [RouterModule.forChild(routes)],
  providers: [provideStates([AccountAccessProcessesState])],
})
export class AccountAccessProcessesModule {}
