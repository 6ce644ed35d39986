/*
 * Tests the customer data page as a class, with an empty template, against a store with the app's
 * own states. `open` puts a profile and a declaration into the store and then creates the page.
 * The tests act as the customer would by calling the page's methods or changing its controls, and
 * mostly compare what ends up in the declaration. Brackets such as `page['next']` give access to
 * protected members.
 */
import { TestBed } from '@angular/core/testing';
import { AuthenticationState } from 'app/authentication/state/authentication.state';
import type { ClaimDeclarationCustomer } from 'app/claims/rules/claim-declaration';
import { UpdateClaimDeclaration, UpdateDeclarationFromCustomerInfoPage } from 'app/claims/state/claims.actions';
import { ClaimsState } from 'app/claims/state/claims.state';
import { ContractState } from 'app/contracts/state/contract.state';
import { inForm } from 'app/core/http/in-form';
import { type Contract, VISION_CLIENT } from 'app/customer/api/customer-records';
import { CustomerInfoState } from 'app/customer/state/customer-info.state';
import { testApp } from 'app/testing/test-app';
import { ClaimCustomerInfoPage } from './claim-customer-info.page';

function open(clientReferent: object, familleProduit: string, customer?: ClaimDeclarationCustomer) {
  // Without imports and template no child component is needed, while the fields, effects and
  // subscriptions of the page still work.
  TestBed.overrideComponent(ClaimCustomerInfoPage, { set: { imports: [], template: '' } });
  const { store } = testApp({ states: [AuthenticationState, ClaimsState, ContractState, CustomerInfoState] });
  // The profile has to be there before the page is created, as the form takes the names from it
  // just once.
  store.reset({ ...store.snapshot(), customer_info: { visionClient: inForm(VISION_CLIENT)({ clientReferent }) } });
  const product = { numero: '1', categorieFamille: { familleProduit } } as Contract;
  // Also needed first: the page reads the product of the declaration while its fields are
  // initialized and would throw without a declaration.
  store.dispatch(new UpdateClaimDeclaration({ declaration: { product, customer } }));
  const fixture = TestBed.createComponent(ClaimCustomerInfoPage);
  // Runs the effects, which fill in the e-mail address and phone number from the profile if the
  // declaration has no customer.
  fixture.detectChanges();
  return {
    page: fixture.componentInstance,
    store,
    // Changes the declaration behind the page's back, as a later page would.
    change: (data: ClaimDeclarationCustomer) =>
      store.dispatch(new UpdateDeclarationFromCustomerInfoPage({ declaration: { customer: data } })),
    declared: () => store.selectSnapshot(ClaimsState.currentDeclaration)?.customer,
  };
}

describe('the customer data page of a declaration', () => {
  it.each([
    { mail: 'lea@roy.example', telPortable: '0639981204' },
    { mail: 'lea@roy.example ', telPortable: '+33 (0)6.39.98.12.04', telFixe: '0199000001' },
    { mail: 'lea@roy.example', telPortable: '  ', telFixe: '639981204' },
  ])('accepts the contact details of the profile without marking them as changed: %j', (contactPerso) => {
    const { page, declared } = open({ contactPerso, infosGeneralesClient: { nom: 'Roy', raisonSociale: ' ' } }, 'auto-moto');
    // The company name of one space is trimmed to nothing, so the page shows the last and first
    // name; the missing first name becomes an empty text.
    expect(page['names'].map(({ control }) => control.value)).toEqual(['Roy', '']);
    page['next']();
    // All three profiles lead to the same number: the second has a country prefix and dots, and in
    // the third a blank mobile number gives way to the landline `639981204`, which gains its
    // leading zero.
    expect(declared()).toMatchObject({ email: 'lea@roy.example', phone: '0639981204', majEmail: false, majTelephone: false });
  });

  it('shows and keeps contact details that were changed in the summary meanwhile', () => {
    const { page, change, declared } = open({ contactPerso: { mail: 'lea@roy.example', telPortable: '0639981204' } }, 'auto-moto');
    page['next']();
    change({ ...declared(), email: 'new@roy.example', majEmail: true });
    // Copies the declaration into the form. Without this, `next()` would store the old address
    // from the form again.
    page.ionViewWillEnter();
    page['next']();
    expect(declared()).toMatchObject({ email: 'new@roy.example', majEmail: true, majTelephone: false });
  });

  it('keeps corrected contact details if the customer chooses the same contract again', () => {
    const { page, store, change, declared } = open({ contactPerso: { mail: 'lea@roy.example', telPortable: '0639981204' } }, 'auto-moto');
    page['next']();
    change({ ...declared(), email: 'new@roy.example', majEmail: true });
    page.ionViewWillEnter();
    // This product has no family, which doesn't matter, as the page keeps the product it read when
    // it was created.
    store.dispatch(new UpdateClaimDeclaration({ declaration: { product: { numero: '1' } as Contract } }));
    page.ionViewWillEnter();
    page['next']();
    expect(declared()).toMatchObject({ email: 'new@roy.example', majEmail: true });
  });

  it('stores half an e-mail address at once, and marks the data as incomplete', () => {
    const { page, declared } = open({ contactPerso: { mail: 'lea@roy.example', telPortable: '0639981204' } }, 'auto-moto');
    const { email } = page['form'].controls;
    const type = (text: string) => {
      // `setValue` alone leaves a control pristine, and the page stores changes only once the form
      // is dirty.
      email.markAsDirty();
      email.setValue(text);
      // Entering the page again writes the stored address into the field, so this also shows that
      // storing hasn't altered half-typed text.
      page.ionViewWillEnter();
      return [email.value, declared()?.email, declared()?.isIncomplete];
    };
    expect(type('new@')).toEqual(['new@', 'new@', true]);
    expect(type('new@roy.example')).toEqual(['new@roy.example', 'new@roy.example', false]);
  });

  it('is valid right after a reload if every question is answered', () => {
    // The profile is empty, so every answer comes from the declaration, and nothing is typed
    // before the check.
    const { page } = open({}, 'habitation', {
      ...{ email: 'lea@roy.example', phone: '0639981204', quality: 'PROPRIETAIRE_NON_OCCUPANT' },
      ...{ rentFurnished: 'Non', occupantInPlace: 'Oui', holiday: 'Oui', holidayDate: '2027-01-15' },
    });
    expect(page['isValid']()).toBe(true);
  });
});
