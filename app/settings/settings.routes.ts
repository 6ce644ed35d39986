import type { Routes } from '@angular/router';
import { LEGAL_NOTICES_ROUTE } from 'app/core/app-constants';
import { AreaPageComponent } from 'app/shell/area-page/area-page.component';

export const routes: Routes = [
  {
    path: LEGAL_NOTICES_ROUTE,
    title: 'app.side.menu.legal.link',
    loadComponent: () => import('app/shell/legal-page/legal-page.component').then((m) => m.LegalPageComponent),
  },
  { path: '**', component: AreaPageComponent, title: 'myprofil.navigation.title' },
];
