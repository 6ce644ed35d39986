import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './contracts.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class ContractsModule {}
