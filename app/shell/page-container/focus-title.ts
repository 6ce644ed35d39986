/** A screen reader tells of a new page by its title, unless the focus is on something already. */
export function focusTitle(container: HTMLElement): void {
  // Former pages stay in the document, hidden, and the focus may still be on what was tapped there.
  const hasFocus = document.activeElement !== document.body && document.activeElement?.checkVisibility();
  // The header of a request in steps only names the request.
  const titles = ['ion-content h1', 'ion-header h1'].flatMap((titles) => Array.from(container.querySelectorAll<HTMLElement>(titles)));
  const title = titles.find((each) => each.checkVisibility());
  if (!title || hasFocus) return;
  title.tabIndex = -1;
  // A page that is shown again keeps its place.
  title.focus({ preventScroll: true });
}
