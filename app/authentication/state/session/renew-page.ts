import { ENDED_SESSIONS_KEY } from './storage-keys';

/** Number of ended sessions to remember. Older ones have expired by themselves. */
const KEPT = 20;

/** Returns when the session's token was stored. This identifies the session within the browser and says nothing about the customer. */
const session = () => sessionStorage.getItem('id_token_stored_at');
const endedSessions = () => localStorage.getItem(ENDED_SESSIONS_KEY)?.split(' ') ?? [];

export function noteEndedSession(): void {
  const ended = session();
  if (!ended) return;
  try {
    localStorage.setItem(ENDED_SESSIONS_KEY, [ended, ...endedSessions()].slice(0, KEPT).join(' '));
  } catch {
    // If the browser's storage is full, the session ends all the same.
  }
}

/**
 * When the customer goes back, the browser may restore a whole page or an old copy of the session storage. Deletes a restored session that
 * has ended, and reloads a restored page if its session has changed since.
 */
export function renewPageOfFormerSession(): void {
  dropEndedSession();
  let former = session();
  addEventListener('pagehide', () => (former = session()));
  addEventListener('pageshow', ({ persisted }) => {
    if (!persisted) return;
    dropEndedSession();
    if (session() !== former) location.reload();
  });
}

function dropEndedSession(): void {
  if (!endedSessions().includes(session() ?? '')) return;
  for (const key of Object.keys(sessionStorage)) if (/token|^expires_at/.test(key)) sessionStorage.removeItem(key);
}
