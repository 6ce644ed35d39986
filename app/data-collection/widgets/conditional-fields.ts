import { FormControl, FormGroup, ValidatorFn, Validators } from '@angular/forms';
import { distinctUntilChanged, skip, startWith } from 'rxjs';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';

/** Tells when a field is asked. While it is, an answer is required; if not, the field is emptied. */
export interface FieldRule<Answers> {
  field: keyof Answers & string;
  isAsked: (answers: Answers) => boolean;
  /** Validators in addition to "required". */
  validators?: ValidatorFn[];
  /** The rule is applied when one of these fields changes. */
  follows: readonly (keyof Answers & string)[];
  /** Empties the field each time the rule is applied, even if it is still asked. */
  isEmptied?: boolean;
}

/** Applies the rules to a form, in their order, when the fields on which they depend change. */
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

/** Returns the rows to show: those without a rule, and those whose field is asked. */
export const askedRows = <Answers>(rows: readonly FormField[], rules: readonly FieldRule<Answers>[], answers: Answers): FormField[] =>
  rows.filter(({ id }) => rules.find(({ field }) => field === id)?.isAsked(answers) ?? true);

/** Trims all texts of a form, so that spaces alone don't count as an answer. */
export function trimTexts(form: FormGroup): void {
  for (const control of Object.values(form.controls)) {
    const value: unknown = control.value;
    if (typeof value === 'string' && value !== value.trim()) control.setValue(value.trim());
  }
}
