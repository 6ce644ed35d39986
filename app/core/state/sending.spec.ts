/*
 * Checks `sending` from the first request to the message after a later login, with time and
 * answers controlled by hand. The helper `send` starts an operation with a new sender at each
 * call, so a later attempt learns of an earlier one from what was stored, not from the earlier
 * sender's map of running requests. `answer` then ends the open request, and `log` switches the
 * login on or off. Tests about logouts must log in first, cut off or finish the request, log out,
 * and look for the message after the next login.
 */
import { HttpClient } from '@angular/common/http';
import { Injectable, inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Action, State } from '@ngxs/store';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { UPLOAD_TIMEOUT_MS } from 'app/core/area-constants';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { ModalService } from 'app/core/modals/modal.service';
import { testApp } from 'app/testing/test-app';
import { ClearCustomerData } from './clear-customer-data';
import { sending } from './sending';

class SendAgain {
  static readonly type = '[Test] Send again';
}

@State({ name: 'sender' })
@Injectable()
class SenderState {
  private readonly http = inject(HttpClient);
  /**
   * The outcome text is part of the storage key. As it is the same here as in the helper `send`,
   * an operation sent by this state counts as a repetition of one sent there.
   */
  private readonly send = sending('test', 'iban.assign.outcome');

  @Action(SendAgain)
  sendAgain() {
    return this.send.after(this.http.post('/upload', {}), () => this.http.post('/deposit', {}));
  }
}

describe('sending an operation', () => {
  const openText = vi.fn();
  const whenUnknown = vi.fn();
  let app: ReturnType<typeof testApp>;
  let isApp: boolean;
  let send: (options?: { isRepeatable?: boolean; about?: string }) => string[];

  beforeEach(() => {
    vi.useFakeTimers();
    // A mark left by an earlier test would make the first request of the next one ask for
    // confirmation.
    sessionStorage.clear();
    isApp = false;
    vi.clearAllMocks();
    app = testApp({
      states: [SenderState],
      // Read at each call, so a test can still turn the app into the phone app after this setup.
      isApp: () => isApp,
      providers: [{ provide: ModalService, useValue: { openText } }],
    });
    // Sends nothing by itself: each subscription makes a new POST, so one observable serves for
    // all attempts.
    const request = TestBed.inject(HttpClient).post('/deposit', {});
    send = (options) => {
      // Returned at once and filled as the stream goes on, so a test can keep the array and
      // compare it after the answer.
      const end: string[] = [];
      TestBed.runInInjectionContext(() => sending('test', 'iban.assign.outcome', options))(request, {
        whenUnknown,
        about: options?.about,
      }).subscribe({
        next: () => end.push('answered'),
        complete: () => end.push('completed'),
        error: () => end.push('failed'),
      });
      return end;
    };
  });

  afterEach(() => vi.useRealTimers());

  // Replaces only the `user` slice. The other slices stay, so a message that is showing survives
  // the change of login.
  const log = (isLogged: boolean) => app.store.reset({ ...app.store.snapshot(), user: { isLogged } });
  // `expectOne` throws unless exactly one such request is open. Each answer therefore also proves
  // that the operation was sent, and not twice.
  const answer = (status: number) => app.http.expectOne('/deposit').flush(status < 300 ? {} : null, { status, statusText: 'test' });

  // The statuses lie on both sides of the rule in `isUnknown`: 500 is not in its list and fails as
  // usual, while 504 is. A lost connection has status 0, which is below 300, and a timeout is no
  // HTTP error at all, so both leave the outcome unknown.
  it.each([
    ['an answer', () => answer(200), ['answered', 'completed'], undefined],
    ['a refusal', () => answer(403), ['failed'], undefined],
    ['a failure of the back end', () => answer(500), ['failed'], undefined],
    ['a timeout in a gateway', () => answer(504), ['completed'], 'app.operation.unknown'],
    ['a lost connection', () => app.http.expectOne('/deposit').error(new ProgressEvent('error')), ['completed'], 'app.operation.unknown'],
    ['no answer in time', () => vi.advanceTimersByTime(ANSWER_TIMEOUT_MS), ['completed'], 'app.operation.unknown'],
  ])('ends as it should after %s', (_, finish, end, message) => {
    const ended = send();
    finish();
    expect([ended, app.message(), app.isLoading()]).toEqual([end, message, false]);
    expect(whenUnknown).toHaveBeenCalledTimes(message ? 1 : 0);
  });

  it('goes on when the customer leaves the page', async () => {
    const ended = send();
    await app.router.navigateByUrl('/accueil');
    answer(200);
    expect(ended).toEqual(['answered', 'completed']);
  });

  it('asks before an operation with an unknown outcome is repeated, and no more once the outcome is known', async () => {
    send();
    // The mark in storage is set before sending and removed only by a known outcome, so it is
    // still there after a 504.
    answer(504);
    openText.mockResolvedValue({ role: 'close' });
    const declined = send();
    await vi.waitFor(() => expect(declined).toEqual(['completed']));
    app.http.verify();
    // A request about something else is not a repetition.
    send({ about: 'another contract' });
    answer(200);
    expect(openText).toHaveBeenCalledTimes(1);
    openText.mockResolvedValue({ role: 'confirm' });
    const repeated = send();
    // The confirmation resolves asynchronously, so the request isn't open yet. `answer` throws
    // until it is, and `waitFor` tries again.
    await vi.waitFor(() => answer(200));
    expect(repeated).toEqual(['answered', 'completed']);
    send();
    answer(200);
    expect(openText).toHaveBeenCalledTimes(2);
  });

  it.each([
    ['the page was reloaded', false],
    ['the phone app was closed', true],
  ])('also asks before a repetition if %s before the answer', async (_, isPhone) => {
    isApp = isPhone;
    send();
    // Closing the phone app ends its session storage, so the mark must have been kept elsewhere. A
    // reload keeps that storage, so nothing is cleared for it.
    if (isPhone) sessionStorage.clear();
    openText.mockResolvedValue({ role: 'close' });
    const again = send();
    await vi.waitFor(() => expect(again).toEqual(['completed']));
    // The first request is still open. That exactly one is found shows that the declined
    // repetition sent nothing.
    answer(200);
    expect(openText).toHaveBeenCalledTimes(1);
  });

  it('fails if a file cannot be uploaded, whatever the reason: as nothing was sent, the next attempt needs no confirmation', () => {
    const http = TestBed.inject(HttpClient);
    const send = TestBed.runInInjectionContext(() => sending('test', 'iban.assign.outcome'));
    // Status 0 stands for an upload that gets no answer in time. 200 comes last, as it leaves the
    // deposit open: the loader still shows, and `answer` below can end it.
    for (const status of [0, 504, 200]) {
      const failed = vi.fn();
      send.after(http.post('/upload', {}), () => http.post('/deposit', {})).subscribe({ error: failed });
      const upload = app.http.expectOne('/upload');
      if (status) upload.flush({}, { status, statusText: 'test' });
      else vi.advanceTimersByTime(UPLOAD_TIMEOUT_MS);
      expect([failed.mock.calls.length, app.message(), app.isLoading()]).toEqual([status === 200 ? 0 : 1, undefined, status === 200]);
    }
    answer(200);
    expect(openText).not.toHaveBeenCalled();
  });

  // Each list names the requests answered before the logout. With none, the upload is cut off;
  // with only `/upload`, the deposit is. Both lead to the message.
  it.each([
    ['the uploads', [], 'app.operation.unknown'],
    ['the request', ['/upload'], 'app.operation.unknown'],
    ['nothing, as the answer has come', ['/upload', '/deposit'], undefined],
  ])('tells after the next login what a logout has cut off: %s', (_, answered, message) => {
    log(true);
    const http = TestBed.inject(HttpClient);
    const send = TestBed.runInInjectionContext(() => sending('test', 'iban.assign.outcome'));
    send.after(http.post('/upload', {}), () => http.post('/deposit', {})).subscribe();
    for (const url of answered) app.http.expectOne(url).flush({});
    app.store.dispatch(new ClearCustomerData());
    log(false);
    expect(app.message()).toBeUndefined();
    // Another request before the login, such as for a new password, changes nothing.
    send(http.post('/password', {}), { about: 'password' }).subscribe();
    app.http.expectOne('/password').flush({});
    log(true);
    expect(app.message()).toBe(message);
  });

  // The two times lie on either side of the moment from which the failure counts as seen: a logout
  // after 1000 ms still leads to the message, one after 2000 ms doesn't.
  it.each([
    ['the app logs out when they come back', 1000, 'app.operation.unknown'],
    ['they come back in time', 2000, undefined],
  ])('tells customers after the next login of a request that failed while the page was hidden, if %s: after %i ms', (_, time, message) => {
    const isHidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
    log(true);
    send();
    answer(500);
    isHidden.mockRestore();
    // Restoring the spy fires no event, so the return to the page has to be announced by hand.
    document.dispatchEvent(new Event('visibilitychange'));
    vi.advanceTimersByTime(time);
    log(false);
    // The time spent logged out must not count as time in which the customer could see the
    // failure.
    vi.advanceTimersByTime(60_000);
    log(true);
    expect(app.message()).toBe(message);
  });

  it('hides a message that has waited on a hidden page at a logout, and tells it after the next login', () => {
    const isHidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
    log(true);
    send();
    answer(504);
    // A message that comes together with the logout stays.
    app.store.dispatch(new ClearCustomerData());
    expect(app.message()).toBe('app.operation.unknown');
    vi.advanceTimersByTime(3000);
    isHidden.mockRestore();
    app.store.dispatch(new ClearCustomerData());
    expect(app.message()).toBeUndefined();
    log(false);
    log(true);
    expect(app.message()).toBe('app.operation.unknown');
  });

  it('does not tell after the next login of a failure that customers have seen', () => {
    log(true);
    send();
    // The same status as in the test with the hidden page, but here the page is visible, so
    // nothing is left to tell.
    answer(500);
    log(false);
    log(true);
    expect(app.message()).toBeUndefined();
  });

  it('tells again after the next login if the message may have been missed, but not once it has ended', () => {
    // Called once while logged out, when the message stays due, and once while logged in, which
    // ends it for good.
    const end = () => app.store.dispatch(new ChangeStickyBoxHiddenProperty(true));
    const message = 'app.operation.unknown';
    log(true);
    send();
    answer(504);
    log(false);
    // The login hides all messages.
    end();
    log(true);
    expect(app.message()).toBe(message);
    // Another message that takes the place of this one doesn't count as its end.
    app.store.dispatch(new ShowStickyBox({ text: 'app.error.default.technical.message' }));
    log(false);
    log(true);
    expect(app.message()).toBe(message);
    // A login in the phone app clears what an expired session has left.
    app.store.dispatch(new ClearCustomerData(true));
    end();
    log(false);
    log(true);
    expect(app.message()).toBeUndefined();
  });

  it('tells after the next login if a logout has cut off a second attempt, which had hidden the message about the first one', async () => {
    log(true);
    send();
    answer(504);
    openText.mockResolvedValue({ role: 'confirm' });
    app.store.dispatch(new SendAgain());
    // The message disappears once the confirmed attempt begins. Its upload is never answered, so
    // the logout below cuts it off before the deposit is sent.
    await vi.waitFor(() => expect(app.message()).toBeUndefined());
    app.store.dispatch(new ClearCustomerData());
    log(false);
    log(true);
    expect(app.message()).toBe('app.operation.unknown');
  });

  it('does not ask if a repetition does no harm', () => {
    // With `isRepeatable`, no mark is stored, so the second call finds none and sends at once,
    // even after a 504.
    send({ isRepeatable: true });
    answer(504);
    send({ isRepeatable: true });
    answer(200);
    expect(openText).not.toHaveBeenCalled();
  });
});
