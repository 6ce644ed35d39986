/**
 * Safari empties the fields without autocompletion of a page that comes back out of its memory: they return to the value that they began
 * with. So this is what they hold when the page is left.
 */
export function keepFields(): void {
  addEventListener('pagehide', () => keepIn(document));
}

function keepIn(root: Document | ShadowRoot): void {
  for (const field of root.querySelectorAll<HTMLInputElement>('input[autocomplete=off]:not([type=password])'))
    field.defaultValue = field.value;
  for (const { shadowRoot } of root.querySelectorAll('*')) if (shadowRoot) keepIn(shadowRoot);
}
