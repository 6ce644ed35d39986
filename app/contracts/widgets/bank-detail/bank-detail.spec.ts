/*
 * Renders the bank detail block with sample accounts and checks which rows are marked, when the
 * change button is disabled and what a click emits. One helper sets where a change is pending and
 * the eligibility, then hands back the host, the button and a spy on the output.
 */
import { TestBed } from '@angular/core/testing';
import type { BankAccountEntry } from 'app/customer/api/personal-data-records';
import { testApp } from 'app/testing/test-app';
import type { IbanEligibility } from '../../rules/enumerations';
import { BankDetailComponent } from './bank-detail.component';

/**
 * The code is repeated in `libelleDomiciliation`, so a row's subtitle tells which account it
 * shows. Without a code there is no `statutAffectation`, and `enAttente` is ignored.
 */
const account = (codeRetour?: string, enAttente = false): BankAccountEntry => ({
  type: 'PRELEVEMENT',
  libelleDomiciliation: codeRetour ?? 'none',
  iban: 'FR7612345678901234567890123',
  statutAffectation: codeRetour ? { codeRetour, enAttente } : undefined,
});

function show(pending: 'everywhere' | 'here' | 'nowhere', eligibiliteModification: IbanEligibility = 'ELIGIBLE_MODIF_IBAN_AVEC_TEL') {
  testApp();
  const fixture = TestBed.createComponent(BankDetailComponent);
  // 'here' sets `enAttente` on account 03 alone. The empty `reimboursement` list gets no section,
  // so a single title precedes the rows.
  fixture.componentRef.setInput('bankDetailData', {
    affectationsEnCoursSurTousLesContratsEligibles: pending === 'everywhere',
    eligibiliteModification,
    debit: [account('01'), account('02'), account('03', pending === 'here'), account()],
    reimboursement: [],
  });
  const edit = vi.fn();
  fixture.componentInstance.editIbanEvent.subscribe(edit);
  fixture.detectChanges();
  const host = fixture.nativeElement as HTMLElement;
  return { host, edit, button: host.querySelector('lx-primary-button')! };
}

describe('the bank accounts of a contract', () => {
  it('are marked while a change is in progress', () => {
    // The marks depend on the code: 01 and 03 have one although `enAttente` is false for both.
    const [title, ...rows] = Array.from(show('nowhere').host.querySelectorAll('lx-list-item-black-title-1'));
    expect(title.componentText).toBe('settings.debit.bank.details.label');
    expect(rows.filter(({ badgeActive }) => badgeActive).map(({ subtitle1 }) => subtitle1)).toEqual(['01', '03']);
    expect(rows[0].subtitle3).toBe('FR76 1234 5678 9012 3456 7890123');
  });

  it.each<[IbanEligibility, Parameters<typeof show>[0], boolean]>([
    ['ELIGIBLE_MODIF_IBAN_AVEC_TEL', 'nowhere', false],
    ['ELIGIBLE_MODIF_IBAN_AVEC_TEL', 'here', true],
    ['ELIGIBLE_MODIF_IBAN_AVEC_TEL', 'everywhere', true],
    ['NON_ELIGIBLE', 'here', false],
    ['NON_ELIGIBLE', 'everywhere', false],
  ])('%s: tell the page whether they can be changed; while a change is in progress (%s), wait: %s', (eligibility, pending, waits) => {
    const { button, edit } = show(pending, eligibility);
    expect(button.disabled).toBe(waits);
    // Dispatched on the element itself, the event reaches the output even while `disabled` is
    // true.
    button.dispatchEvent(new CustomEvent('buttonClicked'));
    expect(edit).toHaveBeenCalledWith(eligibility);
  });
});
