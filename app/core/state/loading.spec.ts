/*
 * Drives a small state through store dispatches to pin down what `loading` promises: calls for the
 * same key share a request, a failure is kept as a status, and outdated answers are dropped. A
 * `GetPlan` that leads to a request adds a subject to `requests`, which the case answers or fails
 * by hand, in the order it needs. Status and plans are then read back through selectors.
 */
import { Injectable } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Action, State, StateContext, StateToken, Store, provideStore } from '@ngxs/store';
import { Subject } from 'rxjs';
import { LoaderState } from 'app/core/feedback/loader.state';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { selectorOf } from './selector-of';
import { ClearCustomerData } from './clear-customer-data';
import { WithLoads, loadStatus, loading } from './loading';

class GetPlan {
  static readonly type = '[Test] Get plan';

  constructor(
    readonly number: string,
    readonly options: { again?: boolean; rethrow?: boolean; withLoader?: boolean; failureText?: string } = {},
  ) {}
}

class ForgetPlans {
  static readonly type = '[Test] Forget plans';
}

interface Model extends WithLoads {
  planByContract: Record<string, string>;
}

const requests: Subject<string>[] = [];

const HEALTH = new StateToken<Model>('health');
const select = selectorOf(HEALTH);

@State<Model>({ name: HEALTH, defaults: { planByContract: {} } })
@Injectable()
class HealthState {
  private readonly load = loading<Model>('health.state');

  static readonly plans = select(({ planByContract }) => planByContract);
  static readonly status = select((state) => loadStatus(state, ['planByContract', 'A']));

  @Action(GetPlan)
  getPlan(context: StateContext<Model>, { number, options }: GetPlan) {
    // `push` returns the new length, so this is the subject just added: the first request is
    // `requests[0]`.
    return this.load(context, ['planByContract', number], () => requests[requests.push(new Subject()) - 1], options);
  }

  /**
   * `ForgetPlans` empties the state without announcing that the customer's data are cleared, so a
   * case can test an outdated answer apart from a logout.
   */
  @Action([ClearCustomerData, ForgetPlans])
  clear({ setState }: StateContext<Model>) {
    setState({ planByContract: {} });
  }
}

describe('loading into a state', () => {
  let store: Store;
  const trackError = vi.fn();
  const plans = () => store.selectSnapshot(HealthState.plans);
  const status = () => store.selectSnapshot(HealthState.status);
  // Returns a list that is filled when the dispatch ends, so it stays empty while the request
  // runs.
  const get = (number = 'A', options?: GetPlan['options']) => {
    const ended: string[] = [];
    store.dispatch(new GetPlan(number, options)).subscribe({ complete: () => ended.push('done'), error: () => ended.push('failed') });
    return ended;
  };
  const answer = (at: number, plan: string) => {
    requests[at].next(plan);
    requests[at].complete();
  };

  beforeEach(() => {
    // The list outlives a case, and the cases address their requests by index from 0.
    requests.length = 0;
    trackError.mockClear();
    TestBed.configureTestingModule({
      providers: [provideStore([HealthState, LoaderState, StickyBoxState]), { provide: TelemetryService, useValue: { trackError } }],
    });
    store = TestBed.inject(Store);
  });

  it('sends one request for each contract, and lets calls during the request share it', () => {
    expect(status()).toBe('none');
    const [first, second] = [get(), get()];
    get('B');
    // Three calls have led to two requests: the second call for A waits for the first one's
    // answer.
    expect([requests.length, status(), second]).toEqual([2, 'loading', []]);
    answer(1, 'plan B');
    answer(0, 'plan A');
    expect([first, second, get()]).toEqual([['done'], ['done'], ['done']]);
    expect([requests.length, status(), plans()]).toEqual([2, 'loaded', { A: 'plan A', B: 'plan B' }]);
  });

  it.each([
    ['leaves the message to the screen', {}, 'done', true],
    ['shows a message', { failureText: 'app.error.default.technical.message' }, 'done', false],
    ['passes the failure to the caller', { rethrow: true }, 'failed', true],
  ])('keeps a failure as the status, reports it, and %s; the next call tries again', (_, options, end, isSilent) => {
    const ended = get('A', options);
    requests[0].error(new Error());
    expect([ended, status(), store.selectSnapshot(StickyBoxState.isHidden)]).toEqual([[end], 'failed', isSilent]);
    expect(trackError).toHaveBeenCalledTimes(1);
    // A failed entry doesn't count as loaded, so this call sends the request that `answer(1)`
    // serves.
    get();
    answer(1, 'plan');
    expect([status(), plans()]).toEqual(['loaded', { A: 'plan' }]);
  });

  it('passes the failure of a shared request only to the calls that ask for it', () => {
    // The second call joins the request of the first, yet its own `rethrow` decides how it ends.
    const ends = [undefined, { rethrow: true }, undefined].map((options) => get('A', options));
    requests[0].error(new Error());
    expect([ends, requests.length]).toEqual([[['done'], ['failed'], ['done']], 1]);
    expect(trackError).toHaveBeenCalledTimes(1);
  });

  it('keeps the newest answer if the data are loaded again', () => {
    get('A', { again: true });
    get('A', { again: true });
    // The second call has ended the subscription to the first request, whose answer can therefore
    // no longer overwrite the newer one.
    expect(requests[0].observed).toBe(false);
    answer(1, 'new');
    get('A', { again: true });
    // While the data are loaded again, the previous plan stays readable.
    expect([status(), plans()]).toEqual(['loading', { A: 'new' }]);
  });

  it('drops the answer and hides the loader when the customer logs out', () => {
    const ended = get('A', { withLoader: true });
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(true);
    store.dispatch(new ClearCustomerData());
    // Nobody listens to this answer any more: the logout has already ended the dispatch, as done
    // and not as failed.
    answer(0, 'of the last customer');
    expect([ended, status(), plans(), store.selectSnapshot(LoaderState.isVisible)]).toEqual([['done'], 'none', {}, false]);
  });

  it('drops the answer if the state was cleared meanwhile, and sends a new request', () => {
    get();
    store.dispatch(new ForgetPlans());
    // Without `complete`, the first request is still open when `get` is called below. That call
    // must not join it but send `requests[1]`.
    requests[0].next('old');
    expect(plans()).toEqual({});
    get();
    answer(0, 'old');
    answer(1, 'new');
    expect(plans()).toEqual({ A: 'new' });
  });
});
