/*
 * Checks the loader, failure and navigation helpers by what they leave behind: state in the store,
 * calls to a mocked telemetry service, and the router's URL. `TestNavigate` and `Failures` exist
 * to give the helpers a state and an injectable class to work in. Before each test, `testApp` sets
 * up the providers, and only then is the store injected.
 */
import { Injectable, inject } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { State, Store } from '@ngxs/store';
import { Subject, Subscription, catchError, throwError } from 'rxjs';
import { LoaderState } from 'app/core/feedback/loader.state';
import { StickyBoxState } from 'app/core/feedback/sticky-box.state';
import { NetworkError } from 'app/core/http/network-error';
import { TelemetryService } from 'app/core/telemetry/telemetry.service';
import { testApp } from 'app/testing/test-app';
import { ClearCustomerData } from './clear-customer-data';
import { NavigateAction } from './navigate-action';
import { navigationTable, opens } from './navigation-table';
import { failureReporter } from './report-failure';
import { showingLoader } from './with-loader';

class NavigateContract extends NavigateAction {
  static readonly type = '[Navigate] Contract';

  constructor(readonly number: string) {
    super();
  }
}

@State({ name: 'testNavigate' })
@Injectable()
class TestNavigate {}

// The query value contains `&`, which would start a second parameter if it reached the URL
// unencoded.
navigationTable(TestNavigate, [opens(NavigateContract, ({ number }) => ({ path: ['contrats', number], query: { onglet: 'a&b' } }))]);

@Injectable({ providedIn: 'root' })
class Failures {
  readonly report = failureReporter('test');
  readonly telemetry = inject(TelemetryService);
}

describe("the states' helpers", () => {
  let store: Store;
  const trackError = vi.fn();

  beforeEach(() => {
    // The mock is shared by all tests, so its calls are cleared for the count in the failure test.
    trackError.mockClear();
    testApp({ states: [TestNavigate], providers: [{ provide: TelemetryService, useValue: { trackError } }] });
    store = TestBed.inject(Store);
  });

  // Each `end` gets the request and its subscription, and uses what it needs. Only the first two
  // act on the request itself; a logout ends it through the store, a cancellation from the
  // subscriber's side.
  it.each([
    ['an answer', (request: Subject<void>) => request.complete()],
    ['a failure', (request: Subject<void>) => request.error(new Error())],
    ['a logout', () => TestBed.inject(Store).dispatch(new ClearCustomerData())],
    ['a cancellation', (_: unknown, subscription: Subscription) => subscription.unsubscribe()],
  ])('withLoader hides the loader after %s', (_, end) => {
    const request = new Subject<void>();
    // `showingLoader` calls `inject()`, which throws outside an injection context.
    const withLoader = TestBed.runInInjectionContext(showingLoader);
    // Without an error handler, RxJS would rethrow the failure as an uncaught error.
    const subscription = withLoader(request).subscribe({ error: () => undefined });
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(true);
    end(request, subscription);
    expect(store.selectSnapshot(LoaderState.isVisible)).toBe(false);
  });

  it('reports a failure once, but none that is due to a missing network', () => {
    const { report } = TestBed.inject(Failures);
    const end = (error: unknown) =>
      throwError(() => error)
        .pipe(catchError(report('1', 'No answer')))
        .subscribe();
    // The network error comes first: the box must still be hidden after it, and the single tracked
    // call below then belongs to the second error.
    end(new NetworkError());
    expect(store.selectSnapshot(StickyBoxState.isHidden)).toBe(true);
    end(new Error());
    expect(trackError).toHaveBeenCalledTimes(1);
    expect(store.selectSnapshot(StickyBoxState.message).text).toBe('app.error.default.technical.message');
  });

  it('opens a page by its path segments, and encodes them in the URL', async () => {
    store.dispatch(new NavigateContract('12/A 3'));
    // The slash in the number becomes `%2F`, so `12/A 3` stays one segment. Navigation is
    // asynchronous, hence the wait.
    await vi.waitFor(() => expect(TestBed.inject(Router).url).toBe('/contrats/12%2FA%203?onglet=a%26b'));
  });
});
