/*
 * Shows the contract list under a translated title, with categories switched off and badges
 * switched on; the list component does the rest, so the class is empty.
 */
import { Component } from '@angular/core';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { ContractListComponent } from '../../widgets/contract-list/contract-list.component';

@Component({
  selector: 'ecl-contracts',
  imports: [SCREEN_IMPORTS, ContractListComponent],
  styleUrl: './contracts.page.scss',
  template: `
    <ecl-screen>
      <section>
        <h1>{{ 'contract.title' | translate }}</h1>
        <ecl-contracts-list [displayCategories]="false" [displayBadges]="true" />
      </section>
    </ecl-screen>
  `,
})
export class ContractsPage {}
