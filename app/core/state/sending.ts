import { HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { EMPTY, NEVER, Observable, catchError, concatMap, defer, from, of, takeUntil, tap, throwError } from 'rxjs';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';
import { LoaderState } from 'app/core/feedback/loader.state';
import { NetworkError } from 'app/core/http/network-error';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { CustomerStorageService, MAYBE_SENT } from 'app/core/storage/customer-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { customerDataCleared } from './clear-customer-data';
import { UnknownOutcomeService } from './unknown-outcome.service';
import { showingLoader } from './with-loader';

interface Options {
  /** Distinguishes this request from others of its kind: only a repetition of the same one has to be confirmed. */
  about?: string;
  /**
   * Called if the outcome is unknown, to delete or reload the data that the request may have changed. It can also open the page that shows
   * them.
   */
  whenUnknown?: () => unknown;
  timeoutMs?: number;
  /** The request has its own time limit and shows its own progress, so the loader isn't used. */
  isShown?: boolean;
}

interface Send {
  <Answer>(request: Observable<Answer>, options?: Options): Observable<Answer>;
  /** Runs the steps before the request, such as uploads. If they are cut off, a message must also tell the customer. */
  prepare: <Result>(steps: Observable<Result>) => Observable<Result>;
}

/**
 * Whether the operation may have been carried out despite the failure: the answer was late, was lost, can't be read, or didn't reach a
 * gateway in time.
 */
const isUnknown = (error: unknown): boolean =>
  error instanceof HttpErrorResponse ? error.status < 300 || [502, 504].includes(error.status) : !(error instanceof NetworkError);

/**
 * Returns a function that sends requests that change something, such as an order or new data.
 * Example: `private readonly sendAssignment = sending('iban.state', 'iban.assign.outcome')`, then `return
 * this.sendAssignment(this.api.assignIban(code, { iban, contratsAffectes }), { whenUnknown })`.
 * The request continues when the customer leaves the page. The loader stays until the answer, unless `isShown` is set.
 * A refusal fails as usual. If the outcome is unknown, the stream completes without an answer. A message then says so, and the text with
 * the key `outcome` tells where the result will appear. The customer must confirm a repetition, unless `isRepeatable` says that it does no
 * harm.
 * If a page takes the end of an action for a success, the action must end with `throwIfEmpty()`, as the stream can complete without an
 * answer.
 * A logout, or the end of the app, may cut the request off. The same message then comes after the next login.
 * Only pass the call that carries out the operation. If a request before it fails, nothing has changed, so the outcome is known.
 */
export function sending(source: string, outcome: string, { isRepeatable = false } = {}): Send {
  const modals = inject(ModalService);
  const storage = inject(CustomerStorageService);
  const store = inject(Store);
  const telemetry = inject(TelemetryService);
  const translate = translator();
  const unknownOutcome = inject(UnknownOutcomeService);
  const cleared$ = customerDataCleared();
  const withLoader = showingLoader();

  /** Storage key that marks the request as possibly sent. It is set before the answer, as the page may be reloaded or closed meanwhile. */
  const keyOf = (about = '') => `${MAYBE_SENT}/${outcome}${about && `/${about}`}`;

  const ask = async (): Promise<boolean> => {
    // The loader of a longer flow would cover the question. It stays until the question is there, so that a second tap does nothing.
    let covers = 0;
    const uncover = () => {
      for (; store.selectSnapshot(LoaderState.isVisible); covers++) store.dispatch(new HideLoader());
    };
    addEventListener('ionModalWillPresent', uncover, { once: true });
    const { role } = await modals.openText({
      title: 'app.operation.again',
      paragraphs: ['app.operation.unknown'],
      values: { outcome: translate(outcome) },
      buttons: [
        { text: 'settings.edit.address.check.confirm', role: 'confirm' },
        { text: 'app.datepicker.cancel', role: 'close' },
      ],
    });
    removeEventListener('ionModalWillPresent', uncover);
    for (; covers; covers--) store.dispatch(new ShowLoader());
    return role === 'confirm';
  };

  const send = <Answer>(request: Observable<Answer>, { about, whenUnknown, timeoutMs, isShown }: Options = {}) => {
    const key = keyOf(about);
    return defer(() => (storage.getItem(key) ? from(ask()) : of(true))).pipe(
      concatMap((isWanted) => {
        if (!isWanted) return EMPTY;
        if (!isRepeatable) storage.setItem(key, 'true');
        const isKnown = () => storage.removeItem(key);
        const answer$ = request.pipe(tap({ next: isKnown, error: (error) => !isUnknown(error) && isKnown() }));
        const sent$ = isShown ? answer$.pipe(takeUntil(cleared$)) : withLoader(answer$, { timeoutMs, until: NEVER });
        return unknownOutcome.tellIfCutOff(outcome, sent$);
      }),
      catchError((error: unknown) => {
        if (!isUnknown(error)) return throwError(() => error);
        telemetry.trackError(source, 'unknown', 'Nobody knows whether the operation was carried out', error);
        unknownOutcome.tell(outcome);
        whenUnknown?.();
        return EMPTY;
      }),
    );
  };
  return Object.assign(send, { prepare: <Result>(steps: Observable<Result>) => unknownOutcome.tellIfCutOff(outcome, steps) });
}
