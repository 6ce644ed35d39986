import { inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { Observable, defer, finalize, share } from 'rxjs';
import { HideLoader, ShowLoader } from 'app/core/feedback/loader.actions';

type Once = (request: unknown, send: () => Observable<unknown>) => Observable<unknown>;

/**
 * Returns a function that doesn't send a request again while it is still being sent: `private readonly once = oneAtATime()`, then `return
 * this.once(request.id, () => this.send(request))`. A second call shows the loader and waits for the end of the first one.
 */
export function oneAtATime(): Once {
  const store = inject(Store);
  const underWay = new Map<unknown, Observable<unknown>>();
  return (request, send) => {
    const known = underWay.get(request);
    if (known) {
      return defer(() => {
        store.dispatch(new ShowLoader());
        return known.pipe(finalize(() => store.dispatch(new HideLoader())));
      });
    }
    const sent$ = send().pipe(
      finalize(() => underWay.delete(request)),
      share(),
    );
    underWay.set(request, sent$);
    return sent$;
  };
}
