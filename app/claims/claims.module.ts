/*
 * Adds the claims routes to the application's router through forChild, without a second router
 * service.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './claims.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class ClaimsModule {}
