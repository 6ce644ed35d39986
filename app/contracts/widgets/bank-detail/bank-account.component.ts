import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { formatIban } from 'app/core/formats/string-utils';
import type { BankAccountEntry } from 'app/customer/api/personal-data-records';

/** Codes of a change that is still in progress. */
const PENDING = ['01', '03'];

/** Shows a bank account, greyed out while a change is in progress. */
@Component({
  selector: 'ecl-bank-account',
  imports: [TranslatePipe],
  schemas: [CUSTOM_ELEMENTS_SCHEMA],
  styleUrl: './bank-account.component.scss',
  template: `
    <lx-list-item-black-title-1
      [class.pending]="isPending()"
      [componentText]="title()"
      [subtitle1]="account().libelleDomiciliation"
      [subtitle2]="account().titulaire"
      [subtitle3]="iban()"
      [subtitle4]="isPending() ? ('iban.update.iban.confirmation.text' | translate) : undefined"
      [badgeActive]="isPending()"
      [badgetitle]="'iban.affectation.waiting.status.label' | translate"
      badge-bg-color="orange"
      [iconRight]="false"
      [colorBg]="colorBg()"
      [padding]="true"
    />
  `,
})
export class BankAccountComponent {
  readonly account = input.required<BankAccountEntry>();
  /** Title above the account, such as the contract to which it belongs. */
  readonly title = input('');
  /** Background colour: "white", or "grey" within an open block. */
  readonly colorBg = input('white');

  protected readonly iban = computed(() => formatIban(this.account().iban));
  protected readonly isPending = computed(() => PENDING.includes(this.account().statutAffectation?.codeRetour ?? ''));
}
