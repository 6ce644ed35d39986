/*
 * Shows contracts under a translated heading, each with the same icon. The parent decides which
 * contracts are listed and what the heading says, so one component serves both lists.
 */
import { Component, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { ContractBankDetails } from 'app/customer/api/personal-data-records';
import { contractLabel } from 'app/settings/rules/affected-contracts';

/** List of the contracts that will use the new bank account, or of those that can't. */
@Component({
  selector: 'ecl-affected-contracts',
  imports: [TranslatePipe],
  styleUrl: './affected-contracts.component.scss',
  template: `
    <h2>{{ heading() | translate }}</h2>
    <ul>
      @for (contract of contracts(); track contract.numContrat) {
        <li>
          <img [src]="'assets/img/icons/' + icon() + '.svg'" alt="" />
          {{ label(contract) }}
        </li>
      }
    </ul>
  `,
})
export class AffectedContractsComponent {
  /** Translation key. */
  readonly heading = input.required<string>();
  /**
   * `numContrat` identifies a row when the list changes, so it should be unique within the list.
   */
  readonly contracts = input.required<ContractBankDetails[]>();
  readonly icon = input('check-circle-g');

  /**
   * Templates reach only members of the class, so the imported function is made one.
   */
  protected readonly label = contractLabel;
}
