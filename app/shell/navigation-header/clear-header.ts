import { computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';

const CLEAR_UNTIL = 25;

/**
 * On phones, the header stays clear over the red head of a page until the page scrolls: `header = clearHeader()`, then
 * `[backgroundColor]="header.color()"` and `(ionScroll)="header.follow($event.detail.scrollTop)"`.
 */
export function clearHeader() {
  const isLarge = toSignal(inject(WindowService).isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });
  const offset = signal(0);
  return {
    color: computed(() => (isLarge() || offset() >= CLEAR_UNTIL ? 'red' : 'transparent')),
    follow: (scrollTop: number) => offset.set(scrollTop),
  };
}
