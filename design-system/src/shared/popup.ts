/**
 * Tells of each tap outside the host, before whatever was tapped handles it; answers how to stop.
 * An element starts it in `connectedCallback` and stops it in `disconnectedCallback`.
 */
export function outsideClick(host: Element, tell: (event: MouseEvent) => void): () => void {
  const look = (event: MouseEvent) => event.composedPath().includes(host) || tell(event);
  addEventListener('click', look, true);
  return () => removeEventListener('click', look, true);
}

const parentOf = (element: Element): Element | null =>
  element.assignedSlot ?? element.parentElement ?? (element.getRootNode() as Partial<ShadowRoot>).host ?? null;

/** The upper edge of what scrolls or cuts around the pop-up, such as a modal: above it, nothing can be seen or tapped. */
function upperEdge(popup: Element): number {
  let edge = 0;
  for (let around = parentOf(popup); around; around = parentOf(around)) {
    if (getComputedStyle(around).overflowY !== 'visible') edge = Math.max(edge, around.getBoundingClientRect().top);
  }
  return edge;
}

/**
 * Gives an open pop-up the class `above` when it passes the lower edge of the window and has room over its field; an element calls it
 * after each rendering. A pop-up above stays there until it closes. `top` and `bottom` are pixels of the window to leave free.
 */
export function placePopup(popup: HTMLElement | undefined, { top = 0, bottom = 0 } = {}) {
  if (!popup || popup.classList.contains('above')) return;
  const place = popup.getBoundingClientRect();
  // A phone's keyboard covers a part of the window; a pinch only enlarges it.
  const { height, offsetTop, scale } = visualViewport!;
  const start = scale === 1 ? offsetTop : 0;
  const edge = Math.max(start, top, upperEdge(popup));
  const passesWindow = place.bottom > start + height * scale - Math.max(0, bottom);
  popup.classList.toggle('above', passesWindow && place.top - edge >= place.height);
  // Large letters make the field so high that a list over it would begin beyond that edge.
  const isLarge = parseFloat(getComputedStyle(document.documentElement).fontSize) > 10;
  if (isLarge && popup.getBoundingClientRect().top < edge) popup.classList.remove('above');
}
