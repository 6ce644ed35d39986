const openerIn = (host: Element) => host.shadowRoot!.querySelector<HTMLElement>('[aria-expanded="true"]');

/** Gives the focus back to the button that has opened a menu, before the menu closes: it would be lost. */
export const focusOpener = (host: Element) => openerIn(host)?.focus();

/** Escape closes what a button has opened, and nothing around it. */
export const closeOnEscape = (host: Element, close: () => void) => (event: KeyboardEvent) => {
  const opener = openerIn(host);
  if (event.key !== 'Escape' || !opener) return;
  event.stopPropagation();
  opener.focus();
  close();
};
