import { DestroyRef, inject } from '@angular/core';
import { WindowService } from 'app/core/device/window.service';

/**
 * While the page is shown, the browser's Back and Forward load the app anew: a declaration that has ended can't be taken up again.
 * Call it in the constructor, and the answer whenever the page is entered or left.
 */
export function reloadOnHistory() {
  const { window } = inject(WindowService);
  const reload = () => window.location.reload();
  const follow = (isShown: boolean) => {
    if (isShown) window.addEventListener('popstate', reload);
    else window.removeEventListener('popstate', reload);
  };
  inject(DestroyRef).onDestroy(() => follow(false));
  return follow;
}
