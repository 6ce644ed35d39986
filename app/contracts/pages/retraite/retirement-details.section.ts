/*
 * Turns the store's data on one retirement contract into the lines, lists and actions of the
 * details tab. `retirementFromRoute` gives the contract and its general details; the savings
 * distribution and the pension projection come from their own selectors, each with a status and a
 * load method. Most values are computed signals, so they follow the store once an action has
 * filled it. The rules that build the lines get `texts`, through which a line can open an
 * explanation.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { CONTACT_ROUTE } from 'app/core/app-constants';
import { CalendarDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { start } from 'app/core/state/start';
import { TrackingService } from 'app/core/tracking/tracking.service';
import type { Annuity } from 'app/customer/api/customer-records';
import { annuityOfContract } from 'app/customer/state/customer-info.selectors';
import { ABOUT_GOODS } from 'app/home/rules/about-goods';
import { ExceptionalDepositFacadeService } from 'app/individual-retirement/state/deposit.facade';
import { AccordionDirective, AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { SCREEN_IMPORTS } from 'app/shell/screen-imports';
import { formsOfContract } from '../../rules/contract-helper';
import { ManageItem, otherRequest } from '../../rules/manage-item';
import * as rules from '../../rules/retirement-contract';
import { ContractDetailsService } from '../../state/contract-details.service';
import * as Actions from '../../state/contract.actions';
import * as ContractSelectors from '../../state/contract.selectors';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { FundSharesComponent } from '../../widgets/fund-shares/fund-shares.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { retirementFromRoute } from './retirement-from-route';

/**
 * Shows the savings, the expected pension, the terms, the funds and what the customer can do. For an ended contract, shows the annuity that
 * it has become.
 */
@Component({
  selector: 'ecl-retirement-details-section',
  imports: [
    SCREEN_IMPORTS,
    AccordionGroupDirective,
    AccordionDirective,
    ContractBankComponent,
    FundSharesComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    SectionComponent,
    StateBoxComponent,
    RemarkComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './retirement-details.section.scss',
  templateUrl: './retirement-details.section.html',
})
export class RetirementDetailsSectionComponent {
  private readonly deposit = inject(ExceptionalDepositFacadeService);
  private readonly details = inject(ContractDetailsService);
  private readonly modals = inject(ModalService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly text = translator();

  /**
   * Comes before the selectors below, which need its number when they are created.
   */
  protected readonly retirement = retirementFromRoute();
  private readonly number = this.retirement.number;
  private readonly ownAnnuity = this.store.selectSignal(annuityOfContract(this.number));
  private readonly savings = this.store.selectSignal(ContractSelectors.retirementSavingsDistributionDetail(this.number));
  protected readonly projection = this.store.selectSignal(ContractSelectors.retirementPensionProjectionDetail(this.number));
  protected readonly distributionStatus = this.store.selectSignal(ContractSelectors.retirementSavingsDistributionStatus(this.number));
  protected readonly projectionStatus = this.store.selectSignal(ContractSelectors.retirementPensionProjectionStatus(this.number));

  protected readonly today = String(CalendarDate.today());
  /**
   * An absolute address, built from the origin of the running app, with the fields of ABOUT_GOODS
   * as its query. `explain` hands it to the dialog for use in the text.
   */
  protected readonly contactPageUrl = `${location.origin}/${CONTACT_ROUTE}?${new URLSearchParams(ABOUT_GOODS)}`;
  protected readonly kind = computed(() => (this.retirement.isIndividual() ? 'individual' : 'collective'));
  /** The annuity that an ended contract has become. */
  protected readonly annuity = computed(() => (this.retirement.contract()?.actif ? undefined : this.ownAnnuity()));

  private readonly texts = {
    translate: this.text,
    // An arrow function, so that `this` is still the section when the function is called from
    // elsewhere.
    explain: (topic: rules.RetirementTopic) => this.explain(topic),
  };

  /**
   * Has three outcomes. No contract gives no lines. An active one gives its identity, and the
   * savings lines once the general details are there. An ended one gives its identity, and the
   * status line only if the annuity that it has become is known.
   */
  protected readonly savingsLines = computed<InfoLine[]>(() => {
    const [contract, general] = [this.retirement.contract(), this.retirement.general()];
    if (!contract) return [];
    const identity = {
      label: 'contract.retirement.contractType',
      value: contract.categorieFamille?.libelleProduitTranscode,
      beside: { label: `contract.${this.kind()}.retirement.number`, value: contract.numero },
    };
    if (contract.actif) return [identity, ...(general ? rules.retirementSavingsLines(general, this.savings(), this.texts) : [])];
    const status = {
      label: 'contract.retirement.status.annuity.subtitle',
      value: this.texts.translate('contract.retirement.status.annuity'),
    };
    return [identity, ...(this.annuity() ? [status] : [])];
  });

  protected readonly pensionLines = computed(() => {
    const projection = this.projection();
    return projection ? rules.pensionLines(projection, this.retirement.isIndividual()) : [];
  });
  /** Whether the pension is the one acquired so far, not an estimate. This is so for customers older than 65. */
  protected readonly isAcquired = computed(() => !!this.projection() && rules.isAcquired(this.projection()!));
  /**
   * Counts the pension as present while it loads or after a failure, when there may be no lines.
   * With 0 lines, the status `failed` gives true and `loaded` gives false.
   */
  protected readonly hasPension = computed(() => this.pensionLines().length || ['loading', 'failed'].includes(this.projectionStatus()));

  /**
   * One of the three amounts is enough. An amount of 0 counts as missing, as 0 is falsy: 0, 0 and
   * 850 give true, while 0, 0 and 0 give false.
   */
  protected readonly hasProjection = computed(() => {
    const { rente62, rente65, rente67 } = this.projection() ?? {};
    return !!(rente62 || rente65 || rente67);
  });

  /**
   * The `!` here and in the two fields below relies on the general details being loaded before the
   * tab opens.
   */
  protected readonly terms = computed(() => rules.retirementTermsLines(this.retirement.general()!, this.texts));
  protected readonly debit = computed(() => rules.debit(this.retirement.general()!, this.text));
  /**
   * A beneficiary clause that differs from the standard one. A standard clause, or one without a
   * type, gives undefined.
   */
  protected readonly ownClause = computed(() => {
    const general = this.retirement.general()!;
    return general.clauseBeneficiaire?.type && !rules.isStandardClause(general) ? general.clauseBeneficiaire : undefined;
  });
  protected readonly funds = computed(() => (this.savings() ? rules.retirementFundShares(this.savings()!) : []));

  /**
   * Puts the deposit first, then the management forms, then the request for anything else. That
   * last item is added only to a list that has others, so a contract with neither a deposit nor a
   * form gives an empty list instead of a single catch-all.
   */
  protected readonly manageItems = computed<ManageItem[]>(() => {
    const contract = this.retirement.contract();
    if (!contract) return [];
    const forms = this.details.getFormsItems(formsOfContract(contract).management, contract);
    const deposit = {
      label: 'contract.retirement.exceptional_deposit.action',
      open: () => this.deposit.startExceptionalDeposit(this.number),
    };
    // Both conditions are needed: a running company plan offers no deposit, nor does an individual
    // plan that isn't running.
    const items = [...(this.retirement.isRunning() && this.retirement.isIndividual() ? [deposit] : []), ...forms];
    return items.length ? [...items, otherRequest('contracts.summary.acts.other', this.retirement.family(), this.number)] : [];
  });

  protected open(annuity: Annuity): void {
    this.store.dispatch(new Actions.ContractsListOpenAnnuity(annuity));
  }

  /**
   * Needs a contract, as the `!` checks nothing at run time. The outcome shows in `projection` and
   * `projectionStatus`, not in a return value.
   */
  protected loadProjection(): void {
    start(this.store, new Actions.ContractStateGetRetirementPensionProjectionDetails({ contract: this.retirement.contract()! }));
  }

  protected loadDistribution(): void {
    start(this.store, new Actions.ContractStateGetRetirementSavingsDistributionDetails({ contract: this.retirement.contract()! }));
  }

  /** Stops the event, so that a click on the "i" doesn't open or close the row around it. */
  protected explainClause(event: Event): void {
    // The event carries the browser's click in `detail`. That click is the one to stop, as it is
    // what the row around it would react to.
    (event as CustomEvent<MouseEvent>).detail.stopPropagation();
    this.explain('beneficiaryClause');
  }

  private explain(topic: rules.RetirementTopic): void {
    this.tracking.sendTrackEvent(`${this.retirement.family()}.tooltip.${topic}`);
    // The whole table is built on each call, so the general details must be there for every topic,
    // not just for `exitRate`.
    const paragraphs = {
      transferValue: 'contract.retirement.transferValue.modal.content',
      exitRate: rules.exitRateText(this.retirement.general()!)!,
      plannedRetirementDate: 'retirement.modal.plannedRetirementDate',
      beneficiaryClause: 'retirement.modal.beneficiaryClause',
    };
    const values = { contactPageUrl: this.contactPageUrl };
    void this.modals.openText({ title: `contract.retirement.${topic}`, paragraphs: [paragraphs[topic]], values });
  }
}
