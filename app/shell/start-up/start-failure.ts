/** Shows a message in place of an app that could not start. The customer can only load it again. */
export function showStartFailure(): void {
  document.documentElement.classList.add('failed');
}
