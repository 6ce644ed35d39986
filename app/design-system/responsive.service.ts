import { Injectable, inject } from '@angular/core';
import { Observable, debounceTime, fromEvent, map, startWith } from 'rxjs';
import { WindowService } from 'app/core/device/window.service';

/** The window's width, told after it may have changed; events of one burst yield one value. */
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
