import { DestroyRef, Signal, inject } from '@angular/core';
import { ActivatedRoute, Data } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store, TypedSelector } from '@ngxs/store';
import { isHealthContractWithQuotationCta, isHealthContractWithReimbursementCta } from 'app/contracts/rules/contract-helper';
import { contractNumberIn } from 'app/contracts/state/contract-from-route';
import { HEALTH_ROUTE } from 'app/core/app-constants';
import { HEALTH_QUOTATION_REQUEST_ROUTE, HEALTH_REIMBURSEMENT_REQUEST_ROUTE } from 'app/core/area-constants';
import { WindowService } from 'app/core/device/window.service';
import type { Contract } from 'app/customer/api/customer-records';
import type { FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';
import type { HealthBeneficiary } from '../../api/health-records';
import { type DocumentSlot, QUOTATION_DOCUMENTS, reimbursementDocuments } from '../../rules/request-documents';
import type { ReimbursementRequest } from '../../rules/health-request';
import { QUOTATION_STEPS, REIMBURSEMENT_STEPS } from '../../rules/request-steps';
import * as Actions from '../../state/health.actions';
import { HealthState } from '../../state/health.state';

/** The differences between the two requests about a health contract: for a reimbursement and for a quotation. */
export interface RequestFlow {
  /** URL segment of the request. */
  path: string;
  /** Translation key of the title. */
  header: string;
  /** Prefix of the analytics keys. */
  tracking: 'reimbursement' | 'quotation';
  isOpenFor: (contract: Contract) => boolean;
  steps: Record<'recipient' | 'documents' | 'done', FunnelStep> & { nature?: FunnelStep };
  request: TypedSelector<ReimbursementRequest>;
  /** The people for whom the request can be sent. */
  recipients: (contractNumber: string) => TypedSelector<HealthBeneficiary[] | undefined>;
  documents: (request: ReimbursementRequest) => DocumentSlot[];
  start: (contractNumber: string) => object;
  toSecondStep: (contractNumber: string) => object;
  /** Returns the action that stores the answers of the first step in the request. */
  saveRecipient: (changes: Partial<ReimbursementRequest>) => object;
  saveDocuments: (changes: Partial<ReimbursementRequest>) => object;
  send: () => object;
  confirmation: { event: string; pageView: Record<string, string | number> };
}

const PAGE_VIEW = { page_cat1: 'mes_contrats', page_cat2: 'complementaire_sante', page_cat4: 'ok', form_type: 'non_fast' };

export const REIMBURSEMENT_FLOW: RequestFlow = {
  path: HEALTH_REIMBURSEMENT_REQUEST_ROUTE,
  header: 'health.reimbursementPage.title',
  tracking: 'reimbursement',
  isOpenFor: isHealthContractWithReimbursementCta,
  steps: REIMBURSEMENT_STEPS,
  request: HealthState.currentReimbursementRequest,
  recipients: HealthState.recipients,
  documents: ({ type }) => reimbursementDocuments(type),
  start: (contractNumber) => new Actions.StartNewReimbursement({ contractNumber }),
  toSecondStep: (contractNumber) => new Actions.NavigateFromReimbursementStep1ToStep2(contractNumber),
  saveRecipient: (reimbursement) => new Actions.UpdateReimbursementStep1({ reimbursement }),
  saveDocuments: (reimbursement) => new Actions.UpdateReimbursementStep3({ reimbursement }),
  send: () => new Actions.SendReimbursement(),
  confirmation: {
    event: 'Vu_Confirmation_Demande_Remboursement',
    pageView: {
      ...PAGE_VIEW,
      page_name: 'complementaire_sante_transmettre_documents_sante_ok',
      page_cat3: 'transmettre_documents_sante',
      form_name: 'transmettre_documents_sante',
      form_step: 4,
    },
  },
};

export const QUOTATION_FLOW: RequestFlow = {
  path: HEALTH_QUOTATION_REQUEST_ROUTE,
  header: 'health.quotationPage.title',
  tracking: 'quotation',
  isOpenFor: isHealthContractWithQuotationCta,
  steps: QUOTATION_STEPS,
  request: HealthState.currentQuotationRequest,
  recipients: HealthState.activeRecipients,
  documents: () => QUOTATION_DOCUMENTS,
  start: (contractNumber) => new Actions.StartNewQuotation({ contractNumber }),
  toSecondStep: (contractNumber) => new Actions.NavigateFromQuotationStep1ToStep2(contractNumber),
  saveRecipient: (quotation) => new Actions.UpdateQuotationStep1({ quotation }),
  saveDocuments: (quotation) => new Actions.UpdateQuotationStep2({ quotation }),
  send: () => new Actions.SendQuotation(),
  confirmation: {
    event: 'Vu_Confirmation_Demande_Devis',
    pageView: {
      ...PAGE_VIEW,
      page_name: 'complementaire_sante_demander_devis_pour_qui',
      page_cat3: 'demander_devis',
      form_name: 'demander_devis',
      form_step: 3,
    },
  },
};

export interface CurrentRequest {
  flow: RequestFlow;
  contractNumber: string;
  request: Signal<ReimbursementRequest>;
  /** Prefix of the step's analytics keys. */
  tracking: string;
  open: (step: FunnelStep) => void;
}

/** Returns the request to which the current page belongs. */
export function currentRequest(): CurrentRequest {
  const store = inject(Store);
  const { snapshot } = inject(ActivatedRoute);
  const { flow, eventBaseTrackId } = snapshot.data as Data & { flow: RequestFlow; eventBaseTrackId: string };
  const contractNumber = contractNumberIn(snapshot);
  return {
    flow,
    contractNumber,
    request: store.selectSignal(flow.request),
    tracking: eventBaseTrackId,
    open: ({ path }) =>
      void store.dispatch(new Navigate(['/', HEALTH_ROUTE, flow.path, contractNumber, path], undefined, { state: { allowBack: true } })),
  };
}

/** Returns the request to which the step at this position of the browser's history belongs. */
export const requestInHistory = ({ window: { history } }: WindowService): number | undefined =>
  (history.state as { healthRequest?: number } | null)?.healthRequest;

/**
 * Dispatches `action` when the customer leaves a step, whichever way. The action stores the answers in the request, so that the step can
 * show them again. It must leave out answers that aren't valid, as the browser's "forward" button opens the next step without a check.
 * When the step opens, this function also writes into the browser's history to which request the step belongs.
 */
export function keepOnLeaving({ contractNumber, flow }: CurrentRequest, action: () => object): void {
  const store = inject(Store);
  const { history } = inject(WindowService).window;
  history.replaceState({ ...(history.state as object), healthRequest: store.selectSnapshot(flow.request).id }, '');
  inject(DestroyRef).onDestroy(() => {
    const request = store.selectSnapshot(flow.request);
    // Stores nothing after a logout, or once the request has been sent.
    if (request.contractNumber === contractNumber && !request.isSent) store.dispatch(action());
  });
}
