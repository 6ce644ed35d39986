import * as AreaConstants from 'app/core/area-constants';
import type { FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';

const recipient = { path: AreaConstants.HEALTH_STEP_1_ROUTE, text: 'health.request.step.recipientChoice.name' };
const documents = 'health.request.step.uploadDocuments.name';
/** The last step: the request has been sent, so it can't be cancelled any more. */
const done = { text: 'health.request.step.confirmation.name', back: 'hidden', hasNoExit: true } as const;

/** The steps of a request for a reimbursement, in order. */
export const REIMBURSEMENT_STEPS = {
  recipient,
  nature: { path: AreaConstants.HEALTH_STEP_2_ROUTE, text: 'health.reimbursementPage.step2.name' },
  documents: { path: AreaConstants.HEALTH_STEP_3_ROUTE, text: documents },
  done: { path: AreaConstants.HEALTH_STEP_4_ROUTE, ...done },
} satisfies Record<string, FunnelStep>;

/** The steps of a request for a quotation, in order. */
export const QUOTATION_STEPS = {
  recipient,
  documents: { path: AreaConstants.HEALTH_STEP_2_ROUTE, text: documents },
  done: { path: AreaConstants.HEALTH_STEP_3_ROUTE, ...done },
} satisfies Record<string, FunnelStep>;
