import type { FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';

/** The steps to change the bank account, in order. The frame, the routes and the navigation read them here. */
export const IBAN_STEPS = {
  account: { path: 'saisie-iban', text: 'iban.path.step1.name' },
  contracts: { path: 'choix-contrat', text: 'iban.path.step2.name' },
  code: { path: 'validation', text: 'iban.path.step3.name' },
  // The request has been sent, so there is nothing left to cancel.
  done: { path: 'confirmation', text: 'iban.path.step4.name', hasNoExit: true },
} satisfies Record<string, FunnelStep>;
