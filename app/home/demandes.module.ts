/*
 * Registers the routes of DemandesPage as child routes of the router.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './demandes.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class DemandesModule {}
