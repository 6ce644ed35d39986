/** Returns whether the customer prefers reduced motion. */
export const isStill = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Returns how long a carousel moves, in milliseconds. Never 0: without an animation, dragging a card with the mouse would also tap it. */
export const slideTime = (): number => (isStill() ? 1 : 300);
