/** The chips above the questions. */
export const FaqFilterID = { TOP5: 'TOP5', CATEGORIES: 'CATEGORIES', RESULT: 'RESULT' } as const;
export type FaqFilterID = (typeof FaqFilterID)[keyof typeof FaqFilterID];

/** The page of logged-in customers has been opened. */
export class FaqInit {
  static readonly type = '[FaqPage Init Faq] init FAQ';
}

/** The page of those who can't log in has been opened. */
export class FaqInitConnectionProblem {
  static readonly type = '[ConnectionProblemPage] init FAQ';
}

export class FaqSelectFilter {
  static readonly type = '[FAQ Filter Buttons] select Filter';

  /** A chip that was active is reported as inactive by the tap. */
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
