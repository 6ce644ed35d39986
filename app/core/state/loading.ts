import type { StateContext } from '@ngxs/store';
import {
  EMPTY,
  Observable,
  Subject,
  catchError,
  defer,
  filter,
  finalize,
  ignoreElements,
  merge,
  share,
  takeUntil,
  tap,
  throwError,
  timeout,
} from 'rxjs';
import { ANSWER_TIMEOUT_MS } from 'app/core/app-constants';
import { customerDataCleared } from './clear-customer-data';
import { failureReporter } from './report-failure';
import { wentBack } from './went-back';
import { showingLoader } from './with-loader';

export type LoadStatus = 'none' | 'loading' | 'loaded' | 'failed';

/** Extended by the model of a state that loads data. */
export interface WithLoads {
  /** Status of each load. Read it with `loadStatus`. */
  loads?: Record<string, LoadStatus>;
}

/** A field of the model, or one entry of a field that is a record: `'address'`, `['planByContract', number]`. */
type Place<Model> = (keyof Model & string) | readonly [keyof Model & string, string];

type Answer<Model, To> = To extends readonly [infer Field extends keyof Model, string]
  ? NonNullable<Model[Field]>[keyof NonNullable<Model[Field]>]
  : To extends keyof Model
    ? NonNullable<Model[To]>
    : never;

interface LoadOptions<Data> {
  /** Loads although the data are already there. Cancels an earlier load that is still running. */
  again?: boolean;
  /** Covers the screen with the loader meanwhile. The customer can then only go back, which cancels the load. */
  withLoader?: boolean;
  /** Also passes a failure to the caller of the action: for guards, resolvers and code that can't go on without the data. */
  rethrow?: boolean;
  /** Message after a failure, or `true` for the usual one. Without a message, the screen itself shows the status. */
  failureText?: string | boolean;
  /** Whether the loaded data are good enough not to load them again. */
  isHeld?: (data: Data) => boolean;
}

const nameOf = (place: string | readonly [string, string]): string => (typeof place === 'string' ? place : place.join('/'));

/** Returns the status of a load, for a selector: `static readonly addressStatus = select((state) => loadStatus(state, 'address'));` */
export const loadStatus = <Model extends WithLoads>({ loads }: Model, place: Place<Model>): LoadStatus => loads?.[nameOf(place)] ?? 'none';

/**
 * Returns a change of the state that deletes loaded data, so that the next call loads them again: `patchState(forgotten(getState(),
 * ['planByContract', number]))`.
 */
export function forgotten<Model extends WithLoads>(state: Model, place: Place<Model>): Partial<Model> {
  const [field, entry] = typeof place === 'string' ? [place] : place;
  const without = (record: object | undefined, name: string | undefined) =>
    Object.fromEntries(Object.entries(record ?? {}).filter(([held]) => held !== name));
  return {
    [field]: entry === undefined ? undefined : without(state[field as keyof Model] as object, entry),
    loads: without(state.loads, nameOf(place)),
  } as Partial<Model>;
}

/**
 * Returns a change of the state that stores data from another answer as loaded, so that they aren't requested again:
 * `patchState(brought(getState(), 'documents', byContract))`.
 */
export function brought<Model extends WithLoads>(
  state: Model,
  field: keyof Model & string,
  entries: Record<string, unknown>,
): Partial<Model> {
  const loads = Object.fromEntries(Object.keys(entries).map((entry) => [nameOf([field, entry]), 'loaded']));
  return { [field]: { ...(state[field] as object), ...entries }, loads: { ...state.loads, ...loads } } as Partial<Model>;
}

/**
 * Returns a function that loads data into a state. It loads them only once, even if it is called again during the request. It has a time
 * limit, reports failures and keeps a status for the screens.
 * Each state has its own: `private readonly load = loading<Model>('health.state')`. An action calls it: `return this.load(context,
 * ['planByContract', number], () => this.api.getPlan(number));`
 * A failure shows no message unless `failureText` is set.
 * Steps after the answer run once, even if several calls wait for it: `.pipe(concatMap((plan) => context.dispatch(...)))`.
 * If the state has been cleared meanwhile, the answer is dropped.
 */
export function loading<Model extends WithLoads>(source: string) {
  const withLoader = showingLoader();
  const reportFailure = failureReporter(source);
  const customerLeaves$ = customerDataCleared();
  const wentBack$ = wentBack();
  const running = new Map<string, Observable<unknown>>();
  const newer$ = new Subject<string>();

  return <const To extends Place<Model>>(
    { getState, patchState }: StateContext<Model>,
    place: To,
    request: () => Observable<Answer<Model, To>>,
    { again, withLoader: coversScreen, rethrow, failureText, isHeld = () => true }: LoadOptions<Answer<Model, To>> = {},
  ): Observable<Answer<Model, To>> => {
    const name = nameOf(place);
    const [field, entry] = typeof place === 'string' ? [place] : place;
    const held = () => getState()[field as keyof Model] as Record<string, unknown> | undefined;
    const status = () => loadStatus<Model>(getState(), place);
    const patch = (next: LoadStatus, data?: object) =>
      patchState({ ...data, loads: { ...getState().loads, [name]: next } } as Partial<Model>);

    // The calls share a request and its failure, but each one decides whether to pass the failure on.
    const passFailure = catchError<Answer<Model, To>, Observable<never>>((error) => (rethrow ? throwError(() => error) : EMPTY));

    return defer(() => {
      if (!again) {
        if (status() === 'loading' && running.has(name)) return running.get(name)!.pipe(ignoreElements(), passFailure);
        const data = entry === undefined ? held() : held()?.[entry];
        if (status() === 'loaded' && isHeld(data as Answer<Model, To>)) return EMPTY;
      }
      newer$.next(name);
      patch('loading');
      // Only going back cancels the load, not every navigation: a contract's page may open while its data are loading.
      const covered = () => withLoader(request(), { until: wentBack$ });
      const answer$ = (coversScreen ? covered() : request().pipe(timeout(ANSWER_TIMEOUT_MS))).pipe(
        takeUntil(merge(customerLeaves$, newer$.pipe(filter((newer) => newer === name)))),
        filter(() => status() === 'loading'),
        tap({
          next: (answer) => patch('loaded', { [field]: entry === undefined ? answer : { ...held(), [entry]: answer } }),
          // If the status is still "loading", the load was cancelled without an answer.
          complete: () => status() === 'loading' && patch('none'),
          error: (error: unknown) => {
            if (status() === 'loading') patch('failed');
            reportFailure(field, 'The data cannot be loaded', failureText === true ? undefined : failureText || null)(error);
          },
        }),
        finalize(() => running.delete(name)),
        share(),
      );
      running.set(name, answer$);
      return answer$.pipe(passFailure);
    });
  };
}
