import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './faq.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class FAQModule {}
