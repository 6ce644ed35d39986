/** A page or a modal; whichever opens or closes leaves another one under the finger. */
const shown = () => `${location.href} ${document.querySelectorAll('ion-modal').length}`;

/**
 * The second tap of a double tap is meant for what the first one was: where that has led to another page or a modal already, it would
 * press whatever lies there, or close the modal again.
 */
export function dropStraySecondTaps(): void {
  let tappedOn = shown();
  const drop = (click: MouseEvent) => {
    if (click.detail < 2) tappedOn = shown();
    else if (tappedOn !== shown()) {
      click.preventDefault();
      click.stopImmediatePropagation();
    }
  };
  addEventListener('click', drop, { capture: true });
}
