import { Injectable, inject } from '@angular/core';
import { Observable, debounceTime, fromEvent, map, startWith } from 'rxjs';
import { WindowService } from 'app/core/device/window.service';

/**
 * Emits the window's width after events that may have changed it; `element$` also emits at once. Events in quick succession yield one
 * value.
 */
@Injectable({ providedIn: 'root' })
export class ResponsiveService {
  private readonly window = inject(WindowService).window;

  readonly element$ = this.widthAfter('resize').pipe(
    startWith(undefined),
    map(() => this.dispatchWindowWidth()),
  );
  readonly load$ = this.widthAfter('load');
  readonly orientation$ = this.widthAfter('orientationchange');

  dispatchWindowWidth(): number {
    return this.window.innerWidth;
  }

  private widthAfter(event: string): Observable<number> {
    return fromEvent(this.window, event).pipe(
      debounceTime(0),
      map(() => this.dispatchWindowWidth()),
    );
  }
}
