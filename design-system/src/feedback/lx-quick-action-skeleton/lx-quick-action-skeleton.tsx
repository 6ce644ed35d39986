/*
 * Draws three tiles of a picture and a label, then an agent's picture with two lines of text,
 * which lx-responsive ties to the breakpoints L and XL. The bar is hidden from screen readers.
 */
import { Component, h } from '@stencil/core';

/** Placeholder for a bar of quick actions that is loading. */
@Component({ tag: 'lx-quick-action-skeleton', styleUrl: 'lx-quick-action-skeleton.scss', shadow: true })
export class LxQuickActionSkeleton {
  render() {
    // The array only sets the number of tiles; its values aren't used.
    return (
      <div class="bar" aria-hidden="true">
        {[0, 1, 2].map(() => (
          <div class="tile">
            <lx-avatar-skeleton />
            <lx-label-skeleton />
          </div>
        ))}
        <lx-responsive breakpoints={['L', 'XL']}>
          <div class="agent">
            <lx-avatar-skeleton />
            <div class="names">
              <lx-label-skeleton />
              <lx-label-skeleton />
            </div>
          </div>
        </lx-responsive>
      </div>
    );
  }
}
