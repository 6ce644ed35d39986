/** State of a claim file. Anything but "EN COURS" counts as closed. */
export const PrevoyanceFileStatus = { ONGOING: 'EN COURS', CLOSED: 'CLOS' } as const;

/** Families of guarantees, in the order in which files are listed; files of other families come first. */
export const PrevoyanceGuarantyFamily = { INVALIDITY: 'Invalidité', INCAPACITY: 'Incapacité', DEATH: 'Décès' } as const;

/** Values of the filter by guarantee. */
export const PrevoyanceGuarantyFilterCode = { DECEASED: '1', INCAPACITY: '2', INVALIDITY: '3' } as const;

/** Criteria for filtering claim files. */
export const PrevoyanceFilterType = { NAME: 'N', FILE: 'D', GUARANTY: 'G' } as const;
export type PrevoyanceFilterType = (typeof PrevoyanceFilterType)[keyof typeof PrevoyanceFilterType];

/** Criteria for filtering payments: those for claim files, the date of the payment, and the period that it covers. */
export const PrevoyancePaymentFilterType = { ...PrevoyanceFilterType, DATE_RANGE: 'R', COMPENSATION_DATE_RANGE: 'R1' } as const;
export type PrevoyancePaymentFilterType = (typeof PrevoyancePaymentFilterType)[keyof typeof PrevoyancePaymentFilterType];

/** Value of the list entry that stands for "no filter". */
export const NO_FILTER_KEY = 'empty';
