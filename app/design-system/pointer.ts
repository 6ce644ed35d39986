let isDown = false;

const note = (isPressed: boolean) => () => (isDown = isPressed);
addEventListener('pointerdown', note(true), { capture: true, passive: true });
for (const end of ['pointerup', 'pointercancel']) addEventListener(end, note(false), { capture: true, passive: true });

/**
 * Runs the function at once, or, while a mouse button or finger is down, after the click. If the page moved between press and release, the
 * click would miss its target.
 */
export function afterClick(run: () => void): void {
  if (!isDown) return run();
  const settle = () => {
    removeEventListener('pointerup', settle);
    removeEventListener('pointercancel', settle);
    setTimeout(run);
  };
  addEventListener('pointerup', settle);
  addEventListener('pointercancel', settle);
}
