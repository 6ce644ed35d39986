import type { Routes } from '@angular/router';
import { STRONG_AUTH_ROUTE } from 'app/authentication/state/strong-authentication.state';
import { DEPOSIT_CHECKS_ROUTE, EXCEPTIONAL_DEPOSIT_ROUTE } from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { requestRoutes } from 'app/shell/request-routes';
import {
  ExceptionalDepositCheckGuard,
  ExceptionalDepositCompleteGuard,
  ExceptionalDepositEligibilityGuard,
  exceptionalDepositEndGuard,
} from './deposit.guards';
import { DEPOSIT_STEPS } from './rules/deposit-steps';

const canActivate = [ExceptionalDepositEligibilityGuard, ExceptionalDepositCheckGuard];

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
            path: DEPOSIT_STEPS.check.path,
            pathMatch: 'full',
            canActivate: [ExceptionalDepositEligibilityGuard],
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/verifications/verify-information.page').then(
                (m) => m.ExceptionalDepositVerifyInformationComponent,
              ),
            ),
          },
          {
            path: DEPOSIT_STEPS.amount.path,
            canActivate,
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-1/amount.page').then((m) => m.ExceptionalDepositStep1Page),
            ),
          },
          {
            path: DEPOSIT_STEPS.split.path,
            canActivate,
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-2/split.page').then((m) => m.ExceptionalDepositStep2Page),
            ),
          },
          {
            path: DEPOSIT_STEPS.funds.path,
            canActivate,
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-3/funds.page').then((m) => m.ExceptionalDepositStep3Page),
            ),
          },
          {
            path: DEPOSIT_STEPS.summary.path,
            canActivate,
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-4/summary.page').then((m) => m.ExceptionalDepositStep4Page),
            ),
          },
          {
            path: DEPOSIT_STEPS.code.path,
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
            path: DEPOSIT_STEPS.done.path,
            canActivate: [exceptionalDepositEndGuard('recorded')],
            loadComponent: later(() =>
              import('./pages/versement-exceptionnel/etape-6/success.page').then((m) => m.ExceptionalDepositStep6Page),
            ),
          },
          {
            path: DEPOSIT_STEPS.error.path,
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
