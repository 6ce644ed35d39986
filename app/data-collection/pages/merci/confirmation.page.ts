import { Component, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { contractPath } from 'app/contracts/rules/contract-path';
import { ProductFamily } from 'app/contracts/rules/product-family';
import { SetSavingContractNumber } from 'app/data-collection/state/data-collection.actions';
import { LcbftDataCollectionState } from 'app/data-collection/state/data-collection.state';
import { ResultBlockComponent } from 'app/shell/blocks/result-block/result-block.component';

/** Confirms that the regulatory file is up to date and leads to the savings contract. */
@Component({
  selector: 'ecl-confirmation-page',
  imports: [ResultBlockComponent],
  template: `
    <ecl-result-block
      class="sheet"
      picture="green-rocket.svg"
      heading="lcbftDataCollection.confirmation.title"
      buttonText="lcbftDataCollection.confirmation.goToContract"
      buttonTracking="lcbftDataCollection.confirmation.click"
      (buttonClicked)="goToContract()"
    />
  `,
})
export class LcbftDataCollectionConfirmationPage {
  private readonly store = inject(Store);
  private readonly number = this.store.selectSnapshot(LcbftDataCollectionState.savingContractNumberToRedirectAfterDataCollection);

  /** Opens the savings contract. It replaces this page in the history, so that the customer can't come back here. */
  protected goToContract(): void {
    if (!this.number) return;
    const contract = ['/', ...contractPath(ProductFamily.EPARGNE, this.number)];
    this.store.dispatch([new SetSavingContractNumber(), new Navigate(contract, undefined, { replaceUrl: true })]);
  }
}
