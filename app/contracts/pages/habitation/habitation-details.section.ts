/*
 * Puts together the main tab of a home contract from two sources that can arrive at different
 * times: the contract and its detail record, both from homeContractFromRoute. What depends on the
 * contract alone, such as the dates and the actions, can be shown while the details are loading or
 * after they failed. The state box appears only until the status is "loaded", and its retry calls
 * the load method of the same route object.
 */
import { Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { CLAIMS_FAMILY_MRH } from 'app/claims/rules/claim-families';
import { RS_NOT_MIGRATED_ERROR_TYPE } from 'app/claims/rules/claims-helper';
import {
  NavigateToClaimExitDeclarationPage,
  NavigateToClaimsCustomerInfosPage,
  NavigateToClaimsPage,
} from 'app/claims/state/claims-navigation.actions';
import { translator } from 'app/core/i18n/translator';
import { assistanceBlockMRH, isAgentOrEmployeeNetwork } from 'app/customer/state/customer-info.selectors';
import { FAST_FORMS_BY_PRODUCT_FAMILY } from 'app/online-forms/rules/form-tables';
import { ContactRowComponent } from 'app/shell/blocks/contact-row/contact-row.component';
import { InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { datesLine } from '../../rules/dates-line';
import { ManageItem, otherRequest } from '../../rules/manage-item';
import { ContractDetailsService } from '../../state/contract-details.service';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { homeContractFromRoute } from './home-contract';
import { homeLines } from './home-lines';

/** Code of an insurance company. Claims on its home contracts can't be declared online. */
const COMPANY_WITHOUT_DECLARATION = '67';

/** Shows the assistance, the data of the home and what the customer can do about the contract. */
@Component({
  selector: 'ecl-habitation-details-section',
  imports: [ContactRowComponent, ContractBankComponent, InfoLinesComponent, ManageBlockComponent, SectionComponent, StateBoxComponent],
  template: `
    @if (isHelped()) {
      <ecl-section>
        <ecl-contact-row heading="contract.mrh.assistance.title" [texts]="assistance()" tracking="contracts.mrh.assistance" />
      </ecl-section>
    }
    <ecl-section heading="contract.infos">
      <ecl-info-lines [lines]="dates()" />
      <ecl-info-lines [lines]="lines()" />
    </ecl-section>
    @if (home.status() !== 'loaded') {
      <ecl-state-box [status]="home.status()" retryText="app.error.retry" (retry)="home.load()" />
    }
    <ecl-contract-bank [number]="home.number" [family]="home.family()" tracking="contracts.mrh.bank.details.edit" />
    <ecl-manage-block [items]="manageItems()" tracking="contracts.mrh.act" />
  `,
})
export class HabitationDetailsSectionComponent {
  private readonly details = inject(ContractDetailsService);
  private readonly store = inject(Store);
  /**
   * Must stay above the assistance field: fields are initialized in order, and that one passes the
   * translator to its selector.
   */
  private readonly text = translator();

  protected readonly home = homeContractFromRoute();

  /**
   * Decides whether the assistance block is shown at all; the texts of the block are selected
   * separately.
   */
  protected readonly isHelped = this.store.selectSignal(isAgentOrEmployeeNetwork);
  protected readonly assistance = this.store.selectSignal(assistanceBlockMRH(this.text));

  /**
   * Needs no detail record, so the dates stay visible when loading the details fails.
   */
  protected readonly dates = computed(() => {
    const contract = this.home.contract();
    return contract ? [datesLine(contract.dateEffet, contract.dateEcheancePrincipale)] : [];
  });
  protected readonly lines = computed(() => {
    const [contract, detail] = [this.home.contract(), this.home.detail()];
    const text = this.text;
    // Both records are required here. Until the detail record is there the list is empty, and the
    // state box below it tells the customer why.
    return contract && detail ? homeLines(contract, detail, { view: this.home.view, details: this.details, text }) : [];
  });

  /**
   * Each item carries its label and the action to open. The navigation actions are only created
   * here, not dispatched, so computing the list again has no effect on navigation.
   */
  protected readonly manageItems = computed<ManageItem[]>(() => {
    const contract = this.home.contract();
    if (!contract) return [];
    // The comparison is strict and with a text. A contract with codeCie "67" leads to the exit
    // page with the "not migrated" error type; one with any other code, or with none, leads to the
    // customer details page for a declaration.
    const declaration =
      contract.codeCie === COMPANY_WITHOUT_DECLARATION
        ? new NavigateToClaimExitDeclarationPage(RS_NOT_MIGRATED_ERROR_TYPE)
        : new NavigateToClaimsCustomerInfosPage(CLAIMS_FAMILY_MRH, contract);
    // The order is that of the list handed to the block: claims first, then the online forms, of
    // which there may be none, and the general request last.
    return [
      { label: 'contract.sinister.follow', open: new NavigateToClaimsPage() },
      { label: 'contract.sinister.declaration', open: declaration },
      ...this.details.getFormsItems(FAST_FORMS_BY_PRODUCT_FAMILY.habitation?.management, contract),
      otherRequest('contracts.mrh.acts.other', this.home.family(), contract.numero),
    ];
  });
}
