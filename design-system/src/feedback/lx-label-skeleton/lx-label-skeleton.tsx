import { Component, Host, h } from '@stencil/core';

/** A line of text that loads; as big as its place. */
@Component({ tag: 'lx-label-skeleton', styleUrl: 'lx-label-skeleton.scss', shadow: true })
export class LxLabelSkeleton {
  render() {
    return <Host aria-hidden="true" />;
  }
}
