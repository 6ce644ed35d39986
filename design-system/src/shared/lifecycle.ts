/**
 * Ends what an element has started, such as a library with listeners of its own, once the element has left the page. One that is only
 * moved within the page keeps it: call this in `disconnectedCallback`, and start anew in `connectedCallback` what has ended.
 */
export function whenGone(host: Element, end: () => void): void {
  queueMicrotask(() => host.isConnected || end());
}
