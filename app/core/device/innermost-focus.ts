/** What has the focus, also within elements that draw their own buttons; null when nothing has it. */
export function innermostFocus(element = document.activeElement): HTMLElement | null {
  const inner = element?.shadowRoot?.activeElement;
  if (inner) return innermostFocus(inner);
  return element === document.body ? null : (element as HTMLElement | null);
}
