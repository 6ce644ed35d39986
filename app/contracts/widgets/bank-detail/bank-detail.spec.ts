import { TestBed } from '@angular/core/testing';
import type { BankAccountEntry } from 'app/customer/api/personal-data-records';
import { testApp } from 'app/testing/test-app';
import { BankDetailComponent } from './bank-detail.component';

const account = (codeRetour?: string): BankAccountEntry => ({
  type: 'PRELEVEMENT',
  libelleDomiciliation: codeRetour ?? 'none',
  iban: 'FR7612345678901234567890123',
  statutAffectation: codeRetour ? { codeRetour } : undefined,
});

function show(isPendingEverywhere: boolean) {
  testApp();
  const fixture = TestBed.createComponent(BankDetailComponent);
  fixture.componentRef.setInput('bankDetailData', {
    affectationsEnCoursSurTousLesContratsEligibles: isPendingEverywhere,
    eligibiliteModification: 'NON_ELIGIBLE',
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

  it('tell the page whether they can be changed, unless a change is in progress for all of them', () => {
    const { button, edit } = show(false);
    expect(button.disabled).toBe(false);
    button.dispatchEvent(new CustomEvent('buttonClicked'));
    expect(edit).toHaveBeenCalledWith('NON_ELIGIBLE');
    TestBed.resetTestingModule();
    expect(show(true).button.disabled).toBe(true);
  });
});
