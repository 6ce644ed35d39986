/** Distance in pixels after which a movement is a drag. */
const THRESHOLD = 10;

interface Pan {
  /**
   * Called when a press is meant for the element. For a mouse or a pen, this is at once. A finger could also start to scroll the page, so
   * it must first drag sideways or be lifted.
   */
  press?: () => void;
  /** Called at each sideways movement, with the distance to the right since the press, in pixels. */
  move: (distance: number) => void;
  /** Called when the browser takes over the gesture, for example to scroll; `move` and `end` follow with a distance of 0. */
  cancel?: () => void;
  end: (distance: number) => void;
}

/**
 * Follows a sideways drag that starts with this event. A drag that starts upwards or downwards scrolls the page. The element that listens
 * needs the style `touch-action: pan-y`.
 */
export function followPan(start: PointerEvent, { press, move, cancel, end }: Pan) {
  const element = start.currentTarget as HTMLElement;
  const listening = new AbortController();
  let last = start;
  let isDragging = false;
  const isFinger = start.pointerType === 'touch';
  if (!isFinger) press?.();

  const follow = (event: PointerEvent) => {
    if (event.pointerId !== start.pointerId) return;
    const distance = event.clientX - start.clientX;
    const isSideways = Math.abs(event.clientX - last.clientX) > Math.abs(event.clientY - last.clientY);
    last = event;
    if (!isDragging) {
      // The mouse button may have been released outside the element.
      if (event.pointerType === 'mouse' && !event.buttons) return listening.abort();
      if (Math.hypot(distance, event.clientY - start.clientY) < THRESHOLD) return;
      if (!isSideways) return listening.abort();
      isDragging = true;
      if (isFinger) press?.();
      element.setPointerCapture(start.pointerId);
    }
    if (isSideways) move(distance);
  };
  const finish = (event: PointerEvent) => {
    if (event.pointerId !== start.pointerId) return;
    listening.abort();
    if (!isDragging) return void (isFinger && event.type === 'pointerup' && press?.());
    if (event.type === 'pointerup') return end(event.clientX - start.clientX);
    // The browser has taken over the gesture, so everything returns to its old position.
    cancel?.();
    move(0);
    end(0);
  };

  const { signal } = listening;
  element.addEventListener('pointermove', follow, { signal });
  element.addEventListener('pointerup', finish, { signal });
  element.addEventListener('pointercancel', finish, { signal });
}
