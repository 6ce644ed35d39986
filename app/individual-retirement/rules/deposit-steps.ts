import * as AreaConstants from 'app/core/area-constants';
import type { FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';

/**
 * The pages of an exceptional deposit: its steps, in order, and the error page. The frame around the pages, the routes and the navigation
 * between the steps use this list.
 */
export const DEPOSIT_STEPS = {
  check: { path: '', back: 'hidden' },
  amount: {
    path: AreaConstants.DEPOSIT_STEP_1_ROUTE,
    text: 'individual.retirement.exceptional_deposit.step_1.title',
    back: 'hidden',
    hasMenus: true,
  },
  split: { path: AreaConstants.DEPOSIT_STEP_2_ROUTE, text: 'individual.retirement.exceptional_deposit.step_2.title' },
  funds: { path: AreaConstants.DEPOSIT_STEP_3_ROUTE, text: 'individual.retirement.exceptional_deposit.step_2_bis.title' },
  summary: { path: AreaConstants.DEPOSIT_STEP_4_ROUTE, text: 'individual.retirement.exceptional_deposit.step_3.title' },
  code: { path: AreaConstants.DEPOSIT_STEP_5_ROUTE, text: 'individual.retirement.exceptional_deposit.step_4.title' },
  done: {
    path: AreaConstants.DEPOSIT_STEP_6_ROUTE,
    text: 'individual.retirement.exceptional_deposit.step_5.title',
    back: 'hidden',
    hasNoExit: true,
    hasMenus: true,
  },
  error: { path: AreaConstants.DEPOSIT_ERROR_ROUTE, hasBar: true },
} satisfies Record<string, FunnelStep>;
