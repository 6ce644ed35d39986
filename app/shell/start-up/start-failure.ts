/** In place of an app that has nothing to show; all that is left is to load it again. */
export function showStartFailure(): void {
  document.querySelector('app-root')?.remove();
  document.getElementById('start-failure')!.style.display = 'block';
}
