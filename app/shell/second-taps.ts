/**
 * Maximum time in milliseconds and distance in pixels between the taps of a double tap. They aren't used for a mouse, as the browser counts
 * its clicks.
 */
const PAUSE = 500;
const DISTANCE = 30;

const CONTROLS = 'a, button, input, label, select, summary, textarea, [tabindex], [role=button]';

/** Identifies what is open: the page and the number of modals. When it changes, something else is under the finger. */
const shown = () => `${location.href} ${document.querySelectorAll('ion-modal').length}`;

/** Returns the tapped element and its ancestors, up to the control to which it belongs. */
function touched(click: MouseEvent): Element[] {
  const path = click.composedPath() as Element[];
  return path.slice(0, path.findIndex((each) => each.matches?.(CONTROLS)) + 1 || 1);
}

/** Returns the tapped control or, for a label, its field, to which the browser passes the click on. */
const controlOf = (layers: Element[]) => (layers.at(-1) as HTMLLabelElement).control ?? layers.at(-1);

const isOnTop = (element: Element, { clientX, clientY }: MouseEvent) =>
  element.isConnected && element.contains((element.getRootNode() as Document).elementFromPoint(clientX, clientY));

/** Stops Enter from pressing several controls while it is held down. In texts of several lines, it adds lines. */
export function dropRepeatedEnter(): void {
  const drop = (key: KeyboardEvent) => {
    if (!key.repeat || key.key !== 'Enter' || key.composedPath()[0] instanceof HTMLTextAreaElement) return;
    key.preventDefault();
    key.stopImmediatePropagation();
  };
  addEventListener('keydown', drop, { capture: true });
}

/** Stops the browser from dragging a picture if the mouse moves during a click on it: the click would be lost. */
export function dropPictureDrags(): void {
  addEventListener('dragstart', (drag) => {
    if (drag.composedPath()[0] instanceof HTMLImageElement) drag.preventDefault();
  });
}

/**
 * Drops the second tap of a double tap if it would hit something else than the first one. The first tap may have opened another page or a
 * modal, and its target may have disappeared, moved or been covered.
 */
export function dropStraySecondTaps(): void {
  let last: MouseEvent | undefined;
  let layers: Element[] = [];
  let tappedOn = '';
  let pointerType = '';
  const drop = (tap: MouseEvent) => {
    const { clientX: x, clientY: y, detail, timeStamp } = tap;
    // Clicks by keyboard or screen reader have no position.
    if (!detail || !(x || y)) return;
    const first = last;
    const isNear = (other: MouseEvent) =>
      timeStamp - other.timeStamp < PAUSE && Math.hypot(x - other.clientX, y - other.clientY) < DISTANCE;
    const isSecond = first && (pointerType === 'mouse' ? detail % 2 === 0 : isNear(first));
    const now = touched(tap);
    const isMeant = () => controlOf(now) === controlOf(layers) || layers.some((layer) => isOnTop(layer, first!));
    if (isSecond && (tappedOn !== shown() || !isMeant())) {
      tap.preventDefault();
      tap.stopImmediatePropagation();
    } else if (tap.type === 'click') {
      // A dropped tap doesn't begin another double tap.
      last = tap;
      layers = now;
      tappedOn = shown();
    }
  };
  addEventListener('pointerdown', (press) => (pointerType = press.pointerType), { capture: true });
  // A field gets the focus on `mousedown`, which comes before the click, also for a finger.
  addEventListener('mousedown', drop, { capture: true });
  addEventListener('click', drop, { capture: true });
}
