import { ENDED_SESSIONS_KEY } from './storage-keys';

/** More than anybody begins before the first of them runs out by itself. */
const KEPT = 20;

/** When the session's token came: no two sessions of a browser have the same, and it tells nothing of the customer. */
const session = () => sessionStorage.getItem('id_token_stored_at');
const endedSessions = () => localStorage.getItem(ENDED_SESSIONS_KEY)?.split(' ') ?? [];

export function noteEndedSession(): void {
  const ended = session();
  if (!ended) return;
  try {
    localStorage.setItem(ENDED_SESSIONS_KEY, [ended, ...endedSessions()].slice(0, KEPT).join(' '));
  } catch {
    // Where the browser's storage is full, the session ends all the same.
  }
}

/**
 * By the way back, browsers bring whole pages as they were left, and old copies of the session storage, which no logout has reached. There,
 * too, nobody finds a former session.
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
