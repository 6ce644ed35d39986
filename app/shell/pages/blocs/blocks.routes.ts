/*
 * Maps the paths of the example pages to their components. The contract example is imported only
 * on demand, whereas the others come with this module.
 */
import type { Routes } from '@angular/router';
import { later } from 'app/core/platform/later';
import { BlocksPage } from './blocks.page';
import { EXAMPLE_STEPS } from './funnel-example-steps';
import { FilterExamplePage } from './filter-example.page';
import { FormExamplePage } from './form-example.page';
import { FunnelExamplePage, FunnelExampleStep } from './funnel-example.page';

/**
 * The child routes below take their paths from the same table as the funnel's frame, so a renamed
 * step changes in both. The error step also takes a code: `erreur/500` matches `erreur/:code`.
 */
const { check, first, second, end, error } = EXAMPLE_STEPS;

export const routes: Routes = [
  { path: '', pathMatch: 'full', component: BlocksPage },
  { path: 'filtre', component: FilterExamplePage },
  { path: 'formulaire', component: FormExamplePage },
  {
    path: 'contrat',
    loadComponent: later(() => import('app/contracts/pages/blocs/contract-example.page').then((m) => m.ContractExamplePage)),
  },
  {
    path: 'parcours',
    component: FunnelExamplePage,
    children: [first.path, second.path, end.path, `${error.path}/:code`, check.path].map((path) => ({
      path,
      component: FunnelExampleStep,
    })),
  },
];
