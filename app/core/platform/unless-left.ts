import { isPlatform } from '@ionic/angular';

/** How long a page may stay open after `beforeunload`. */
const LEAVING_MS = 15_000;
/** Waiting time in browsers on iOS, which don't send `beforeunload`. */
const UNTOLD_MS = 3000;

let leavingSince = -Infinity;
/** Time of the last tap on a phone number or an e-mail address. Such a tap also causes `beforeunload`, although the page stays. */
let calledAt = -Infinity;
const isCall = (target: EventTarget) => /^(tel|mailto):/.test((target as HTMLAnchorElement).href);
addEventListener('click', (event) => event.composedPath().some(isCall) && (calledAt = performance.now()), true);
addEventListener('beforeunload', () => {
  if (performance.now() - calledAt > 1000) leavingSince = performance.now();
});

/**
 * Keeps a request from failing only because the customer leaves or reloads the page, as browsers then cancel it: `.catch(unlessLeft)`. Such
 * a failure must not log the customer out, show a message or be recorded. So the request fails only once it is clear that the page stays.
 * If the back/forward cache restores the page, it is reloaded.
 */
export function unlessLeft(failure: unknown): Promise<never> {
  return new Promise((_, reject) => {
    const leave = () => {
      clearTimeout(moment);
      addEventListener('pageshow', () => location.reload(), { once: true });
    };
    const goOn = () => {
      removeEventListener('pagehide', leave);
      reject(failure);
    };
    const untold = isPlatform('ios') && !isPlatform('hybrid') ? UNTOLD_MS : 0;
    const moment = setTimeout(goOn, Math.max(untold, leavingSince + LEAVING_MS - performance.now()));
    addEventListener('pagehide', leave);
  });
}
