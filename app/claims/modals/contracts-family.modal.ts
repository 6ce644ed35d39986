/*
 * Lets the customer choose the kind of contract a claim is about. The active contracts in the
 * store decide which tiles are shown, and a click on a tile closes the modal before the next step
 * is dispatched. Legal protection continues in an online form, the other families on the page that
 * lists their contracts. Opening the modal is tracked as a page view of its own.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { IonModalToken } from '@ionic/angular';
import { Store } from '@ngxs/store';
import { isAutoFamilyPresent, isHabitationFamilyPresent, isJuridicFamilyPresent } from 'app/contracts/rules/contract-helper';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { WindowService } from 'app/core/device/window.service';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { DesignSystemModule } from 'app/design-system/design-system.module';
import { openForm } from 'app/online-forms/rules/open-form';
import { ModalComponent } from 'app/shell/frames/modal/modal.component';
import { SharedModule } from 'app/shell/shared.module';
import { CLAIMS_FAMILY_AUTO, CLAIMS_FAMILY_JURIDIC, CLAIMS_FAMILY_MRH } from '../rules/claim-families';
import { NavigateToClaimsContractsPage } from '../state/claims-navigation.actions';

/**
 * Path reported to tracking as the page's address. From the browser's real address, just the
 * origin is used.
 */
const ADDRESS = '/sinistres/declaration-sinistre/selection-famille-produit';

/** Begins a declaration: the customer chooses what the claim is about, which opens the next page. */
@Component({
  selector: 'ecl-contracts-family-modal',
  imports: [DesignSystemModule, ModalComponent, SharedModule],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './contracts-family.modal.scss',
  template: `
    <ecl-modal [title]="'claims.declare.button' | translate" (closeButtonClicked)="dialog.dismiss(undefined, 'close')">
      <ul>
        @for (tile of tiles(); track tile.family) {
          <li>
            <lx-icon-text
              trackEventClick="claims.declare.family.click"
              [trackParams]="{ protuct_name: tile.family }"
              [textSizeBig]="false"
              [background]="false"
              [iconSizeBig]="true"
              [icon]="tile.icon"
              (event)="selectFamilyType(tile.family)"
            />
            <lx-divider *lxShowOn="['L', 'XL']" [hrShow]="true" [background]="false" [fullWidth]="true" />
          </li>
        }
      </ul>
    </ecl-modal>
  `,
})
export class ContractsFamilyModal {
  private readonly store = inject(Store);
  private readonly contracts = this.store.selectSignal(ContractSelectors.activeContracts);
  /**
   * Ionic provides this token to a component shown in one of its modals. Created elsewhere, the
   * class would fail on this injection.
   */
  protected readonly dialog = inject(IonModalToken);

  /**
   * The array fixes the order of the tiles, and the filter passes the active contracts to each
   * family's check. With a motor contract alone, for example, one tile is left. As the contracts
   * are a signal, tiles appear by themselves if the contracts are loaded after the modal opens.
   */
  protected readonly tiles = computed(() =>
    [
      {
        family: CLAIMS_FAMILY_MRH,
        isShown: isHabitationFamilyPresent,
        icon: { iconName: 'products/a74-house', iconDescription: 'Habitation' },
      },
      {
        family: CLAIMS_FAMILY_AUTO,
        isShown: isAutoFamilyPresent,
        icon: { iconName: 'products/a09-car-insurance', iconDescription: 'Auto' },
      },
      {
        family: CLAIMS_FAMILY_JURIDIC,
        isShown: isJuridicFamilyPresent,
        icon: { iconName: 'products/d04-legal-expenses', iconDescription: 'Protection Juridique' },
      },
    ].filter(({ isShown }) => isShown(this.contracts())),
  );

  /**
   * Runs once for each opening, so a modal closed and opened again counts as two views.
   */
  constructor() {
    inject(TrackingService).sendTrackRouteForData({
      page_name: 'declaration_sinistre_selection_famille_produit',
      page_cat1: 'declaration_sinistre',
      page_cat2: 'selection_famille_produit',
      page_url: inject(WindowService).window.location.origin + ADDRESS,
      page_uri: ADDRESS,
      form_type: 'adpi',
      form_name: 'declaration_sinistre',
      form_step: 1,
    });
  }

  /**
   * Both steps depend on the family: the opener receives it as the modal's result, and the
   * dispatch chooses the next page by it.
   */
  protected async selectFamilyType(family: string): Promise<void> {
    // Waits until the modal is closed, so that the next page doesn't open beneath it. The close
    // button passes undefined and the role 'close' instead, by which the opener can tell the two
    // apart.
    await this.dialog.dismiss({ family });
    // Legal protection skips the choice of a contract and the rest of the declaration's pages
    // here, as its form is opened directly.
    this.store.dispatch(
      family === CLAIMS_FAMILY_JURIDIC
        ? openForm('protection juridique', 'déclaration de sinistre protection juridique', undefined, { allowBack: true })
        : new NavigateToClaimsContractsPage(family),
    );
  }
}
