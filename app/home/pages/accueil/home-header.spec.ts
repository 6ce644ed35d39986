/*
 * Checks through the rendered header that the quick actions follow from the customer view in the
 * store. The two cases differ only in the contract's product code, and the expected texts are
 * translation keys.
 */
import { TestBed } from '@angular/core/testing';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { HomeHeaderComponent } from './home-header.component';

it.each([
  ['263A', ['home.quickAction.assistance']],
  ['256A', []],
])('the home page offers a small company the assistance if its only contract has a number: product %s', (csd, actions) => {
  const { store } = testApp({ states: [CustomerInfoState] });
  const contract = { numero: '1', actif: true, systemeOrigine: '10', codeCie: '01', csd };
  const clientReferent = { infosGeneralesClient: { profil: 'PE' } };
  const visionClient = { clientReferent, listeContrats: [{ ...contract, categorieFamille: { familleProduit: 'protection-numerique' } }] };
  // A reset replaces the whole state, so the snapshot is spread first to keep the other slices.
  store.reset({ ...store.snapshot(), customer_info: { visionClient } });
  const fixture = TestBed.createComponent(HomeHeaderComponent);
  fixture.detectChanges();
  const { ctas } = (fixture.nativeElement as HTMLElement).querySelector('lx-hero-header-3')!;
  expect((ctas as { text: string }[]).map(({ text }) => text)).toEqual(actions);
});
