import type { FormControl } from '@angular/forms';
import type { TrackParams } from 'app/core/tracking/track-records';
import { amountMask } from 'app/core/formats/amounts';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';

/** Settings of a single-line field. */
export interface TextInput {
  type?: string;
  /** Keyboard that a phone shows. */
  inputMode?: string;
  /** Kind of data that the browser may fill in. */
  autocomplete?: string;
  mask?: string | Record<string, unknown>;
  maxlength?: number;
  /** Shown after the text. */
  unit?: string;
}

export const TEXT_INPUTS = {
  text: {},
  email: { type: 'email', inputMode: 'email', autocomplete: 'email' },
  /** Ten digits in pairs, with a space between the pairs. */
  phone: { inputMode: 'numeric', autocomplete: 'tel-national', mask: '[00][ 00][ 00][ 00][ 00]' },
  /** A whole number from 0 to 99. */
  count: { inputMode: 'numeric', mask: { mask: Number, scale: 0, min: 0, max: 99 } },
  amount: { inputMode: 'decimal', mask: amountMask(), unit: '€' },
  /** Fifteen characters in groups. Corsica's departments contain a letter: 2A and 2B. */
  socialSecurityNumber: {
    inputMode: 'text',
    mask: {
      mask: '0[ 00][ 00][ 0*][ 000][ 000][ 00]',
      definitions: { '*': /[\dab]/i },
      prepareChar: (character: string) => character.toUpperCase(),
    },
  },
} satisfies Record<string, TextInput>;

export interface FieldChoice {
  /** Translation key, or the text itself. */
  text: string;
  /** Shown under the text in a `choice`. */
  subtext?: string;
  /** Value for the control. By default, that is `text` as it stands, so a translation key needs a value. */
  value?: string;
}

/** Content and callbacks of a field with suggestions. */
export interface FieldSearch {
  /** Shown in place of the control's value. */
  text?: string;
  suggestions: readonly string[];
  /** Called with each new text, also that of a chosen suggestion, and with "" when the field is emptied. */
  type: (text: string) => void;
  choose: (suggestion: string) => void;
}

/** A row of a form. All texts are translation keys or the texts themselves. */
export interface FormField {
  /** By default, a single line of text. The other kinds are shown at /blocs. */
  kind?: keyof typeof TEXT_INPUTS | 'longText' | 'date' | 'hour' | 'choice' | 'choices' | 'list' | 'search';
  /** Holds a text, or for `choices` the list of the chosen values. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  control: FormControl<any>;
  label: string;
  /** Name of a `choice` whose question is in a heading above it. */
  name?: string;
  /** Shown after the label, such as "*". */
  mark?: string;
  placeholder?: string;
  errors?: FormErrorsConfig;
  /** Analytics key, sent when the field gets the focus, or in `choice` and `choices` when something is chosen. */
  tracking?: string;
  /** Tracks the focus of a `choice` instead of its answers, or each click on a `list` instead of its focus. */
  tracksOn?: 'focus' | 'click';
  /** For `choice` and `choices`, a function can return parameters that depend on what was chosen. */
  trackParams?: TrackParams | ((choice: string) => TrackParams);
  /** Help text that opens beside the label. */
  help?: string;
  /** Shows the help in another place instead. */
  openHelp?: (help: string) => void;
  /** Shown under the field. */
  instruction?: string;
  /** Shown under the question of a `choice`. */
  subtitle?: string;
  id?: string;

  /** Settings of a single-line field that differ from those of its kind. */
  input?: TextInput;
  /** Maximum number of characters in a `longText`. */
  maxLength?: number;
  choices?: readonly FieldChoice[];
  /** Shows lines between the answers of a `choice`. */
  hasLines?: boolean;
  /** Shows the answers of a `choice` in two columns where there is enough room. */
  isInColumns?: boolean;
  /** From this number of choices on, a `choices` field becomes a dropdown. */
  foldsFrom?: number;
  /** First date that can be chosen: "DD/MM/YYYY". */
  minDate?: string;
  /** Allows no date after today, also if the form stays open over midnight. */
  isPast?: boolean;
  search?: FieldSearch;
  /**
   * Shows the error messages of a `longText`, a `choice` or a `list`. Fields of other kinds always show theirs. A required `list` that was
   * never answered shows no error.
   */
  showsErrors?: boolean;
  /** Name of an icon on the right of a single-line field. */
  rightIcon?: string;
  /** Shows a mark once the whole form is valid. */
  confirmsForm?: boolean;
}
