/*
 * Renders the component with a store that holds one annuity, R1, for contract 1, and looks for the
 * button. Both contracts say `actif: true` and differ only in their end date, 2100 or 2020, so the
 * date must decide.
 */
import { TestBed } from '@angular/core/testing';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { ProvidentAnnuityComponent } from './provident-annuity.component';

it.each([
  ['runs', '01012100', false],
  ['has ended, though the back end still reports it as active', '01012020', true],
])('links to the annuity of a provident contract that %s: %s, %s', (_, dateResiliation, isLinked) => {
  const { store } = testApp({ states: [CustomerInfoState] });
  const visionClient = { clientReferent: {}, listeRentes: [{ idRente: 'R1', idContrat: '1', active: true }] };
  // Replaces the whole `customer_info` slice and keeps the others. This comes before the first
  // rendering, which therefore finds the annuity.
  store.reset({ ...store.snapshot(), customer_info: { visionClient } });
  const fixture = TestBed.createComponent(ProvidentAnnuityComponent);
  const contract = { numero: '1', actif: true, systemeOrigine: '04', contractType: '3', dateResiliation };
  fixture.componentRef.setInput('contract', contract);
  fixture.componentRef.setInput('tracking', '');
  fixture.detectChanges();
  expect(!!(fixture.nativeElement as HTMLElement).querySelector('lx-primary-button')).toBe(isLinked);
});
