/*
 * Checks that an annuity page writes its own number to the store on entering, not on creation.
 */
import { TestBed } from '@angular/core/testing';
import { ActivatedRoute, convertToParamMap } from '@angular/router';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { getAnnuityNumber } from '../../state/contract.selectors';
import { ContractState } from '../../state/contract.state';
import { AnnuityContractPage } from './annuity.page';

it('stores the number of the annuity on screen, also after going back from another one', () => {
  // Both pages get this same object. Its snapshot is replaced before each page is created, and the
  // page reads it at that moment.
  const route = { snapshot: {} };
  const { store } = testApp({
    states: [AuthenticationState, CustomerInfoState, ContractState],
    providers: [{ provide: ActivatedRoute, useValue: route }],
  });
  const [first, second] = ['R1', 'R2'].map((annuityNumber) => {
    route.snapshot = { pathFromRoot: [{ paramMap: convertToParamMap({ annuityNumber }) }] };
    return TestBed.runInInjectionContext(() => new AnnuityContractPage());
  });
  // The third visit uses the first page again. If only the constructor stored the number, the
  // result would be R2 three times, as both pages exist before the first visit.
  const seen = [first, second, first].map((page) => {
    page.ionViewWillEnter();
    return store.selectSnapshot(getAnnuityNumber);
  });
  expect(seen).toEqual(['R1', 'R2', 'R1']);
});
