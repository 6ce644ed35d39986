import { HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import {
  EMPTY,
  NEVER,
  Observable,
  catchError,
  concatMap,
  defer,
  filter,
  finalize,
  ignoreElements,
  of,
  share,
  takeUntil,
  tap,
  throwError,
} from 'rxjs';
import { UPLOAD_TIMEOUT_MS } from 'app/core/area-constants';
import { NetworkError } from 'app/core/http/network-error';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { CustomerStorageService, MAYBE_SENT } from 'app/core/storage/customer-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { customerDataCleared } from './clear-customer-data';
import { UnknownOutcomeService } from './unknown-outcome.service';
import { showingLoader } from './with-loader';

interface Options {
  /**
   * What is being sent: the same object, number or text at each call, as any other value counts as another request.
   * Another page may take the loader away when it opens. A customer who then comes back can send the same thing once more before the
   * answer. The second call sends nothing: it shows the loader again, and completes without a value at the end of the first one.
   */
  sent?: unknown;
  /** Distinguishes this request from others of its kind: only a repetition of the same one has to be confirmed. */
  about?: string;
  /**
   * Called if the outcome is unknown, to delete or reload the data that the request may have changed. It can also open the page that shows
   * them.
   */
  whenUnknown?: () => unknown;
  /** The request has its own time limit and shows its own progress, so the loader isn't used. */
  isShown?: boolean;
}

interface Send {
  <Answer>(request: Observable<Answer>, options?: Options): Observable<Answer>;
  /** Runs what the request needs first, such as uploads, then sends the request that `create` makes of the result. */
  after: <Result, Answer>(
    steps: Observable<Result>,
    create: (result: Result) => Observable<Answer>,
    options?: Options,
  ) => Observable<Answer>;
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
 * The loader shows until the answer, unless `isShown` is set. The request continues when the customer leaves the page.
 * A refusal fails as usual. If the outcome is unknown, the stream completes without an answer. A message then says so, and the text with
 * the key `outcome` tells where the result will appear. The customer must confirm a repetition, unless `isRepeatable` says that it does no
 * harm.
 * If a page takes the end of an action for a success, the action must end with `throwIfEmpty()`, as the stream can complete without an
 * answer.
 * A logout, or the end of the app, may cut the request off. The same message then comes after the next login.
 * Only pass the call that carries out the operation. If a request before it fails, nothing has changed, so the outcome is known. Such
 * requests go into `after`.
 */
export function sending(source: string, outcome: string, { isRepeatable = false } = {}): Send {
  const modals = inject(ModalService);
  const storage = inject(CustomerStorageService);
  const telemetry = inject(TelemetryService);
  const translate = translator();
  const unknownOutcome = inject(UnknownOutcomeService);
  const cleared$ = customerDataCleared();
  const withLoader = showingLoader();
  const underWay = new Map<unknown, Observable<unknown>>();

  const askBeforeRepetition = async (): Promise<boolean> => {
    const { role } = await modals.openText(
      {
        title: 'app.operation.again',
        paragraphs: ['app.operation.unknown'],
        values: { outcome: translate(outcome) },
        buttons: [
          { text: 'settings.edit.address.check.confirm', role: 'confirm' },
          { text: 'app.datepicker.cancel', role: 'close' },
        ],
      },
      { pausesLoader: true },
    );
    return role === 'confirm';
  };

  /** Sends the request. Only its own failure can leave the outcome unknown. */
  const carryOut = <Answer>(request: Observable<Answer>, key: string, { whenUnknown, isShown }: Options): Observable<Answer> => {
    const isKnown = () => storage.removeItem(key);
    const answer$ = request.pipe(tap({ next: isKnown, error: (error) => !isUnknown(error) && isKnown() }));
    return defer(() => {
      // Set before the answer, as the page may be reloaded or closed meanwhile.
      if (!isRepeatable) storage.setItem(key, 'true');
      return isShown ? answer$ : withLoader(answer$, { until: NEVER });
    }).pipe(
      catchError((error: unknown) => {
        if (!isUnknown(error)) return throwError(() => error);
        telemetry.trackError(source, 'unknown', 'Nobody knows whether the operation was carried out', error);
        unknownOutcome.tell(outcome);
        whenUnknown?.();
        return EMPTY;
      }),
    );
  };

  const run = <Result, Answer>(steps: Observable<Result>, create: (result: Result) => Observable<Answer>, options: Options) =>
    defer(() => {
      const { sent = {}, about } = options;
      const former$ = underWay.get(sent);
      if (former$) {
        const end$ = former$.pipe(ignoreElements());
        return withLoader(end$, { timeoutMs: UPLOAD_TIMEOUT_MS, until: NEVER }).pipe(catchError(() => EMPTY));
      }
      const key = `${MAYBE_SENT}/${outcome}${about ? `/${about}` : ''}`;
      const isWanted$ = defer(() => (storage.getItem(key) ? askBeforeRepetition() : of(true)));
      const all$ = steps.pipe(
        concatMap((result) => carryOut(create(result), key, options)),
        // At a logout, the loader ends its requests, but those with `isShown` don't use it.
        takeUntil(cleared$),
      );
      const sending$ = isWanted$.pipe(
        filter(Boolean),
        concatMap(() => unknownOutcome.tellIfCutOff(outcome, all$)),
        finalize(() => underWay.delete(sent)),
        share(),
      );
      underWay.set(sent, sending$);
      return sending$;
    });

  const send: Send = (request, options = {}) => run(of(undefined), () => request, options);
  send.after = (steps, create, options = {}) => run(withLoader(steps, { timeoutMs: UPLOAD_TIMEOUT_MS, until: NEVER }), create, options);
  return send;
}
