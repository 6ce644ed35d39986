/**
 * Calls `tell` at an interval in milliseconds, with the number of intervals that have passed since the last call: browsers run timers less
 * often in a hidden tab. Returns a function that stops this. An element calls this in `connectedCallback` and stops it in
 * `disconnectedCallback`.
 */
export function ticks(interval: number, tell: (passed: number) => void): () => void {
  let last = Date.now();
  const timer = setInterval(() => {
    const now = Date.now();
    const passed = Math.max(1, Math.round((now - last) / interval));
    last = now;
    tell(passed);
  }, interval);
  return () => clearInterval(timer);
}
