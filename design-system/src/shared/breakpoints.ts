export type Breakpoint = 'S' | 'M' | 'L' | 'XL';

const breakpointOf = (width: number): Breakpoint => (width >= 1366 ? 'XL' : width >= 992 ? 'L' : width >= 768 ? 'M' : 'S');

/** For a moment, a window is one pixel wide while its browser takes a picture of the whole page. */
const isPictured = () => innerWidth <= 1;

/**
 * Tells the window's breakpoint at once and whenever it changes; answers how to stop.
 * An element starts it in `connectedCallback` and stops it in `disconnectedCallback`, as it may be moved within the page.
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
 * Tells at once, and then as the window or the host changes its size, whether the window is wide enough for its desktop layout; answers how
 * to stop. Larger texts need a larger window, as if the page were zoomed. The element's style sheet follows a class, so that both go by one
 * measure.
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
