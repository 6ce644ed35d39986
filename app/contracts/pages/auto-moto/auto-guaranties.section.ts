/*
 * Lists the guarantees vehicle by vehicle, with the forms for changing them underneath. Vehicles
 * and titles derive from the contract's detail, whose loading state drives the state box and its
 * retry. The forms sit outside that box and need only the contract, so they do not depend on the
 * detail.
 */
import { Component, computed, inject } from '@angular/core';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { TypedVehicle, formsOfContract } from '../../rules/contract-helper';
import { ProductFamily } from '../../rules/product-family';
import { ContractDetailsService } from '../../state/contract-details.service';
import { GuarantyComponent } from '../../widgets/guarantees/guaranty.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { motorContractFromRoute } from './motor-contract';

/** Returns registration and brand, such as "DA393MK - LAND ROVER". */
const plateAndBrand = ({ immatriculation = '', marque = '' }: TypedVehicle): string =>
  [immatriculation?.replaceAll('-', ''), marque].filter(Boolean).join(' - ').toUpperCase();

/** Shows the guarantees of each vehicle and the online forms to change them. */
@Component({
  selector: 'ecl-auto-guaranties-section',
  imports: [GuarantyComponent, ManageBlockComponent, StateBoxComponent],
  styleUrl: './auto-guaranties.section.scss',
  template: `
    <ecl-state-box [status]="motor.status()" retryText="app.error.retry" (retry)="motor.load()">
      @for (vehicle of vehicles(); track vehicle.record) {
        @if (vehicle.title) {
          <h2>{{ vehicle.title }}</h2>
        }
        <ecl-guaranty
          [contractType]="contractType"
          [detail]="motor.detail()!"
          [vehicle]="vehicle.record"
          [isEnded]="!motor.contract()?.actif"
        />
      }
    </ecl-state-box>
    <ecl-manage-block [heading]="undefined" [items]="forms()" tracking="contracts.auto.act" />
  `,
})
export class AutoGuarantiesSectionComponent {
  private readonly details = inject(ContractDetailsService);

  protected readonly motor = motorContractFromRoute();
  /**
   * Passed to each guarantee block as it is, whatever family the route reports.
   */
  protected readonly contractType = ProductFamily.AUTO_MOTO;
  /**
   * Empty while there is no detail, so the template's non-null use of the detail inside the loop
   * is never reached too early. The wrappers are new on each computation, which is why the loop
   * tracks the record inside. A vehicle with neither registration nor brand gets an empty title
   * and no heading.
   */
  protected readonly vehicles = computed(() => this.motor.vehicles().map((record) => ({ record, title: plateAndBrand(record) })));
  protected readonly forms = computed(() => {
    const contract = this.motor.contract();
    return contract ? this.details.getFormsItems(formsOfContract(contract).guaranties, contract) : [];
  });
}
