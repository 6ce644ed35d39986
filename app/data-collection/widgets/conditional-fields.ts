import { FormControl, FormGroup, ValidatorFn, Validators } from '@angular/forms';
import { distinctUntilChanged, skip, startWith } from 'rxjs';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';

/** When a field is asked; it is required then, and otherwise empty. */
export interface FieldRule<Answers> {
  field: keyof Answers & string;
  isAsked: (answers: Answers) => boolean;
  /** Beside "required". */
  validators?: ValidatorFn[];
  /** Each change of these fields decides anew. */
  follows: readonly (keyof Answers & string)[];
  /** A change also empties it where it stays asked. */
  isEmptied?: boolean;
}

/** Keeps the fields of a form to their rules, which are applied in their order. */
export function conditionalFields<Answers extends object>(
  { controls }: { controls: { [Field in keyof Answers]: FormControl<Answers[Field]> } },
  rules: readonly FieldRule<Answers>[],
): void {
  const answers = () => Object.fromEntries(Object.entries<FormControl>(controls).map(([name, { value }]) => [name, value])) as Answers;
  const apply = ({ field, isAsked, validators = [], isEmptied }: FieldRule<Answers>) => {
    const control = controls[field] as FormControl;
    const isOpen = isAsked(answers());
    control.setValidators(isOpen ? [Validators.required, ...validators] : null);
    control.setValue(isOpen && !isEmptied ? control.value : null);
  };
  for (const name of new Set(rules.flatMap(({ follows }) => follows))) {
    const control = controls[name] as FormControl;
    control.valueChanges.pipe(startWith(control.value), distinctUntilChanged(), skip(1)).subscribe(() => {
      for (const rule of rules) if (rule.follows.includes(name)) apply(rule);
    });
  }
}

/** The rows of a page that are asked, by the rules of their fields. */
export const askedRows = <Answers>(rows: readonly FormField[], rules: readonly FieldRule<Answers>[], answers: Answers): FormField[] =>
  rows.filter(({ id }) => rules.find(({ field }) => field === id)?.isAsked(answers) ?? true);

/** Blanks around a text don't count; one of blanks alone is none. */
export function trimTexts(form: FormGroup): void {
  for (const control of Object.values(form.controls)) {
    const value: unknown = control.value;
    if (typeof value === 'string' && value !== value.trim()) control.setValue(value.trim());
  }
}
