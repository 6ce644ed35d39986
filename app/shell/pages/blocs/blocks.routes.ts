import type { Routes } from '@angular/router';
import { BlocksPage } from './blocks.page';
import { FunnelExamplePage, FunnelExampleStep } from './funnel-example.page';

export const routes: Routes = [
  { path: '', pathMatch: 'full', component: BlocksPage },
  {
    path: 'parcours',
    component: FunnelExamplePage,
    children: ['', 'etape-1', 'etape-2', 'etape-3', 'erreur/:code'].map((path) => ({ path, component: FunnelExampleStep })),
  },
];
