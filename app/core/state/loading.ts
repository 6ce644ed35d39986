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

/** What a state's model extends to load its fields. */
export interface WithLoads {
  /** How each load stands: read it by `loadStatus`. */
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
  /** Loads although the data are held; an older load that still runs is given up. */
  again?: boolean;
  /** Covers the screen with the loader meanwhile. All that customers can do then is to go back, which gives the load up. */
  withLoader?: boolean;
  /** The failure also reaches whoever dispatched the action: for guards, resolvers and what can't go on without the data. */
  rethrow?: boolean;
  /** Tells the customer of a failure, `true` in the usual words; without it, the screen shows the status. */
  failureText?: string | boolean;
  /** Whether the last answer is good enough not to ask again. */
  isHeld?: (data: Data) => boolean;
}

const nameOf = (place: string | readonly [string, string]): string => (typeof place === 'string' ? place : place.join('/'));

/** For a selector: `static readonly addressStatus = select((state) => loadStatus(state, 'address'));` */
export const loadStatus = <Model extends WithLoads>({ loads }: Model, place: Place<Model>): LoadStatus => loads?.[nameOf(place)] ?? 'none';

/** What a state forgets, so that the next load asks anew: `patchState(forgotten(getState(), ['planByContract', number]))`. */
export function forgotten<Model extends WithLoads>(state: Model, place: Place<Model>): Partial<Model> {
  const [field, entry] = typeof place === 'string' ? [place] : place;
  const without = (record: object | undefined, name: string | undefined) =>
    Object.fromEntries(Object.entries(record ?? {}).filter(([held]) => held !== name));
  return {
    [field]: entry === undefined ? undefined : without(state[field as keyof Model] as object, entry),
    loads: without(state.loads, nameOf(place)),
  } as Partial<Model>;
}

/** What another answer has brought along, so that nobody asks for it again: `patchState(brought(getState(), 'documents', byContract))`. */
export function brought<Model extends WithLoads>(
  state: Model,
  field: keyof Model & string,
  entries: Record<string, unknown>,
): Partial<Model> {
  const loads = Object.fromEntries(Object.keys(entries).map((entry) => [nameOf([field, entry]), 'loaded']));
  return { [field]: { ...(state[field] as object), ...entries }, loads: { ...state.loads, ...loads } } as Partial<Model>;
}

/**
 * Loads data into a state: once, by one request that all share while it runs, with a time limit, a report of a failure and a status
 * for the screens. A state has its own: `private readonly load = loading<Model>('health.state')`, and its action is
 * `return this.load(context, ['planByContract', number], () => this.api.getPlan(number));`
 *
 * A failure is silent unless a text is given: screens show the status.
 * What follows an answer goes behind it, and runs once: `.pipe(concatMap((plan) => context.dispatch(...)))`.
 * An answer for a state that has been emptied meanwhile is dropped.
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

    return defer(() => {
      if (!again) {
        if (status() === 'loading' && running.has(name)) return running.get(name)!.pipe(ignoreElements()) as Observable<never>;
        const data = entry === undefined ? held() : held()?.[entry];
        if (status() === 'loaded' && isHeld(data as Answer<Model, To>)) return EMPTY;
      }
      newer$.next(name);
      patch('loading');
      // A contract's page opens while its data come: only who goes back gives them up.
      const covered = () => withLoader(request(), { until: wentBack$ });
      const answer$ = (coversScreen ? covered() : request().pipe(timeout(ANSWER_TIMEOUT_MS))).pipe(
        takeUntil(merge(customerLeaves$, newer$.pipe(filter((newer) => newer === name)))),
        filter(() => status() === 'loading'),
        tap({
          next: (answer) => patch('loaded', { [field]: entry === undefined ? answer : { ...held(), [entry]: answer } }),
          // Without an answer: the load was given up.
          complete: () => status() === 'loading' && patch('none'),
        }),
        catchError((error: unknown) => {
          if (status() === 'loading') patch('failed');
          const end$ = reportFailure(field, 'The data cannot be loaded', failureText === true ? undefined : failureText || null)(error);
          return rethrow ? throwError(() => error) : end$;
        }),
        finalize(() => running.delete(name)),
        share(),
      );
      running.set(name, answer$);
      return answer$;
    });
  };
}
