import { CLAIM_KEY, ENDED_SESSIONS_KEY } from './storage-keys';
import { storedSession } from './stored-session';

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
  let former = storedSession.began;
  addEventListener('pagehide', () => (former = storedSession.began));
  addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    dropEndedSession();
    const { began, isValid } = storedSession;
    // Covers the page with the start screen until the answer comes. If the customer leaves again before, the browser may restore this page once
    // more: then it is still covered.
    const { style } = document.getElementById('start')!;
    if (style.display || began !== former || (began && !isValid)) {
      style.display = 'grid';
      location.reload();
    }
  });
}

function dropEndedSession(): void {
  const lastLogout = Number(localStorage.getItem(ENDED_SESSIONS_KEY));
  // If the clock was ahead at the logout, this time would also end new sessions.
  if (lastLogout > Date.now()) localStorage.removeItem(ENDED_SESSIONS_KEY);
  else if (storedSession.began && storedSession.began <= lastLogout) {
    storedSession.remove();
    for (const key of Object.keys(sessionStorage)) if (key.endsWith(CLAIM_KEY)) sessionStorage.removeItem(key);
  }
}
