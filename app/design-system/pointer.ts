let isDown = false;

const note = (isPressed: boolean) => () => (isDown = isPressed);
addEventListener('pointerdown', note(true), { capture: true, passive: true });
for (const end of ['pointerup', 'pointercancel']) addEventListener(end, note(false), { capture: true, passive: true });

/**
 * Runs at once, or after the click for which the mouse is being pressed: what moves the page between press and release would take the
 * click away from its target.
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
