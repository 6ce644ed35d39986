import type { FieldMessages } from './field-messages';

/** Returns the validation messages of a control if `showErrorState` is set and there are any, or else `undefined`. */
export const shownMessages = (control: { showErrorState?: boolean; validatorsErrors?: FieldMessages }): FieldMessages | undefined =>
  control.showErrorState && Object.keys(control.validatorsErrors ?? {}).length ? control.validatorsErrors : undefined;
