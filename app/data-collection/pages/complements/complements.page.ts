/*
 * Asks two yes-or-no questions about public offices, each with follow-up fields, and sends the
 * whole update once the customer has confirmed the accuracy. One set of rules decides both how the
 * form treats the follow-up fields and which rows appear. The form is built first, then linked to
 * the stored answers, and only then are the rows created from its controls. The rows shown are
 * computed from the current answers, so they change as soon as a question is answered.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { COMPLEMENTS_FIELDS, type LcbftComplementsModel } from 'app/data-collection/rules/collection-form';
import { LcbftNomenclatureName, YesNoAnswer } from 'app/data-collection/rules/data-collection-codes';
import { choicesOf, countries } from 'app/data-collection/rules/nomenclature-choices';
import { SendCustomerData } from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { collectionErrors } from 'app/data-collection/widgets/collection-errors';
import { type FieldRule, askedRows, conditionalFields, trimTexts } from 'app/data-collection/widgets/conditional-fields';
import { forgetUnknown, stepAnswers } from 'app/data-collection/widgets/step-answers';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { yesNoItems } from 'app/design-system/yes-no-items';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/**
 * The confirmation is left out because it is a boolean, while the remaining fields share one kind
 * of control that holds a text or null.
 */
type Answers = Omit<LcbftComplementsModel, 'isDataAccuracyConfirmed'>;
type Field = keyof Answers;

/**
 * Makes one rule for each field that depends on a question. A field is asked only while the answer
 * is YES, so an open question, whose value is null, hides its fields just as NO does.
 */
const after = (question: 'exposedPerson' | 'closeExposedPerson', ...fields: Field[]): FieldRule<Answers>[] =>
  fields.map((field) => ({ field, isAsked: (answers) => answers[question] === YesNoAnswer.YES, follows: [question] }));

const RULES = [
  ...after('exposedPerson', 'functionPPE', 'countryPPE'),
  ...after(
    'closeExposedPerson',
    'closeExposedPersonLastName',
    'closeExposedPersonFirstName',
    'closeFunctionPPE',
    'closeCountryPPE',
    'linkWithPPE',
  ),
];

/** Step about public offices held by the customer or somebody close. Submitting it sends the answers of all steps. */
@Component({
  selector: 'ecl-complements-step',
  imports: [DesignSystemModule, FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ 'lcbftDataCollection.complements.page.title' | translate }}</h1>
    <form [formGroup]="form" (lxBlur)="trim()" (ngSubmit)="send()">
      <div class="sheet"><ecl-form-fields [fields]="own()" /></div>
      <div class="sheet"><ecl-form-fields [fields]="relation()" /></div>
      <p>{{ 'lcbftDataCollection.complements.mandatory.information' | translate }}</p>
      <lx-checkbox-rectangular-error-handling
        formControlName="isDataAccuracyConfirmed"
        data-test-id="isDataAccuracyConfirmed"
        [reactiveWebForms]="{ errors: {} }"
        [checked]="answers().model.isDataAccuracyConfirmed"
        [left]="true"
        [black]="true"
        [arrayText]="confirmation"
      />
      <lx-primary-button
        eclSubmitOnPress
        eclAction="lcbftDataCollection.complements.page.submitButton"
        tracking="lcbftDataCollection.complementsForm.click.validate"
        [disabled]="!answers().isValid"
      />
    </form>
  `,
})
export class LcbftDataCollectionComplementsStep {
  private readonly store = inject(Store);
  /**
   * The first call returns a function that supplies the error texts, and the second one takes them
   * without changes. The patrimony step passes its own text to the same function.
   */
  private readonly errors = collectionErrors()();
  /**
   * Reading the lists once is enough, because the resolver of the route loads them before the step
   * is created.
   */
  private readonly lists = this.store.selectSnapshot(LcbftDataCollectionState.nomenclatures);

  /**
   * The text controls are made from `COMPLEMENTS_FIELDS`, so a field added there gets its control
   * here without further work, but still needs a row and, if it depends on a question, a rule.
   * `requiredTrue` accepts nothing but true, so the form stays invalid until the box is ticked.
   */
  protected readonly form = new FormGroup({
    ...(Object.fromEntries(COMPLEMENTS_FIELDS.map((name) => [name, new FormControl<string | null>(null)])) as Record<
      Field,
      FormControl<string | null>
    >),
    isDataAccuracyConfirmed: new FormControl(false, { nonNullable: true, validators: Validators.requiredTrue }),
  });
  /**
   * Must stay between `form` and the rows. It reads the form, and the rows hand its controls to
   * `forgetUnknown`, which has to see the answers that were filled in.
   */
  protected readonly answers = this.follow();
  protected readonly confirmation = [{ text: translator()('lcbftDataCollection.confirmation.isDataAccuracyConfirmed.label') }];

  private readonly functions = choicesOf(this.lists, LcbftNomenclatureName.PPE_FUNCTION);
  private readonly countries = countries(this.lists);
  private readonly ownRows = [
    this.question('exposedPerson'),
    this.list('functionPPE', this.functions, 'ppe.function'),
    this.list('countryPPE', this.countries, 'ppe.country'),
  ];
  private readonly relationRows = [
    this.question('closeExposedPerson'),
    this.name('closeExposedPersonLastName', 'lastname'),
    this.name('closeExposedPersonFirstName', 'firstname'),
    this.list('closeFunctionPPE', this.functions, 'closeFunctionPPE'),
    this.list('closeCountryPPE', this.countries, 'closeCountryPPE'),
    this.list('linkWithPPE', choicesOf(this.lists, LcbftNomenclatureName.CLOSE_RELATION), 'linkWithPPE'),
  ];
  /**
   * With NO for `exposedPerson`, the rules for the office and the country don't apply and the
   * question stands alone. With YES, all three rows are asked.
   */
  protected readonly own = computed(() => askedRows(this.ownRows, RULES, this.answers().model));
  protected readonly relation = computed(() => askedRows(this.relationRows, RULES, this.answers().model));

  /**
   * Runs after the field initialisers, so answers filled in from an earlier visit aren't tracked
   * as if the customer had just given them.
   */
  constructor() {
    const tracking = inject(TrackingService);
    const questions = { exposedPerson: 'ppe', closeExposedPerson: 'close.ppe' } as const;
    for (const [name, key] of Object.entries(questions)) {
      this.form.controls[name as keyof typeof questions].valueChanges.subscribe((answer) => {
        // An answer that is cleared has the value null and sends no event.
        if (answer) tracking.sendTrackEvent(`lcbftDataCollection.complementsForm.check.${key}.${answer}`);
      });
    }
  }

  protected trim(): void {
    trimTexts(this.form);
  }

  /**
   * Trims once more because the Enter key can submit the form while a text field still has the
   * focus. This comes before the check, as trimming can change whether a field is valid. The
   * action carries no answers: they must already be in the store, where `follow` links them.
   */
  protected send(): void {
    this.trim();
    if (this.form.valid) this.store.dispatch(new SendCustomerData());
  }

  /** Fills in the answers so far, except the confirmation: the customer must tick it again at each visit. */
  private follow() {
    const { exposedPerson, closeExposedPerson, isDataAccuracyConfirmed } = this.form.controls;
    // `addValidators` doesn't validate by itself but counts from the next validity update, so it
    // comes before the answers are filled in.
    for (const question of [exposedPerson, closeExposedPerson]) question.addValidators(Validators.required);
    conditionalFields<Answers>(this.form, RULES);
    const answers = stepAnswers('complementsForm', this.form);
    // Has to follow `stepAnswers`, which could otherwise bring back a tick from an earlier visit.
    isDataAccuracyConfirmed.setValue(false);
    return answers;
  }

  /**
   * `row` is spread last, so the callers can replace the default texts. `question`, for example,
   * sets its own label and an empty placeholder.
   */
  private row(name: Field, row: Partial<FormField>): FormField {
    const text = `lcbftDataCollection.complements.${name}`;
    const texts = { label: `${text}.label`, placeholder: `${text}.placeholder` };
    return { id: name, control: this.form.controls[name], errors: this.errors, showsErrors: true, ...texts, ...row };
  }

  private question(name: 'exposedPerson' | 'closeExposedPerson'): FormField {
    return this.row(name, {
      kind: 'choice',
      label: `lcbftDataCollection.complements.${name}.text`,
      placeholder: '',
      choices: yesNoItems(),
      hasLines: true,
    });
  }

  /**
   * Besides building the row, this passes the control and the choices to `forgetUnknown`, so that
   * a stored code that is no longer in the list doesn't stay as an answer. Calling it therefore
   * can change the form.
   */
  private list(name: Field, choices: { text: string; value: string }[], key: string): FormField {
    forgetUnknown(this.form.controls[name], choices);
    const tracking = `lcbftDataCollection.complementsForm.open.dropdown.${key}`;
    return this.row(name, { kind: 'list', choices, tracking, tracksOn: 'click' });
  }

  /**
   * Replaces the label but keeps the default placeholder key from `row`.
   */
  private name(name: Field, key: string): FormField {
    const label = `lcbftDataCollection.complements.${name}.text`;
    return this.row(name, { label, tracking: `lcbftDataCollection.complementsForm.focus.closePPE.${key}` });
  }
}
