export type Breakpoint = 'S' | 'M' | 'L' | 'XL';

const breakpointOf = (width: number): Breakpoint => (width >= 1366 ? 'XL' : width >= 992 ? 'L' : width >= 768 ? 'M' : 'S');

/**
 * Tells the window's breakpoint at once and whenever it changes; answers how to stop.
 * An element starts it in `connectedCallback` and stops it in `disconnectedCallback`, as it may be moved within the page.
 */
export function followBreakpoint(tell: (breakpoint: Breakpoint) => void): () => void {
  return followWindow(() => breakpointOf(innerWidth), tell);
}

/** Tells at once, and whenever it changes, whether the window is wide enough for an element's desktop layout; answers how to stop. */
export function followLargeWindow(tell: (isLarge: boolean) => void, above = 991.5): () => void {
  return followWindow(() => innerWidth > above, tell);
}

function followWindow<T>(read: () => T, tell: (value: T) => void): () => void {
  let last = read();
  const look = () => {
    const now = read();
    if (now !== last) tell((last = now));
  };
  tell(last);
  addEventListener('resize', look, { passive: true });
  return () => removeEventListener('resize', look);
}
