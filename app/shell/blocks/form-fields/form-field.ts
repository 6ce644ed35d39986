import type { FormControl } from '@angular/forms';
import type { TrackParams } from 'app/core/tracking/track-records';
import { amountMask } from 'app/core/formats/amounts';
import type { FormErrorsConfig } from 'app/design-system/form-errors-config';

/** How a field of one line is typed into. */
export interface TextInput {
  type?: string;
  /** Keyboard of a phone. */
  inputMode?: string;
  /** What the browser may fill in. */
  autocomplete?: string;
  mask?: string | Record<string, unknown>;
  maxlength?: number;
  /** Stands after the text. */
  unit?: string;
}

export const TEXT_INPUTS = {
  text: {},
  email: { type: 'email', inputMode: 'email', autocomplete: 'email' },
  /** Ten digits in pairs, with a blank between the pairs. */
  phone: { inputMode: 'numeric', autocomplete: 'tel-national', mask: '[00][ 00][ 00][ 00][ 00]' },
  /** A whole number from 0 to 99. */
  count: { inputMode: 'numeric', mask: { mask: Number, scale: 0, min: 0, max: 99 } },
  amount: { inputMode: 'decimal', mask: amountMask(), unit: '€' },
  /** Fifteen characters in their groups; Corsica's departments are 2A and 2B. */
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
  /** Stands under it in a `choice`. */
  subtext?: string;
  /** What the control holds; the text when not set. */
  value?: string;
}

/** What a field with suggestions shows, and tells. */
export interface FieldSearch {
  /** In place of the control's value. */
  text?: string;
  suggestions: readonly string[];
  /** Each text that is typed, and "" once the field is emptied. */
  type: (text: string) => void;
  choose: (suggestion: string) => void;
}

/** A row of a form. All texts are translation keys, or the texts themselves. */
export interface FormField {
  /** One line of text when not set; the others are shown at /blocs. */
  kind?: keyof typeof TEXT_INPUTS | 'longText' | 'date' | 'hour' | 'choice' | 'choices' | 'list' | 'search';
  /** It holds a text, and for `choices` the list of what is chosen. */
  // eslint-disable-next-line @typescript-eslint/no-explicit-any
  control: FormControl<any>;
  label: string;
  /** Names a `choice` where a heading above it asks the question. */
  name?: string;
  /** Follows the label, such as "*". */
  mark?: string;
  placeholder?: string;
  errors?: FormErrorsConfig;
  /** Analytics key: the field has the focus, or in `choice` and `choices` something was chosen. */
  tracking?: string;
  /** A `choice` may tell of its focus, not of its answers; a `list` of each click, not of its focus. */
  tracksOn?: 'focus' | 'click';
  /** For `choices`, they may depend on what was chosen. */
  trackParams?: TrackParams | ((choice: string) => TrackParams);
  /** Opens beside the label. */
  help?: string;
  /** Shows the help somewhere else. */
  openHelp?: (help: string) => void;
  /** Stands under the field. */
  instruction?: string;
  /** Stands under the question of a `choice`. */
  subtitle?: string;
  id?: string;

  /** What differs in a field of one line from others of its kind. */
  input?: TextInput;
  /** Most characters of a `longText`. */
  maxLength?: number;
  choices?: readonly FieldChoice[];
  /** Lines between the answers of a `choice`. */
  hasLines?: boolean;
  /** Two answers of a `choice` stand beside each other on large windows. */
  isInColumns?: boolean;
  /** As many `choices` open from a field. */
  foldsFrom?: number;
  /** The first day that can be chosen: "DD/MM/YYYY". */
  minDate?: string;
  /** No day after today can be chosen, also in a form that stays open over midnight. */
  isPast?: boolean;
  search?: FieldSearch;
  /** Also a `longText`, a `choice` and a `list` show their messages. */
  showsErrors?: boolean;
  /** Name of an icon at the right of one line. */
  rightIcon?: string;
  /** Shows a mark once the whole form is valid. */
  confirmsForm?: boolean;
}
