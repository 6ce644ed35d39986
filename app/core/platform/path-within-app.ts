/**
 * Returns the path and the query of a tapped link if it leads to a page of the app. Keeps the browser from following such a link itself,
 * which would reload the whole app.
 */
export function pathWithinApp(tap: Event): string | undefined {
  const link = tap.composedPath().find((part) => part instanceof HTMLAnchorElement);
  if (!link || link.origin !== location.origin) return undefined;
  tap.preventDefault();
  return link.pathname + link.search;
}
