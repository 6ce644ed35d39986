/*
 * Shows the contracts affected by a new bank account and asks whether that account is also to be
 * used for refunds. The bank details in the store are split into eligible and non-eligible
 * contracts, and the second list is shown only when it has entries. The checkbox starts from the
 * choice held in the IBAN state, and each change goes back there at once. Submitting hands the
 * form's value to the state, which decides what follows, as the page does no navigation itself.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { buildListItemWithUrl } from 'app/design-system/list-item-helper';
import { affectedContracts } from 'app/settings/rules/affected-contracts';
import { UseForRefundsChosen, ValidateIbanContractsStep } from 'app/settings/state/iban.actions';
import { IbanState } from 'app/settings/state/iban.state';
import { AffectedContractsComponent } from 'app/settings/widgets/affected-contracts/affected-contracts.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Step that shows for which contracts the new account will be used. */
@Component({
  selector: 'ecl-iban-contracts-step',
  imports: [AffectedContractsComponent, DesignSystemModule, ReactiveFormsModule, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <h1>{{ 'iban.contracts.page.title' | translate }}</h1>
    <form class="sheet" [formGroup]="ibanFormGroup" (ngSubmit)="submit()">
      <ecl-affected-contracts heading="iban.contracts.page.iban.prelevement" [contracts]="contracts().eligibleContracts" />
      <lx-checkbox-rectangular-error-handling
        formControlName="reimbursement"
        [reactiveWebForms]="{ errors: {} }"
        [checked]="ibanFormGroup.value.reimbursement"
        [left]="true"
        [black]="true"
        [arrayText]="useForRefunds"
      />
      @if (contracts().nonEligibleContracts.length) {
        <ecl-affected-contracts
          heading="iban.contracts.page.iban.ineligible"
          icon="warning"
          [contracts]="contracts().nonEligibleContracts"
        />
      }
      <p>{{ 'iban.contract.page.information' | translate }}</p>
      <lx-primary-button eclSubmitOnPress eclAction="iban.update.button.label" tracking="iban.contracts.submit.button" />
    </form>
  `,
})
export class IbanContractsPage {
  private readonly store = inject(Store);
  private readonly bankDetails = this.store.selectSignal(CustomerInfoSelectors.bankDetails);

  /**
   * Read once as a snapshot: later changes of the state don't reach the checkbox, so the form
   * stays the source while the page is open.
   */
  protected readonly ibanFormGroup = new FormGroup({
    reimbursement: new FormControl(this.store.selectSnapshot(IbanState.isForRefunds), { nonNullable: true }),
  });
  /**
   * Without bank details an empty object goes into the rule, so the template can read both lists
   * before the data is there.
   */
  protected readonly contracts = computed(() => affectedContracts(this.bankDetails() ?? {}));
  /**
   * Translated once, when the page is created, unlike the headings, which go through the pipe in
   * the template.
   */
  protected readonly useForRefunds = [buildListItemWithUrl(translator()('iban.contracts.page.iban.use'), '', false)];

  constructor() {
    // The starting value isn't emitted, so opening the page dispatches nothing. Without an
    // argument, takeUntilDestroyed needs an injection context, which is why this stands in the
    // constructor.
    this.ibanFormGroup.controls.reimbursement.valueChanges
      .pipe(takeUntilDestroyed())
      .subscribe((isChosen) => this.store.dispatch(new UseForRefundsChosen(isChosen)));
  }

  protected submit(): void {
    this.store.dispatch(new ValidateIbanContractsStep(this.ibanFormGroup.getRawValue()));
  }
}
