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
  /** Tells this request from others of its kind: only the same one is sent again after a question. */
  about?: string;
  /** Forgets what is held of the matter, so that the next visit asks the back end, and leads there. */
  whenUnknown?: () => unknown;
  timeoutMs?: number;
  /** The request has its own time limit, and shows by itself that it runs. */
  isShown?: boolean;
}

type Send = <Answer>(request: Observable<Answer>, options?: Options) => Observable<Answer>;

/** Time enough to read what may have happened. */
const UNKNOWN_SHOWN_MS = 60_000;

/** The answer is late, was lost on its way, given up by a relay, or can't be read: the operation may have been carried out. */
const isUnknown = (error: unknown): boolean =>
  error instanceof HttpErrorResponse ? error.status < 300 || [502, 504].includes(error.status) : !(error instanceof NetworkError);

/**
 * How a state sends what changes something: an order, a request, new data. It goes on wherever the customer goes, under the loader.
 * A refusal fails as always. Where nobody knows whether the operation was carried out, the customer reads just that and where it will show,
 * and the stream completes without an answer. Whoever sends it once more is asked first, unless a second time does no harm.
 * An action whose end a page takes for success ends with `throwIfEmpty()`.
 * `private readonly sendDeposit = sending('deposit.state', 'deposit.outcome')`, whose text tells where the result will show, then
 * `return this.sendDeposit(this.api.post(deposit), { whenUnknown: () => patchState(forgotten(getState(), 'eligibility')) });`
 * Only the call that carries the operation out belongs in it: what fails before has changed nothing.
 */
export function sending(source: string, outcome: string, { isRepeatable = false } = {}): Send {
  const modals = inject(ModalService);
  const storage = inject(CustomerStorageService);
  const store = inject(Store);
  const telemetry = inject(TelemetryService);
  const translate = translator();
  const cleared$ = customerDataCleared();
  const withLoader = showingLoader();

  /** There from the start, since the page may be reloaded or left before the answer. */
  const keyOf = (about = '') => `${MAYBE_SENT}/${outcome}${about && `/${about}`}`;
  const text = 'app.operation.unknown';
  const values = () => ({ outcome: translate(outcome) });
  const tell = () => store.dispatch(new ShowStickyBox({ text, options: values() }, { timer: UNKNOWN_SHOWN_MS }));

  /** The customer was led to the login with the message, and reads it afterwards. */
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
    // The loader of a longer flow would stop the answer.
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
