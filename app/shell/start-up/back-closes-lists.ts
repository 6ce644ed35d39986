import type { Platform } from '@ionic/angular';
import { innermostFocus } from 'app/core/device/innermost-focus';

/** Higher than the priority of modals, as a list may be open inside of one. */
const PRIORITY = 101;

/** On a phone, the back button first closes a list or calendar that is open in a field. */
export function backClosesLists({ backButton }: Platform): void {
  backButton.subscribeWithPriority(PRIORITY, (goOn) => {
    if (isEscapeFree()) goOn();
  });
}

/**
 * Sends Escape to the focused field and returns whether the field has no use for the key. A field stops the event if it closes something.
 * Modals and menus must not receive the event, as the back button has its own handlers for them.
 */
function isEscapeFree(): boolean {
  let isFree = false;
  const top = document.documentElement;
  const take = (event: Event) => {
    event.stopImmediatePropagation();
    isFree = true;
  };
  top.addEventListener('keydown', take);
  (innermostFocus() ?? top).dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true, composed: true, cancelable: true }));
  top.removeEventListener('keydown', take);
  return isFree;
}
