/** Where a key moves the focus: by how many boxes, and what is selected in the new box. */
export interface Step {
  by: -1 | 0 | 1;
  caret: 'start' | 'end' | 'all';
  /** Whether the key's default action is prevented. */
  isTaken?: boolean;
}

/** A keyboard event, or just the character that was typed. */
export type Key = Pick<KeyboardEvent, 'key'> & Partial<Pick<KeyboardEvent, 'ctrlKey' | 'metaKey' | 'altKey'>>;

/**
 * Returns how a key acts on the boxes, for the text and the selection of the box with the focus. Undefined if the key only has its usual
 * effect.
 */
export function stepOf(
  { key, ctrlKey, metaKey, altKey }: Key,
  { value, selectionStart, selectionEnd }: Pick<HTMLInputElement, 'value' | 'selectionStart' | 'selectionEnd'>,
  { hasNext, hasPrevious }: { hasNext: boolean; hasPrevious: boolean },
): Step | undefined {
  const isAtEnd = hasNext && value.length === 2 && selectionEnd === 2;
  const isFull = isAtEnd && selectionStart === 2;
  const isCharacter = key.length === 1 && !ctrlKey && !metaKey && !altKey;
  if (key === 'ArrowLeft' && hasPrevious && selectionStart === 0) return { by: -1, caret: 'all', isTaken: true };
  if (key === 'ArrowRight' && isAtEnd) return { by: 1, caret: 'all', isTaken: true };
  if (key === 'Backspace' && hasPrevious && !value) return { by: -1, caret: 'end' };
  if (key === 'Delete' && isFull) return { by: 1, caret: 'start' };
  if (/^[/.: -]$/.test(key)) return { by: value && hasNext ? 1 : 0, caret: 'all', isTaken: true };
  return isCharacter && isFull ? { by: 1, caret: 'all' } : undefined;
}
