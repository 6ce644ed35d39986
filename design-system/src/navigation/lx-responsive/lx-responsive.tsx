import { Component, Host, Prop, State, h } from '@stencil/core';
import { Breakpoint, followBreakpoint } from '../../shared/breakpoints';
import { platform } from '../../shared/platform';

/** Shows its content at some window widths only. */
@Component({ tag: 'lx-responsive', styleUrl: 'lx-responsive.scss', shadow: true })
export class LxResponsive {
  /** The widths at which the content is shown. */
  @Prop() breakpoints: Breakpoint[] = [];
  /** "mobile" or "browser" shows the content on that platform only; a later change has no effect. */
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
