/** What the customer answers on each step. Answers that are missing or not asked are null. */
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

/** In this order: an answer comes after those on which it depends. */
export type LcbftSituationModel = Answers<(typeof SITUATION_FIELDS)[number]>;

export type LcbftComplementsModel = Answers<(typeof COMPLEMENTS_FIELDS)[number]> & { isDataAccuracyConfirmed: boolean };

export interface LcbftOriginEntry {
  originId: string;
  originChoice: boolean;
  /** What the other origin is. */
  originOther: string | null;
}

export interface LcbftDistributionEntry {
  distributionId: string;
  distributionChoice: boolean;
  distributionPercentage: number | null;
  /** What the other kind of asset is. */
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
  /** The customer has seen the step, and it is complete. */
  isValid: boolean;
}

/** The answers so far; a step that was never opened may have none. */
export type LcbftDataCollectionForm = { [Name in LcbftFormName]?: LcbftFormSlot<Models[Name]> };
