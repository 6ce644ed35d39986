import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { authenticationRoutes } from './authentication.routes';

/** The login page and the pages shown between the login and the customer area. */
@NgModule({ imports: [RouterModule.forChild(authenticationRoutes)] })
export class AuthenticationModule {}
