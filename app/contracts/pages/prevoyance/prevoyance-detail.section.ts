/*
 * Shows the contract's main data, then its annuity block, bank details and possible requests. The
 * lines and the requests are computed from the route's contract signal, so the section can be
 * drawn before the contract is there and fills in afterwards. The number and the family come from
 * the route object rather than from the contract.
 */
import { Component, computed, inject } from '@angular/core';
import { shortDate } from 'app/core/formats/calendar-date';
import { translator } from 'app/core/i18n/translator';
import { InfoLine, InfoLinesComponent } from 'app/shell/blocks/info-lines/info-lines.component';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { formsOfContract } from '../../rules/contract-helper';
import { ManageItem, otherRequest } from '../../rules/manage-item';
import { ContractDetailsService } from '../../state/contract-details.service';
import { contractFromRoute } from '../../state/contract-from-route';
import { ContractBankComponent } from '../../widgets/bank-detail/contract-bank.component';
import { ManageBlockComponent } from '../../widgets/manage-block/manage-block.component';
import { ProvidentAnnuityComponent } from '../../widgets/provident/provident-annuity.component';

@Component({
  selector: 'ecl-prevoyance-detail-section',
  imports: [ContractBankComponent, InfoLinesComponent, ManageBlockComponent, ProvidentAnnuityComponent, SectionComponent],
  template: `
    <ecl-section [heading]="contract()?.libelle1Contrat">
      <ecl-info-lines [lines]="lines()" />
    </ecl-section>
    <ecl-provident-annuity [contract]="contract()" tracking="contracts.prevoyance.contract.open.annuity" />
    <ecl-contract-bank [number]="route.number" [family]="route.family()" tracking="contracts.prevoyance.bank.details.edit" />
    <ecl-manage-block [items]="manageItems()" tracking="contracts.prevoyance.contract.act" />
  `,
})
export class PrevoyanceDetailSectionComponent {
  private readonly details = inject(ContractDetailsService);
  private readonly text = translator();

  protected readonly route = contractFromRoute();
  protected readonly contract = this.route.contract;

  /**
   * The contract number is a plain value and shows at once; the effective date is worked out again
   * when the contract arrives.
   */
  protected readonly lines = computed<InfoLine[]>(() => [
    {
      label: 'contract.prevoyance.number',
      value: this.route.number,
      beside: { label: 'contract.date.effective', value: shortDate(this.contract()?.dateEffet) },
    },
    { label: 'contract.contract', value: this.text('contract.prevoyance.name') },
  ]);

  /**
   * The request for other matters comes last, and only if there is at least one form: two forms
   * give three items, no form gives an empty list rather than a lone general request. Without a
   * contract the list is empty, too.
   */
  protected readonly manageItems = computed<ManageItem[]>(() => {
    const contract = this.contract();
    const forms = contract ? this.details.getFormsItems(formsOfContract(contract).management, contract) : [];
    return forms.length ? [...forms, otherRequest('contracts.prevoyance.contract.acts.other', this.route.family(), this.route.number)] : [];
  });
}
