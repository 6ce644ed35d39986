import { Injectable } from '@angular/core';
import { Observable, fromEvent, map, merge, startWith } from 'rxjs';

@Injectable({ providedIn: 'root' })
export class WindowService {
  readonly window: Window & typeof globalThis = window;

  /** Whether the window is wider than this many pixels: at once, then after each resizing. */
  isGreaterThan(width: number): Observable<boolean> {
    return merge(fromEvent(this.window, 'resize'), fromEvent(this.window, 'load')).pipe(
      startWith(undefined),
      map(() => this.window.innerWidth > width),
    );
  }
}
