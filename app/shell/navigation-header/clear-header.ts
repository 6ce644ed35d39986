import { computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';

/** Scroll position in pixels from which the header is red: with a transparent one, the page's content would show through. */
const CLEAR_UNTIL = 25;

/**
 * Keeps the header transparent over the red top of a page on small windows, until the page is scrolled: `header = clearHeader()`, then
 * `[backgroundColor]="header.color()"` and `(ionScroll)="header.handleScroll($event.detail.scrollTop)"`.
 */
export function clearHeader() {
  const isLarge = toSignal(inject(WindowService).isGreaterThan(LARGE_SCREEN_MIN_WIDTH), { requireSync: true });
  const currentScroll = signal(0);
  return {
    color: computed(() => (isLarge() || currentScroll() >= CLEAR_UNTIL ? 'red' : 'transparent')),
    currentScroll,
    handleScroll: (scrollTop: number) => currentScroll.set(scrollTop),
  };
}
