/**
 * Returns how many pages of this visit precede the open one, by the router's count. Before the first page, the history holds another site
 * or a finished login.
 */
export const placeInHistory = ({ history }: Pick<Window, 'history'>): number =>
  (history.state as { ɵrouterPageId?: number } | null)?.ɵrouterPageId ?? 0;
