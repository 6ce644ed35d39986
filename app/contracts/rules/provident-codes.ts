/** State of a claim's file; anything but "EN COURS" counts as closed. */
export const PrevoyanceFileStatus = { ONGOING: 'EN COURS', CLOSED: 'CLOS' } as const;

/** Families of guarantees, in the order in which files are listed; files of other families come first. */
export const PrevoyanceGuarantyFamily = { INVALIDITY: 'Invalidité', INCAPACITY: 'Incapacité', DEATH: 'Décès' } as const;

/** Values of the filter by guarantee. */
export const PrevoyanceGuarantyFilterCode = { DECEASED: '1', INCAPACITY: '2', INVALIDITY: '3' } as const;

/** What files are filtered by. */
export const PrevoyanceFilterType = { NAME: 'N', FILE: 'D', GUARANTY: 'G' } as const;
export type PrevoyanceFilterType = (typeof PrevoyanceFilterType)[keyof typeof PrevoyanceFilterType];

/** Payments are filtered by their date and by the period that they compensate, too. */
export const PrevoyancePaymentFilterType = { ...PrevoyanceFilterType, DATE_RANGE: 'R', COMPENSATION_DATE_RANGE: 'R1' } as const;
export type PrevoyancePaymentFilterType = (typeof PrevoyancePaymentFilterType)[keyof typeof PrevoyancePaymentFilterType];

/** The entry of a list that filters nothing. */
export const NO_FILTER_KEY = 'empty';
