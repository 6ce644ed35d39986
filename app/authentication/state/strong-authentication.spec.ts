/*
 * Runs the states of the confirmation against a mocked HTTP back end and the real router, with a
 * small state in place of the flows that carry out the confirmed operation. Most tests first go
 * through `ask`, which leaves a request for a code open, and then answer that request themselves.
 * The results are read from the recorded actions, the URL, the modal mock and the loader.
 */
import { HttpTestingController } from '@angular/common/http/testing';
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Action, Actions, State, Store, ofActionDispatched } from '@ngxs/store';
import { Subject } from 'rxjs';
import { LoaderState } from 'app/core/feedback/loader.state';
import { ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { ModalService } from 'app/core/modals/modal.service';
import { ExceptionalDepositStateNavigateToDepositDetail, PostExceptionalDeposit } from 'app/individual-retirement/state/deposit.actions';
import { AssignIban } from 'app/settings/state/iban.actions';
import { testApp } from 'app/testing/test-app';
import { otpQuery } from '../rules/one-time-codes';
import { GetOtp, HandleOtpError, InitializeTwoFactorAuthentication, ValidateOtp } from './strong-authentication.actions';
import { StrongAuthenticationNavigateState, StrongAuthenticationState } from './strong-authentication.state';

/**
 * Each path contains the word by which the state recognises its flow. The slash in '12/A' belongs
 * to a single segment, so the path must be kept as segments and not as joined text.
 */
const IBAN_STEP = ['parametres', 'modification-coordonnees-bancaires', 'validation'];
const DEPOSIT_STEP = ['retraite-individuelle', 'versement-exceptionnel', '12/A', 'etape-5'];
const IBAN_SENDING = 'https://oapi/oapi-eci-ws/api/private/securite/v1/envoi-sms-otp';
const DEPOSIT_SENDING = 'https://apigee/vunsec/api/private/securite/v1/envoi-sms-otp';

/** Stands for the operations that customers confirm with a code. */
@State({ name: 'flows' })
@Injectable()
class FlowsState {
  /**
   * Stays open until a test completes it, which keeps the confirmed operation pending and the
   * loader visible.
   */
  readonly answer$ = new Subject<void>();

  @Action([AssignIban, PostExceptionalDeposit])
  confirm() {
    return this.answer$;
  }
}

describe('the confirmation by one-time code', () => {
  let store: Store;
  let http: HttpTestingController;
  let dispatched: object[];
  const openText = vi.fn();

  // Brings a flow to the point where its request for a code is waiting for an answer. It first
  // navigates to the step, because the state picks the flow from the current URL.
  async function ask(baseRoute: string[], isReSend = false): Promise<void> {
    await TestBed.inject(Router).navigate(['/', ...baseRoute]);
    store.dispatch(new InitializeTwoFactorAuthentication({ mobileNumber: '0639980001', baseRoute }));
    // The router works asynchronously. Without this wait, the code would be requested before the
    // page for it is open.
    await vi.waitFor(() => expect(TestBed.inject(Router).url).toMatch(/\/auth\/envoi-code$/));
    store.dispatch(new GetOtp(isReSend));
  }

  beforeEach(() => {
    openText.mockClear();
    testApp({
      states: [FlowsState, StrongAuthenticationState, StrongAuthenticationNavigateState],
      providers: [{ provide: ModalService, useValue: { openText } }],
    });
    store = TestBed.inject(Store);
    http = TestBed.inject(HttpTestingController);
    dispatched = [];
    // Records the actions themselves at the moment of dispatch, so the tests can compare their
    // order and their payloads.
    TestBed.inject(Actions)
      .pipe(ofActionDispatched(AssignIban, PostExceptionalDeposit, ExceptionalDepositStateNavigateToDepositDetail, ShowStickyBox))
      .subscribe((action: object) => dispatched.push(action));
  });

  it.each([
    [IBAN_STEP, IBAN_SENDING, new AssignIban('id', 'hash', '123456')],
    [DEPOSIT_STEP, DEPOSIT_SENDING, new PostExceptionalDeposit({ otpContextId: 'id', otpContextHash: 'hash', otpResponse: '123456' })],
  ])(
    'on the page %s, passes the code with the data of the last sending to the calling flow, only once after a double tap',
    async (step, sending, confirmation) => {
      await ask(step);
      // These values must not reach the confirmation: the second sending below replaces them.
      http.expectOne(sending).flush({ data: { contextId: 'old', contextHash: 'old' } });
      await vi.waitFor(() => expect(TestBed.inject(Router).url).toMatch(/\/auth\/saisie-code$/));
      // A repeated sending opens the modal and doesn't navigate, so the test needs no wait for the
      // URL here.
      store.dispatch(new GetOtp(true));
      http.expectOne(sending).flush({ data: { contextId: 'id', contextHash: 'hash' } });
      expect(openText).toHaveBeenCalledWith(expect.objectContaining({ title: 'strong.auth.validation.otp.resend.popin.title' }));
      // The first dispatch shows the loader synchronously. The second finds it visible and is
      // dropped, so only one confirmation is recorded.
      store.dispatch(new ValidateOtp('123456'));
      store.dispatch(new ValidateOtp('123456'));
      expect([dispatched, store.selectSnapshot(LoaderState.isVisible)]).toEqual([[confirmation], true]);
      // Completing the answer ends the confirmed action, and only then is the loader hidden.
      TestBed.inject(FlowsState).answer$.complete();
      expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
    },
  );

  it('asks the customer to wait before the next code, and leaves the flow if no code can be sent', async () => {
    await ask(DEPOSIT_STEP);
    // This refusal only opens a modal. The customer stays on the page and can ask again, as the
    // next dispatch does.
    http.expectOne(DEPOSIT_SENDING).flush({ code: '1302' }, { status: 403, statusText: '' });
    expect(openText).toHaveBeenCalledWith(expect.objectContaining({ title: 'strong.auth.validation.otp.resend.popin.ko.title' }));
    store.dispatch(new GetOtp(false));
    http.expectOne(DEPOSIT_SENDING).flush(null, { status: 500, statusText: '' });
    // Both actions come from the second answer, a failure without a body: the message first, then
    // the way out of the flow.
    expect(dispatched).toEqual([expect.any(ShowStickyBox), new ExceptionalDepositStateNavigateToDepositDetail()]);
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
  });

  it('cancels the request for a code when the customer leaves the page', async () => {
    await ask(IBAN_STEP);
    const sending = http.expectOne(IBAN_SENDING);
    await TestBed.inject(Router).navigate(['/accueil']);
    expect(sending.cancelled).toBe(true);
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
    // A cancelled request must not count as a failed sending, which would show a message and
    // navigate once more.
    expect(dispatched).toEqual([]);
  });

  // The last row has no code at all. Its lookup finds no entry and falls back to the message about
  // expiry.
  it.each([
    ['2', 'invalid.code'],
    ['1009', 'limit.reach'],
    [undefined, 'expired.code'],
  ])('shows a message for the error code %s', (code, text) => {
    store.dispatch(new HandleOtpError(code));
    expect(store.selectSnapshot(StickyBoxState.message).text).toBe(`strong.auth.validation.otp.${text}.message`);
  });

  it('encodes special characters in the query', () => {
    // Left as they are, '&' and '=' would split a value: '1&x=2' would end the response at 1 and
    // add a parameter x. A plain '+' is commonly read as a space.
    expect(otpQuery({ otpContextId: 'a&b', otpContextHash: 'c+d=', otpResponse: '1&x=2' })).toBe(
      'otp-context-id=a%26b&otp-context-hash=c%2Bd%3D&otp-response=1%26x%3D2',
    );
  });
});
