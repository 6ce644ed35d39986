import { Component, Host, h } from '@stencil/core';

/** Placeholder for an avatar that is loading; fills its container. */
@Component({ tag: 'lx-avatar-skeleton', styleUrl: 'lx-avatar-skeleton.scss', shadow: true })
export class LxAvatarSkeleton {
  render() {
    return <Host aria-hidden="true" />;
  }
}
