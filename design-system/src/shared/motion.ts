/** The customer wants no motion. */
export const isStill = (): boolean => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** How long a carousel moves, in milliseconds. Never 0: where nothing moves, a card that is dragged by mouse would be tapped, too. */
export const slideTime = (): number => (isStill() ? 1 : 300);
