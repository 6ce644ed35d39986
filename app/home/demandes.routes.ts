/*
 * Maps the empty path to DemandesPage, with a translation key as its title.
 */
import type { Routes } from '@angular/router';
import { DemandesPage } from './pages/demandes/demandes.page';

export const routes: Routes = [
  {
    path: '',
    pathMatch: 'full',
    title: 'app.side.menu.fast.button',
    component: DemandesPage,
    data: { eventBaseTrackId: 'demandes' },
  },
];
