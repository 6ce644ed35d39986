/*
 * Takes the paying account from the deposit's eligibility data and shows its holder, its
 * domiciliation and its formatted IBAN under a heading that the parent chooses. Without an
 * account, the host element is hidden too.
 */
import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { formatIban } from 'app/core/formats/string-utils';
import { ExceptionalDepositFacadeService } from 'app/individual-retirement/state/deposit.facade';

/** Shows the account that pays the deposit, if it is known. */
@Component({
  selector: 'ecl-debited-account',
  imports: [TranslatePipe],
  host: { '[hidden]': '!account' },
  template: `
    @if (account; as account) {
      <div>
        <h2>{{ heading() | translate }}</h2>
        <p>{{ account.nomTitulaireCompte }}</p>
        <p>{{ account.domiciliation }}</p>
        <p>{{ iban }}</p>
      </div>
    }
  `,
})
export class DebitedAccountComponent {
  /** Translation key. */
  readonly heading = input.required<string>();

  /**
   * Read once, when the component is created, so later changes to the eligibility data don't show.
   */
  protected readonly account = inject(ExceptionalDepositFacadeService).selectEligibility().coordonneesBancaires;
  protected readonly iban = formatIban(this.account?.iban);
}
