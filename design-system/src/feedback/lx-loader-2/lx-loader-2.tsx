import { Component, Host, Method, Prop, State, Watch, h } from '@stencil/core';
import { followBreakpoint } from '../../shared/breakpoints';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';

/** Shows that a part of the page is loading, at the place of this part. */
@Component({ tag: 'lx-loader-2', styleUrl: 'lx-loader-2.scss', shadow: true })
export class LxLoader2 {
  /** Text below the picture. */
  @Prop() text?: string;
  /** Name of the animated picture, a GIF file in the icons folder. */
  @Prop() gifIcon?: string;
  /** Shows the loader. */
  @Prop() isActive?: boolean;
  /** Adds a frosted background behind the picture. */
  @Prop() backgroundOpacity = true;
  /** Height of the picture in pixels. */
  @Prop() imgHeight = 72;
  /** Width of the picture in pixels. */
  @Prop() imgWidth = 72;

  @State() private showLoader = false;
  @State() private isSmallDevice = false;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followBreakpoint((breakpoint) => (this.isSmallDevice = breakpoint === 'S' || breakpoint === 'M'));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  componentWillLoad() {
    this.applyActive();
  }

  @Watch('isActive')
  applyActive() {
    this.showLoader = !!this.isActive;
  }

  /** Shows the loader until `dismiss` is called or `isActive` changes. */
  @Method()
  async create(): Promise<void> {
    this.showLoader = true;
  }

  /** Hides the loader until `create` is called or `isActive` changes. */
  @Method()
  async dismiss(): Promise<void> {
    this.showLoader = false;
  }

  render() {
    return (
      <Host role="status">
        {this.showLoader && (
          <div
            class={{ box: true, frosted: this.backgroundOpacity, alone: !this.text, small: this.isSmallDevice }}
            style={{ minHeight: `${this.imgHeight + 33}px` }}
          >
            <img
              src={iconUrl(this.gifIcon, '.gif')}
              style={{ height: `${this.imgHeight}px`, width: `${this.imgWidth}px` }}
              alt={this.text ? '' : words.loading}
            />
            {this.text && <p>{this.text}</p>}
          </div>
        )}
      </Host>
    );
  }
}
