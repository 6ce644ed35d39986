/*
 * Maps the URLs of a deposit to its pages, nested in a frame page whose path carries the contract
 * number. The code of each page is loaded on demand. Guards decide how far the customer gets: the
 * check needs a deposit begun on the contract in the URL, the steps from the amount to the summary
 * also need the confirmed check, and the code step needs a complete deposit to which the customer
 * has agreed. The last two pages open only for their own outcome.
 */
import type { Routes } from '@angular/router';
import { STRONG_AUTH_ROUTE } from 'app/authentication/state/strong-authentication.state';
import { DEPOSIT_CHECKS_ROUTE, EXCEPTIONAL_DEPOSIT_ROUTE } from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { requestRoutes, routeOf } from 'app/shell/request-routes';
import {
  ExceptionalDepositCheckGuard,
  ExceptionalDepositCompleteGuard,
  ExceptionalDepositEligibilityGuard,
  exceptionalDepositEndGuard,
} from './deposit.guards';
import { DEPOSIT_STEPS } from './rules/deposit-steps';

/**
 * Shared by the steps between the check and the code. Both guards are needed: the check guard lets
 * a deposit that hasn't begun pass and leaves that case to the eligibility guard. The check step
 * itself uses only the eligibility guard, as the other one would redirect it to itself.
 */
const canActivate = [ExceptionalDepositEligibilityGuard, ExceptionalDepositCheckGuard];

/**
 * `requestRoutes` gets two lists: the steps up to the code, then the pages that show the outcome.
 * A new step belongs in the first list with its own guards, as the frame's route has none that
 * would cover its children.
 */
export const routes: Routes = [
  {
    path: `${EXCEPTIONAL_DEPOSIT_ROUTE}/:contractNumber`,
    title: 'individual.retirement.exceptional_deposit.title',
    loadComponent: later(() => import('./pages/versement-exceptionnel/deposit.page').then((m) => m.RetirementExceptionalDepositPage)),
    children: [
      { path: DEPOSIT_CHECKS_ROUTE, redirectTo: DEPOSIT_STEPS.check.path },
      ...requestRoutes(
        EXCEPTIONAL_DEPOSIT_ROUTE,
        [
          {
            ...routeOf(DEPOSIT_STEPS.check),
            pathMatch: 'full',
            canActivate: [ExceptionalDepositEligibilityGuard],
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/verifications/verify-information.page').then(
                (m) => m.ExceptionalDepositVerifyInformationComponent,
              ),
            ),
          },
          {
            ...routeOf(DEPOSIT_STEPS.amount),
            canActivate,
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-1/amount.page').then((m) => m.ExceptionalDepositStep1Page),
            ),
          },
          {
            ...routeOf(DEPOSIT_STEPS.split),
            canActivate,
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-2/split.page').then((m) => m.ExceptionalDepositStep2Page),
            ),
          },
          {
            ...routeOf(DEPOSIT_STEPS.funds),
            canActivate,
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-3/funds.page').then((m) => m.ExceptionalDepositStep3Page),
            ),
          },
          {
            ...routeOf(DEPOSIT_STEPS.summary),
            canActivate,
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-4/summary.page').then((m) => m.ExceptionalDepositStep4Page),
            ),
          },
          {
            ...routeOf(DEPOSIT_STEPS.code),
            canActivate: [ExceptionalDepositCompleteGuard],
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-5/code.page').then((m) => m.ExceptionalDepositOtpStepPage),
            ),
            children: [
              {
                path: STRONG_AUTH_ROUTE,
                loadChildren: later(() =>
                  import('app/authentication/strong-authentication.module').then((m) => m.StrongAuthenticationModule),
                ),
              },
            ],
          },
        ],
        [
          {
            ...routeOf(DEPOSIT_STEPS.done),
            canActivate: [exceptionalDepositEndGuard('recorded')],
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-6/success.page').then((m) => m.ExceptionalDepositStep6Page),
            ),
          },
          {
            ...routeOf(DEPOSIT_STEPS.error),
            canActivate: [exceptionalDepositEndGuard('refused')],
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/erreur/error.page').then((m) => m.ExceptionalDepositErrorPage),
            ),
          },
        ],
      ),
    ],
  },
];
