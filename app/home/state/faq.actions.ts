/** Filters above the questions, shown as chips. */
export const FaqFilterID = { TOP5: 'TOP5', CATEGORIES: 'CATEGORIES', RESULT: 'RESULT' } as const;
export type FaqFilterID = (typeof FaqFilterID)[keyof typeof FaqFilterID];

/** Sent when the FAQ page for logged-in customers opens. */
export class FaqInit {
  static readonly type = '[FaqPage Init Faq] init FAQ';
}

/** Sent when the FAQ page for visitors who can't log in opens. */
export class FaqInitConnectionProblem {
  static readonly type = '[ConnectionProblemPage] init FAQ';
}

export class FaqSelectFilter {
  static readonly type = '[FAQ Filter Buttons] select Filter';

  /** `active` is false if the tapped chip was already active. */
  constructor(readonly payload: { id: FaqFilterID; active: boolean }) {}
}

export class FaqPageSearch {
  static readonly type = '[FAQ Page questions search] search';

  constructor(readonly searchTerm: string) {}
}

export class FaqConnectionProblemPageSearch {
  static readonly type = '[ConnectionProblemPage questions search] search';

  constructor(readonly searchTerm: string) {}
}
