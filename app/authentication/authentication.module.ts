import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './authentication.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class AuthenticationModule {}
