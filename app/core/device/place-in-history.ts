/**
 * How many pages of this visit lie before the open one, as the router counts them in the history. What lies before the first one is another
 * site, or a login that is over.
 */
export const placeInHistory = ({ history }: Pick<Window, 'history'>): number =>
  (history.state as { ɵrouterPageId?: number } | null)?.ɵrouterPageId ?? 0;
