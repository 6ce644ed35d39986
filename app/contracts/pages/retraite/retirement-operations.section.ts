/*
 * Turns the operations that the store holds for a retirement contract into entries for the
 * operations widget, along with their loading status and the contract's `dateEffet`. The list and
 * its status come from separate selectors, so both follow the store when a retry runs `load`.
 */
import { Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import { start } from 'app/core/state/start';
import { retirementOperation } from '../../rules/operations';
import { ContractPageGetRetirementOperationsDetails } from '../../state/contract.actions';
import { retirementOperationsDetail, retirementOperationsStatus } from '../../state/contract.selectors';
import { OperationsComponent } from '../../widgets/operations/operations.component';
import { retirementFromRoute } from './retirement-from-route';

@Component({
  selector: 'ecl-retirement-operations-section',
  imports: [OperationsComponent],
  template: `
    <ecl-operations
      texts="contract.retirement.operations"
      [operations]="operations()"
      [since]="retirement.contract()?.dateEffet"
      [status]="status()"
      (retry)="load()"
    />
  `,
})
export class RetirementOperationsSectionComponent {
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * Must come before the two selectors, which take the contract number from it.
   */
  protected readonly retirement = retirementFromRoute();
  private readonly list = this.store.selectSignal(retirementOperationsDetail(this.retirement.number));
  private readonly loadStatus = this.store.selectSignal(retirementOperationsStatus(this.retirement.number));

  /** Nothing is loaded for an ended or reduced contract, or one without online actions, so "none" counts as loaded. */
  protected readonly status = computed(() => (this.loadStatus() === 'none' ? 'loaded' : this.loadStatus()));
  /**
   * A list that isn't there counts as empty, so the widget gets an array in each status.
   */
  protected readonly operations = computed(() =>
    (this.list()?.listeOperations ?? []).map((operation) => retirementOperation(operation, this.text)),
  );

  /**
   * Expects a contract to be there, as the `!` checks nothing at run time.
   */
  protected load(): void {
    start(this.store, new ContractPageGetRetirementOperationsDetails({ contract: this.retirement.contract()! }));
  }
}
