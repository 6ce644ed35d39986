/*
 * Combines the customer's contracts and annuities into lines of business, and shows each with a
 * switch for its documents. The lines come from contract data, while the position of the switches
 * comes from a separately loaded choice, which is why load() is a public method that the page
 * calls. A turned switch sends the whole set of choices to the store with one field replaced. The
 * new position then comes back through the same signals. With no lines, the host is hidden and
 * nothing is requested.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { familyOf, getIconByFamily } from 'app/contracts/rules/contract-helper';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { Contract } from 'app/customer/api/customer-records';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import * as ProfileActions from 'app/customer/state/customer-profile.actions';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { PaperlessLine, paperlessLines } from '../../rules/paperless-lines';
import { SwitchRowComponent } from './switch-row.component';

/**
 * The action that saves a choice, by the field of its line. updateDematerializationStatus looks it
 * up here, so a new field in PaperlessLine also needs an entry.
 */
const CHANGES = {
  dematIARD: ProfileActions.SettingsPageSetIARDContractsDematerializationStatus,
  dematSante: ProfileActions.SettingsPageSetHealthContractsDematerializationStatus,
  dematPrevoyanceRetraite: ProfileActions.SettingsPageSetRetirementAndPrevoyanceContractsDematerializationStatus,
  dematFinancier: ProfileActions.SettingsPageSetSavingContractsDematerializationStatus,
};

/** Shows for each line of business whether documents are sent online instead of on paper, and for which contracts. */
@Component({
  selector: 'ecl-paperless-section',
  imports: [AccordionRowComponent, StateBoxComponent, SwitchRowComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  host: { '[hidden]': '!lines().length' },
  styles: `
    :host {
      display: block;
    }

    ul {
      list-style: none;
    }
  `,
  template: `
    @if (lines().length) {
      <ecl-accordion-row
        blockId="section-4"
        [title]="'settings.dematerialization.title' | translate"
        icon="f20-status-change"
        tracking="settings.dematerialization.accordeon"
      >
        <ecl-state-box [status]="status()" retryText="app.error.retry" (retry)="load()">
          <div class="rows">
            @for (line of lines(); track line.id) {
              <div>
                <ecl-switch-row
                  [title]="line.title | translate"
                  [text]="'settings.dematerialization.' + (isOn(line) ? 'yes' : 'no') + '.label' | translate"
                  [isOn]="isOn(line)"
                  [canTurn]="canEdit()"
                  (turned)="updateDematerializationStatus(line, $event)"
                />
                <ul>
                  @for (contract of line.contracts; track contract.numero) {
                    <li>
                      <lx-list-item-grey-title-1
                        [componentText]="'settings.contract.number' | translate: { contractNumber: contract.numero }"
                        [subtitle]="contract.libelle1Contrat"
                        [iconLeftActive]="true"
                        [icon]="iconOf(contract)"
                        color-bg="grey"
                        [disableCursorPointer]="true"
                        [padding]="true"
                      />
                    </li>
                  }
                  @for (annuity of line.annuities; track annuity.idRente) {
                    <li>
                      <lx-list-item-grey-title-1
                        [componentText]="'settings.annuity.number' | translate: { annuityNumber: annuity.idRente }"
                        [subtitle]="'settings.annuity.dematerialization.subtitle' | translate"
                        [iconLeftActive]="true"
                        icon="products/d23-growing"
                        color-bg="grey"
                        [disableCursorPointer]="true"
                        [padding]="true"
                      />
                    </li>
                  }
                </ul>
              </div>
            }
          </div>
        </ecl-state-box>
      </ecl-accordion-row>
    }
  `,
})
export class PaperlessSectionComponent {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);

  private readonly active = this.store.selectSignal(ContractSelectors.activeContractsGrouppedByDematerializationChannel);
  private readonly inactive = this.store.selectSignal(ContractSelectors.inactiveContractsGrouppedByDematerializationChannel);
  private readonly annuities = this.store.selectSignal(CustomerInfoSelectors.annuities);
  private readonly user = this.store.selectSignal(AuthenticationState.userInfo);
  /**
   * The stored choices for all fields together. They can be missing, so isOn and
   * updateDematerializationStatus both handle that case.
   */
  private readonly choice = this.store.selectSignal(CustomerInfoSelectors.dematerializationStatus);
  /**
   * Concerns only the request for the choices, not the contracts. The lines can therefore be known
   * while this is still loading or has failed.
   */
  protected readonly status = this.store.selectSignal(CustomerInfoSelectors.profileStatus('dematerialization'));
  /**
   * Without this permission, the rows have no switch and only their text tells whether documents
   * are sent online.
   */
  protected readonly canEdit = this.store.selectSignal(CustomerInfoSelectors.modificationInfosPerso);

  /**
   * Recomputed when contracts, annuities or user change, so lines can appear after the page has
   * opened. As long as the user is unknown, the last argument is false, as for a customer whose
   * contracts aren't delegated.
   */
  protected readonly lines = computed(() =>
    paperlessLines(this.active(), this.inactive(), this.annuities(), this.user()?.statutGestion === 'DELEGUEE'),
  );

  /** Loads the customer's choices, unless the section has no line of business to show. */
  load(): void {
    // Both the settings page, each time it is entered, and the retry of the state box come through
    // here. The check uses the lines known at the moment of the call.
    if (this.lines().length) this.store.dispatch(new ProfileActions.SettingsPageGetDematerializationStatus());
  }

  protected isOn({ field }: PaperlessLine): boolean {
    // Counts as off while no choice is held, so the text then is the one for "no". The template
    // uses the result for the text as well as for the switch, so the two can't disagree.
    return !!this.choice()?.dematerialisation[field];
  }

  protected iconOf(contract: Contract): string {
    // The helper returns the icon's name without its folder, which is added here.
    return `products/${getIconByFamily(familyOf(contract))}`;
  }

  /**
   * Doesn't touch the switch. The switch row has already put it back to the stored value, so it
   * only moves once the store holds the new choice.
   */
  protected updateDematerializationStatus({ id, field }: PaperlessLine, isOn: boolean): void {
    // Sent before the check below, so a tap is tracked even if nothing can be saved. The name ends
    // in the new position, such as "switch.true".
    this.tracking.sendTrackEvent(`settings.${id}.switch.${isOn}`);
    const held = this.choice();
    // The action takes all choices, so the held ones are copied and only one is replaced. If
    // dematIARD is true and dematSante false, turning on dematSante sends true for both. Without
    // held choices nothing is sent, as the values of the other fields would be unknown. The copy
    // leaves the stored object unchanged.
    if (held) this.store.dispatch(new CHANGES[field]({ dematerialisation: { ...held.dematerialisation, [field]: isOn } }));
  }
}
