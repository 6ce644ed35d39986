export type Breakpoint = 'S' | 'M' | 'L' | 'XL';

const breakpointOf = (width: number): Breakpoint => (width >= 1366 ? 'XL' : width >= 992 ? 'L' : width >= 768 ? 'M' : 'S');

/** Whether the browser is taking a picture of the whole page: the window is then one pixel wide for a moment. */
const isPictured = () => innerWidth <= 1;

/**
 * Calls `tell` with the window's breakpoint, at once and at each change. Returns a function that stops this.
 * An element calls this in `connectedCallback` and stops it in `disconnectedCallback`, as it can be moved within the page.
 */
export function followBreakpoint(tell: (breakpoint: Breakpoint) => void): () => void {
  let last = breakpointOf(innerWidth);
  const look = () => {
    if (isPictured()) return;
    const now = breakpointOf(innerWidth);
    if (now !== last) tell((last = now));
  };
  tell(last);
  addEventListener('resize', look, { passive: true });
  return () => removeEventListener('resize', look);
}

/**
 * Calls `tell` with whether the window is wide enough for the desktop layout, at once and when the window or the host changes its size.
 * Returns a function that stops this. Larger texts need a wider window, as if the page were zoomed. The element sets a class for its style
 * sheet, so that code and styles use the same measure.
 */
export function followLargeWindow(host: Element, tell: (isLarge: boolean) => void, above = 991.5): () => void {
  const look = () => {
    if (!isPictured()) tell(innerWidth > (above * parseFloat(getComputedStyle(document.documentElement).fontSize)) / 10);
  };
  const observer = new ResizeObserver(look);
  look();
  observer.observe(host);
  observer.observe(document.documentElement);
  return () => observer.disconnect();
}
