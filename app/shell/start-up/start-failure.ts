/** In place of an app that has nothing to show; all that is left is to load it again. */
export function showStartFailure(): void {
  document.documentElement.classList.add('failed');
}
