import { TestBed } from '@angular/core/testing';
import type { BankAccountEntry } from 'app/customer/api/personal-data-records';
import { testApp } from 'app/testing/test-app';
import type { IbanEligibility } from '../../rules/enumerations';
import { BankDetailComponent } from './bank-detail.component';

const account = (codeRetour?: string): BankAccountEntry => ({
  type: 'PRELEVEMENT',
  libelleDomiciliation: codeRetour ?? 'none',
  iban: 'FR7612345678901234567890123',
  statutAffectation: codeRetour ? { codeRetour } : undefined,
});

function show(isPendingEverywhere: boolean, eligibiliteModification: IbanEligibility = 'ELIGIBLE_MODIF_IBAN_AVEC_TEL') {
  testApp();
  const fixture = TestBed.createComponent(BankDetailComponent);
  fixture.componentRef.setInput('bankDetailData', {
    affectationsEnCoursSurTousLesContratsEligibles: isPendingEverywhere,
    eligibiliteModification,
    debit: [account('01'), account('02'), account('03'), account()],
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
    const [title, ...rows] = Array.from(show(false).host.querySelectorAll('lx-list-item-black-title-1'));
    expect(title.componentText).toBe('settings.debit.bank.details.label');
    expect(rows.filter(({ badgeActive }) => badgeActive).map(({ subtitle1 }) => subtitle1)).toEqual(['01', '03']);
    expect(rows[0].subtitle3).toBe('FR76 1234 5678 9012 3456 7890123');
  });

  it.each<[IbanEligibility, boolean, boolean]>([
    ['ELIGIBLE_MODIF_IBAN_AVEC_TEL', false, false],
    ['ELIGIBLE_MODIF_IBAN_AVEC_TEL', true, true],
    ['NON_ELIGIBLE', true, false],
  ])('%s: tell the page whether they can be changed; while a change is in progress (%s), wait: %s', (eligibility, isPending, waits) => {
    const { button, edit } = show(isPending, eligibility);
    expect(button.disabled).toBe(waits);
    button.dispatchEvent(new CustomEvent('buttonClicked'));
    expect(edit).toHaveBeenCalledWith(eligibility);
  });
});
