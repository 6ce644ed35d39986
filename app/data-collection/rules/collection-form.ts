/** The questions of the step about work and income. An answer that is missing or not asked is null. */
export const SITUATION_FIELDS = [
  'professionalSituation',
  'nonEmployee',
  'formerNonEmployee',
  'professionalCategoryNiv2',
  'professionalCategoryNiv3',
  'startDateOfInactivity',
  'nafCode',
  'siretNumber',
  'socialReason',
  'annualIncomeBracket',
  'complementIncome',
] as const;

export const COMPLEMENTS_FIELDS = [
  'exposedPerson',
  'functionPPE',
  'countryPPE',
  'closeExposedPerson',
  'closeExposedPersonLastName',
  'closeExposedPersonFirstName',
  'closeFunctionPPE',
  'closeCountryPPE',
  'linkWithPPE',
] as const;

type Answers<Field extends string> = Record<Field, string | null>;

/** A form is filled in the order of these fields, so each answer must come after those on which it depends. */
export type LcbftSituationModel = Answers<(typeof SITUATION_FIELDS)[number]>;

export type LcbftComplementsModel = Answers<(typeof COMPLEMENTS_FIELDS)[number]> & { isDataAccuracyConfirmed: boolean };

export interface LcbftOriginEntry {
  originId: string;
  originChoice: boolean;
  /** Explains the origin "other". */
  originOther: string | null;
}

export interface LcbftDistributionEntry {
  distributionId: string;
  distributionChoice: boolean;
  distributionPercentage: number | null;
  /** Explains the kind of asset "other". */
  distributionComplement: string | null;
}

export interface LcbftPatrimonyModel {
  amountBracket: string | null;
  amountComplement: string | null;
  origins: LcbftOriginEntry[];
  distributions: LcbftDistributionEntry[];
}

interface Models {
  situationForm: LcbftSituationModel;
  patrimonyForm: LcbftPatrimonyModel;
  complementsForm: LcbftComplementsModel;
}

export type LcbftFormName = keyof Models;

export interface LcbftFormSlot<Model> {
  model: Model;
  /** Whether the customer has opened the step and it is complete. */
  isValid: boolean;
}

/** The answers so far. A step that was never opened may be missing. */
export type LcbftDataCollectionForm = { [Name in LcbftFormName]?: LcbftFormSlot<Models[Name]> };
