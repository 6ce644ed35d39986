import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './account-access-processes.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class AccountAccessProcessesModule {}
