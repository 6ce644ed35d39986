/*
 * Draws a card from other placeholders: an image, a title, a text and a link with its icon. The
 * card is hidden from screen readers.
 */
import { Component, h } from '@stencil/core';

/** Placeholder for a selectable card that is loading. */
@Component({ tag: 'lx-selectable-card-skeleton', styleUrl: 'lx-selectable-card-skeleton.scss', shadow: true })
export class LxSelectableCardSkeleton {
  render() {
    // lx-label-skeleton fills its container, so it can also stand for the image.
    return (
      <div class="card" aria-hidden="true">
        <lx-label-skeleton class="image" />
        <div class="lines">
          <lx-label-skeleton class="title" />
          <lx-label-skeleton class="text" />
          <div class="link">
            <lx-avatar-skeleton />
            <lx-label-skeleton />
          </div>
        </div>
      </div>
    );
  }
}
