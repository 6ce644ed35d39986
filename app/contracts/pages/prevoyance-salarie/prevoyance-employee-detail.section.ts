/*
 * Combines the membership, known from the route, with the employer's contract, which is loaded
 * separately into the store. The constructor requests the employer's data, and the retry of the
 * state box repeats the same request. Only the employer's lines wait for it; the membership, the
 * bank details and the forms don't. The online forms also decide whether the customer sees any
 * actions at all, including the choice of beneficiaries.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { EnvironmentService } from 'app/core/environment/environment.service';
import { getCurrentYearDueDate, shortDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { OutsideService } from 'app/core/platform/outside.service';
import type { Contract } from 'app/customer/api/customer-records';
import { InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { RemarkComponent } from 'app/shell/blocks/remark/remark.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { formsOfAffiliation } from '../../rules/contract-helper';
import { ManageItem, otherRequest } from '../../rules/manage-item';
import { ContractDetailsService } from '../../state/contract-details.service';
import { contractFromRoute } from '../../state/contract-from-route';
import { LoadPrevoyanceEmployeeContractDetails } from '../../state/prevoyance.actions';
import { PrevoyanceState } from '../../state/prevoyance.state';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { ProvidentAnnuityComponent } from '../../widgets/provident/provident-annuity.component';

/** Shows the employer, the dates of the membership and what the customer can do about it. */
@Component({
  selector: 'ecl-prevoyance-employee-detail-section',
  imports: [
    ContractBankComponent,
    InfoLinesComponent,
    ManageBlockComponent,
    ProvidentAnnuityComponent,
    SectionComponent,
    StateBoxComponent,
    TranslatePipe,
    RemarkComponent,
  ],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  template: `
    <ecl-section heading="contract.infos">
      <ecl-state-box [status]="employer() ? 'loaded' : status()" retryText="app.error.retry" [skeletons]="1" (retry)="load()">
        <ecl-info-lines [lines]="employerLines()" />
      </ecl-state-box>
      <ecl-info-lines [lines]="lines()" />
    </ecl-section>
    <ecl-provident-annuity [contract]="contract()" tracking="contracts.prevoyance.employee.contract.open.annuity" />
    <ecl-contract-bank [number]="route.number" [family]="route.family()" tracking="contracts.prevoyance.bank.details.edit" />

    @if (manageItems().length) {
      <ecl-section heading="contract.manage">
        <ecl-remark icon="g23-esclamation-mark-circle" text="contract.prevoyance.employee.odb.card.text" />
        <lx-list-item-black-title-1
          [componentText]="'contract.prevoyance.employee.odb.link.text' | translate"
          [iconActive]="true"
          icon="ios-arrow-forward"
          [pointer]="true"
          [padding]="true"
          (checkEvent)="chooseBeneficiaries()"
        />
      </ecl-section>
      <ecl-manage-block [heading]="undefined" [items]="manageItems()" tracking="contracts.prevoyance.employee.contract.act" />
    }
  `,
})
export class PrevoyanceEmployeeDetailSectionComponent {
  private readonly details = inject(ContractDetailsService);
  private readonly outside = inject(OutsideService);
  /**
   * Read from the environment once, and used only when the customer chooses to open the site.
   */
  private readonly beneficiariesSite = inject(EnvironmentService).environment.odbUrl;
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * Must come before the fields below, which read its number and contract while they are
   * initialized.
   */
  protected readonly route = contractFromRoute();
  protected readonly contract = this.route.contract;
  /**
   * Takes precedence over the status in the template: data already in the store stays visible even
   * while a new request is running or after it failed.
   */
  protected readonly employer = this.store.selectSignal(PrevoyanceState.prevoyanceContractDetails(this.route.number));
  /**
   * Shown only as long as there is no employer data, for loading as well as for an error.
   */
  protected readonly status = this.store.selectSignal(PrevoyanceState.contractDetailsStatus(this.route.number));

  /**
   * Each entry is a row with a second value beside the first. The rows come from the contract
   * alone and stand outside the state box, so a failed request for the employer doesn't hide them.
   */
  protected readonly lines = computed<InfoLine[]>(() => {
    const contract = this.contract();
    if (!contract) return [];
    return [
      {
        label: 'contract.adhesion',
        value: contract.numero,
        beside: { label: 'contract.contract', value: this.text('contract.prevoyance.employee.name') },
      },
      {
        label: 'contract.date.effective',
        value: shortDate(contract.dateEffet),
        beside: { label: 'contract.date.echeance', value: dueDate(contract) },
      },
    ];
  });

  /**
   * Returns its row even before the data is there, with "-" for the number. The state box around
   * it shows the status meanwhile.
   */
  protected readonly employerLines = computed<InfoLine[]>(() => [
    {
      label: 'contract.prevoyance.number',
      value: this.employer()?.contratEntreprise ?? '-',
      beside: { label: 'contract.prevoyance.employee.entreprise', value: this.employer()?.nomEntreprise },
    },
  ]);

  /**
   * The general request is added only to existing forms. With no forms the list must be empty,
   * because the template tests its length before it shows the whole block: a general request on
   * its own would bring up the beneficiaries too.
   */
  protected readonly manageItems = computed<ManageItem[]>(() => {
    const contract = this.contract();
    // Which forms are offered depends on the contract's affiliation, so there are none until the
    // contract is known.
    const forms = contract ? this.details.getFormsItems(formsOfAffiliation(contract).management, contract) : [];
    return forms.length
      ? [...forms, otherRequest('contracts.prevoyance.employee.contract.acts.other', this.route.family(), this.route.number)]
      : [];
  });

  constructor() {
    // Comes after all field initializers, so the store and the route that load uses are ready.
    this.load();
  }

  /**
   * Shared by the constructor and the retry. The result isn't returned: it arrives through the
   * employer and status signals, which are selected by the same number.
   */
  protected load(): void {
    this.store.dispatch(new LoadPrevoyanceEmployeeContractDetails(this.route.number));
  }

  /** Opens the insurer's site on which the customer chooses who is paid after a death. */
  protected chooseBeneficiaries(): void {
    this.outside.open(this.beneficiariesSite);
  }
}

/** Returns the due date, or else the day on which the membership ends. */
function dueDate({ dateEcheancePrincipale, dateResiliation }: Contract): string {
  // A due date of four characters has no room for a year as well as a day and month, so the
  // current year's date is built from it. Any other goes to shortDate as it is. An empty text
  // counts as missing, like null, and the end of the membership takes its place; if that is
  // missing too, shortDate receives the empty value.
  return dateEcheancePrincipale?.length === 4
    ? getCurrentYearDueDate(dateEcheancePrincipale)
    : shortDate(dateEcheancePrincipale || dateResiliation);
}
