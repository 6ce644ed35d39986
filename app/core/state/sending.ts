import { HttpErrorResponse } from '@angular/common/http';
import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { EMPTY, NEVER, Observable, catchError, concatMap, defer, filter, from, of, take, takeUntil, tap, throwError, timer } from 'rxjs';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';
import { LoaderState } from 'app/core/feedback/loader.state';
import { ChangeStickyBoxHiddenProperty, ShowStickyBox } from 'app/core/feedback/sticky-box.actions';
import { NetworkError } from 'app/core/http/network-error';
import { translator } from 'app/core/i18n/translator';
import { ModalService } from 'app/core/modals/modal.service';
import { CustomerStorageService, MAYBE_SENT } from 'app/core/storage/customer-storage.service';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { customerDataCleared } from './clear-customer-data';
import { isLogged$ } from './session';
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

type Send = <Answer>(request: Observable<Answer>, options?: Options) => Observable<Answer>;

/** Display time of the message about an unknown outcome. */
const UNKNOWN_SHOWN_MS = 60_000;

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
 * Only pass the call that carries out the operation. If a request before it fails, nothing has changed, so the outcome is known.
 */
export function sending(source: string, outcome: string, { isRepeatable = false } = {}): Send {
  const modals = inject(ModalService);
  const storage = inject(CustomerStorageService);
  const store = inject(Store);
  const telemetry = inject(TelemetryService);
  const translate = translator();
  const cleared$ = customerDataCleared();
  const withLoader = showingLoader();

  /** Storage key that marks the request as possibly sent. It is set before the answer, as the page may be reloaded or closed meanwhile. */
  const keyOf = (about = '') => `${MAYBE_SENT}/${outcome}${about && `/${about}`}`;
  const text = 'app.operation.unknown';
  const values = () => ({ outcome: translate(outcome) });
  const tell = () => store.dispatch(new ShowStickyBox({ text, options: values() }, { timer: UNKNOWN_SHOWN_MS }));

  /** Key that shows the message again after the login, if the customer was logged out while it was visible. */
  const laterKey = `later/${outcome}`;
  const tellAfterLogin = () =>
    isLogged$(store)
      .pipe(
        filter((isLogged) => !isLogged),
        take(1),
        takeUntil(timer(UNKNOWN_SHOWN_MS)),
      )
      .subscribe(() => storage.setItem(laterKey, 'true'));
  isLogged$(store)
    .pipe(filter((isLogged) => isLogged && !!storage.getItem(laterKey)))
    .subscribe(() => {
      storage.removeItem(laterKey);
      tell();
    });

  const ask = async (): Promise<boolean> => {
    // Hides the loader of a longer flow, as it would cover the question.
    const isCovered = store.selectSnapshot(LoaderState.isVisible);
    if (isCovered) store.dispatch(new HideLoader());
    const { role } = await modals.openText({
      title: 'app.operation.again',
      paragraphs: [text],
      values: values(),
      buttons: [
        { text: 'settings.edit.address.check.confirm', role: 'confirm' },
        { text: 'app.datepicker.cancel', role: 'close' },
      ],
    });
    if (isCovered) store.dispatch(new ShowLoader());
    return role === 'confirm';
  };

  return (request, { about, whenUnknown, timeoutMs, isShown } = {}) => {
    const key = keyOf(about);
    return defer(() => (storage.getItem(key) ? from(ask()) : of(true))).pipe(
      concatMap((isWanted) => {
        if (!isWanted) return EMPTY;
        if (!isRepeatable) storage.setItem(key, 'true');
        const isKnown = () => storage.removeItem(key);
        const answer$ = request.pipe(tap({ next: isKnown, error: (error) => !isUnknown(error) && isKnown() }));
        store.dispatch(new ChangeStickyBoxHiddenProperty(true));
        return isShown ? answer$.pipe(takeUntil(cleared$)) : withLoader(answer$, { timeoutMs, until: NEVER });
      }),
      catchError((error: unknown) => {
        if (!isUnknown(error)) return throwError(() => error);
        telemetry.trackError(source, 'unknown', 'Nobody knows whether the operation was carried out', error);
        tell();
        tellAfterLogin();
        whenUnknown?.();
        return EMPTY;
      }),
    );
  };
}
