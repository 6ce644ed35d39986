/*
 * Builds the routes of both request flows with one function and adds the card page and a fallback.
 * A flow's parent route checks whether the contract allows the request; the guards of the later
 * steps check the answers held in the store. Pages are imported only when their route is opened.
 */
import { inject } from '@angular/core';
import { type ActivatedRouteSnapshot, type Route, Router, type Routes } from '@angular/router';
import type { Store } from '@ngxs/store';
import { contractPath } from 'app/contracts/rules/contract-path';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { HEALTH_ROUTE } from 'app/core/app-constants';
import { THIRD_PARTY_CARD_ROUTE } from 'app/core/area-constants';
import { WindowService } from 'app/core/device/window.service';
import { later } from 'app/core/platform/later';
import { isStepInHistory } from 'app/shell/page-container/step-in-history';
import { requestEndGuard, requestGuard, requestRoutes, routeOf } from 'app/shell/request-routes';
import { HealthRequestGuard } from './health.guards';
import { QUOTATION_FLOW, REIMBURSEMENT_FLOW, type RequestFlow, requestInHistory } from './pages/demande/request-flow';
import type { ReimbursementRequest } from './rules/health-request';

/**
 * Takes the flow and a condition first and returns the check that a guard runs. The contract
 * number has to match as well, so answers given for one contract don't open the steps of another.
 */
const isHeld =
  ({ request }: RequestFlow, isReady: (request: ReimbursementRequest) => boolean) =>
  (store: Store, route: ActivatedRouteSnapshot): boolean => {
    const held = store.selectSnapshot(request);
    return held.contractNumber === contractNumberIn(route) && isReady(held);
  };

/**
 * Returns the guard of a later step, which needs the answers of the steps before it. Without them, redirects to the first step. So it does
 * if the browser's history leads to a step of an earlier request: it may be for another person.
 */
const after = (flow: RequestFlow, isReady: (request: ReimbursementRequest) => boolean) =>
  requestGuard(
    isHeld(
      flow,
      (request) => isReady(request) && (!isStepInHistory(inject(Router)) || requestInHistory(inject(WindowService)) === request.id),
    ),
    (route) => ['/', HEALTH_ROUTE, flow.path, contractNumberIn(route), flow.steps.recipient.path],
  );

const hasRecipient = ({ recipient }: ReimbursementRequest) => !!recipient;

/** Returns the routes of a request. The analytics keys of each step contain the step's number. */
function request(flow: RequestFlow): Route {
  // `nature` is missing in a flow without that step. The step numbers in the analytics keys follow
  // the position: the documents page is step 3 with `nature` and step 2 without. The documents
  // page asks for a chosen type only if the flow has the step where it is chosen.
  const { recipient, nature, documents, done } = flow.steps;
  const pages: Route[] = [
    {
      ...routeOf(recipient),
      loadComponent: later(() => import('./pages/demande/request-recipient.page').then((m) => m.HealthRequestRecipientPage)),
    },
    ...(nature
      ? [
          {
            ...routeOf(nature),
            canActivate: [after(flow, hasRecipient)],
            loadComponent: later(() => import('./pages/demande/request-nature.page').then((m) => m.ReimbursementStep2Page)),
          },
        ]
      : []),
    {
      ...routeOf(documents),
      canActivate: [after(flow, (request) => hasRecipient(request) && (!nature || request.type !== undefined))],
      loadComponent: later(() => import('./pages/demande/request-documents.page').then((m) => m.HealthRequestDocumentsPage)),
    },
    {
      ...routeOf(done),
      canActivate: [
        requestEndGuard(
          isHeld(flow, ({ isSent }) => !!isSent),
          (route) => ['/', ...contractPath(HEALTH_ROUTE, contractNumberIn(route))],
        ),
      ],
      loadComponent: later(() => import('./pages/demande/request-confirmation.page').then((m) => m.HealthRequestStepConfirmationPage)),
    },
  ].map((page, at) => ({ ...page, data: { flow, eventBaseTrackId: `${flow.tracking}.request.step${at + 1}` } }));
  // The parent needs `flow` in its own data because `HealthRequestGuard` reads it there. The
  // confirmation page has to stay last in `pages`, since it is split off and passed separately
  // from the steps.
  return {
    path: `${flow.path}/:contractNumber`,
    title: flow.header,
    data: { flow },
    canActivate: [HealthRequestGuard],
    loadComponent: later(() => import('./pages/demande/health-request.page').then((m) => m.HealthRequestPage)),
    children: [
      { path: '', pathMatch: 'full', redirectTo: recipient.path },
      ...requestRoutes(flow.path, pages.slice(0, -1), pages.slice(-1)),
    ],
  };
}

/**
 * The order matters: the router takes the first match, and "**" matches every path, so new routes
 * go above it.
 */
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
