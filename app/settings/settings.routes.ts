import type { Routes } from '@angular/router';
import { AreaPageComponent } from 'app/shell/area-page/area-page.component';
import { legalPageRoute } from 'app/shell/legal-page.route';

export const routes: Routes = [legalPageRoute, { path: '**', component: AreaPageComponent, title: 'myprofil.navigation.title' }];
