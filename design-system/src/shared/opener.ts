const openerIn = (host: Element) => host.shadowRoot!.querySelector<HTMLElement>('[aria-expanded="true"]');

/** Moves the focus back to the button that has opened a menu. Call this before the menu closes, or the focus is lost. */
export const focusOpener = (host: Element) => openerIn(host)?.focus();

/** Returns a key handler: Escape closes what a button has opened, and nothing around it. */
export const closeOnEscape = (host: Element, close: () => void) => (event: KeyboardEvent) => {
  const opener = openerIn(host);
  if (event.key !== 'Escape' || !opener) return;
  event.stopPropagation();
  opener.focus();
  close();
};
