/*
 * Wraps the store for the loader: each call dispatches one action, and the two streams read the
 * state that results. The calls are counted, so every show needs one hide, also after a failure.
 */
import { Injectable, inject } from '@angular/core';
import { Store } from '@ngxs/store';
import { Observable } from 'rxjs';
import { HideLoader, ShowLoader } from './loader.actions';
import { LoaderState } from './loader.state';

/** Lets components show, hide and observe the loader. */
@Injectable({ providedIn: 'root' })
export class LoaderFacadeService {
  private readonly store = inject(Store);

  readonly isVisible$ = this.store.select(LoaderState.isVisible);
  readonly text$ = this.store.select(LoaderState.text);

  showLoader(text?: string): Observable<void> {
    return this.store.dispatch(new ShowLoader(text));
  }

  hideLoader(): Observable<void> {
    return this.store.dispatch(new HideLoader());
  }
}
