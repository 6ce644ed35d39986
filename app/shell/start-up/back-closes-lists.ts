import type { Platform } from '@ionic/angular';
import { innermostFocus } from 'app/core/device/innermost-focus';

/** Before the windows, in which a list may be open. */
const PRIORITY = 101;

/** On the phone, the back button first closes what is open in a field. */
export function backClosesLists({ backButton }: Platform): void {
  backButton.subscribeWithPriority(PRIORITY, (goOn) => {
    if (isEscapeFree()) goOn();
  });
}

/** Fields keep the key to themselves when it closes something; nobody else may have it, as the button does more for them. */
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
