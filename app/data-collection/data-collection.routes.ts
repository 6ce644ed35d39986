import type { Routes } from '@angular/router';
import { AreaPageComponent } from 'app/shell/area-page/area-page.component';

export const routes: Routes = [{ path: '**', component: AreaPageComponent, title: 'lcbftDataCollection.form.page.title' }];
