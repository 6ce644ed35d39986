import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { authenticationRoutes } from './authentication.routes';

/** The login page and the pages that come before the customer area. */
@NgModule({ imports: [RouterModule.forChild(authenticationRoutes)] })
export class AuthenticationModule {}
