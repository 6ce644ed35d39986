/**
 * When Safari restores a page from the back/forward cache, it resets fields without autocompletion to their default value. So their current
 * value becomes the default when the page is left, except for passwords.
 */
export function keepFields(): void {
  addEventListener('pagehide', () => keepIn(document));
}

function keepIn(root: Document | ShadowRoot): void {
  for (const field of root.querySelectorAll<HTMLInputElement>('input[autocomplete=off]:not([type=password])'))
    field.defaultValue = field.value;
  for (const { shadowRoot } of root.querySelectorAll('*')) if (shadowRoot) keepIn(shadowRoot);
}
