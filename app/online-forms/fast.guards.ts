import { inject } from '@angular/core';
import { ResolveFn, Router } from '@angular/router';
import { Store } from '@ngxs/store';
import { CANCEL_CONTRACT_ROUTE, HOME_ROUTE, ONLINE_REQUEST_ROUTE } from 'app/core/app-constants';
import { ONLINE_REQUEST_SUMMARY_ROUTE } from 'app/core/area-constants';
import { isStepInHistory } from 'app/shell/page-container/step-in-history';
import { requestEndGuard, requestGuard } from 'app/shell/request-routes';
import { fastSegments, isFormOf } from './rules/fast-helper';
import { FormResolverLoadForm } from './state/fast.actions';
import * as FastSelectors from './state/fast.selectors';

const SUMMARY = `/${ONLINE_REQUEST_ROUTE}/${ONLINE_REQUEST_SUMMARY_ROUTE}`;

/**
 * Starts to load the form of the URL. If the customer comes back to the same form, from its summary or by the browser's history, the
 * answers are kept.
 */
export const formResolver: ResolveFn<true> = ({ params }) => {
  const router = inject(Router);
  const store = inject(Store);
  const { branchId, formId, contractId = '' } = params as Record<string, string>;
  const held = store.selectSnapshot(FastSelectors.currentForm);
  const isKept = (isStepInHistory(router) || router.url.startsWith(SUMMARY)) && !!held && isFormOf(params, held);
  if (!isKept) store.dispatch(new FormResolverLoadForm({ branchId, formId, contractId }));
  return true;
};

/**
 * Opens a summary only if its answers are still loaded and unchanged. If not, redirects to the form that its URL names or, if it names none,
 * to the page where customers cancel contracts.
 */
export const formRecapitulatifGuard = requestGuard(
  (store, { queryParams }) => {
    const held = store.selectSnapshot(FastSelectors.currentForm);
    return !!held?.isSummedUp && isFormOf(queryParams, held);
  },
  ({ queryParams: { branchId, formId, contractId } }) => [
    '/',
    ...(formId ? fastSegments(branchId, formId, contractId) : [CANCEL_CONTRACT_ROUTE]),
  ],
);

/**
 * Opens the confirmation only if a request was just sent, or if the confirmation is reloaded. Otherwise, redirects to the home page, which
 * lists the latest requests.
 */
export const formConfirmationGuard = requestEndGuard(
  (store) => !!store.selectSnapshot(FastSelectors.currentForm)?.isSent,
  () => ['/', HOME_ROUTE],
);
