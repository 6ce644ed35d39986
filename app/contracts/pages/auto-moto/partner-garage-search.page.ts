/*
 * Puts the garage locator and a short hint inside the contract frame. The frame gets only a card,
 * no tabs, and the locator gets no inputs from this page. The contract therefore serves just to
 * fill the card.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AutoPartnerGarageSearchGetContractsDetails } from '../../state/contract.actions';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';
import { GarageLocatorComponent } from '../../widgets/garage-locator/garage-locator.component';
import { motorContractFromRoute } from './motor-contract';

/** Searches for an approved garage for an insured vehicle. */
@Component({
  selector: 'ecl-auto-partner-garage-search-page',
  imports: [ContractFrameComponent, GarageLocatorComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './partner-garage-search.page.scss',
  template: `
    <ecl-contract-frame [card]="card()">
      <section>
        <h2>{{ 'contract.partner.garage.search' | translate }}</h2>
        <lx-suggestion-card
          [whiteBackground]="true"
          [padding]="true"
          [pointer]="false"
          [description]="'contract.partner.garage.info' | translate"
          [isEllipsisActiveOnDescription]="false"
          [noWidthLimit]="true"
          icon="f40-light-bulb"
        />
        <div class="locator"><ecl-assercar /></div>
      </section>
    </ecl-contract-frame>
  `,
})
export class AutoPartnerGarageSearch {
  /**
   * Loads with an action of its own instead of the default one of the other motor pages. The
   * argument of cardWith is the title used when the first vehicle has neither registration nor
   * brand, or is not known yet.
   */
  protected readonly card = motorContractFromRoute(AutoPartnerGarageSearchGetContractsDetails).cardWith('');
}
