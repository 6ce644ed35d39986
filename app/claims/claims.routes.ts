import type { Route, Routes } from '@angular/router';
import * as paths from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { ClaimConfirmationGuard, ClaimContactGuard, ClaimDeclarationGuard } from './claims.guards';
import { ClaimConfirmationPage } from './pages/confirmation/claim-confirmation.page';
import { ClaimDetailPage } from './pages/detail/claim-detail.page';
import { ClaimAutoBdgPartnersPage } from './pages/partenaires-bris-de-glace/claim-glass-partners.page';
import { ClaimJuridicProtectionDetailPage } from './pages/protection-juridique/claim-juridic-protection.page';
import { ClaimSurveyFormPage } from './pages/questionnaire/claim-survey-form.page';
import { SectionBeforeGuard } from './pages/questionnaire/section-before.guard';
import { ClaimSummaryPage } from './pages/sinistre/claim-summary.page';
import { ClaimsPage } from './pages/sinistres/claims.page';
import { ClaimExitDeclarationPage } from './pages/sortie-declaration/claim-exit-declaration.page';

const title = 'app.side.menu.claims.button';

/** A page of the declaration. Those that tell its outcome come with the area: they must be at hand once it is sent. */
const step = (path: string, route: Route): Route => ({ path, title: 'claims.sinister.declaration.title', ...route });
const guarded: Route = { canActivate: [ClaimDeclarationGuard], runGuardsAndResolvers: 'paramsOrQueryParamsChange' };

export const routes: Routes = [
  { path: '', pathMatch: 'full', title, component: ClaimsPage },
  step(paths.CLAIM_CONTACT_ROUTE, {
    canActivate: [ClaimContactGuard],
    loadComponent: later(() => import('./pages/contact-indemnisation/claim-contact.page').then((m) => m.ClaimContactPage)),
  }),
  step(paths.CLAIM_GOODS_DECLARATION_PATH, {
    pathMatch: 'full',
    loadComponent: later(() => import('./pages/bien/claim-contracts.page').then((m) => m.ClaimContractsPage)),
  }),
  step(paths.CLAIM_INSURED_INFO_PATH, {
    ...guarded,
    loadComponent: later(() => import('./pages/infos-assure/claim-customer-info.page').then((m) => m.ClaimCustomerInfoPage)),
  }),
  step(paths.CLAIM_EVENT_PATH, {
    ...guarded,
    loadComponent: later(() => import('./pages/evenement/claim-event.page').then((m) => m.ClaimEventPage)),
  }),
  step(paths.CLAIM_DURATION_DOCUMENTS_PATH, {
    loadComponent: later(() =>
      import('./pages/duree-doc-necessaires/claim-duration-and-docs.page').then((m) => m.ClaimDurationAndDocsPage),
    ),
  }),
  step(paths.CLAIM_QUESTIONNAIRE_PATH, { ...guarded, canDeactivate: [SectionBeforeGuard], component: ClaimSurveyFormPage }),
  step(paths.CLAIM_GREEN_CARD_PATH, {
    loadComponent: later(() => import('./pages/carte-verte/claim-green-card.page').then((m) => m.ClaimAutoGreenCardPage)),
  }),
  step(paths.CLAIM_REPAIRS_PATH, {
    loadComponent: later(() => import('./pages/reparations/claim-repair.page').then((m) => m.ClaimAutoRepairPage)),
  }),
  step(paths.CLAIM_GLASS_PARTNERS_PATH, { component: ClaimAutoBdgPartnersPage }),
  {
    path: paths.CLAIM_DECLARATION_ROUTE,
    title,
    loadComponent: later(() => import('./pages/declaration/claim-declaration.page').then((m) => m.ClaimDeclarationPage)),
  },
  step(paths.CLAIM_CONFIRMATION_PATH, { canActivate: [ClaimConfirmationGuard], component: ClaimConfirmationPage }),
  step(paths.CLAIM_EXIT_ROUTE, { component: ClaimExitDeclarationPage }),
  step(paths.CLAIM_GENERIC_EXIT_ROUTE, { component: ClaimExitDeclarationPage }),
  { path: `${paths.CLAIM_DETAIL_ROUTE}/:claimId`, title, component: ClaimDetailPage },
  { path: `${paths.CLAIM_DETAIL_ROUTE}/${paths.LEGAL_PROTECTION_ROUTE}/:claimId`, title, component: ClaimJuridicProtectionDetailPage },
  { path: ':claimId', title, component: ClaimSummaryPage },
  { path: '**', redirectTo: '' },
];
