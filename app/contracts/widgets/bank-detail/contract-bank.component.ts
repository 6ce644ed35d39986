import { Component, computed, inject, input } from '@angular/core';
import { Store } from '@ngxs/store';
import { CustomerInfoStateGetBankDetails } from 'app/customer/state/customer-profile.actions';
import type { IbanEligibility } from '../../rules/enumerations';
import { annuityByNumber, bankDetailData, bankDetailDataForRente, hasContractIbans, hasRenteIbans } from '../../state/contract.selectors';
import { BankDetailIbanUpdateAction } from '../../state/contract.actions';
import { BankDetailComponent } from './bank-detail.component';

/** The bank accounts of a contract, or of an annuity where `isAnnuity`, with the way to change them; nothing where there are none. */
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

  /** Of the contract or of the annuity. */
  readonly number = input.required<string>();
  /** The online requests of this branch help where the accounts can't be changed here. */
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
    // Requests about an annuity name its owner.
    const idProduct = this.store.selectSnapshot(annuityByNumber(this.number()))?.idRentier ?? this.number();
    const fastToOpen = { fastProductFamilly: this.family(), idProduct };
    this.store.dispatch(new BankDetailIbanUpdateAction({ eligibility, fastToOpen }));
  }
}
