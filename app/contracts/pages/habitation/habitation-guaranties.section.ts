/*
 * Combines the guarantees from the detail record with the online forms that belong to them. The
 * state box wraps only the guarantees, so the forms depend on the contract alone and remain
 * available if the details fail to load.
 */
import { Component, computed, inject } from '@angular/core';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { ContractDetailsService } from '../../state/contract-details.service';
import { GuarantyComponent } from '../../widgets/guarantees/guaranty.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { homeContractFromRoute } from './home-contract';

/** Shows the guarantees of the home and the online form to change them. */
@Component({
  selector: 'ecl-habitation-guaranties-section',
  imports: [GuarantyComponent, ManageBlockComponent, StateBoxComponent],
  styles: `
    ecl-state-box {
      margin-bottom: 1.6rem;
    }
  `,
  template: `
    <ecl-state-box [status]="home.status()" retryText="app.error.retry" (retry)="home.load()">
      @if (home.detail(); as detail) {
        <ecl-guaranty [contractType]="home.type()!" [detail]="detail" [productFamily]="home.family()" [isEnded]="!home.contract()?.actif" />
      }
    </ecl-state-box>
    <ecl-manage-block [heading]="undefined" [items]="forms()" tracking="contracts.mrh.act" />
  `,
})
export class HabitationGuarantiesSectionComponent {
  private readonly details = inject(ContractDetailsService);

  /**
   * Supplies the status, the retry and the data to the template. A contract counts as ended there
   * unless its actif is set, so a missing contract counts as ended too.
   */
  protected readonly home = homeContractFromRoute();
  protected readonly forms = computed(() => {
    const contract = this.home.contract();
    // An empty list stands for "no contract yet", because getFormsItems needs a contract.
    return contract ? this.details.getFormsItems(FAST_FORMS_BY_PRODUCT_FAMILY.habitation?.guaranties, contract) : [];
  });
}
