/*
 * Runs the rules of the step on a bare form, without the page or the store. A helper builds one
 * control per question, hooks the rules to the form and then fills in the answers, so that each
 * test reads the errors and values the rules leave behind. The rules have to be attached before
 * the answers arrive, because a change of one answer can empty another.
 */
import { FormControl, FormGroup } from '@angular/forms';
import { type LcbftSituationModel, SITUATION_FIELDS } from 'app/data-collection/rules/collection-form';
import { conditionalFields } from 'app/data-collection/widgets/conditional-fields';
import { situationRules } from './situation-rules';

type Field = keyof LcbftSituationModel;

/**
 * The controls all start enabled and null, so a test can also set the answers that are read-only
 * on the page.
 */
function answer(answers: Partial<LcbftSituationModel>) {
  const controls = Object.fromEntries(SITUATION_FIELDS.map((name) => [name, new FormControl<string | null>(null)]));
  const form = new FormGroup(controls as Record<Field, FormControl<string | null>>);
  conditionalFields<LcbftSituationModel>(form, situationRules());
  form.patchValue(answers);
  return form;
}

/**
 * The names come out in the order of SITUATION_FIELDS, and toEqual compares order, so the expected
 * lists must follow it too: startDateOfInactivity stands before nafCode.
 */
const missingIn = ({ controls }: ReturnType<typeof answer>) => SITUATION_FIELDS.filter((name) => controls[name].hasError('required'));

describe('the questions about work and income', () => {
  const categories: Field[] = ['professionalCategoryNiv2'];

  // No row fills professionalCategoryNiv2, so professionalCategoryNiv3 is never asked here. The
  // retired self-employed person lacks siretNumber because that question also needs a current
  // activity.
  it.each<[string, Partial<LcbftSituationModel>, Field[]]>([
    ['an unknown status', { nonEmployee: 'no' }, []],
    ['an employee', { professionalSituation: 'EN_ACTIVITE', nonEmployee: 'no', formerNonEmployee: 'no' }, categories],
    [
      'a self-employed person',
      { professionalSituation: 'EN_ACTIVITE', nonEmployee: 'yes', formerNonEmployee: 'yes' },
      [...categories, 'nafCode', 'siretNumber', 'socialReason'],
    ],
    [
      'a retired employee',
      { professionalSituation: 'RETRAITE', nonEmployee: 'no', formerNonEmployee: 'no' },
      [...categories, 'startDateOfInactivity'],
    ],
    [
      'a retired self-employed person',
      { professionalSituation: 'RETRAITE', nonEmployee: 'yes', formerNonEmployee: 'yes' },
      [...categories, 'startDateOfInactivity', 'nafCode', 'socialReason'],
    ],
    ['a high income', { annualIncomeBracket: '07' }, ['complementIncome']],
  ])('%s: requires the answers that depend on it', (_, answers, expected) => {
    expect(missingIn(answer(answers))).toEqual(expected);
  });

  it.each<[Field, string, string | undefined]>([
    ['startDateOfInactivity', '31/02/2020', 'pattern'],
    ['startDateOfInactivity', '01/01/2099', 'maxDate'],
    ['startDateOfInactivity', '30/06/2019', undefined],
    ['complementIncome', '300 000', 'min'],
    ['complementIncome', '300 001', undefined],
  ])('%s: the value %s has the error %s', (field, value, error) => {
    // Retired status and bracket '07' make both tested questions asked at once. The tested value
    // comes last in the patch, after the answers it depends on.
    const form = answer({ professionalSituation: 'RETRAITE', annualIncomeBracket: '07', [field]: value });
    expect(Object.keys(form.controls[field].errors ?? {})[0]).toBe(error);
  });

  it('a change of the category or the income bracket empties the answer that depends on it', () => {
    const form = answer({
      professionalSituation: 'RETRAITE',
      professionalCategoryNiv2: '74',
      professionalCategoryNiv3: '7;74;7400;',
      annualIncomeBracket: '07',
      complementIncome: '350 000',
    });
    expect(form.value).toMatchObject({ professionalCategoryNiv3: '7;74;7400;', complementIncome: '350 000' });
    // With '71' the detailed category is still asked, but its old value belongs to '74', so it
    // must go. With '03' the extra amount is no longer asked at all.
    form.patchValue({ professionalCategoryNiv2: '71', annualIncomeBracket: '03' });
    expect(form.value).toMatchObject({ professionalCategoryNiv3: null, complementIncome: null });
  });
});
