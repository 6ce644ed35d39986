import { Component, Host, h } from '@stencil/core';

/** A badge that loads; as big as its place. */
@Component({ tag: 'lx-badge-skeleton', styleUrl: 'lx-badge-skeleton.scss', shadow: true })
export class LxBadgeSkeleton {
  render() {
    return <Host aria-hidden="true" />;
  }
}
