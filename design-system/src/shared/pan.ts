/** Pixels that a finger moves before it drags. */
const THRESHOLD = 10;

interface Pan {
  /** The pointer is there for the element: a mouse at once, a finger when it drags or is lifted, as it may also begin to scroll the page. */
  press?: () => void;
  /** Pixels to the right since the pointer went down; told at each sideways move. */
  move: (distance: number) => void;
  /** The browser takes the drag for a scroll; a move by nothing and the end follow. */
  cancel?: () => void;
  end: (distance: number) => void;
}

/**
 * Follows a sideways drag that begins with this event; one that begins upwards or downwards scrolls the page. The element that listens
 * has the style `touch-action: pan-y`.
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
      // A mouse may have been let go outside the element.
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
    // The browser has taken the gesture: all goes back to where it was.
    cancel?.();
    move(0);
    end(0);
  };

  const { signal } = listening;
  element.addEventListener('pointermove', follow, { signal });
  element.addEventListener('pointerup', finish, { signal });
  element.addEventListener('pointercancel', finish, { signal });
}
