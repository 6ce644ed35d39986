import type { Routes } from '@angular/router';
import { THIRD_PARTY_CARD_ROUTE } from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { HealthRequestGuard } from './health.guards';
import { QUOTATION_FLOW, REIMBURSEMENT_FLOW, type RequestFlow } from './pages/demande/request-flow';

const recipient = later(() => import('./pages/demande/request-recipient.page').then((m) => m.HealthRequestRecipientPage));
const nature = later(() => import('./pages/demande/request-nature.page').then((m) => m.ReimbursementStep2Page));
const confirmation = later(() => import('./pages/demande/request-confirmation.page').then((m) => m.HealthRequestStepConfirmationPage));
/** With the page that follows: once the request is sent, it must open. */
const documents = later(() =>
  Promise.all([import('./pages/demande/request-documents.page'), confirmation()]).then(([m]) => m.HealthRequestDocumentsPage),
);

/** A request and its steps, whose analytics keys count them. */
const request = (flow: RequestFlow) => ({
  path: `${flow.path}/:contractNumber`,
  title: flow.header,
  data: { flow },
  canActivate: [HealthRequestGuard],
  loadComponent: later(() => import('./pages/demande/health-request.page').then((m) => m.HealthRequestPage)),
  children: [
    { path: '', pathMatch: 'full' as const, redirectTo: flow.steps.recipient.path },
    ...[
      { step: flow.steps.recipient, loadComponent: recipient },
      ...(flow.steps.nature ? [{ step: flow.steps.nature, loadComponent: nature }] : []),
      { step: flow.steps.documents, loadComponent: documents },
      { step: flow.steps.done, loadComponent: confirmation },
    ].map(({ step, loadComponent }, at) => ({
      path: step.path,
      data: { flow, eventBaseTrackId: `${flow.tracking}.request.step${at + 1}` },
      loadComponent,
    })),
  ],
});

export const routes: Routes = [
  request(REIMBURSEMENT_FLOW),
  request(QUOTATION_FLOW),
  {
    path: THIRD_PARTY_CARD_ROUTE,
    title: 'health.thirdPartyCard.title',
    loadComponent: later(() => import('./pages/carte-tiers-payant/third-party-card.page').then((m) => m.ThirdPartyCardPage)),
  },
  { path: '**', redirectTo: '/accueil' },
];
