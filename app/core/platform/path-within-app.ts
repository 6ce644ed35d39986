/** Where a tapped link of a text leads, if that is a page of the app: the browser's own way there would end the session. */
export function pathWithinApp(tap: Event): string | undefined {
  const link = tap.composedPath().find((part) => part instanceof HTMLAnchorElement);
  if (!link || link.origin !== location.origin) return undefined;
  tap.preventDefault();
  return link.pathname;
}
