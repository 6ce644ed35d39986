import { Injectable, inject } from '@angular/core';
import { Action, State, StateContext, Store, StateToken, createSelector } from '@ngxs/store';
import { EMPTY, Observable, Subject, catchError, concatMap, defer, expand, forkJoin, merge, of, reduce, takeUntil, tap } from 'rxjs';
import { UserState } from 'app/authentication/state/user.state';
import { ClearCustomerData } from 'app/core/state/clear-customer-data';
import type { LoadStatus } from 'app/core/state/loading';
import { failureReporter } from 'app/core/state/report-failure';
import { selectorOf } from 'app/core/state/selector-of';
import { showingLoader } from 'app/core/state/with-loader';
import { TrackingService } from 'app/core/tracking/tracking.service';
import { FaqAccess, FaqApiService, FaqCategory, FaqContent } from '../api/faq-api.service';
import { TopCategoryNode, categoryTree } from '../rules/faq-categories';
import * as Faq from './faq.actions';
import { FaqFilterID } from './faq.actions';

interface FaqStateModel {
  /** Filters above the questions, in display order. */
  listFilterId: FaqFilterID[];
  selectedFilterId?: FaqFilterID;
  top5: FaqContent[];
  /** All questions, in the order of the service. */
  content: FaqContent[];
  categories: FaqCategory[];
  searchResult: FaqContent[];
  /** Status of the latest search. */
  searchStatus: LoadStatus;
  /** Whether the page couldn't load all its data, or no token could be requested. */
  isOnError: boolean;
  inbenta?: { accessToken: string; knowledgeURL: string; expiresAt: number };
}

type Context = StateContext<FaqStateModel>;
type Request<Answer> = (access: FaqAccess) => Observable<Answer>;

const defaults: FaqStateModel = {
  listFilterId: [],
  top5: [],
  content: [],
  categories: [],
  searchResult: [],
  searchStatus: 'none',
  isOnError: false,
};

const FAQ = new StateToken<FaqStateModel>('faq');
const select = selectorOf(FAQ);

/** Questions and answers, for customers and for visitors who can't log in. */
@State<FaqStateModel>({ name: FAQ, defaults })
@Injectable()
export class FaqState {
  private readonly api = inject(FaqApiService);
  private readonly store = inject(Store);
  private readonly tracking = inject(TrackingService);
  private readonly reportFailure = failureReporter('faq.state');
  private readonly withLoader = showingLoader();
  /**
   * `opened$` emits when a page opens or the customer's data are cleared, and cancels all older requests. `searched$` emits when a search
   * starts, and cancels the previous search.
   */
  private readonly opened$ = new Subject<void>();
  private readonly searched$ = new Subject<void>();

  static readonly selectedFilterId = select(({ selectedFilterId }) => selectedFilterId);
  static readonly filterButtons = select(({ listFilterId, selectedFilterId }) =>
    listFilterId.map((id) => ({ id, active: id === selectedFilterId })),
  );
  static readonly top5 = select(({ top5 }) => top5);
  static readonly searchResult = select(({ searchResult }) => searchResult);
  static readonly searchStatus = select(({ searchStatus }) => searchStatus);
  static readonly isOnError = select(({ isOnError }) => isOnError);
  static readonly allCategories = select(({ categories }) => categories);
  static readonly content = select(({ content }) => content);

  static readonly categories = createSelector(
    [FaqState.allCategories, FaqState.content],
    (categories: FaqCategory[], content: FaqContent[]): TopCategoryNode[] => categoryTree(categories, content),
  );

  @Action(Faq.FaqInit)
  initFaq(context: Context) {
    context.patchState({ listFilterId: [FaqFilterID.TOP5, FaqFilterID.CATEGORIES], selectedFilterId: FaqFilterID.TOP5 });
    return this.open(context, [this.getCategories(context), this.getContent(context), this.getTop5(context)]);
  }

  @Action(Faq.FaqInitConnectionProblem)
  initConnectionProblem(context: Context) {
    context.patchState({ listFilterId: [], selectedFilterId: undefined });
    return this.open(context, [this.getCategories(context), this.getContent(context)]);
  }

  /** Runs the requests of a page that opens. If one fails, the answers of the others are still stored. */
  private open(context: Context, loads: Observable<unknown>[]): Observable<unknown> {
    this.opened$.next();
    const fail = () => {
      context.patchState({ isOnError: true });
      return of(undefined);
    };
    const loads$ = forkJoin(loads.map((load) => load.pipe(catchError(fail))));
    return this.withLoader(this.authenticate(context).pipe(concatMap(() => loads$))).pipe(catchError(fail), takeUntil(this.opened$));
  }

  private authenticate({ patchState }: Context): Observable<unknown> {
    return this.api.authentication().pipe(
      tap(({ accessToken, expires_in = 0, apis }) =>
        patchState({ inbenta: { accessToken, knowledgeURL: apis.knowledge, expiresAt: Date.now() + expires_in * 1000 }, isOnError: false }),
      ),
      tap({ error: () => patchState({ isOnError: true }) }),
    );
  }

  /** Makes a request with a valid token, after requesting a new one if necessary. A new token is used whatever its lifetime. */
  private call<Answer>(context: Context, request: Request<Answer>): Observable<Answer> {
    const held = () => context.getState().inbenta;
    return defer(() => ((held()?.expiresAt ?? 0) > Date.now() ? of(undefined) : this.authenticate(context))).pipe(
      concatMap(() => request({ ...held()!, isLogged: this.store.selectSnapshot(UserState.isLogged) })),
    );
  }

  private getCategories(context: Context): Observable<unknown> {
    return this.call(context, (access) => this.api.categories(access)).pipe(
      tap(({ results }) => context.patchState({ categories: results })),
    );
  }

  private getContent(context: Context): Observable<unknown> {
    const page = (offset: number) => this.call(context, (access) => this.api.getContent(access, offset));
    return page(0).pipe(
      expand(({ next }) => (next === undefined ? EMPTY : page(next))),
      reduce<{ results: FaqContent[] }, FaqContent[]>((all, { results }) => [...all, ...results], []),
      tap((content) => context.patchState({ content })),
    );
  }

  private getTop5(context: Context): Observable<unknown> {
    return this.call(context, (access) => this.api.getTop5(access)).pipe(tap(({ results }) => context.patchState({ top5: results })));
  }

  /** Cancels a search that is still running. Earlier results are hidden at once, and don't come back if the new search fails. */
  @Action([Faq.FaqPageSearch, Faq.FaqConnectionProblemPageSearch])
  search(context: Context, { searchTerm }: Faq.FaqPageSearch): Observable<unknown> {
    this.searched$.next();
    context.patchState({ searchStatus: 'loading' });
    return this.call(context, (access) => this.api.search(access, searchTerm)).pipe(
      takeUntil(merge(this.searched$, this.opened$)),
      tap(({ results: searchResult }) => {
        const { CATEGORIES, RESULT } = FaqFilterID;
        const listFilterId = [...new Set([...context.getState().listFilterId, CATEGORIES, RESULT])];
        context.patchState({ searchResult, searchStatus: 'loaded', listFilterId, selectedFilterId: RESULT });
      }),
      catchError((error: unknown) => {
        context.patchState({ searchStatus: 'failed' });
        // If the results are selected, the page itself shows the failure, so there is no message.
        const text = context.getState().selectedFilterId === FaqFilterID.RESULT ? null : undefined;
        return this.reportFailure('search', 'The questions cannot be searched', text)(error);
      }),
    );
  }

  /** Selects a filter. If its chip is tapped again, the filter stays selected. */
  @Action(Faq.FaqSelectFilter)
  selectFilter({ getState, patchState }: Context, { payload: { id, active } }: Faq.FaqSelectFilter) {
    const isTracked = id !== FaqFilterID.RESULT && !(active && id === getState().selectedFilterId);
    patchState({ selectedFilterId: id });
    if (isTracked) this.tracking.sendTrackEvent(id === FaqFilterID.TOP5 ? 'faq.help.logged.top5' : 'faq.help.logged.categories');
  }

  /** The next customer must not see what this one has searched for. */
  @Action(ClearCustomerData)
  clearState({ setState }: Context) {
    this.opened$.next();
    setState(defaults);
  }
}
