/*
 * Registers the deposit's routes with `forChild`, which adds no second router.
 */
import { NgModule } from '@angular/core';
import { RouterModule } from '@angular/router';
import { routes } from './individual-retirement.routes';

@NgModule({ imports: [RouterModule.forChild(routes)] })
export class IndividualRetirementModule {}
