import { CUSTOM_ELEMENTS_SCHEMA, Component, computed } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { savingsOperation } from '../../rules/operations';
import { OperationsComponent } from '../../widgets/operations/operations.component';
import { savingsFromRoute } from './savings-from-route';

@Component({
  selector: 'ecl-savings-operations-section',
  imports: [OperationsComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-operations texts="contract.savings.operations" [operations]="operations()" [since]="route.contract()?.dateEffet">
      @if (route.savings()?.hasInsurance) {
        <lx-suggestion-card
          [alert]="'contract.savings.operations.disclaimer.text' | translate"
          icon="g23-esclamation-mark-circle"
          [isEllipsisActive]="false"
          [whiteBackground]="true"
          [noWidthLimit]="true"
          [padding]="true"
          [pointer]="false"
        />
      }
    </ecl-operations>
  `,
})
export class SavingsOperationsSectionComponent {
  protected readonly route = savingsFromRoute();
  protected readonly operations = computed(() => (this.route.savings()?.movements ?? []).map(savingsOperation));
}
