import { h } from '@stencil/core';
import { words } from './words';

/** Draws a progress bar. `width` is a number in percent or any CSS width; `label` tells screen readers what progresses. */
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
