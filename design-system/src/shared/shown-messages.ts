import type { FieldMessages } from './field-messages';

/** The messages of a control that shows them only while it is told to; none where there is nothing to tell. */
export const shownMessages = (control: { showErrorState?: boolean; validatorsErrors?: FieldMessages }): FieldMessages | undefined =>
  control.showErrorState && Object.keys(control.validatorsErrors ?? {}).length ? control.validatorsErrors : undefined;
