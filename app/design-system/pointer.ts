/** Time after a press in which its click may still come, in milliseconds: touch screens send it late. */
const CLICK_MS = 300;

let isDown = false;
let end: ReturnType<typeof setTimeout>;
const waiting: (() => void)[] = [];

const listen = (type: string, listener: () => void) => addEventListener(type, listener, { capture: true, passive: true });
const endIn = (time: number) => () => {
  clearTimeout(end);
  end = setTimeout(() => {
    isDown = false;
    waiting.splice(0).forEach((run) => run());
  }, time);
};

listen('pointerdown', () => {
  clearTimeout(end);
  isDown = true;
});
listen('pointerup', endIn(CLICK_MS));
// A press that opens a context menu may have no other end.
for (const type of ['click', 'pointercancel', 'contextmenu']) listen(type, endIn(0));

/**
 * Runs the function at once, or, while a mouse button or finger is down, after the click. If the page moved between press and release, the
 * click would miss its target.
 */
export function afterClick(run: () => void): void {
  if (isDown) waiting.push(run);
  else run();
}
