/*
 * Makes the contract routes available to the router and registers the states that their pages use
 * besides those registered elsewhere. `forChild` adds the routes without creating a second router.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { provideStates } from '@ngxs/store';
import { ReferencesState } from 'app/customer/state/references.state';
import { DocumentState } from 'app/documents/state/documents.state';
import { IbanNavigateState, IbanState } from 'app/settings/state/iban.state';
import { routes } from './contracts.routes';
import { PetsClaimsState } from './state/pets-claims.state';
import { PrevoyanceState } from './state/prevoyance.state';

@NgModule({
  imports: [RouterModule.forChild(routes)],
  providers: [provideStates([DocumentState, IbanNavigateState, IbanState, PetsClaimsState, PrevoyanceState, ReferencesState])],
})
export class ContractsModule {}
