import { CUSTOM_ELEMENTS_SCHEMA, Component, DestroyRef, computed, inject } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Store } from '@ngxs/store';
import { maxValue, minValue, parseAmount } from 'app/core/formats/amounts';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { PERCENTAGE_MAX, PERCENTAGE_MIN, RepartitionMethod } from 'app/individual-retirement/rules/deposit-codes';
import { amountsOf, isFundImmo, newSplit, shareOf } from 'app/individual-retirement/rules/deposit-split';
import { KeepChosenSplit } from 'app/individual-retirement/state/deposit.actions';
import * as Selectors from 'app/individual-retirement/state/deposit.selectors';
import type { FormField } from 'app/shell/blocks/form-fields/form-field';
import { FormFieldsComponent } from 'app/shell/blocks/form-fields/form-fields.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { depositStep } from '../deposit-step';
import { percentageField } from '../percentage-field';

/** Returns a percentage as the text of its field. */
const textOf = (percentage: number): string => String(percentage).replace('.', ',');
/** Returns the rest to 100 %, rounded to the hundredth, as 100 - 99.9 isn't exactly 0.1. */
const restOf = (text: string): number => parseAmount(PERCENTAGE_MAX - parseAmount(text));

/** Asks how to split the deposit between the euro fund and the other funds: like the periodic contribution, or in a new way. */
@Component({
  selector: 'ecl-exceptional-deposit-step2',
  imports: [FormFieldsComponent, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ 'individual.retirement.exceptional_deposit.step_2.title' | translate }}</h1>
    <form class="sheet" [formGroup]="form" (ngSubmit)="goToNextStep()">
      <ecl-form-fields [fields]="[methodField]" />
      @if (isFree() && method() === 'NEW') {
        <h2>{{ 'individual.retirement.step2.repartition-info' | translate }}</h2>
        <ecl-form-fields [fields]="shareFields()" />
      }
      <lx-primary-button
        eclSubmitOnPress
        eclAction="individual.retirement.step2.submitButton"
        tracking="exceptional-deposit.step2.nextStep"
        [disabled]="form.invalid"
      />
    </form>
  `,
})
export class ExceptionalDepositStep2Page {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly step = depositStep('etape_2_repartition');
  private readonly funds = this.step.facade.repartitionFondsUc();
  /** Whether the customer manages the funds and can therefore change their share. */
  protected readonly isFree = this.store.selectSignal(Selectors.isFreeProfile);

  /** Percentage of the funds other than the euro fund. Limited to 100 %, as equal shares that were rounded up can add up to more. */
  private readonly share = Math.min(PERCENTAGE_MAX, shareOf(this.funds));
  private readonly chosen = this.store.selectSnapshot(Selectors.chosenSplit);
  protected readonly form = new FormGroup({
    repartitionMethod: new FormControl<RepartitionMethod>(this.chosen?.repartitionMethod ?? RepartitionMethod.SAME, { nonNullable: true }),
    fondUc: this.percentage(this.chosen?.fondUc ?? textOf(parseAmount(this.share))),
    fondEuro: this.percentage(this.chosen?.fondEuro ?? textOf(restOf(textOf(this.share)))),
  });
  protected readonly method = toSignal(this.form.controls.repartitionMethod.valueChanges, {
    initialValue: this.form.controls.repartitionMethod.value,
  });
  private readonly shareText = toSignal(this.form.controls.fondUc.valueChanges, { initialValue: this.form.controls.fondUc.value });

  protected readonly methodField: FormField = {
    control: this.form.controls.repartitionMethod,
    kind: 'choice',
    hasLines: true,
    label: 'individual.retirement.step2.repartition.method',
    choices: [
      { text: 'individual.retirement.step2.repartition.same', value: RepartitionMethod.SAME },
      { text: 'individual.retirement.step2.repartition.new', value: RepartitionMethod.NEW },
    ],
  };
  protected readonly shareFields = computed(() => {
    const { fondEuro, fondUc } = this.form.controls;
    const share = this.shareText();
    const [inFunds, inEuros] = amountsOf(this.step.deposit.montantBrut, [parseAmount(share), restOf(share)]);
    return [
      percentageField(this.text, fondUc, inFunds, {
        label: 'individual.retirement.step2.fondEC',
        tracking: 'exceptional-deposit.focus.input-uc-fund',
      }),
      percentageField(this.text, fondEuro, inEuros, {
        label: 'individual.retirement.step2.fondEURO',
        tracking: 'exceptional-deposit.focus.input-euro-fund',
      }),
    ];
  });

  constructor() {
    inject(DestroyRef).onDestroy(() => this.store.dispatch(new KeepChosenSplit(this.step.contractNumber, this.form.getRawValue())));
    const { fondEuro, fondUc, repartitionMethod } = this.form.controls;
    repartitionMethod.valueChanges
      .pipe(takeUntilDestroyed())
      .subscribe((method) => this.tracking.sendTrackEvent(`exceptional-deposit.step2.repartition.${method.toLowerCase()}`));
    // A change of the split withdraws the customer's agreement to the earlier one.
    const { contractNumber, deposit, facade } = this.step;
    this.form.valueChanges.pipe(takeUntilDestroyed()).subscribe(() => facade.updateCurrentDeposit$(deposit, contractNumber));
    // Each share updates the other one, without changing the field in which the customer is typing.
    fondUc.valueChanges.pipe(takeUntilDestroyed()).subscribe((text) => {
      const rest = restOf(text);
      if (parseAmount(fondEuro.value) !== rest) fondEuro.setValue(textOf(rest), { emitEvent: false });
    });
    fondEuro.valueChanges.pipe(takeUntilDestroyed()).subscribe((text) => fondUc.setValue(textOf(restOf(text))));
  }

  protected goToNextStep(): void {
    if (this.form.invalid) return;
    const { contractNumber, deposit, facade } = this.step;
    const { fondUc, repartitionMethod } = this.form.getRawValue();
    if (repartitionMethod === RepartitionMethod.SAME) {
      facade.updateCurrentDeposit$({ ...deposit, repartitionFonds: deposit.cotisationPeriodique }, contractNumber);
      facade.navigateToStep3$(contractNumber);
      return;
    }
    const share = parseAmount(fondUc);
    const [euroFund] = facade.repartitionFondEuro();
    const excluded = deposit.repartitionFonds.filter(isFundImmo);
    const repartitionFonds = newSplit(share, this.fundsToChoose(euroFund.numeroFonds), excluded, euroFund);
    facade.updateCurrentDeposit$({ ...deposit, repartitionFonds }, contractNumber);
    if (!share) {
      facade.navigateToStep3$(contractNumber);
      return;
    }
    facade.updateRepartitionUC(share);
    facade.navigateToStep2Bis$(contractNumber);
  }

  /**
   * Returns the funds that a new split may use besides the euro fund: those of the current split or, if it has none, those of the periodic
   * contribution. Real-estate funds are left out.
   */
  private fundsToChoose(euroFund: number | undefined) {
    const { cotisationPeriodique } = this.step.deposit;
    const held = this.funds.filter((fund) => !isFundImmo(fund));
    return held.length ? held : cotisationPeriodique.filter((fund) => fund.numeroFonds !== euroFund && !isFundImmo(fund));
  }

  private percentage(share: string): FormControl<string> {
    return new FormControl(share, { nonNullable: true, validators: [minValue(PERCENTAGE_MIN), maxValue(PERCENTAGE_MAX)] });
  }
}
