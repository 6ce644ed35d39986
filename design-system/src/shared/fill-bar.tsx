import { h } from '@stencil/core';
import { words } from './words';

/** A track that is filled in a colour up to a width: percent, or any CSS width. `label` tells screen readers what goes on. */
export function fillBar(width: number | string | undefined, color: string | undefined, label?: string, look = '') {
  const value = parseFloat(String(width)) || 0;
  return (
    <div
      class={`track ${look}`}
      role="progressbar"
      aria-label={label || words.progress}
      aria-valuenow={String(Math.max(0, Math.min(100, Math.round(value))))}
    >
      <div class="fill" style={{ width: typeof width === 'number' ? `${width}%` : width, background: color }} />
    </div>
  );
}
