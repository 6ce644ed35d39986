/** A screen's validation messages for one field. */
export interface FormErrorsConfig {
  /** By the name under which the form control reports the error; letter case doesn't matter. */
  errors: Record<string, { errorMessage: string; priority: number }>;
  showOnlyFirstError?: boolean;
}

/** One validation rule as the field's checklist shows it. */
export interface ValidatorItem {
  message: string;
  /** True while the rule is not met. */
  status: boolean;
}
