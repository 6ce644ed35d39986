/*
 * Collects the amount of a deposit and, for some contracts, the answer to a question about the tax
 * deduction. A change to the form goes through `keep` once there is an amount, so the stored
 * deposit follows the customer's typing. Submitting stores it again, then opens the choice of the
 * split or skips it if there is nothing to choose. The order of the fields matters: `step` and
 * `allowance` come before the controls that depend on them, and `question` comes before the
 * answer.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule, ValidatorFn, Validators } from '@angular/forms';
import { Store } from '@ngxs/store';
import { maxValue, minValue, parseAmount, readNumber, shortEuro, shortNumber } from 'app/core/formats/amounts';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { errorMessages } from 'app/design-system/error-messages';
import type { ExceptionalDeposit } from 'app/individual-retirement/api/deposit-records';
import { HOW_TO_DEDUCT, WHETHER_TO_DEDUCT } from 'app/individual-retirement/rules/deductions';
import { DEPOSIT_MAX_AMOUNT, DEPOSIT_MIN_AMOUNT } from 'app/individual-retirement/rules/deposit-codes';
import * as Selectors from 'app/individual-retirement/state/deposit.selectors';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { depositStep } from '../deposit-step';

/**
 * Builds a validator for a limit that is known only at run time. The limit itself is allowed: with
 * 5000, an amount of 5000 passes, and 5001 gives a `plafond` error that carries both numbers.
 */
const notAbove =
  (plafondMax: number): ValidatorFn =>
  ({ value }) => {
    const actual = readNumber(value);
    return actual > plafondMax ? { plafond: { plafondMax, actual } } : null;
  };

/** Asks for the amount of the deposit and, for some products, for the tax deduction. */
@Component({
  selector: 'ecl-exceptional-deposit-step1',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styles: `
    lx-suggestion-card {
      --lx-suggestion-card-alert-text-font-size: var(--typescale-body-font-size);
      --lx-suggestion-card-alert-text-color: var(--color-black);
    }
  `,
  template: `
    <h1>{{ 'individual.retirement.exceptional_deposit.step_1.title' | translate }}</h1>
    <p>{{ 'individual.retirement.step1.conseil' | translate }}</p>
    <form class="sheet" [formGroup]="form" (ngSubmit)="goToNextStep()">
      <ecl-form-fields [fields]="[amountField]" />
      @if (allowance) {
        <lx-suggestion-card
          icon="f40-light-bulb"
          [description]="'individual.retirement.step1.suggestion' | translate"
          [alert]="'<b>' + shortEuro(allowance) + '</b>'"
          [isEllipsisActiveOnDescription]="false"
          [noWidthLimit]="true"
          [padding]="true"
          [pointer]="false"
        />
      }
      @if (question; as asked) {
        <lx-list-item-grey-title-1
          color-bg="transparent"
          icon-2="g55-info-circle"
          trackEventClick="exceptional-deposit.step1.popin.tax.deduction"
          [subtitle]="asked.text | translate"
          [iconRightActive]="true"
          [disableCursorPointer]="true"
          (checkEvent)="openModalInfo()"
        />
        <ecl-form-fields [fields]="questionFields" />
      }
      <lx-primary-button
        eclSubmitOnPress
        eclAction="health.request.step1.submitButton"
        tracking="exceptional-deposit.step1.nextStep"
        [disabled]="form.invalid"
      />
    </form>
  `,
})
export class ExceptionalDepositStep1Page {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly step = depositStep('etape_1_montant_versement');

  protected readonly shortEuro = shortEuro;
  /** Amount that can still be paid in this tax year. Undefined or 0 if there is no limit. */
  protected readonly allowance = this.store.selectSnapshot(Selectors.montantRestantPossibleAnneeFiscale);

  /**
   * The limit is checked only if there is one. As 0 stands for no limit, `notAbove(0)` would
   * wrongly refuse every positive amount.
   */
  private readonly amount = new FormControl('', {
    nonNullable: true,
    validators: [
      Validators.required,
      minValue(DEPOSIT_MIN_AMOUNT),
      maxValue(DEPOSIT_MAX_AMOUNT),
      ...(this.allowance ? [notAbove(this.allowance)] : []),
    ],
  });
  /**
   * The keys under `errors` must match the names that the validators report, such as `plafond` in
   * `notAbove`. That message is translated here because it contains the allowance, while the
   * others are passed as keys.
   */
  protected readonly amountField: FormField = {
    control: this.amount,
    kind: 'amount',
    label: 'individual.retirement.step1.amount',
    placeholder: shortNumber(1000),
    tracking: 'exceptional-deposit.focus.input-amount-deposit',
    errors: errorMessages(this.text, {
      required: 'individual.retirement.step1.amount.error.required',
      min: 'individual.retirement.step1.amount.error.min',
      max: 'individual.retirement.step1.amount.error.max',
      plafond: this.text('individual.retirement.step1.amount.error.plafond', { value: this.allowance }),
    }),
  };

  /**
   * Must stay above `answer` and `questionFields`, whose initializers read it, and below `step`
   * and `store`, which the search uses.
   */
  protected readonly question = this.findQuestion();
  /**
   * Without a question, the control stays in the form but has no validator, so it can't block the
   * submission.
   */
  private readonly answer = new FormControl('', { nonNullable: true, validators: this.question ? [Validators.required] : [] });
  protected readonly questionFields: FormField[] = this.question
    ? [
        {
          control: this.answer,
          kind: 'choice',
          label: '',
          name: this.question.text,
          choices: this.question.answers,
          hasLines: true,
        },
      ]
    : [];
  protected readonly form = new FormGroup({ amount: this.amount, answer: this.answer });

  constructor() {
    // Listens to the form, not to its controls: a control emits before its parent has updated its
    // own validity, which `keep` reads. While the amount is blank, nothing is stored, so an answer
    // given first waits for the amount.
    this.form.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => this.amount.value && this.keep());
    this.answer.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => {
      if (this.chosen) this.tracking.sendTrackEvent(this.chosen.tracking);
    });
  }

  protected goToNextStep(): void {
    // Covers a submission that doesn't come from the button, which is disabled while the form is
    // invalid.
    if (this.form.invalid) return;
    const { contractNumber, facade } = this.step;
    // Step 2 asks for a split between the euro fund and the others. In these two cases there is
    // nothing to ask, so the customer goes straight to step 3.
    const hasNoChoice = facade.selectIsManagedProfile() || facade.isOnlyEURORepartition();
    // Comes before the navigation, as the next page reads the stored deposit when it is created.
    this.keep();
    if (hasNoChoice) facade.navigateToStep3$(contractNumber);
    else facade.navigateToStep2$(contractNumber);
  }

  /** Stores the deposit or, while the form is invalid, its earlier version. Either way, the customer must agree to the deposit again. */
  private keep(): void {
    const { contractNumber, deposit, facade } = this.step;
    // `deposit` is the version read when the page opened, not the last one kept. If a valid amount
    // is followed by an invalid one, the valid one is dropped from the store as well.
    facade.updateCurrentDeposit$(this.form.valid ? this.buildDeposit() : deposit, contractNumber);
  }

  /**
   * Undefined if there is no question or no answer matches yet. Callers must handle both cases.
   */
  private get chosen() {
    return this.question?.answers.find(({ value }) => value === this.answer.value);
  }

  private findQuestion() {
    const { contractNumber } = this.step;
    // The first match wins, so a contract gets at most one question: whether to deduct or how to
    // deduct.
    if (this.store.selectSnapshot(Selectors.isEligibleDeductionCodeContrat467(contractNumber))) return WHETHER_TO_DEDUCT;
    return this.store.selectSnapshot(Selectors.isEligibleDeductionCodeContrat448or428(contractNumber)) ? HOW_TO_DEDUCT : undefined;
  }

  private buildDeposit(): ExceptionalDeposit {
    const { deposit, facade } = this.step;
    const { cotisationPeriodique, repartitionFonds } = deposit;
    const montantBrut = parseAmount(this.amount.value);
    // Puts the whole deposit into the euro fund: for an amount of 1000, it gets 100 % and 1000
    // invested. A function, so that it runs only for contracts limited to that fund. For the
    // others, the split is passed on unchanged.
    const inEuros = () =>
      facade.repartitionFondEuro().map((fund) => ({ ...fund, pourcentageRepartition: 100, montantInvesti: montantBrut }));
    // Built anew instead of copied from the earlier deposit, so a field that isn't listed here is
    // lost. The answer goes into the field that the question names, and without a question no such
    // field is added. `compartimentFiscal` falls back to an empty object, not to undefined, as the
    // guard of the code step refuses a deposit without it.
    return {
      montantBrut,
      ...(this.question && { [this.question.field]: this.answer.value }),
      compartimentFiscal: this.chosen?.compartimentFiscal ?? {},
      repartitionFonds: facade.isOnlyEURORepartition() ? inEuros() : repartitionFonds,
      cotisationPeriodique,
    };
  }

  protected openModalInfo(): void {
    // Translates the title at once, as the tags must surround the finished text. The other
    // paragraphs are passed as keys.
    const strong = (key: string) => `<strong>${this.text(key)}</strong>`;
    void this.modals.openText({
      title: 'exceptional.deposit.tax.deduction.modal.title',
      paragraphs: [
        strong('exceptional.deposit.tax.deduction.modal.employee.title'),
        'exceptional.deposit.tax.deduction.modal.employee.info',
        strong('exceptional.deposit.tax.deduction.modal.non.employee.title'),
        'exceptional.deposit.tax.deduction.modal.non.employee.info',
        'exceptional.deposit.tax.deduction.modal.contact.intermediary.incentive',
      ],
    });
  }
}
