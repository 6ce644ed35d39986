/*
 * Builds the frame around a health contract: its card, its tabs and the buttons for requests.
 * `contractFromRoute` gives the contract and its number, with which selectors read the plan, the
 * recipients and the affiliation from the store. The card, tabs and buttons are computed from
 * these signals, so they follow the store. A click on a button leads to `openRequest`, which
 * tracks the request and then opens its first step.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Navigate } from '@ngxs/router-plugin';
import { Store } from '@ngxs/store';
import { HEALTH_ROUTE } from 'app/core/app-constants';
import { HEALTH_QUOTATION_REQUEST_ROUTE, HEALTH_REIMBURSEMENT_REQUEST_ROUTE, HEALTH_STEP_1_ROUTE } from 'app/core/area-constants';
import { translator } from 'app/core/i18n/translator';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { isCollaboratorOrvantis } from 'app/customer/state/customer-info.selectors';
import { HealthState } from 'app/health/state/health.state';
import { contractCard } from '../../rules/contract-card';
import * as ContractHelper from '../../rules/contract-helper';
import { contractTabs } from '../../rules/contract-tabs';
import { contractFromRoute } from '../../state/contract-from-route';
import { isHealthContractAniAffiliated, isHealthContractNotAniAffiliated } from '../../state/contract.selectors';
import { ContractFrameComponent } from '../../widgets/contract-frame/contract-frame.component';

/** The requests that the page offers. `text` is the translation key for the page, `name` the one for analytics. */
const REQUESTS = {
  [HEALTH_REIMBURSEMENT_REQUEST_ROUTE]: {
    icon: 'd05-saving',
    text: 'home.healthcontract.action',
    name: 'contract.health.reimbursementRequest',
  },
  [HEALTH_QUOTATION_REQUEST_ROUTE]: { icon: 'f50-transfer', text: 'health.quotationPage.title', name: 'contract.health.quoteRequest' },
} as const;
/**
 * Covers exactly the routes that are keys of REQUESTS, so a button's id is at once a part of the
 * URL and the key to its texts.
 */
type Request = keyof typeof REQUESTS;

/** Shows a health contract, either the customer's own or one through the employer. */
@Component({
  selector: 'ecl-health-contract-page',
  imports: [ContractFrameComponent],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-contract-frame [card]="card()" [tabs]="tabs()">
      @if (quickActions().length) {
        <lx-quick-action-bar underCard [ctas]="quickActions()" (clickedCta)="openRequest($event.detail)" />
      }
    </ecl-contract-frame>
  `,
})
export class HealthContractPage {
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();
  private readonly route = contractFromRoute();

  private readonly isStaff = this.store.selectSignal(isCollaboratorOrvantis);
  private readonly isAni = this.store.selectSignal(isHealthContractAniAffiliated(this.route.number));
  private readonly isNotAni = this.store.selectSignal(isHealthContractNotAniAffiliated(this.route.number));
  private readonly hasOwnGuaranties = this.store.selectSignal(HealthState.hasGarantieHorsAni(this.route.number));
  private readonly activeRecipients = this.store.selectSignal(HealthState.activeRecipients(this.route.number));
  private readonly plan = this.store.selectSignal(HealthState.plan(this.route.number));
  private readonly recipients = this.store.selectSignal(HealthState.recipients(this.route.number));
  /** When these data change, the page view of the contract tab is sent again. */
  private readonly shown = computed(() => [this.route.contract(), this.plan(), this.recipients()]);

  protected readonly card = computed(() => {
    const contract = this.route.contract();
    return contract && contractCard(contract);
  });

  protected readonly tabs = computed(() => {
    // `isStaff` alone is enough for the guaranties tab. Otherwise `isNotAni` decides which test
    // counts: `hasOwnGuaranties` if it is true, `isAni` if not. So with `isStaff`, `isNotAni` and
    // `isAni` all false there is no such tab, whatever `hasOwnGuaranties` says.
    const hasGuaranties = this.isStaff() || (this.isNotAni() ? this.hasOwnGuaranties() : this.isAni());
    const names = { key: 'health', words: 'complementaire_sante' };
    const tabs = contractTabs(this.route.contract(), names, ['contract', 'reimbursements', hasGuaranties && 'guaranties', 'documents']);
    // Only the contract tab gets a `record`, which is a new array after the contract, the plan or
    // the recipients change. The other tabs pass through as they are.
    return tabs.map((tab) => (tab.namedId === 'contract' ? { ...tab, record: this.shown() } : tab));
  });

  /** Reimbursements can still be requested in the two years after the contract's end, quotations only while somebody is covered. */
  protected readonly quickActions = computed(() => {
    const contract = this.route.contract();
    if (!contract || !ContractHelper.isHealthContractWithReimbursementCta(contract)) return [];
    // An unknown list of recipients doesn't hide the quotation: `undefined !== 0` is true. Only a
    // list that is there and empty has the length 0 and leaves the button out. The order here is
    // the order of the buttons.
    const offered: Request[] = [
      ...(!ContractHelper.isInactiveContract(contract) || ContractHelper.isContractResiliatedMoreThan2YearsAgo(contract)
        ? [HEALTH_REIMBURSEMENT_REQUEST_ROUTE]
        : []),
      ...(ContractHelper.isHealthContractWithQuotationCta(contract) && this.activeRecipients()?.length !== 0
        ? [HEALTH_QUOTATION_REQUEST_ROUTE]
        : []),
    ] as Request[];
    // The id goes out with the button and comes back in the click event, where `openRequest` uses
    // it to find the request.
    return offered.map((id) => ({
      id,
      icon: `assets/img/icons/${REQUESTS[id].icon}.svg`,
      text: this.text(REQUESTS[id].text),
    }));
  });

  protected openRequest(id: unknown): void {
    const request = id as Request;
    this.tracking.sendTrackEvent('contracts.health.quick_action', {
      quick_action_name: this.text(REQUESTS[request].name),
    });
    // The request is itself the path segment between the health area and the contract number.
    this.store.dispatch(new Navigate(['/', HEALTH_ROUTE, request, this.route.number, HEALTH_STEP_1_ROUTE]));
  }
}
