import { Component, Host, h } from '@stencil/core';

/** An avatar that loads; as big as its place. */
@Component({ tag: 'lx-avatar-skeleton', styleUrl: 'lx-avatar-skeleton.scss', shadow: true })
export class LxAvatarSkeleton {
  render() {
    return <Host aria-hidden="true" />;
  }
}
