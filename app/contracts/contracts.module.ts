import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { routes } from './contracts.routes';
import { PetsClaimsState } from './state/pets-claims.state';
import { PrevoyanceState } from './state/prevoyance.state';
import { ReferencesState } from './state/references.state';

@NgModule({
  imports: [RouterModule.forChild(routes)],
  providers: [provideStates([PetsClaimsState, PrevoyanceState, ReferencesState])],
})
export class ContractsModule {}
