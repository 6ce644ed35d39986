import { Component, Host, h } from '@stencil/core';

/** Placeholder for a line of text that is loading; fills its container. */
@Component({ tag: 'lx-label-skeleton', styleUrl: 'lx-label-skeleton.scss', shadow: true })
export class LxLabelSkeleton {
  render() {
    return <Host aria-hidden="true" />;
  }
}
