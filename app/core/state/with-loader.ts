import { Observable, defer, finalize } from 'rxjs';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.state';

/** Shows the loader while a request runs: one show, and one hide on its answer, failure or cancellation. */
export const withLoader = <T>(store: { dispatch(action: object): unknown }, request: Observable<T>): Observable<T> =>
  defer(() => {
    store.dispatch(new ShowLoader());
    return request.pipe(finalize(() => store.dispatch(new HideLoader())));
  });
