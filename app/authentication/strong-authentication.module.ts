/*
 * Registers the one-time-code routes as child routes, for flows that load them through a module.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { strongAuthenticationRoutes } from './strong-authentication.routes';

@NgModule({ imports: [RouterModule.forChild(strongAuthenticationRoutes)] })
export class StrongAuthenticationModule {}
