/*
 * Connects two actions with the page that each one opens. `secondStep` takes the route of a
 * request and returns a function that turns an action into a path with its router extras.
 * `navigationTable` attaches these pairs to the state class, which has no code of its own.
 */
import { Injectable } from '@angular/core';
import { State } from '@ngxs/store';
import { HEALTH_ROUTE } from 'app/core/app-constants';
import { HEALTH_QUOTATION_REQUEST_ROUTE, HEALTH_REIMBURSEMENT_REQUEST_ROUTE, HEALTH_STEP_2_ROUTE } from 'app/core/area-constants';
import { navigationTable, opens } from 'app/core/state/navigation-table';
import { NavigateFromQuotationStep1ToStep2, NavigateFromReimbursementStep1ToStep2 } from './health.actions';

/** Opens the second step of a request about a health contract. */
@State({ name: 'healthNavigate' })
@Injectable()
export class HealthNavigateState {}

/**
 * The contract number stays a path segment of its own, so the router encodes its slash: `0042/17
 * A` becomes `0042%2F17%20A`.
 */
const secondStep =
  (request: string) =>
  ({ contractNumber }: { contractNumber: string }) => ({
    path: [HEALTH_ROUTE, request, contractNumber, HEALTH_STEP_2_ROUTE],
    extras: { state: { allowBack: true } },
  });

navigationTable(HealthNavigateState, [
  opens(NavigateFromReimbursementStep1ToStep2, secondStep(HEALTH_REIMBURSEMENT_REQUEST_ROUTE)),
  opens(NavigateFromQuotationStep1ToStep2, secondStep(HEALTH_QUOTATION_REQUEST_ROUTE)),
]);
