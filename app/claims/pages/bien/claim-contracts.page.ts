import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { CLAIMS_FAMILY_AUTO } from 'app/claims/rules/claim-families';
import { contractsOfClaimFamily, isMrhAndEmployeeNetworkContract, otherVehicles } from 'app/claims/rules/claim-contracts';
import { RS_NOT_MIGRATED_ERROR_TYPE } from 'app/claims/rules/claims-helper';
import { NavigateToClaimExitDeclarationPage, NavigateToClaimsCustomerInfosPage } from 'app/claims/state/claims-navigation.actions';
import { UpdateClaimDeclaration } from 'app/claims/state/claims.actions';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import type { Contract } from 'app/contracts/api/customer-records';
import { familyOf, getIconByFamily } from 'app/contracts/rules/contract-helper';
import { ClaimContractsGetContractsDetails } from 'app/contracts/state/contract.actions';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { HOME_ROUTE } from 'app/core/app-constants';
import { start } from 'app/core/state/start';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Begins a declaration: the customer tells which home or vehicle is concerned. */
@Component({
  selector: 'ecl-claim-contracts',
  imports: [ClaimFrameComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './claim-contracts.page.scss',
  template: `
    <ecl-claim-frame
      heading="claims.contracts.title"
      width="list"
      [hasCancel]="false"
      [error]="cards().length ? undefined : 'app.error.default.technical.message'"
      (goBack)="back()"
    >
      <ul>
        @for (card of cards(); track card.id) {
          <li>
            <lx-contract-card-first-level
              trackEventClick="claims.declare.contracts.contract"
              [trackParams]="{ page_title: 'selectionnez_le_contrat_concerne', product_name: familyOf(card.contract) }"
              [icon]="'products/' + getIconByFamily(familyOf(card.contract))"
              [componentText]="card.contract.libelle2Contrat?.toUpperCase()"
              [numberPolicy]="card.contract.libelle1Contrat?.toUpperCase() || ('contract.libelle1Contract' | translate)"
              [details]="'contracts.contractNumber' | translate: { numero: card.contract.numero }"
              icon-right="ios-arrow-forward"
              [margin]="false"
              [padding]="true"
              (click)="selectContract(card.contract)"
            />
          </li>
        }
      </ul>
    </ecl-claim-frame>
  `,
})
export class ClaimContractsPage {
  private readonly store = inject(Store);
  private readonly query = inject(ActivatedRoute).snapshot.queryParamMap;
  private readonly family = this.query.get('famille') ?? '';
  private readonly isMotor = this.family === CLAIMS_FAMILY_AUTO;
  private readonly activeContracts = this.store.selectSignal(ContractSelectors.activeContracts);
  private readonly details = this.store.selectSignal(ContractSelectors.contractDetails);

  private readonly contracts = computed(() => {
    const number = this.query.get('contrat');
    return contractsOfClaimFamily(this.activeContracts(), this.family).filter(({ numero }) => !number || numero === number);
  });

  protected readonly cards = computed(() => {
    const contracts = this.contracts();
    const vehicles = this.isMotor ? contracts.flatMap((contract) => otherVehicles(contract, this.details()[contract.numero])) : [];
    return [...contracts, ...vehicles].map((contract) => ({ contract, id: `${contract.numero} ${contract.libelle2Contrat}` }));
  });

  protected readonly familyOf = familyOf;
  protected readonly getIconByFamily = getIconByFamily;

  constructor() {
    claimPageView()('selection_bien', 2, { product_category: this.family, form_name: `declaration_sinistre_${this.family}` });
    if (!this.isMotor) return;
    // Without its details, a contract is declared as a whole.
    start(this.store, ...this.contracts().map((contract) => new ClaimContractsGetContractsDetails({ contract })));
  }

  protected selectContract(contract: Contract): void {
    if (!isMrhAndEmployeeNetworkContract(contract)) {
      this.store.dispatch(new NavigateToClaimsCustomerInfosPage(this.family, contract));
      return;
    }
    const declaration = { product: contract, family: this.family, documents: [] };
    this.store.dispatch([new UpdateClaimDeclaration({ declaration }), new NavigateToClaimExitDeclarationPage(RS_NOT_MIGRATED_ERROR_TYPE)]);
  }

  protected back(): void {
    this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
  }
}
