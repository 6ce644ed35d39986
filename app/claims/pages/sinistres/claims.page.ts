/*
 * Lists the customer's claims in an open and a closed group, taken from the store through signals,
 * so the list follows each change of the state. The contracts decide separately whether a claim
 * can be declared from here. Actions of the customer are passed on: opening a claim and loading
 * the data again go to the store, declaring a claim opens a modal.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import type { Claim } from 'app/claims/api/claim-records';
import { OpenClaim } from 'app/claims/state/claims.actions';
import * as ClaimsSelectors from 'app/claims/state/claims.selectors';
import { familyOf, getIconByFamily, isClaimsDeclarationEligible } from 'app/contracts/rules/contract-helper';
import * as ContractSelectors from 'app/contracts/state/contract.selectors';
import { shortDate } from 'app/core/formats/calendar-date';
import { ModalService } from 'app/core/modals/modal.service';
import { later } from 'app/core/platform/later';
import { start } from 'app/core/state/start';
import { AuthenticationGuardGetGlobalCustomerView } from 'app/customer/state/customer-info.actions';
import { contractsStatus } from 'app/customer/state/customer-info.selectors';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';

/** The customer's claims, open ones first. */
@Component({
  selector: 'ecl-claims-page',
  imports: [SCREEN_IMPORTS, StateBoxComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './claims.page.scss',
  templateUrl: './claims.page.html',
})
export class ClaimsPage {
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly activeContracts = this.store.selectSignal(ContractSelectors.activeContracts);
  private readonly activeClaims = this.store.selectSignal(ClaimsSelectors.activeClaims);
  private readonly closedClaims = this.store.selectSignal(ClaimsSelectors.closedClaims);

  protected readonly status = this.store.selectSignal(contractsStatus);
  /**
   * One eligible active contract is enough. Without active contracts this is false.
   */
  protected readonly claimReportAvailable = computed(() => this.activeContracts().some(isClaimsDeclarationEligible));
  /**
   * A group without claims is dropped together with its title: with no open and two closed claims,
   * one group remains. The order in the array is the order of the result. Only the open group has
   * an `id`, so code that reads it must expect undefined for the other.
   */
  protected readonly groups = computed(() =>
    [
      {
        title: 'claims.family.active',
        badge: 'contract.claim.active',
        colour: 'green',
        tracking: 'claims.claim.active',
        id: 'lx-active-contract-card_',
        claims: this.activeClaims(),
      },
      {
        title: 'claims.family.closed',
        badge: 'contract.claim.clos',
        colour: 'gray',
        tracking: 'claims.claim.close',
        claims: this.closedClaims(),
      },
    ].filter(({ claims }) => claims.length),
  );

  /**
   * Templates reach only members of their component, hence these two fields for imported
   * functions.
   */
  protected readonly familyOf = familyOf;
  protected readonly shortDate = shortDate;

  /**
   * The picture depends on the family of the claim's contract, not on the claim itself.
   */
  protected iconOf({ contrat }: Claim): string {
    return `products/${getIconByFamily(familyOf(contrat))}`;
  }

  protected loadAgain(): void {
    start(this.store, new AuthenticationGuardGetGlobalCustomerView());
  }

  protected declareClaim(): void {
    // The import runs inside a callback, which keeps the modal's code out of this page's own
    // bundle. `void` marks that the result of the modal isn't awaited.
    void this.modals.open(later(() => import('../../modals/contracts-family.modal').then((m) => m.ContractsFamilyModal)));
  }

  /**
   * Does no navigation of its own; what follows is up to the handlers of `OpenClaim`.
   */
  protected openClaim(claim: Claim): void {
    this.store.dispatch(new OpenClaim(claim));
  }
}
