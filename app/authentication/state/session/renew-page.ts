import { CLAIM_KEY, ENDED_SESSIONS_KEY } from './storage-keys';

/** Returns when the session began, or 0 without a session. */
const session = () => Number(sessionStorage.getItem('id_token_stored_at'));

/** Ends all sessions that have begun so far, also those of closed tabs. */
export function endSessions(): void {
  try {
    localStorage.setItem(ENDED_SESSIONS_KEY, String(Date.now()));
  } catch {
    // If the browser's storage is full, the session of this tab ends all the same.
  }
}

/**
 * When the customer goes back or opens a closed tab again, the browser may restore a whole page or an old copy of the session storage.
 * Deletes a restored session that has ended, and reloads a restored page if its session has changed or expired since.
 */
export function renewPageOfFormerSession(): void {
  dropEndedSession();
  let former = session();
  addEventListener('pagehide', () => (former = session()));
  addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    dropEndedSession();
    const isExpired = session() && Number(sessionStorage.getItem('id_token_expires_at')) < Date.now();
    // Covers the page with the start screen until the answer comes. If the customer leaves again before, the browser may restore this page once
    // more: then it is still covered.
    const { style } = document.getElementById('start')!;
    if (style.display || isExpired || session() !== former) {
      style.display = 'grid';
      location.reload();
    }
  });
}

function dropEndedSession(): void {
  const lastLogout = Number(localStorage.getItem(ENDED_SESSIONS_KEY));
  // If the clock was ahead at the logout, this time would also end new sessions.
  if (lastLogout > Date.now()) localStorage.removeItem(ENDED_SESSIONS_KEY);
  else if (session() && session() <= lastLogout) {
    const isOfSession = (key: string) => /token|^expires_at/.test(key) || key.endsWith(CLAIM_KEY);
    for (const key of Object.keys(sessionStorage).filter(isOfSession)) sessionStorage.removeItem(key);
  }
}
