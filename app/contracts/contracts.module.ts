import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './contracts.routes';
import { ContractNavigateState } from './state/contract-navigate.state';
import { ContractState } from './state/contract.state';
import { CustomerProfileState } from './state/customer-profile.state';

@NgModule({
  imports: [RouterModule.forChild(routes)],
  providers: [provideStates([ContractState, ContractNavigateState, CustomerProfileState])],
})
export class ContractsModule {}
