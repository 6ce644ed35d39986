/**
 * Tells every so many milliseconds how many of these intervals have passed: browsers call less often in a tab that nobody sees. Answers
 * how to stop. An element starts it in `connectedCallback` and stops it in `disconnectedCallback`.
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
