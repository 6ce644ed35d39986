/*
 * Maps the empty path to HomePage, with a translation key as its title.
 */
import type { Routes } from '@angular/router';
import { HomePage } from './pages/accueil/home.page';

export const routes: Routes = [
  {
    path: '',
    pathMatch: 'full',
    title: 'app.side.menu.home.button',
    component: HomePage,
    data: { eventBaseTrackId: 'home' },
  },
];
