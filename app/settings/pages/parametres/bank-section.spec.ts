/*
 * Runs the section against the real state classes, with only the customer API and the accordion
 * group replaced. The helper open() returns functions that change the state, wait for the
 * rendering and return the parts then found in the page. A test has to call load before succeed or
 * fail, as these two answer the latest request.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CustomerApiService } from 'app/customer/api/customer-api.service';
import type { BankDetails } from 'app/customer/api/personal-data-records';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { CustomerInfoStateGetBankDetails, CustomerInfoStateResetBankDetails } from 'app/customer/state/customer-profile.actions';
import { CustomerProfileState } from 'app/customer/state/customer-profile.state';
import { AccordionGroupDirective } from 'app/shell/blocks/accordion/accordion.directives';
import { testApp } from 'app/testing/test-app';
import { BankSectionComponent } from './bank-section.component';

/**
 * The type matters: a contract with only a 'VERSEMENT' entry would give no group, and so no
 * section.
 */
const ACCOUNTS: BankDetails = { contrats: [{ numContrat: '1', coordonneesBancaires: [{ type: 'PRELEVEMENT' }] }] };

describe('the bank account section', () => {
  function open() {
    // Replaced on each call of getIbans, since a subject that has completed or failed can't give a
    // second answer. This first one has no subscriber.
    let answer = new Subject<BankDetails>();
    const { store } = testApp({
      states: [AuthenticationState, CustomerInfoState, CustomerProfileState],
      providers: [
        { provide: AccordionGroupDirective, useValue: { isCollapsed: () => false, forget: () => undefined } },
        { provide: CustomerApiService, useValue: { getIbans: () => (answer = new Subject()) } },
      ],
    });
    const fixture = TestBed.createComponent(BankSectionComponent);
    const host = fixture.nativeElement as HTMLElement;
    const shown = async (act: () => void) => {
      act();
      await fixture.whenStable();
      // The names come in the order of this list, not of the page, and a part is named once
      // however often it occurs.
      return ['lx-loader-2', 'ecl-accordion-row', '[role=alert]', 'ecl-bank-account'].filter((part) => host.querySelector(part));
    };
    return {
      host,
      load: () => shown(() => store.dispatch(new CustomerInfoStateGetBankDetails())),
      forget: () => shown(() => store.dispatch(new CustomerInfoStateResetBankDetails())),
      succeed: (details: BankDetails) => shown(() => (answer.next(details), answer.complete())),
      fail: () => shown(() => answer.error(new Error())),
    };
  }

  it('shows a loader, and is hidden if the customer has no account', async () => {
    const { host, load, succeed } = open();
    expect(await load()).toEqual(['lx-loader-2']);
    // The status is now 'loaded' and there is no group, so both the loader and the section are
    // gone.
    expect(await succeed({})).toEqual([]);
    expect(host.hidden).toBe(true);
  });

  it('shows a failure, and the accounts after the next attempt', async () => {
    const { fail, load, succeed } = open();
    await load();
    expect(await fail()).toEqual(['ecl-accordion-row', '[role=alert]']);
    // The failure had made the section visible, so it stays during the second attempt. Only the
    // alert disappears, and no loader takes the place of the section.
    expect(await load()).toEqual(['ecl-accordion-row']);
    expect(await succeed(ACCOUNTS)).toEqual(['ecl-accordion-row', 'ecl-bank-account']);
  });

  it('stays open while changed accounts are loaded', async () => {
    const { forget, host, load, succeed } = open();
    await load();
    await succeed(ACCOUNTS);
    const section = host.querySelector('ecl-accordion-row');
    await forget();
    await load();
    await succeed(ACCOUNTS);
    // Compares the element itself. A section that had been removed and rendered again would look
    // the same but be another element, and would have lost its open state.
    expect(host.querySelector('ecl-accordion-row')).toBe(section);
  });
});
