/*
 * Lists what a claim can be about: the active contracts of the family named in the URL and, for
 * motor contracts, each vehicle. The cards come from two signals, the contracts and their details,
 * and the constructor requests the details. The page is therefore usable at once and gains cards
 * when a contract turns out to cover several vehicles. A chosen card leads to the customer's data
 * or, for contracts that can't be declared here, to the exit page.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { ActivatedRoute } from '@angular/router';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { CLAIMS_FAMILY_AUTO } from 'app/claims/rules/claim-families';
import { ClaimSubject, claimSubjects, contractsOfClaimFamily, isMrhAndEmployeeNetworkContract } from 'app/claims/rules/claim-contracts';
import { RS_NOT_MIGRATED_ERROR_TYPE } from 'app/claims/rules/claims-helper';
import { NavigateToClaimExitDeclarationPage, NavigateToClaimsCustomerInfosPage } from 'app/claims/state/claims-navigation.actions';
import { UpdateClaimDeclaration } from 'app/claims/state/claims.actions';
import { ClaimFrameComponent } from 'app/claims/widgets/claim-frame/claim-frame.component';
import { claimPageView } from 'app/claims/widgets/claim-frame/claim-page-view';
import { familyOf, getIconByFamily } from 'app/contracts/rules/contract-helper';
import { ClaimContractsGetContractsDetails } from 'app/contracts/state/contract.actions';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { HOME_ROUTE } from 'app/core/app-constants';
import { start } from 'app/core/state/start';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** Page of a declaration on which the customer chooses the home or vehicle concerned. */
@Component({
  selector: 'ecl-claim-contracts',
  imports: [ClaimFrameComponent, SCREEN_IMPORTS],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './claim-contracts.page.scss',
  template: `
    <ecl-claim-frame
      heading="claims.contracts.title"
      [width]="cards().length ? 'list' : 'form'"
      [hasCancel]="false"
      [error]="cards().length ? undefined : 'app.error.default.technical.message'"
      (goBack)="back()"
    >
      <ul>
        @for (card of cards(); track card.id) {
          <li>
            <lx-contract-card-first-level
              trackEventClick="claims.declare.contracts.contract"
              [trackParams]="{ page_title: 'selectionnez_le_contrat_concerne', product_name: familyOf(card.product) }"
              [icon]="'products/' + getIconByFamily(familyOf(card.product))"
              [componentText]="card.product.libelle2Contrat?.toUpperCase()"
              [numberPolicy]="card.product.libelle1Contrat?.toUpperCase() || ('contract.libelle1Contract' | translate)"
              [details]="'contracts.contractNumber' | translate: { numero: card.product.numero }"
              icon-right="ios-arrow-forward"
              [margin]="false"
              [padding]="true"
              (selectedIcon)="select(card)"
              (selectedArrow)="select(card)"
              (selectedBadge)="select(card)"
              (cardEvent)="select(card)"
            />
          </li>
        }
      </ul>
    </ecl-claim-frame>
  `,
})
export class ClaimContractsPage {
  private readonly store = inject(Store);
  /**
   * Read once when the page is created. Family and contract number stay fixed for the life of the
   * page.
   */
  private readonly query = inject(ActivatedRoute).snapshot.queryParamMap;
  private readonly family = this.query.get('famille') ?? '';
  /**
   * Decides whether the details are used for the cards. For other families each contract is passed
   * to claimSubjects without them.
   */
  private readonly isMotor = this.family === CLAIMS_FAMILY_AUTO;
  private readonly activeContracts = this.store.selectSignal(ContractSelectors.activeContracts);
  private readonly details = this.store.selectSignal(ContractSelectors.contractDetails);

  /**
   * The contract number is optional. ClaimVehicleGuard sends it along when just the vehicle is
   * missing, which narrows the list to that contract. Without it, all active contracts of the
   * family are kept. A number that fits none leaves the list empty, and the frame then shows an
   * error in place of cards.
   */
  private readonly contracts = computed(() => {
    const number = this.query.get('contrat');
    return contractsOfClaimFamily(this.activeContracts(), this.family).filter(({ numero }) => !number || numero === number);
  });

  /** First one card for each contract, then those of further vehicles. So no card moves when the vehicles are loaded. */
  protected readonly cards = computed(() => {
    // Gives one inner list per contract, with ids made of the contract number and the position in
    // that list. The ids of cards already shown stay the same when vehicles are added, so Angular
    // keeps their elements. Taking the first entry below relies on claimSubjects returning at
    // least one subject, even while the details are undefined.
    const cards = this.contracts().map((contract) =>
      claimSubjects(contract, this.isMotor ? this.details()[contract.numero] : undefined).map((subject, at) => ({
        ...subject,
        id: `${contract.numero} ${at}`,
      })),
    );
    // Say contract A has two vehicles and B one. Before the details arrive, the cards are "A 0"
    // and "B 0". Afterwards they are "A 0", "B 0" and "A 1": the second vehicle goes to the end,
    // not between the two.
    return [...cards.map(([first]) => first), ...cards.flatMap(([, ...others]) => others)];
  });

  /**
   * A template sees just the members of its class, so the imported functions are exposed as
   * fields.
   */
  protected readonly familyOf = familyOf;
  protected readonly getIconByFamily = getIconByFamily;

  constructor() {
    claimPageView()('selection_bien', 2, {
      // The stored declaration may be about another contract, so its values are left out.
      contract_id: undefined,
      product_name: undefined,
      adpi_form_path: undefined,
      product_category: this.family,
      form_name: `declaration_sinistre_${this.family}`,
    });
    // Sends one request per listed contract. Nothing waits for the answers here, as they reach the
    // cards through the details signal.
    start(this.store, ...this.contracts().map((contract) => new ClaimContractsGetContractsDetails({ contract })));
  }

  /**
   * All four outputs of a card lead here. The vehicle is undefined if the card stands for a whole
   * contract, and is passed on as such.
   */
  protected select({ product, vehicle }: ClaimSubject): void {
    if (!isMrhAndEmployeeNetworkContract(product)) {
      this.store.dispatch(new NavigateToClaimsCustomerInfosPage(this.family, product, vehicle));
      return;
    }
    const declaration = { product, family: this.family, documents: [] };
    // The declaration is handed to the store ahead of the navigation, so that the exit page opens
    // with this contract as the current one and not with an earlier choice.
    this.store.dispatch([new UpdateClaimDeclaration({ declaration }), new NavigateToClaimExitDeclarationPage(RS_NOT_MIGRATED_ERROR_TYPE)]);
  }

  protected back(): void {
    this.store.dispatch(new Navigate(['/', HOME_ROUTE]));
  }
}
