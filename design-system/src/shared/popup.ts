/**
 * Calls `tell` at each tap outside the host, before the tapped element handles the tap. Returns a function that stops this.
 * An element calls this in `connectedCallback` and stops it in `disconnectedCallback`.
 */
export function outsideClick(host: Element, tell: (event: MouseEvent) => void): () => void {
  const look = (event: MouseEvent) => event.composedPath().includes(host) || tell(event);
  addEventListener('click', look, true);
  return () => removeEventListener('click', look, true);
}

const parentOf = (element: Element): Element | null =>
  element.assignedSlot ?? element.parentElement ?? (element.getRootNode() as Partial<ShadowRoot>).host ?? null;

/**
 * Returns the upper edge of the area in which the pop-up can be seen and tapped: elements around it, such as a modal, may scroll or cut it.
 */
function upperEdge(popup: Element): number {
  let edge = 0;
  for (let around = parentOf(popup); around; around = parentOf(around)) {
    if (getComputedStyle(around).overflowY !== 'visible') edge = Math.max(edge, around.getBoundingClientRect().top);
  }
  return edge;
}

/**
 * Gives an open pop-up the class `above` if it passes the lower edge of the window and has room above its field. An element calls this
 * after each rendering. The pop-up then stays above until it closes. `top` and `bottom` are pixels of the window to leave free.
 */
export function placePopup(popup: HTMLElement | undefined, { top = 0, bottom = 0 } = {}) {
  if (!popup || popup.classList.contains('above')) return;
  const place = popup.getBoundingClientRect();
  // A phone's keyboard covers a part of the window. A pinch zoom also makes the visual viewport smaller, but covers nothing.
  const { height, offsetTop, scale } = visualViewport!;
  const start = scale === 1 ? offsetTop : 0;
  const edge = Math.max(start, top, upperEdge(popup));
  const passesWindow = place.bottom > start + height * scale - Math.max(0, bottom);
  popup.classList.toggle('above', passesWindow && place.top - edge >= place.height);
  // With large text, the field is so high that a list above it could start beyond the upper edge.
  const isLarge = parseFloat(getComputedStyle(document.documentElement).fontSize) > 10;
  if (isLarge && popup.getBoundingClientRect().top < edge) popup.classList.remove('above');
}
