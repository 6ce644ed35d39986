/**
 * Calls `end` once the element has left the page, to stop what the element has started, such as a library with listeners of its own.
 * Doesn't call it if the element was only moved within the page. Call this in `disconnectedCallback`. `connectedCallback` has to start
 * again what `end` has stopped.
 */
export function whenGone(host: Element, end: () => void): void {
  queueMicrotask(() => host.isConnected || end());
}
