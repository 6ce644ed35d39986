/*
 * Runs an exceptional deposit through the real store, router and a fake HTTP backend, from its
 * start to its recording, refusal, cancellation or clearing. The setup leaves a deposit of 500
 * that is already agreed to, so a test can post it at once or first change one condition. Posting
 * goes through the helper that returns the pending request, and the test decides how the backend
 * answers. The checks then compare the page opened, the actions dispatched, the loader, and what
 * is left in the deposit state.
 */
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Actions, State, ofActionDispatched } from '@ngxs/store';
import { HandleOtpError } from 'app/authentication/state/strong-authentication.actions';
import { RetirementContractPageClearExceptionalDepositEligibility } from 'app/contracts/state/contract.actions';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import { CustomerStorageService } from 'app/core/storage/customer-storage.service';
import { WayBackService } from 'app/shell/way-back.service';
import { WayBackState } from 'app/shell/way-back.state';
import { testApp } from 'app/testing/test-app';
import type { DepositFundAllocation, ExceptionalDepositAggregatedInfo } from '../api/deposit-records';
import { InitializeExceptionalDepositState, PostExceptionalDeposit, UpdateStateExceptionalDeposit } from './deposit.actions';
import { ExceptionalDepositFacadeService } from './deposit.facade';
import * as Selectors from './deposit.selectors';
import { ExceptionalDepositNavigate, ExceptionalDepositState } from './deposit.state';

/**
 * The slashes belong to the number. Page addresses need them encoded as %2F to keep the number in
 * one segment, while the recording URL has them as plain path separators.
 */
const NUMBER = '448/310/2295';
const CONTRACT_PAGE = '/contrats/retraite-individuelle/448%2F310%2F2295';
const FUNNEL = '/retraite-individuelle/versement-exceptionnel/448%2F310%2F2295';
/**
 * The hash `a+b=` must arrive as `a%2Bb%3D`, because an unencoded plus sign in a query can be read
 * as a space.
 */
const RECORDING =
  'https://apigee/vunret/api/user/contrats/retraite/448/310/2295/v1/versement-exceptionnel/enregistrement' +
  '?otp-context-id=id&otp-context-hash=a%2Bb%3D&otp-response=123456';

const line = (nomFonds: string, numeroFonds: number, pourcentageRepartition: number): DepositFundAllocation => ({
  codeISINFonds: nomFonds,
  nomFonds,
  numeroFonds,
  pourcentageRepartition,
});
/**
 * Shares only the fund number 1 with the "En euros" line of the split. The different name, share
 * and ISIN show which values of the merged line come from which source.
 */
const euroFund = { ...line('Euro', 1, 0), codeFamille: '01', codeISINFonds: null };
/**
 * The shares add up to 30.1 + 15.2 + 4.7 = 50, which leaves exactly half for the euro fund.
 */
const [a, b, c] = [line('A', 2, 30.1), line('B', 3, 15.2), line('C', 4, 4.7)];
const info = (repartitionFonds?: DepositFundAllocation[]): ExceptionalDepositAggregatedInfo => ({
  contractNumber: NUMBER,
  eligibility: { eligible: true, reglesRepartitions: {}, coordonneesBancaires: { iban: 'FR76' } },
  repartitionFonds,
});

/**
 * Stands in for the state of the contracts. Its fund number 1 is what lets `repartitionsFondsUC`
 * leave out the euro line; without a euro fund, that selector returns all lines.
 */
@State({ name: 'contracts', defaults: { retirementFundsDetails: { [NUMBER]: { listeFonds: [{ codeFamille: '01', numeroFonds: 1 }] } } } })
@Injectable()
class ContractsState {}

describe('an exceptional deposit', () => {
  let app: ReturnType<typeof testApp>;
  let asked: object[];
  /** Whether the operation has ended. Until then, the loader shows, so the operation must not wait for the page that it opens. */
  let hasEnded: boolean;

  // Polls the address, because the router finishes a navigation asynchronously, after the dispatch
  // has returned.
  const opens = (address: string) => vi.waitFor(() => expect(app.router.url).toBe(address));
  const begin = (split?: DepositFundAllocation[]) =>
    app.store.dispatch(new InitializeExceptionalDepositState(info(split), { contractNumber: NUMBER, fund: euroFund }));
  const deposit = () => app.store.selectSnapshot(Selectors.deposit);
  // Returns the request while it is still unanswered, so the caller must flush it, fail it or
  // cause its cancellation. `expectOne` fails unless exactly one request with this URL is open.
  const confirm = () => {
    hasEnded = false;
    const deposit = new PostExceptionalDeposit({ otpContextId: 'id', otpContextHash: 'a+b=', otpResponse: '123456' });
    app.store.dispatch(deposit).subscribe({ complete: () => (hasEnded = true) });
    return app.http.expectOne(RECORDING);
  };

  beforeEach(() => {
    sessionStorage.clear();
    app = testApp({
      states: [ContractsState, ExceptionalDepositState, ExceptionalDepositNavigate, WayBackState],
      // The deposit was opened by its URL, so there is no page to go back to.
      providers: [{ provide: WayBackService, useValue: { place: 0, lastPlace: 0, pages: [{}] } }],
    });
    asked = [];
    // Subscribes before the deposit begins, so that no matching action of the test is missed. The
    // list keeps the order of dispatch.
    TestBed.inject(Actions)
      .pipe(ofActionDispatched(HandleOtpError, RetirementContractPageClearExceptionalDepositEligibility))
      .subscribe((action: object) => asked.push(action));
    // The euro line comes first here on purpose, so that the test of the order can see it move to
    // the end.
    begin([line('En euros', 1, 50), a, b, c]);
    const { repartitionFonds, cotisationPeriodique } = deposit();
    const given = { montantBrut: 500, repartitionFonds, cotisationPeriodique };
    app.store.dispatch(new UpdateStateExceptionalDeposit({ deposit: given, contractNumber: NUMBER, isAgreed: true }));
  });

  it('starts from the current split, with the euro fund last', () => {
    const euroLine = { ...euroFund, nomFonds: 'En euros', pourcentageRepartition: 50, montantInvesti: undefined };
    expect(deposit().repartitionFonds).toEqual([a, b, c, euroLine]);
    // `toBe` compares exactly, so a binary rounding error in the sum of the three shares would
    // fail here.
    expect(app.store.selectSnapshot(Selectors.repartitionUc)).toBe(50);
    expect(app.store.selectSnapshot(Selectors.repartitionsFondsUC)).toEqual([a, b, c]);
  });

  // Both final addresses contain the contract number, so a second deposit on the same contract has
  // the same ones. Beginning must remove their marks.
  it('does not show the outcome of an earlier one as its own', () => {
    const kept = TestBed.inject(CustomerStorageService);
    const ends = ['etape-6', 'erreur'].map((end) => `${FUNNEL}/${end}`);
    ends.forEach((url) => kept.addEnd(url));
    begin();
    expect(ends.filter((url) => kept.isEnd(url))).toEqual([]);
  });

  // Two lines without a euro fund stay as they are, with 30.1 + 15.2 = 45.3 and no euro line
  // added. A missing split becomes an empty list with a share of 0.
  it.each([
    ['without the euro fund', [a, b], 45.3],
    ['unknown', undefined, 0],
  ])('keeps a current split that is %s', (_, split, share) => {
    begin(split);
    expect([deposit().repartitionFonds, app.store.selectSnapshot(Selectors.repartitionUc)]).toEqual([split ?? [], share]);
  });

  it('is sent unchanged, and the app checks again whether another one is allowed', async () => {
    const call = confirm();
    expect(call.request.body).toEqual(deposit());
    call.flush(null);
    // Checked before waiting for the page, which proves that the operation ends with the answer
    // and not with the navigation.
    expect(hasEnded).toBe(true);
    await opens(`${FUNNEL}/etape-6`);
    expect([asked, app.isLoading()]).toEqual([[new RetirementContractPageClearExceptionalDepositEligibility(NUMBER)], false]);
    app.store.dispatch(new PostExceptionalDeposit({ otpContextId: 'id', otpContextHash: 'a+b=', otpResponse: '123456' }));
    // Fails if the second dispatch has left a request open, so a recorded deposit can't be posted
    // twice.
    app.http.verify();
  });

  // The deposit is agreed to again before the second code, so a missing agreement can't be what
  // stops the second request. The second dispatch must still emit, or its caller would wait
  // forever.
  it('is not sent again with a new code while it is being sent', () => {
    const call = confirm();
    const end = vi.fn();
    // The customer has gone back to the summary, and agreed again.
    app.store.dispatch(new UpdateStateExceptionalDeposit({ deposit: { ...deposit() }, contractNumber: NUMBER, isAgreed: true }));
    app.store.dispatch(new PostExceptionalDeposit({ otpContextId: 'new', otpContextHash: 'new', otpResponse: '654321' })).subscribe(end);
    call.flush(null);
    app.http.verify();
    expect(end).toHaveBeenCalled();
  });

  it('is not sent if it has changed since the customer agreed to it', async () => {
    // Without `isAgreed`, the new amount of 900 replaces the agreed 500 and the agreement no
    // longer holds. Posting then sends nothing and opens the contract's page.
    app.store.dispatch(new UpdateStateExceptionalDeposit({ deposit: { ...deposit(), montantBrut: 900 }, contractNumber: NUMBER }));
    app.store.dispatch(new PostExceptionalDeposit({ otpContextId: 'id', otpContextHash: 'a+b=', otpResponse: '123456' }));
    app.http.verify();
    await opens(CONTRACT_PAGE);
  });

  it('is kept if the code is refused', () => {
    confirm().flush({ code: '1009' }, { status: 403, statusText: '' });
    // The list holds only the code error, so the eligibility isn't cleared, and the amount of 500
    // remains for another try.
    expect([asked, deposit().montantBrut]).toEqual([[new HandleOtpError('1009')], 500]);
  });

  it.each([
    ['refused', 500, `${FUNNEL}/erreur`, undefined],
    ['sent without an answer', 504, CONTRACT_PAGE, 'app.operation.unknown'],
    ['interrupted', 0, CONTRACT_PAGE, 'app.operation.unknown'],
  ])('is cleared when it is %s, and cannot be sent again', async (_, status, address, text) => {
    const call = confirm();
    // Status 0 means that no response arrived, which the test backend simulates with an error
    // event instead of an answer.
    if (status) call.flush(null, { status, statusText: '' });
    else call.error(new ProgressEvent('error'));
    expect(hasEnded).toBe(true);
    await opens(address);
    // A refusal has its own page and therefore no message. With 504 or 0 the deposit may have been
    // recorded, so the customer reads that the outcome is unknown.
    expect([asked.length, deposit().montantBrut, app.isLoading(), app.message()]).toEqual([1, 0, false, text]);
    app.store.dispatch(new PostExceptionalDeposit({ otpContextId: 'id', otpContextHash: 'a+b=', otpResponse: '123456' }));
    app.http.verify();
    await opens(CONTRACT_PAGE);
  });

  it('is sent without a confirmation if only the outcome of a deposit on another contract is unknown', () => {
    confirm().flush(null, { status: 504, statusText: '' });
    const contractNumber = '467/310/2296';
    // The order matters: the update sets the other contract and the agreement that the post needs.
    // The request must be open right after the dispatch, so nothing may be asked first.
    app.store.dispatch([
      new UpdateStateExceptionalDeposit({ deposit: deposit(), contractNumber, isAgreed: true }),
      new PostExceptionalDeposit({ otpContextId: 'id', otpContextHash: 'a+b=', otpResponse: '123456' }),
    ]);
    app.http.expectOne(({ url }) => url.includes(contractNumber));
  });

  it('is cleared at the logout, so that the next customer does not see it', () => {
    const call = confirm();
    app.store.dispatch(new ClearCustomerData());
    // The logout comes while the request is pending, so it must cancel the call and hide the
    // loader as well as empty the state.
    expect([call.cancelled, app.isLoading(), app.store.selectSnapshot(Selectors.currentContractNumber)]).toEqual([true, false, '']);
    expect(app.store.selectSnapshot(Selectors.eligibility).coordonneesBancaires).toBeUndefined();
  });

  it('is cleared when the customer returns to the contract', async () => {
    // Called without a number, so the default reads it from the state before anything is
    // dispatched. The clearing of the eligibility therefore still gets the number, although the
    // deposit is cleared just before it.
    TestBed.inject(ExceptionalDepositFacadeService).navigateToCurrentContractExceptionalDeposit();
    await opens(CONTRACT_PAGE);
    expect([deposit().montantBrut, asked]).toEqual([0, [new RetirementContractPageClearExceptionalDepositEligibility(NUMBER)]]);
  });
});
