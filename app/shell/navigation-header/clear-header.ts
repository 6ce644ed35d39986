import { computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { LARGE_SCREEN_MIN_WIDTH } from 'app/core/app-constants';
import { WindowService } from 'app/core/device/window.service';

/** Scrolled further, the page's content would show through the clear header. */
const CLEAR_UNTIL = 25;

/**
 * On phones, the header stays clear over the red head of a page until the page scrolls: `header = clearHeader()`, then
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
