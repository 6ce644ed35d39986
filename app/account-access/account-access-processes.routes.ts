import type { Route, Routes } from '@angular/router';
import { FORGOTTEN_PASSWORD_ROUTE, FORGOTTEN_USERNAME_ROUTE } from 'app/core/app-constants';
import { AreaPageComponent } from 'app/shell/area-page/area-page.component';

const pages = (title: string): Route => ({ path: '**', component: AreaPageComponent, title });

export const routes: Routes = [
  { path: FORGOTTEN_USERNAME_ROUTE, children: [pages('header.process.LOST_ID')] },
  { path: FORGOTTEN_PASSWORD_ROUTE, children: [pages('header.process.LOST_PWD')] },
  pages('login.firstConnectionButton'),
];
