import type { FunnelStep } from 'app/shell/frames/funnel-frame/funnel-frame.component';

/** Steps of the example. A real funnel has this table in the `rules/` folder of its area. */
export const EXAMPLE_STEPS = {
  check: { path: '', back: 'hidden' },
  first: { path: 'etape-1', text: 'iban.path.step1.name', back: 'unasked' },
  second: { path: 'etape-2', text: 'iban.path.step2.name' },
  end: { path: 'etape-3', text: 'iban.path.step4.name', hasNoExit: true, hasMenus: true },
  error: { path: 'erreur', hasBar: true },
} satisfies Record<string, FunnelStep>;
