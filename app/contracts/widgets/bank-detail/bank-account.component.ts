import { CUSTOM_ELEMENTS_SCHEMA, Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { formatIban } from 'app/core/formats/string-utils';
import type { BankAccountEntry } from 'app/customer/api/personal-data-records';

/** A change of the account that the bank details wait for. */
const PENDING = ['01', '03'];

/** A bank account, grey while a change of it is under way. */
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
  /** What it belongs to. */
  readonly title = input('');
  /** "grey" within an opened block. */
  readonly colorBg = input('white');

  protected readonly iban = computed(() => formatIban(this.account().iban));
  protected readonly isPending = computed(() => PENDING.includes(this.account().statutAffectation?.codeRetour ?? ''));
}
