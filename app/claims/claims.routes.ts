import type { Routes } from '@angular/router';
import { CLAIM_DETAIL_ROUTE } from 'app/core/app-constants';
import { AreaPageComponent } from 'app/shell/area-page/area-page.component';
import { ClaimDetailPage } from './pages/detail/claim-detail.page';
import { ClaimSummaryPage } from './pages/sinistre/claim-summary.page';
import { ClaimsPage } from './pages/sinistres/claims.page';

const title = 'app.side.menu.claims.button';

/** Parts of a declaration, which is still to come: none of them is the number of a claim. */
const DECLARATION = ['declaration', 'declaration-sinistre', 'contact-indemnisation', 'sortie-declaration', 'sortie-declaration-generique'];

export const routes: Routes = [
  { path: '', pathMatch: 'full', title, component: ClaimsPage },
  ...DECLARATION.map((path) => ({ path, title, component: AreaPageComponent })),
  { path: `${CLAIM_DETAIL_ROUTE}/:claimId`, title, component: ClaimDetailPage },
  { path: ':claimId', title, component: ClaimSummaryPage },
  { path: '**', title, component: AreaPageComponent },
];
