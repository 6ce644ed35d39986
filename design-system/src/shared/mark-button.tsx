import { h } from '@stencil/core';
import { words } from './words';

/** Draws the button that marks a favourite, or removes the mark. */
export const markButton = (isMarked: boolean | undefined, drawn: unknown, onClick: (event: MouseEvent) => void) => (
  <button type="button" class="mark own" aria-label={words.favourite} aria-pressed={String(!!isMarked)} onClick={onClick}>
    {drawn}
  </button>
);
