/*
 * Builds the routes of the four account processes under one common frame page. The guards compare
 * the process of the route with the one in the NGXS store and look for the answers and the
 * validation result that earlier steps have stored there. The step constants pair a page with a
 * guard, and `pagesOf` merges them with the paths from `PROCESSES`. URLs that match no step end at
 * the login page.
 */
import { inject } from '@angular/core';
import { type CanActivateFn, type Route, Router, type Routes } from '@angular/router';
import { Store } from '@ngxs/store';
import { ACCOUNT_ROUTE, LOGIN_ROUTE } from 'app/core/app-constants';
import { ACCOUNT_ACCESS_ERROR_ROUTE } from 'app/core/area-constants';
import { later } from 'app/core/platform/later';
import { requestRoutes, routeOf } from 'app/shell/request-routes';
import type { ActivationValidationInfo } from './api/account-access-records';
import type { AccountForms } from './rules/account-requests';
import { PROCESSES, type ProcessType } from './rules/processes';
import { AccountAccessProcessesState } from './state/account-access-processes.state';

/**
 * Returns a guard that opens a step only if the earlier steps of the same process have left the data that it needs. If not, for example
 * when the step is opened by its URL, the guard redirects to the login page.
 */
const after =
  (isReady: (forms: AccountForms, info: ActivationValidationInfo | undefined) => unknown): CanActivateFn =>
  ({ data }) => {
    const store = inject(Store);
    const forms = store.selectSnapshot(AccountAccessProcessesState.forms);
    const info = store.selectSnapshot(AccountAccessProcessesState.activationValidationInfo);
    // Data left by another process doesn't count: after a check for `LOST_ID`, the later steps of
    // `LOST_PWD` stay closed, even though the store holds a validation result.
    const isChecked = store.selectSnapshot(AccountAccessProcessesState.checkedProcess) === data['process'];
    return (isChecked && !!isReady(forms, info)) || inject(Router).createUrlTree(['/', LOGIN_ROUTE]);
  };

const afterIdentification = after((_, info) => info);
const afterChannel = after(({ channelOfIdSendingForm }, info) => info && channelOfIdSendingForm);
/**
 * Needs every earlier answer, because the terms page that it guards sends the account request for
 * `ACTIVATION`.
 */
const afterPassword = after(
  ({ identificationForm, channelOfIdSendingForm, passwordChoice }, info) =>
    identificationForm && info && channelOfIdSendingForm && passwordChoice,
);

const identification: Route = {
  loadComponent: later(() => import('./pages/identification/identification.page').then((m) => m.IdentificationStepComponent)),
};
const channel: Route = {
  canActivate: [afterIdentification],
  loadComponent: later(() => import('./pages/identifiant/channel-choice.page').then((m) => m.ChannelChoiceStepComponent)),
};
const password: Route = {
  canActivate: [afterChannel],
  loadComponent: later(() => import('./pages/mot-de-passe/password-choice.page').then((m) => m.PasswordChoiceStepComponent)),
};
/**
 * Has no channel step before it, so the validation result is enough.
 */
const passwordBySms: Route = {
  canActivate: [afterIdentification],
  loadComponent: later(() => import('./pages/mot-de-passe/auto-creation-password.page').then((m) => m.AutoCreationPasswordStepComponent)),
};
const terms: Route = {
  canActivate: [afterPassword],
  loadComponent: later(() => import('./pages/conditions-utilisation/terms-of-use.page').then((m) => m.TermsOfUseStepComponent)),
};
const done: Route = {
  canActivate: [afterChannel],
  loadComponent: later(() => import('./pages/confirmation/end.page').then((m) => m.EndStepComponent)),
};

/** Returns the route of a process, with a page for each step and an error page. */
function pagesOf<Type extends ProcessType>(process: Type, pages: Record<keyof (typeof PROCESSES)[Type]['steps'], Route>): Route {
  // `routeOf(step)` is spread last, so its properties win over those of the page. The order of the
  // steps comes from `PROCESSES`, not from the object passed as `pages`.
  const steps = Object.entries(PROCESSES[process].steps).map(([name, step]) => ({
    ...(pages as Record<string, Route>)[name],
    ...routeOf(step),
  }));
  const error: Route = {
    path: `${ACCOUNT_ACCESS_ERROR_ROUTE}/:errorCode`,
    loadComponent: later(() => import('./pages/erreur/generic-error.page').then((m) => m.GenericErrorPage)),
  };
  // The last step is passed apart from the others. `LOST_ID` has three steps, so two of them and
  // the error page go into the first list and the final step goes alone into the second.
  const children = requestRoutes(ACCOUNT_ROUTE, [...steps.slice(0, -1), error], steps.slice(-1));
  // This route has no component, so Angular lets its children inherit `data`. That is how the
  // guards get the process of a step.
  return { path: PROCESSES[process].path, title: `header.process.${process}`, data: { process }, children };
}

/**
 * The order matters: `**` matches any URL, so it has to stay last. `CREATION_AUTO` copies `terms`
 * and `done` with a weaker guard, because it has no channel step and `afterPassword` or
 * `afterChannel` would never let the customer through. The copies leave the shared constants as
 * they are for `ACTIVATION`.
 */
export const routes: Routes = [
  {
    path: '',
    loadComponent: later(() => import('./pages/account-access-form.page').then((m) => m.AccountAccessFormPage)),
    children: [
      { path: '', pathMatch: 'full', redirectTo: `/${LOGIN_ROUTE}` },
      pagesOf('CREATION_AUTO', {
        identification,
        terms: { ...terms, canActivate: [afterIdentification] },
        password: passwordBySms,
        done: { ...done, canActivate: [afterIdentification] },
      }),
      pagesOf('ACTIVATION', { identification, channel, password, terms, done }),
      pagesOf('LOST_ID', { identification, channel, done }),
      pagesOf('LOST_PWD', { identification, channel, done }),
    ],
  },
  { path: '**', redirectTo: `/${LOGIN_ROUTE}` },
];
