/*
 * Builds the form of the step, prepares it with the stored answers and shows only the questions
 * that apply. The form is made first, then the rules are attached, the stored answers are taken
 * over and those that no longer fit are removed. From there, one signal of the current answers
 * drives the two computed lists of rows that the template displays. Submitting trims the texts
 * and, if the form is valid, dispatches the move to the next step. The class fields are
 * initialised from top to bottom and use one another, so their order matters.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { amountMask, wholeAmount } from 'app/core/formats/amounts';
import { type LcbftSituationModel, SITUATION_FIELDS } from 'app/data-collection/rules/collection-form';
import { LcbftNomenclatureName } from 'app/data-collection/rules/data-collection-codes';
import { choicesOf, firstLevelCategories, secondLevelCategories } from 'app/data-collection/rules/nomenclature-choices';
import { NavigateToLcbftStep3 } from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { collectionErrors } from 'app/data-collection/widgets/collection-errors';
import { askedRows, conditionalFields, trimTexts } from 'app/data-collection/widgets/conditional-fields';
import { forgetUnknown, stepAnswers } from 'app/data-collection/widgets/step-answers';
import { yesNoItems } from 'app/design-system/yes-no-items';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { situationRules } from './situation-rules';

type Field = keyof LcbftSituationModel;

/** Answers that the insurer already knows. The customer can't change them. */
const KNOWN: readonly Field[] = ['professionalSituation', 'nonEmployee', 'formerNonEmployee'];

/** Step about the customer's current or former work and the household's income. */
@Component({
  selector: 'ecl-situation-step',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ 'lcbftDataCollection.situation.professional.label' | translate }}</h1>
    <form [formGroup]="form" (lxBlur)="trim()" (ngSubmit)="goToNextStep()">
      <div class="sheet"><ecl-form-fields [fields]="activity()" /></div>
      <div class="sheet"><ecl-form-fields [fields]="income()" /></div>
      <p>{{ 'lcbftDataCollection.situation.mandatory.information' | translate }}</p>
      <lx-primary-button
        eclSubmitOnPress
        eclAction="lcbftDataCollection.situation.page.submitButton"
        tracking="lcbftDataCollection.situationForm.click.next.step"
        [disabled]="!answers().isValid"
      />
    </form>
  `,
})
export class LcbftDataCollectionSituationStep {
  private readonly store = inject(Store);
  private readonly errors = collectionErrors();
  /**
   * The code lists are read once, so they must be in the store before the step is created; a later
   * load wouldn't reach these rows.
   */
  private readonly lists = this.store.selectSnapshot(LcbftDataCollectionState.nomenclatures);
  private readonly rules = situationRules();

  /**
   * Angular leaves disabled controls out of the form's value and validity. Code that needs the
   * known answers must therefore use getRawValue() or read the control itself.
   */
  protected readonly form = new FormGroup(
    Object.fromEntries(
      SITUATION_FIELDS.map((name) => [name, new FormControl<string | null>({ value: null, disabled: KNOWN.includes(name) })]),
    ) as Record<Field, FormControl<string | null>>,
  );
  /**
   * Must come after the lists, the rules and the form, which follow() uses, and before the rows,
   * which read the prepared form.
   */
  protected readonly answers = this.follow();

  /**
   * A separate computed value, so that an edit elsewhere in the form doesn't rebuild the
   * second-level row: that row is only made again when this code changes.
   */
  private readonly firstLevel = computed(() => this.answers().model.professionalCategoryNiv2);
  /** The second-level category is only asked if the first level leaves a choice. */
  private readonly secondLevel = computed(() => {
    // With a single choice there is no row, and chooseOnlyCategory() fills in the answer instead.
    // With no choice there is no row either.
    const choices = secondLevelCategories(this.lists, this.firstLevel());
    return choices.length > 1 ? [this.category('professionalCategoryNiv3', 'niv2', choices)] : [];
  });

  /** The following rows are created only once: a list that is replaced loses its choice. */
  private readonly status = this.list('professionalSituation', LcbftNomenclatureName.PROFESSIONAL_SITUATION);
  /**
   * The choices can be fixed here because the status is already filled in by follow() and its
   * control is disabled, so the customer can't change it afterwards.
   */
  private readonly category1 = this.category(
    'professionalCategoryNiv2',
    'niv1',
    firstLevelCategories(this.lists, this.form.controls.professionalSituation.value),
  );
  /**
   * Holds the rows for every status; askedRows() picks from them later. The keys given to errors()
   * must match those the validators in the rules return, such as 'pattern', 'maxDate' and
   * 'format'.
   */
  private readonly work: FormField[] = [
    this.yesOrNo('nonEmployee'),
    this.row('startDateOfInactivity', {
      kind: 'date',
      tracking: 'lcbftDataCollection.situationForm.focus.startDateOfInactivity',
      isPast: true,
      errors: this.errors({
        pattern: 'lcbftDataCollection.form.date.error.pattern',
        maxDate: 'lcbftDataCollection.form.date.error.maxDate',
      }),
    }),
    this.yesOrNo('formerNonEmployee'),
    this.list('nafCode', LcbftNomenclatureName.CODE_NAF, 'lcbftDataCollection.situationForm.open.dropdown.nafCode'),
    this.row('siretNumber', {
      tracking: 'lcbftDataCollection.situationForm.focus.siret',
      input: { inputMode: 'numeric', mask: '0'.repeat(14) },
      errors: this.errors({
        pattern: 'lcbftDataCollection.situation.siretNumber.error.pattern',
        format: 'lcbftDataCollection.situation.form.siret.error.format',
      }),
    }),
    this.row('socialReason', { tracking: 'lcbftDataCollection.situationForm.focus.socialReason' }),
  ];
  private readonly incomeRows: FormField[] = [
    this.list(
      'annualIncomeBracket',
      LcbftNomenclatureName.BRACKET_INCOME,
      'lcbftDataCollection.situationForm.open.dropdown.annualIncomeBracket',
    ),
    this.row('complementIncome', {
      kind: 'amount',
      tracking: 'lcbftDataCollection.situationForm.focus.annualIncomeBracket',
      input: { inputMode: 'numeric', mask: { ...amountMask(), ...wholeAmount } },
      errors: this.errors({ min: 'lcbftDataCollection.form.error.minValue' }),
    }),
  ];
  /**
   * Runs again at each change of the answers but passes on the same row objects, in the order in
   * which they are shown.
   */
  protected readonly activity = computed(() =>
    askedRows([this.status, this.category1, ...this.secondLevel(), ...this.work], this.rules, this.answers().model),
  );
  protected readonly income = computed(() => askedRows(this.incomeRows, this.rules, this.answers().model));

  protected trim(): void {
    trimTexts(this.form);
  }

  /**
   * Trimming comes first, so that validity is judged on the texts that will be kept. The check is
   * repeated here and doesn't rely on the disabled button alone.
   */
  protected goToNextStep(): void {
    this.trim();
    if (this.form.valid) this.store.dispatch(new NavigateToLcbftStep3());
  }

  /**
   * Prepares the form and returns the signal of its answers. The rules and the listener are in
   * place before stepAnswers() connects the form to the stored answers, and the cleanup comes last
   * because it needs those answers.
   */
  private follow() {
    const {
      annualIncomeBracket,
      nafCode,
      professionalCategoryNiv2: first,
      professionalCategoryNiv3: second,
      professionalSituation,
    } = this.form.controls;
    // The income bracket is asked in every case and has no rule of its own, so it is made required
    // here.
    annualIncomeBracket.addValidators(Validators.required);
    conditionalFields<LcbftSituationModel>(this.form, this.rules);
    // A change of the first level empties the second through its rule, so the only remaining
    // category has to be set after that emptying. Keep this line below conditionalFields().
    first.valueChanges.subscribe(() => this.chooseOnlyCategory());
    const answers = stepAnswers('situationForm', this.form);
    // The category that the customer gave at the last update of the regulatory file may no longer be offered, for example after a
    // retirement.
    forgetUnknown(first, firstLevelCategories(this.lists, professionalSituation.value));
    // Uses the first level as the previous step left it, so the two calls can't be swapped.
    forgetUnknown(second, secondLevelCategories(this.lists, first.value));
    // The listener only reacts to a change of the first level. If that was kept and only the
    // second was forgotten, this call is what fills it in: under '54' with the single entry
    // '5;54;543d;', that entry is set.
    this.chooseOnlyCategory();
    forgetUnknown(nafCode, choicesOf(this.lists, LcbftNomenclatureName.CODE_NAF));
    // Removes earlier answers to questions that are no longer asked, so that they aren't sent. Answers that the customer can't change are
    // kept.
    for (const { field, isAsked } of this.rules) {
      // The raw value is needed because the predicates read the disabled answers. It is read again
      // for each rule, so a rule sees what the earlier ones have cleared.
      if (!KNOWN.includes(field) && !isAsked(this.form.getRawValue())) this.form.controls[field].setValue(null);
    }
    return answers;
  }

  /**
   * Does nothing if there is no category or more than one. It sets only the second level, so it
   * doesn't trigger its own listener.
   */
  private chooseOnlyCategory(): void {
    const { professionalCategoryNiv2: first, professionalCategoryNiv3: second } = this.form.controls;
    const [only, ...others] = secondLevelCategories(this.lists, first.value);
    if (only && !others.length) second.setValue(only.value);
  }

  /**
   * The caller's properties are spread last and replace the defaults, including label, placeholder
   * and errors. Date and choice rows get no placeholder; text, list and amount rows get a
   * translation key.
   */
  private row(name: Field, row: Partial<FormField>): FormField {
    const text = `lcbftDataCollection.situation.${name}`;
    return {
      id: name,
      control: this.form.controls[name],
      label: `${text}.label`,
      placeholder: row.kind && row.kind !== 'list' && row.kind !== 'amount' ? '' : `${text}.placeholder`,
      errors: this.errors(),
      showsErrors: true,
      ...row,
    };
  }

  private yesOrNo(name: 'nonEmployee' | 'formerNonEmployee'): FormField {
    const label = `lcbftDataCollection.situation.${name}.text`;
    return this.row(name, { kind: 'choice', label, choices: yesNoItems(), isInColumns: true });
  }

  private list(name: Field, list: LcbftNomenclatureName, tracking?: string): FormField {
    return this.row(name, { kind: 'list', choices: choicesOf(this.lists, list), tracking, tracksOn: 'click' });
  }

  /**
   * The level is one lower than the number in the field's name: 'niv1' goes with
   * professionalCategoryNiv2 and 'niv2' with professionalCategoryNiv3. It only selects the
   * translation and tracking keys.
   */
  private category(name: Field, level: 'niv1' | 'niv2', choices: FormField['choices']): FormField {
    return this.row(name, {
      kind: 'list',
      label: `lcbftDataCollection.situation.professionalCategory.${level}.label`,
      placeholder: 'lcbftDataCollection.situation.professionalCategory.placeholder',
      tracking: `lcbftDataCollection.situationForm.open.dropdown.professionalCategory${level === 'niv1' ? 'Niv1' : 'Niv2'}`,
      tracksOn: 'click',
      choices,
    });
  }
}
