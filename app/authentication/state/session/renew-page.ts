/**
 * Some browsers keep whole pages, with all that they show, and bring them back as they were left. One that was left in another session is
 * loaded anew: after a logout, nobody reads it by the way back.
 */
export function renewPageOfFormerSession(): void {
  const session = () => sessionStorage.getItem('id_token');
  let former = session();
  addEventListener('pagehide', () => (former = session()));
  addEventListener('pageshow', ({ persisted }) => persisted && session() !== former && location.reload());
}
