/*
 * Builds the route table of the claims area. The pages of a declaration go through requestRoutes
 * in two lists, and the result is spread between the list of claims and the contact and detail
 * pages. The guards read the declaration held in the store and answer with true or with a
 * redirect, so a page opened too early leads to the step that is still open. Pages wrapped in
 * later are imported on demand, while those named by component are part of this bundle.
 */
import type { Route, Routes } from '@angular/router';
import { CLAIMS_ROUTE } from 'app/core/app-constants';
import * as AreaConstants from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { requestRoutes } from 'app/shell/request-routes';
import { ClaimConfirmationGuard, ClaimContactGuard, ClaimCustomerGuard, ClaimDeclarationGuard, ClaimVehicleGuard } from './claims.guards';
import { ClaimDetailPage } from './pages/detail/claim-detail.page';
import { ClaimJuridicProtectionDetailPage } from './pages/protection-juridique/claim-juridic-protection.page';
import { ClaimSurveyFormPage } from './pages/questionnaire/claim-survey-form.page';
import { SectionBeforeGuard } from './pages/questionnaire/section-before.guard';
import { ClaimSummaryPage } from './pages/sinistre/claim-summary.page';
import { ClaimsPage } from './pages/sinistres/claims.page';

/** Returns the route of a page of the declaration, with a default title for pages whose heading says too little. */
const page = (path: string, route: Route): Route => ({ path, title: 'claims.sinister.declaration.title', ...route });
/**
 * The order matters: if several guards redirect, the router follows the one listed first. Without
 * a declaration both of these redirect, as there is no customer either, and the customer then
 * lands on the home page instead of on the form for personal data.
 */
const guarded = { canActivate: [ClaimDeclarationGuard, ClaimCustomerGuard] };
/**
 * Shared by both exit paths. It has no title, so page() supplies the default one.
 */
const exit = {
  loadComponent: later(() => import('./pages/sortie-declaration/claim-exit-declaration.page').then((m) => m.ClaimExitDeclarationPage)),
};

/**
 * A guard must not stand on the page it redirects to, or the redirect would lead back to itself.
 * So the page with the customer's data has no ClaimCustomerGuard, and the choice of goods has no
 * ClaimVehicleGuard. The event page comes after both and has all three guards.
 */
const declaration = requestRoutes(
  CLAIMS_ROUTE,
  [
    page(AreaConstants.CLAIM_GOODS_DECLARATION_PATH, {
      title: 'claims.contracts.title',
      pathMatch: 'full',
      loadComponent: later(() => import('./pages/bien/claim-contracts.page').then((m) => m.ClaimContractsPage)),
    }),
    page(AreaConstants.CLAIM_INSURED_INFO_PATH, {
      title: 'claims.infos.page.title',
      canActivate: [ClaimDeclarationGuard, ClaimVehicleGuard],
      loadComponent: later(() => import('./pages/infos-assure/claim-customer-info.page').then((m) => m.ClaimCustomerInfoPage)),
    }),
    page(AreaConstants.CLAIM_EVENT_PATH, {
      title: 'claims.sinister.type',
      canActivate: [...guarded.canActivate, ClaimVehicleGuard],
      loadComponent: later(() => import('./pages/evenement/claim-event.page').then((m) => m.ClaimEventPage)),
    }),
    page(AreaConstants.CLAIM_DURATION_DOCUMENTS_PATH, {
      title: 'claims.declaration.title',
      loadComponent: later(() =>
        import('./pages/duree-doc-necessaires/claim-duration-and-docs.page').then((m) => m.ClaimDurationAndDocsPage),
      ),
    }),
    page(AreaConstants.CLAIM_QUESTIONNAIRE_PATH, { ...guarded, canDeactivate: [SectionBeforeGuard], component: ClaimSurveyFormPage }),
    page(AreaConstants.CLAIM_GREEN_CARD_PATH, {
      title: 'claims.auto.green.card.title',
      loadComponent: later(() => import('./pages/carte-verte/claim-green-card.page').then((m) => m.ClaimAutoGreenCardPage)),
    }),
    page(AreaConstants.CLAIM_REPAIRS_PATH, {
      loadComponent: later(() => import('./pages/reparations/claim-repair.page').then((m) => m.ClaimAutoRepairPage)),
    }),
  ],
  [
    page(AreaConstants.CLAIM_GLASS_PARTNERS_PATH, {
      title: 'claims.bdg.repair.title',
      loadComponent: later(() =>
        import('./pages/partenaires-bris-de-glace/claim-glass-partners.page').then((m) => m.ClaimAutoBdgPartnersPage),
      ),
    }),
    page(AreaConstants.CLAIM_CONFIRMATION_PATH, {
      title: 'claims.declaration.end.title',
      canActivate: [ClaimConfirmationGuard],
      loadComponent: later(() => import('./pages/confirmation/claim-confirmation.page').then((m) => m.ClaimConfirmationPage)),
    }),
    page(AreaConstants.CLAIM_EXIT_ROUTE, exit),
    page(AreaConstants.CLAIM_GENERIC_EXIT_ROUTE, exit),
  ],
);

/**
 * The router takes the first route that fits the whole address. ':claimId' fits any single
 * segment, so fixed paths of one segment must stand above it, or their name would be read as a
 * claim's id. The two detail paths differ in their number of segments and can't hide each other.
 * '**' must stay last: it sends whatever is left to the list of claims.
 */
export const routes: Routes = [
  { path: '', pathMatch: 'full', title: 'app.side.menu.claims.button', component: ClaimsPage },
  ...declaration,
  page(AreaConstants.CLAIM_CONTACT_ROUTE, {
    canActivate: [ClaimContactGuard],
    loadComponent: later(() => import('./pages/contact-indemnisation/claim-contact.page').then((m) => m.ClaimContactPage)),
  }),
  {
    path: AreaConstants.CLAIM_DECLARATION_ROUTE,
    title: 'claims.declaration.title',
    loadComponent: later(() => import('./pages/declaration/claim-declaration.page').then((m) => m.ClaimDeclarationPage)),
  },
  { path: `${AreaConstants.CLAIM_DETAIL_ROUTE}/:claimId`, title: 'claims.detail.title', component: ClaimDetailPage },
  {
    path: `${AreaConstants.CLAIM_DETAIL_ROUTE}/${AreaConstants.LEGAL_PROTECTION_ROUTE}/:claimId`,
    title: 'claims.summary.votreSinistre',
    component: ClaimJuridicProtectionDetailPage,
  },
  { path: ':claimId', title: 'claims.summary.votreSinistre', component: ClaimSummaryPage },
  { path: '**', redirectTo: '' },
];
