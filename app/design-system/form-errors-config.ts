/** A screen's validation messages for one field. */
export interface FormErrorsConfig {
  /** Messages by the name of the form control's error. Upper and lower case don't matter. */
  errors: Record<string, { errorMessage: string; priority: number }>;
  showOnlyFirstError?: boolean;
}

/** A validation rule in the field's checklist. */
export interface ValidatorItem {
  message: string;
  /** True while the rule is not met. */
  status: boolean;
}
