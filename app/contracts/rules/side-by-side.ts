import type { InfoLine } from 'app/shell/blocks/info-lines/info-lines.component';

/** Puts two values on one line. If one is missing, the other has the line to itself. */
export const sideBySide = (first: InfoLine, second: InfoLine): InfoLine =>
  first.value && second.value ? { ...first, beside: second } : first.value ? first : second;
