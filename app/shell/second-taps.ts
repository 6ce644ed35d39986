/** Milliseconds and pixels between the taps of a double tap, at most. A mouse's clicks tell by themselves which they are, an iPhone's don't. */
const PAUSE = 500;
const DISTANCE = 30;

const CONTROLS = 'a, button, input, label, select, summary, textarea, [tabindex], [role=button]';

/** A page or a modal; whichever opens or closes leaves another one under the finger. */
const shown = () => `${location.href} ${document.querySelectorAll('ion-modal').length}`;

/** What was touched, out to the control that it belongs to. */
function touched(click: MouseEvent): Element[] {
  const path = click.composedPath() as Element[];
  return path.slice(0, path.findIndex((each) => each.matches?.(CONTROLS)) + 1 || 1);
}

/** A label hands its click on to its field. */
const controlOf = (layers: Element[]) => (layers.at(-1) as HTMLLabelElement).control ?? layers.at(-1);

const isOnTop = (element: Element, { clientX, clientY }: MouseEvent) =>
  element.isConnected && element.contains((element.getRootNode() as Document).elementFromPoint(clientX, clientY));

/**
 * The second tap of a double tap is meant for what the first one was. Where that has led to another page or a modal, or has gone, moved or
 * been covered, it would press whatever lies there now.
 */
export function dropStraySecondTaps(): void {
  let last: MouseEvent | undefined;
  let layers: Element[] = [];
  let tappedOn = '';
  const drop = (click: PointerEvent) => {
    const { clientX: x, clientY: y, detail, pointerType, timeStamp } = click;
    // Keys and screen readers click at no place.
    if (!detail || !(x || y)) return;
    const first = last;
    const isNear = (other: MouseEvent) =>
      timeStamp - other.timeStamp < PAUSE && Math.hypot(x - other.clientX, y - other.clientY) < DISTANCE;
    const isSecond = first && (pointerType === 'mouse' ? detail % 2 === 0 : isNear(first));
    const now = touched(click);
    const isMeant = () => controlOf(now) === controlOf(layers) || layers.some((layer) => isOnTop(layer, first!));
    if (isSecond && (tappedOn !== shown() || !isMeant())) {
      click.preventDefault();
      click.stopImmediatePropagation();
    } else {
      // A dropped tap begins no other double tap.
      last = click;
      layers = now;
      tappedOn = shown();
    }
  };
  addEventListener('click', drop, { capture: true });
}
