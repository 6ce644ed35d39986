import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './home-page.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class HomePageModule {}
