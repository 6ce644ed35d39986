import { HttpClient } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { ModalService } from 'app/core/modals/modal.service';
import { testApp } from 'app/testing/test-app';
import { sending } from './sending';

describe('sending an operation', () => {
  const openText = vi.fn();
  const whenUnknown = vi.fn();
  let app: ReturnType<typeof testApp>;
  let isApp: boolean;
  let send: (options?: { isRepeatable?: boolean; about?: string }) => string[];

  beforeEach(() => {
    vi.useFakeTimers();
    sessionStorage.clear();
    isApp = false;
    vi.clearAllMocks();
    app = testApp({
      isApp: () => isApp,
      providers: [{ provide: ModalService, useValue: { openText } }],
    });
    const request = TestBed.inject(HttpClient).post('/deposit', {});
    send = (options) => {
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

  const answer = (status: number) => app.http.expectOne('/deposit').flush(status < 300 ? {} : null, { status, statusText: 'test' });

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
    if (isPhone) sessionStorage.clear();
    openText.mockResolvedValue({ role: 'close' });
    const again = send();
    await vi.waitFor(() => expect(again).toEqual(['completed']));
    answer(200);
    expect(openText).toHaveBeenCalledTimes(1);
  });

  it('does not ask if a repetition does no harm', () => {
    send({ isRepeatable: true });
    answer(504);
    send({ isRepeatable: true });
    answer(200);
    expect(openText).not.toHaveBeenCalled();
  });
});
