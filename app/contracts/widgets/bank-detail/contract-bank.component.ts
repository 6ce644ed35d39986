import { Component, computed, inject, input } from '@angular/core';
import { Store } from '@ngxs/store';
import { CustomerInfoStateGetBankDetails } from 'app/customer/state/customer-profile.actions';
import type { IbanEligibility } from '../../rules/enumerations';
import { annuityByNumber, bankDetailData, bankDetailDataForRente, hasContractIbans, hasRenteIbans } from '../../state/contract.selectors';
import { BankDetailIbanUpdateAction } from '../../state/contract.actions';
import { BankDetailComponent } from './bank-detail.component';

/**
 * Shows the bank accounts of a contract or, with `isAnnuity`, of an annuity, and the button to change them. Shows nothing without accounts.
 */
@Component({
  selector: 'ecl-contract-bank',
  imports: [BankDetailComponent],
  template: `
    @if (data(); as data) {
      <ecl-bank-detail
        [bankDetailData]="data"
        [trackingCode]="tracking()"
        [trackParams]="{ product_category: family() }"
        (editIbanEvent)="edit($event)"
      />
    }
  `,
})
export class ContractBankComponent {
  private readonly store = inject(Store);

  /** Number of the contract or annuity. */
  readonly number = input.required<string>();
  /** Product family whose online forms are offered if the accounts can't be changed directly. */
  readonly family = input.required<string>();
  readonly isAnnuity = input(false);
  readonly tracking = input('');

  protected readonly data = computed(() => {
    const [hasIbans, data] = this.isAnnuity() ? [hasRenteIbans, bankDetailDataForRente] : [hasContractIbans, bankDetailData];
    return this.store.selectSignal(hasIbans(this.number()))() ? this.store.selectSignal(data(this.number()))() : undefined;
  });

  constructor() {
    this.store.dispatch(new CustomerInfoStateGetBankDetails());
  }

  protected edit(eligibility: IbanEligibility | undefined): void {
    // Online forms about an annuity need the number of its owner.
    const idProduct = this.store.selectSnapshot(annuityByNumber(this.number()))?.idRentier ?? this.number();
    const fastToOpen = { fastProductFamilly: this.family(), idProduct };
    this.store.dispatch(new BankDetailIbanUpdateAction({ eligibility, fastToOpen }));
  }
}
