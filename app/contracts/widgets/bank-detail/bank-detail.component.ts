import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { TrackParams } from 'app/core/tracking/track-records';
import { ActionDirective } from 'app/design-system/action.directive';
import { SectionComponent } from 'app/shell/blocks/section/section.component';
import { IbanEligibility } from '../../rules/enumerations';
import type { BankDetailData } from '../../state/contract.selectors';
import { BankAccountComponent } from './bank-account.component';

/** Shows the bank accounts of a contract or annuity, with the button to change them. */
@Component({
  selector: 'ecl-bank-detail',
  imports: [ActionDirective, BankAccountComponent, SectionComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './bank-detail.component.scss',
  template: `
    <ecl-section heading="contract.bank.bankCoordinate">
      @for (section of sections(); track section.title) {
        <lx-list-item-black-title-1 [componentText]="section.title | translate" [iconRight]="false" [padding]="true" />
        @for (account of section.accounts; track $index) {
          <ecl-bank-account [account]="account" />
        }
      }
      <div class="change">
        <lx-primary-button
          eclAction="settings.bank.action"
          [tracking]="trackingCode()"
          [trackParams]="trackParams()"
          [disabled]="isChanging()"
          (buttonClicked)="editIbanEvent.emit(bankDetailData().eligibiliteModification)"
        />
      </div>
    </ecl-section>
  `,
})
export class BankDetailComponent {
  readonly bankDetailData = input.required<BankDetailData>();
  readonly trackingCode = input('');
  readonly trackParams = input<TrackParams>();

  /** Sent when the customer wants to change the accounts. The value tells whether and how that is possible. */
  readonly editIbanEvent = output<IbanEligibility | undefined>();

  /**
   * Whether the button waits until a running change has ended. Until then, another change would leave this contract out. An account that
   * only a form can change doesn't have to wait.
   */
  protected readonly isChanging = computed(() => {
    const { affectationsEnCoursSurTousLesContratsEligibles: areAllChanging, eligibiliteModification } = this.bankDetailData();
    const isPending = this.sections().some(({ accounts }) => accounts.some(({ statutAffectation }) => statutAffectation?.enAttente));
    return (areAllChanging || isPending) && eligibiliteModification !== IbanEligibility.NON_ELIGIBLE;
  });

  protected readonly sections = computed(() => {
    const { debit, reimboursement, versement = [] } = this.bankDetailData();
    return [
      { title: 'settings.debit.bank.details.label', accounts: debit },
      { title: 'settings.refund.bank.details.label', accounts: reimboursement },
      { title: 'settings.versement.bank.details.label', accounts: versement },
    ].filter(({ accounts }) => accounts.length);
  });
}
