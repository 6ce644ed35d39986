import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';

/** Two values on one line; one of them has the line for itself where the other is missing. */
export const sideBySide = (first: InfoLine, second: InfoLine): InfoLine =>
  first.value && second.value ? { ...first, beside: second } : first.value ? first : second;
