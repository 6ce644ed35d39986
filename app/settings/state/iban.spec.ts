/*
 * Drives a change of the bank account through store actions and checks the requests, addresses,
 * messages and further actions that follow. The helpers form the flow: `verify` has an IBAN
 * checked and answers the check, `accept` goes on from a positive answer to the step for the code,
 * and `confirm` submits the code. An assignment is sent only if `accept` came before `confirm`.
 * The app and the list of recorded actions are created anew for each test, while `hasEnded` is
 * reset by each `confirm`.
 */
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Actions, State, ofActionDispatched } from '@ngxs/store';
import { HandleOtpError } from 'app/authentication/state/strong-authentication.actions';
import { ModalService } from 'app/core/modals/modal.service';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import type { ContractBankDetails } from 'app/customer/api/personal-data-records';
import { CUSTOMER_PROFILE } from 'app/customer/state/customer-info.selectors';
import { CustomerInfoStateGetBankDetails, CustomerInfoStateResetBankDetails } from 'app/customer/state/customer-profile.actions';
import { testApp } from 'app/testing/test-app';
import { AssignIban, GetIbanVerificationStatus, ValidateIbanContractsStep } from './iban.actions';
import { IbanNavigateState, IbanState } from './iban.state';

const BANK_DETAILS = 'https://oapi/oapi-eci-ws/api/user/coordonnees-bancaires/v1';
const VERIFICATION = `${BANK_DETAILS}/verifie-iban?iban=FR7699058012200031055208152`;
const ASSIGNMENT = `${BANK_DETAILS}/affecte-iban?otp-context-id=id&otp-context-hash=hash&otp-response=123456`;
const STEPS = '/parametres/modification-coordonnees-bancaires';

/**
 * The first account has no assignment status, so code that looks for `enAttente` has to get past a
 * null before it reaches the second one.
 */
const contract = (numContrat: string, contratEligibiliteModification: string, enAttente?: boolean) =>
  ({
    numContrat,
    contratEligibiliteModification,
    coordonneesBancaires: [{ statutAffectation: null }, { statutAffectation: { enAttente } }],
  }) as ContractBankDetails;

/**
 * Only A may be assigned: B isn't eligible, and C is eligible but has `enAttente` set on one of
 * its accounts.
 */
const contrats = [
  contract('A', 'ELIGIBLE_MODIF_IBAN_AVEC_TEL'),
  contract('B', 'NON_ELIGIBLE'),
  contract('C', 'ELIGIBLE_MODIF_IBAN_AVEC_TEL', true),
];

/**
 * Holds the contracts under the name of the profile state, where the selectors look for them, so
 * the tests need no request to load them.
 */
@State({ name: CUSTOMER_PROFILE, defaults: { proposition: {}, bankDetails: { contrats } } })
@Injectable()
class ProfileState {}

describe('a change of the bank account', () => {
  let app: ReturnType<typeof testApp>;
  let asked: object[];
  /** Whether the operation has ended. Until then, the loader shows, so the operation must not wait for the page that it opens. */
  let hasEnded: boolean;

  // Navigation ends asynchronously, so the address is checked repeatedly until it matches.
  const opens = (address: string) => vi.waitFor(() => expect(app.router.url).toBe(address));
  // The IBAN is typed in small letters with spaces, but the expected address has capitals and no
  // spaces, so each check covers this conversion too.
  const verify = (answer: object, options = {}) => {
    app.store.dispatch(new GetIbanVerificationStatus('fr76 9905 8012 2000 3105 5208 152'));
    app.http.expectOne(VERIFICATION).flush(answer, options);
  };
  const accept = async () => {
    verify({ retours: [{ codeRetour: '0', libelleRetour: 'IBAN valide' }] });
    await opens(`${STEPS}/choix-contrat`);
    app.store.dispatch(new ValidateIbanContractsStep({ reimbursement: false }));
    await opens(`${STEPS}/validation`);
  };
  const confirm = () => {
    hasEnded = false;
    app.store.dispatch(new AssignIban('id', 'hash', '123456')).subscribe({ complete: () => (hasEnded = true) });
  };

  beforeEach(() => {
    // Otherwise, what one test leaves in the session storage could reach the next one.
    sessionStorage.clear();
    // The customer confirms that a request is to be sent again.
    const modals = { provide: ModalService, useValue: { openText: async () => ({ role: 'confirm' }) } };
    app = testApp({ states: [ProfileState, IbanState, IbanNavigateState], providers: [modals] });
    asked = [];
    // Subscribed before a test dispatches anything, as earlier actions aren't repeated to a late
    // subscriber. Other kinds of actions aren't recorded.
    TestBed.inject(Actions)
      .pipe(ofActionDispatched(HandleOtpError, CustomerInfoStateGetBankDetails, CustomerInfoStateResetBankDetails))
      .subscribe((action: object) => asked.push(action));
  });

  it.each([
    ['refused', { retours: [{ codeRetour: '25', libelleRetour: 'Clé IBAN incorrecte' }] }, {}, 'Clé IBAN incorrecte'],
    ['checked without a result', { retours: [] }, {}, 'app.error.default.technical.message'],
    ['not checked', {}, { status: 500, statusText: '' }, 'app.error.default.technical.message'],
  ])('an account that is %s cannot be used, even after another one was accepted', async (_, answer, options, text) => {
    // Three answers follow each other: a refusal, an acceptance and the case under test. The first
    // refusal must not block the acceptance, and the acceptance must not outlive the last answer.
    verify({ retours: [{ codeRetour: '12', libelleRetour: 'Cette banque ne permet pas les prélèvements' }] });
    await accept();
    verify(answer, options);
    expect([app.message(), app.isLoading()]).toEqual([text, false]);
    app.store.dispatch(new ValidateIbanContractsStep({ reimbursement: true }));
    await opens(`${STEPS}/saisie-iban`);
    // Without an accepted account, confirming must send nothing. `verify` fails if a request is
    // still open.
    confirm();
    app.http.verify();
  });

  it('cancels the check when the customer leaves the page', async () => {
    app.store.dispatch(new GetIbanVerificationStatus('FR7699058012200031055208152'));
    const check = app.http.expectOne(VERIFICATION);
    // The check is still unanswered here, so leaving the page has to cancel it and hide the
    // loader.
    await app.router.navigateByUrl('/accueil');
    expect([check.cancelled, app.isLoading()]).toEqual([true, false]);
  });

  it('assigns the account to the eligible contracts only once, and loads the new bank details', async () => {
    await accept();
    confirm();
    const call = app.http.expectOne(ASSIGNMENT);
    expect(call.request.body).toEqual({
      iban: 'FR7699058012200031055208152',
      contratsAffectes: [{ numContrat: 'A', typePrelevement: true, typeRemboursement: false }],
    });
    call.flush({});
    // Checked right after the answer and before waiting for the page. In the reverse order, the
    // test would also pass if the operation waited for the navigation.
    expect(hasEnded).toBe(true);
    await opens(`${STEPS}/confirmation`);
    expect(asked).toEqual([new CustomerInfoStateGetBankDetails(true)]);
    // The account was used up by the first request, so a second confirmation leads back to the
    // first step and sends nothing.
    confirm();
    await opens(`${STEPS}/saisie-iban`);
    app.http.verify();
  });

  it('cancels the request and hides the loader when the customer is logged out', async () => {
    await accept();
    confirm();
    app.store.dispatch(new ClearCustomerData());
    expect([app.http.expectOne(ASSIGNMENT).cancelled, app.isLoading()]).toEqual([true, false]);
  });

  it('tells that the outcome is unknown instead of reporting a refusal, and discards the old bank details', async () => {
    await accept();
    confirm();
    // A gateway timeout doesn't tell whether the server carried out the assignment, so neither
    // success nor refusal may be reported.
    app.http.expectOne(ASSIGNMENT).flush(null, { status: 504, statusText: '' });
    await opens('/parametres');
    expect([app.message(), app.isLoading()]).toEqual(['app.operation.unknown', false]);
    // The old bank details are discarded, not loaded again at once, and the code isn't reported as
    // wrong.
    expect(asked).toEqual([new CustomerInfoStateResetBankDetails()]);
  });

  it.each([
    [
      'a refused code keeps the page for the code open',
      { status: 403, body: { data: { code: '2' } } },
      [new HandleOtpError('2')],
      `${STEPS}/validation`,
    ],
    [
      'a refusal without an error code counts as an expired code',
      { status: 403, body: null },
      [new HandleOtpError(undefined)],
      `${STEPS}/validation`,
    ],
    ['any other failure leads to the settings', { status: 500, body: null }, [], '/parametres'],
  ])('%s, and the customer can try again', async (_, { status, body }, errors, address) => {
    await accept();
    confirm();
    app.http.expectOne(ASSIGNMENT).flush(body, { status, statusText: '' });
    expect(hasEnded).toBe(true);
    await opens(address);
    // Only a 403 is passed on as an error of the code. For the 500, the list stays empty.
    expect(asked).toEqual(errors);
    confirm();
    // A second request proves that the accepted account was kept after the failure, so the
    // customer needn't enter it again.
    app.http.expectOne(ASSIGNMENT);
  });
});
