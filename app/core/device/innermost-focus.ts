/** Returns the element that has the focus, even inside shadow roots, or null if there is none. */
export function innermostFocus(element = document.activeElement): HTMLElement | null {
  const inner = element?.shadowRoot?.activeElement;
  if (inner) return innermostFocus(inner);
  return element === document.body ? null : (element as HTMLElement | null);
}
