/*
 * Takes a contract, looks up its annuity in the store once the contract is no longer active, and
 * offers a button that opens it. Everything follows from the `contract` input: `annuity` is
 * derived from it, the template draws the section only if that yields a result, and the click
 * passes the same annuity on to a store action.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, input } from '@angular/core';
import { Store } from '@ngxs/store';
import { translator } from 'app/core/i18n/translator';
import type { Annuity, Contract } from 'app/customer/api/customer-records';
import { annuityOfContract } from 'app/customer/state/customer-info.selectors';
import { ActionDirective } from 'app/design-system/action.directive';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { isActiveContract } from '../../rules/contract-helper';
import { ContractsListOpenAnnuity } from '../../state/contract.actions';

/**
 * Links to the annuity that is paid after the end of a provident contract (cover for death, incapacity and disability). Shows nothing while
 * the contract is active, or without an annuity.
 */
@Component({
  selector: 'ecl-provident-annuity',
  imports: [ActionDirective, InfoLinesComponent, SectionComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    @if (annuity(); as annuity) {
      <ecl-section>
        <ecl-info-lines [lines]="lines" />
        <div class="action">
          <lx-primary-button
            eclAction="contract.prevoyance.see.annuity.button"
            [tracking]="tracking()"
            (buttonClicked)="openAnnuity(annuity)"
          />
        </div>
      </ecl-section>
    }
  `,
  styles: '.action { padding: 1.6rem; }',
})
export class ProvidentAnnuityComponent {
  private readonly store = inject(Store);

  readonly contract = input<Contract>();
  readonly tracking = input.required<string>();

  /**
   * The value is translated once, when the component is created, whereas the label is handed over
   * as a key.
   */
  protected readonly lines = [
    {
      label: 'contract.prevoyance.status.annuity',
      value: translator()('contract.prevoyance.status.annuity.subtitle'),
    },
  ];
  /**
   * The selected signal is called inside the computed, so the store becomes a dependency as well:
   * the section also appears if the annuity arrives after the contract. Without a contract there
   * is no number to look up, and the result is undefined.
   */
  protected readonly annuity = computed(() => {
    const contract = this.contract();
    return contract && !isActiveContract(contract) ? this.store.selectSignal(annuityOfContract(contract.numero))() : undefined;
  });

  protected openAnnuity(annuity: Annuity): void {
    this.store.dispatch(new ContractsListOpenAnnuity(annuity));
  }
}
