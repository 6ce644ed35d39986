import { Injectable } from '@angular/core';
import { Observable, fromEvent, map, merge, startWith } from 'rxjs';

@Injectable({ providedIn: 'root' })
export class WindowService {
  readonly window: Window & typeof globalThis = window;

  /** Emits whether the window is wider than this many pixels: at once, when the page has loaded, and after each resize. */
  isGreaterThan(width: number): Observable<boolean> {
    return merge(fromEvent(this.window, 'resize'), fromEvent(this.window, 'load')).pipe(
      startWith(undefined),
      map(() => this.window.innerWidth > width),
    );
  }
}
