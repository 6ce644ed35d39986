/*
 * Takes the bank details and their load status from the store and turns them into titled groups of
 * accounts. Two signals derived from these decide what the customer sees: the section, a loader in
 * its place, or nothing. The component doesn't load data itself. A retry is emitted to the parent,
 * and the button for a new IBAN hands over to the contract facade.
 */
import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, inject, linkedSignal, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Store } from '@ngxs/store';
import { ContractFacade } from 'app/contracts/state/contract.facade';
import { BankAccountComponent } from 'app/contracts/widgets/bank-detail/bank-account.component';
import { translator } from 'app/core/i18n/translator';
import type { LoadStatus } from 'app/core/state/loading';
import * as CustomerInfoSelectors from 'app/customer/state/customer-info.selectors';
import { ActionDirective } from 'app/design-system/action.directive';
import { AccordionRowComponent } from 'app/shell/blocks/accordion/accordion-row.component';
import { StateBoxComponent } from 'app/shell/blocks/state-box/state-box.component';
import { bankGroups } from '../../rules/bank-groups';

/**
 * Section with the bank accounts of all contracts and annuities, and a button to change the account of the contracts. Hidden if the
 * customer has no account.
 */
@Component({
  selector: 'ecl-bank-section',
  imports: [AccordionRowComponent, ActionDirective, BankAccountComponent, StateBoxComponent, TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './bank-section.component.scss',
  host: { '[hidden]': '!isShown() && !isAwaited()' },
  template: `
    @if (isShown()) {
      <ecl-accordion-row
        blockId="section-5"
        [title]="'profile.section.bank.details.title' | translate"
        icon="f18-payment"
        tracking="settings.bank.details.accordeon"
      >
        <ecl-state-box [status]="status()" retryText="app.error.retry" (retry)="retry.emit()">
          @for (group of groups(); track group.title) {
            <h2>{{ group.title | translate }}</h2>
            <div class="rows">
              @for (account of group.accounts; track $index) {
                <ecl-bank-account colorBg="grey" [title]="account.title" [account]="account.entry" />
              }
            </div>
          }
          <div class="change">
            <lx-primary-button
              eclAction="settings.bank.action"
              tracking="settings.bank.details.edit"
              [disabled]="details()?.affectationsEnCoursSurTousLesContratsEligibles"
              (buttonClicked)="redirectToIbanUpdatePage()"
            />
          </div>
        </ecl-state-box>
      </ecl-accordion-row>
    } @else if (isAwaited()) {
      <lx-loader-2 gif-icon="loading" [isActive]="true" [backgroundOpacity]="false" />
    }
  `,
})
export class BankSectionComponent {
  private readonly facade = inject(ContractFacade);
  private readonly store = inject(Store);
  private readonly text = translator();

  /**
   * The parent has to answer this with a new request, as the state box here only displays the
   * status.
   */
  readonly retry = output<void>();

  protected readonly details = this.store.selectSignal(CustomerInfoSelectors.bankDetails);
  protected readonly status = this.store.selectSignal(CustomerInfoSelectors.profileStatus('bankDetails'));
  /**
   * Missing details are replaced by an empty object, which gives no group. The account titles are
   * built with the translator passed in, while the group titles are keys that the template
   * translates.
   */
  protected readonly groups = computed(() => bankGroups(this.details() ?? {}, this.text));

  /** The section stays visible while its data is loaded again, as the customer may have it open. */
  protected readonly isShown = linkedSignal<{ status: LoadStatus; hasAccounts: boolean }, boolean>({
    source: () => ({ status: this.status(), hasAccounts: this.groups().length > 0 }),
    // Accounts or a failure show the section at once. In a state other than 'loaded', the previous
    // result is kept: on a first load there is none or it is false, so the loader appears, while
    // 'failed' followed by 'loading' stays true. 'loaded' without accounts gives false and removes
    // the section.
    computation: ({ status, hasAccounts }, previous) => hasAccounts || status === 'failed' || (status !== 'loaded' && !!previous?.value),
  });
  /**
   * Only brings up the loader while isShown is false, as the template checks that first. The host
   * needs it too, or the loader would sit inside a hidden element.
   */
  protected readonly isAwaited = computed(() => this.status() === 'loading');

  protected redirectToIbanUpdatePage(): void {
    // The eligibility comes from the same details as the accounts, and is undefined if there are
    // none.
    this.facade.bankDetailsIbanUpdatePageNavigate(this.details()?.eligibiliteModification);
  }
}
