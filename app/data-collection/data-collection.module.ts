import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './data-collection.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class LcbftDataCollectionModule {}
