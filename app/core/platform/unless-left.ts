import { isPlatform } from '@ionic/angular';

/** How long a page may still be there after it was told that another one follows. */
const LEAVING_MS = 15_000;
/** iPhones tell it nothing. */
const UNTOLD_MS = 3000;

let leavingSince = -Infinity;
/** A tap on a phone number or a mail address tells of a next page, too, though this one stays. */
let calledAt = -Infinity;
const isCall = (target: EventTarget) => /^(tel|mailto):/.test((target as HTMLAnchorElement).href);
addEventListener('click', (event) => event.composedPath().some(isCall) && (calledAt = performance.now()), true);
addEventListener('beforeunload', () => {
  if (performance.now() - calledAt > 1000) leavingSince = performance.now();
});

/**
 * A browser that leaves a page, or loads it anew, breaks its calls off, and some let it run until the next one answers. That is no failure:
 * nobody may be logged out by it, told of it, or find a trace of it. So a call that has ended without an answer fails only once the page is
 * known to stay: `.catch(unlessLeft)`. One that comes back out of the browser's memory is loaded anew.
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
