import { Component, Host, h } from '@stencil/core';

/** Placeholder for a badge that is loading; fills its container. */
@Component({ tag: 'lx-badge-skeleton', styleUrl: 'lx-badge-skeleton.scss', shadow: true })
export class LxBadgeSkeleton {
  render() {
    return <Host aria-hidden="true" />;
  }
}
