/**
 * Gives the 'lx-' elements listed here types for DOM lookups by tag name and lets listeners take a
 * CustomEvent; without imports or exports, these declarations merge with the global DOM types.
 */
interface PendingElement extends HTMLElement {
  addEventListener(type: string, listener: (event: CustomEvent<any>) => unknown, options?: boolean | AddEventListenerOptions): void;
  addEventListener(type: string, listener: EventListenerOrEventListenerObject, options?: boolean | AddEventListenerOptions): void;
}
interface HTMLLxInputElement extends PendingElement {
  focusInput(): Promise<void>;
}
interface HTMLElementTagNameMap {
  'lx-input': HTMLLxInputElement;
  'lx-input-password': PendingElement;
  'lx-otp-input': PendingElement;
  'lx-list-item-black-title-1': PendingElement;
}
