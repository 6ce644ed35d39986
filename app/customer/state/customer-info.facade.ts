/*
 * Passes customer data from the store to screens and holds none itself. The fields ending in `$`
 * and `assistanceBlockMRH` give observables that follow the store, while the `get` methods read it
 * once, at the moment of the call. Use a `get` method only where a later change needn't be
 * noticed.
 */
import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import type { Observable } from 'rxjs';
import { translator } from 'app/core/i18n/translator';
import type { TextRun } from 'app/design-system/list-item-helper';
import type { Annuity } from '../api/customer-records';
import * as CustomerInfoSelectors from './customer-info.selectors';

/** Gives screens access to often used data of the customer. */
@Injectable({ providedIn: 'root' })
export class CustomerInfoFacadeService {
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * Fields are initialised in the order in which they are written, so `store` must stay above
   * these.
   */
  readonly isAgentOrEmployeeNetwork$ = this.store.select(CustomerInfoSelectors.isAgentOrEmployeeNetwork);
  readonly annuities$ = this.store.select(CustomerInfoSelectors.annuities);
  readonly activeAnnuities$ = this.store.select(CustomerInfoSelectors.activeAnnuities);
  readonly inactiveAnnuities$ = this.store.select(CustomerInfoSelectors.inactiveAnnuities);
  readonly modificationInfosPerso$ = this.store.select(CustomerInfoSelectors.modificationInfosPerso);

  /** Returns the sentence with the phone number for home assistance. */
  assistanceBlockMRH(): Observable<TextRun[]> {
    // Each call builds a new selector and a new observable. Keep the result in a field, because a
    // template that calls this directly would subscribe again at each check.
    return this.store.select(CustomerInfoSelectors.assistanceBlockMRH(this.text));
  }

  getAnnuities(): Annuity[] {
    return this.store.selectSnapshot(CustomerInfoSelectors.annuities);
  }

  getModificationInfosPersoSnapshot(): boolean {
    return this.store.selectSnapshot(CustomerInfoSelectors.modificationInfosPerso);
  }

  getActiveIardAnnuities(): Annuity[] {
    return this.store.selectSnapshot(CustomerInfoSelectors.activeIardAnnuities);
  }

  getInactiveIardAnnuities(): Annuity[] {
    return this.store.selectSnapshot(CustomerInfoSelectors.inactiveIardAnnuities);
  }

  getActiveRetirementAnnuities(): Annuity[] {
    return this.store.selectSnapshot(CustomerInfoSelectors.activeRetirementAnnuities);
  }

  getInactiveRetirementAnnuities(): Annuity[] {
    return this.store.selectSnapshot(CustomerInfoSelectors.inactiveRetirementAnnuities);
  }

  /** Returns the annuity that arises from the contract. */
  getAnnuityByOriginContract(contractNumber: string): Annuity | undefined {
    // Compares the number exactly with `idContrat`; undefined means that no annuity names this
    // contract.
    return this.store.selectSnapshot(CustomerInfoSelectors.annuityOfContract(contractNumber));
  }
}
