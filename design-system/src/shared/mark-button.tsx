import { h } from '@stencil/core';
import { words } from './words';

/** The mark of a favourite, which a tap sets and takes back. */
export const markButton = (isMarked: boolean | undefined, drawn: unknown, onClick: (event: MouseEvent) => void) => (
  <button type="button" class="mark own" aria-label={words.favourite} aria-pressed={String(!!isMarked)} onClick={onClick}>
    {drawn}
  </button>
);
