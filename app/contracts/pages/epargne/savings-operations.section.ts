/*
 * Turns the movements of a savings contract into rows for the shared operations widget. The
 * details reach it through savingsFromRoute, so nothing here asks which back end they came from.
 */
import { Component, computed } from '@angular/core';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { savingsOperation } from '../../rules/operations';
import { OperationsComponent } from '../../widgets/operations/operations.component';
import { savingsFromRoute } from './savings-from-route';

@Component({
  selector: 'ecl-savings-operations-section',
  imports: [OperationsComponent, RemarkComponent],
  template: `
    <ecl-operations
      texts="contract.savings.operations"
      [isSavings]="true"
      [operations]="operations()"
      [since]="route.contract()?.dateEffet"
    >
      @if (route.savings()?.hasInsurance) {
        <ecl-remark icon="g23-esclamation-mark-circle" text="contract.savings.operations.disclaimer.text" />
      }
    </ecl-operations>
  `,
})
export class SavingsOperationsSectionComponent {
  protected readonly route = savingsFromRoute();
  /**
   * Gives an empty list while there are no savings details, and is computed again when they
   * arrive.
   */
  protected readonly operations = computed(() => (this.route.savings()?.movements ?? []).map(savingsOperation));
}
