/*
 * Collects the value of the household's assets, where they come from and how they are distributed.
 * The code lists decide which rows exist: each origin and each kind of asset gets its own form
 * group, and the same groups are then placed in the arrays of the form. Rules within a group
 * decide which extra fields are asked, while validators on the arrays check the rows together. The
 * fields build on each other, so their order in the class must be kept: lists, rows, form,
 * answers, and then the values computed from the answers.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { AbstractControl, FormArray, FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { amountMask, minValue, wholeAmount } from 'app/core/formats/amounts';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { LcbftDistributionEntry, LcbftOriginEntry, LcbftPatrimonyModel } from 'app/data-collection/rules/collection-form';
import {
  LcbftNomenclatureName,
  OTHER_NATURE_CODE,
  OTHER_ORIGIN_CODE,
  WEALTH_BRACKET_WITH_COMPLEMENT,
  WEALTH_COMPLEMENT_THRESHOLD,
} from 'app/data-collection/rules/data-collection-codes';
import { choicesOf, entriesOf } from 'app/data-collection/rules/nomenclature-choices';
import { NavigateToLcbftStep4 } from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { collectionErrors } from 'app/data-collection/widgets/collection-errors';
import { type FieldRule, conditionalFields, trimTexts } from 'app/data-collection/widgets/conditional-fields';
import { stepAnswers } from 'app/data-collection/widgets/step-answers';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

type Amount = Pick<LcbftPatrimonyModel, 'amountBracket' | 'amountComplement'>;

/**
 * `wealth` uses the first entry to decide whether to show the amount, so this rule must keep its
 * place. The minimum is the threshold plus one: an amount equal to the threshold is still too low
 * for this bracket.
 */
const AMOUNT_RULES: FieldRule<Amount>[] = [
  {
    field: 'amountComplement',
    isAsked: ({ amountBracket }) => amountBracket === WEALTH_BRACKET_WITH_COMPLEMENT,
    validators: [minValue(WEALTH_COMPLEMENT_THRESHOLD + 1)],
    follows: ['amountBracket'],
  },
];
const ORIGIN_RULES: FieldRule<LcbftOriginEntry>[] = [
  {
    field: 'originOther',
    // `originId` is fixed for each row, so this can become true in a single kind of row, the one
    // with the code for other origins, and only while it is ticked.
    isAsked: ({ originId, originChoice }) => originChoice && originId === OTHER_ORIGIN_CODE,
    follows: ['originChoice'],
  },
];
/**
 * A ticked asset needs a share other than zero, as the validator treats 0 like an empty field. The
 * complement is asked in addition for the kind of asset with the code for others.
 */
const DISTRIBUTION_RULES: FieldRule<LcbftDistributionEntry>[] = [
  {
    field: 'distributionPercentage',
    isAsked: ({ distributionChoice }) => distributionChoice,
    validators: [({ value }) => (value ? null : { required: true })],
    follows: ['distributionChoice'],
  },
  {
    field: 'distributionComplement',
    isAsked: ({ distributionId, distributionChoice }) => distributionChoice && distributionId === OTHER_NATURE_CODE,
    follows: ['distributionChoice'],
  },
];

/** Returns the sum of the shares. Assets that aren't ticked have none. */
const totalOf = (distributions: LcbftDistributionEntry[]) =>
  distributions.reduce((total, { distributionPercentage }) => total + (distributionPercentage ?? 0), 0);
/**
 * The sum must be exactly 100: shares of 60 and 40 pass, while 60 and 30 give 90 and an error.
 * Three shares of 33 fail as well, so one of them has to be 34.
 */
const isWhole = ({ value }: AbstractControl<LcbftDistributionEntry[]>) =>
  totalOf(value) === 100 ? null : { totalPercentageNotReached: true };
/**
 * At least one origin must be ticked. An empty array fails too, so without a code list the step
 * can't be completed.
 */
const hasOrigin = ({ value }: AbstractControl<LcbftOriginEntry[]>) =>
  value.some(({ originChoice }) => originChoice) ? null : { required: true };

const text = () => new FormControl<string | null>(null);
/**
 * Being non-nullable, such a control returns to its first value on a reset, so a row keeps its
 * code and its box becomes unticked.
 */
const fixed = <Value>(value: Value) => new FormControl(value, { nonNullable: true });

/** Step about the household's assets: their value, origin and distribution. */
@Component({
  selector: 'ecl-patrimony-step',
  imports: [DesignSystemModule, FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './patrimony.page.scss',
  templateUrl: './patrimony.page.html',
})
export class LcbftDataCollectionPatrimonyStep {
  private readonly store = inject(Store);
  private readonly errors = collectionErrors();
  /**
   * The rows are built from this snapshot once. A list that changes later would not add or remove
   * any row.
   */
  private readonly lists = this.store.selectSnapshot(LcbftDataCollectionState.nomenclatures);
  protected readonly tracking = inject(TrackingService);

  /**
   * Each entry joins the texts of a row with its form group. The rules are applied to each group
   * separately, because they compare the code and the tick of the same row. The extra field is
   * wrapped in an array that is empty for all codes but the one for other origins.
   */
  protected readonly origins = entriesOf(this.lists, LcbftNomenclatureName.PATRIMONY_ORIGIN).map(({ code, libelle }) => {
    const group = new FormGroup({ originId: fixed(code), originChoice: fixed(false), originOther: text() });
    conditionalFields<LcbftOriginEntry>(group, ORIGIN_RULES);
    const other = this.text(group.controls.originOther, 'originOther', 'origins.other');
    return { label: libelle, texts: [{ text: libelle }], group, other: code === OTHER_ORIGIN_CODE ? [other] : [] };
  });
  /**
   * Works like `origins`, with a share for each kind of asset as a number or null.
   */
  protected readonly distributions = entriesOf(this.lists, LcbftNomenclatureName.PATRIMONY_TYPE).map(({ code, libelle }) => {
    const group = new FormGroup({
      distributionId: fixed(code),
      distributionChoice: fixed(false),
      distributionPercentage: new FormControl<number | null>(null),
      distributionComplement: text(),
    });
    conditionalFields<LcbftDistributionEntry>(group, DISTRIBUTION_RULES);
    const other = this.text(group.controls.distributionComplement, 'distributionComplement', 'distribution.other');
    return { label: libelle, texts: [{ text: libelle }], group, other: code === OTHER_NATURE_CODE ? [other] : [] };
  });
  /**
   * The arrays contain the very groups created above and not copies, so an input bound to a row
   * also changes the form.
   */
  protected readonly form = new FormGroup({
    amountBracket: new FormControl<string | null>(null, Validators.required),
    amountComplement: text(),
    origins: new FormArray(
      this.origins.map(({ group }) => group),
      hasOrigin,
    ),
    distributions: new FormArray(
      this.distributions.map(({ group }) => group),
      isWhole,
    ),
  });
  protected readonly answers = this.follow();
  /**
   * Uses the same sum as the validator `isWhole`, so both count an empty share as zero.
   */
  protected readonly total = computed(() => totalOf(this.answers().model.distributions));

  private readonly bracket: FormField = {
    kind: 'list',
    id: 'amountBracket',
    control: this.form.controls.amountBracket,
    label: 'lcbftDataCollection.patrimony.amountBracket.label',
    placeholder: 'lcbftDataCollection.patrimony.amountBracket.placeholder',
    choices: choicesOf(this.lists, LcbftNomenclatureName.BRACKET_PATRIMONY),
    tracking: 'lcbftDataCollection.patrimonyForm.open.dropdown.heritage.section',
    tracksOn: 'click',
    errors: this.errors(),
    showsErrors: true,
  };
  /**
   * `wholeAmount` is spread after `amountMask()`, so its settings win where both define the same
   * one. The special text for `min` belongs to the minimum set in `AMOUNT_RULES`.
   */
  private readonly amount: FormField = {
    kind: 'amount',
    id: 'amountComplement',
    control: this.form.controls.amountComplement,
    label: 'lcbftDataCollection.patrimony.amountComplement.label',
    placeholder: 'lcbftDataCollection.patrimony.amountComplement.placeholder',
    input: { inputMode: 'numeric', mask: { ...amountMask(), ...wholeAmount } },
    tracking: 'lcbftDataCollection.patrimonyForm.focus.amountComplement',
    errors: this.errors({ min: 'lcbftDataCollection.form.patrimony.error.minValue' }),
  };
  /**
   * Follows the chosen bracket: the amount joins the list only while the bracket with a complement
   * is selected.
   */
  protected readonly wealth = computed(() =>
    AMOUNT_RULES[0].isAsked(this.answers().model) ? [this.bracket, this.amount] : [this.bracket],
  );

  /**
   * Goes through the groups of the rows, where the free texts are. The two amount fields at the
   * top of the form are left alone.
   */
  protected trim(): void {
    for (const { group } of [...this.origins, ...this.distributions]) trimTexts(group);
  }

  /**
   * Trims before the check, because trimming can change whether a text is valid. Nothing happens
   * if the form is invalid.
   */
  protected goToNextStep(): void {
    this.trim();
    if (this.form.valid) this.store.dispatch(new NavigateToLcbftStep4());
  }

  /**
   * Applies the rule for the amount at the top level before the stored answers are linked. The
   * rules of the rows are already in place, as their groups were created earlier.
   */
  private follow() {
    conditionalFields<Amount>(this.form, AMOUNT_RULES);
    return stepAnswers('patrimonyForm', this.form);
  }

  /**
   * `name` selects the texts and `key` the tracking event, as the two differ: `originOther` is
   * tracked under `origins.other`.
   */
  private text(control: FormControl<string | null>, name: string, key: string): FormField {
    return {
      id: name,
      control,
      label: `lcbftDataCollection.patrimony.${name}.label`,
      placeholder: `lcbftDataCollection.patrimony.${name}.placeholder`,
      tracking: `lcbftDataCollection.patrimonyForm.focus.${key}`,
      errors: this.errors(),
    };
  }
}
