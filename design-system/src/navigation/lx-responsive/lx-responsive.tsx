import { Component, Host, Prop, State, h } from '@stencil/core';
import { Breakpoint, followBreakpoint } from '../../shared/breakpoints';
import { platform } from '../../shared/platform';

/** Shows its content only at certain window widths. */
@Component({ tag: 'lx-responsive', styleUrl: 'lx-responsive.scss', shadow: true })
export class LxResponsive {
  /** Breakpoints at which the content is shown. */
  @Prop() breakpoints: Breakpoint[] = [];
  /** "mobile" shows the content only on phones and tablets, "browser" only on other devices. A later change has no effect. */
  @Prop() platform?: string;

  @State() private currentBreakpoint?: Breakpoint;

  private isOnPlatform = true;
  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followBreakpoint((breakpoint) => (this.currentBreakpoint = breakpoint));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  componentWillLoad() {
    if (this.platform === 'mobile' || this.platform === 'browser') this.isOnPlatform = platform[this.platform]();
  }

  render() {
    const isShown = this.isOnPlatform && this.breakpoints?.includes(this.currentBreakpoint!);
    return <Host style={{ display: isShown ? undefined : 'none' }}>{isShown && <slot />}</Host>;
  }
}
