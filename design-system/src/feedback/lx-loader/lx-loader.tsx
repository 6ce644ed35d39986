import { Component, Method, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { loginWords as words } from '../../shared/login-words';

/** Covers the whole window while the app is busy. */
@Component({ tag: 'lx-loader', styleUrl: 'lx-loader.scss', shadow: true })
export class LxLoader {
  /** Text below the picture. */
  @Prop() text?: string;
  /** Name of the animated picture, a GIF file in the icons folder. */
  @Prop() gifIcon?: string;
  /** Shows the loader. */
  @Prop() isActive?: boolean;
  /** Element into which the loader is moved while it is shown; the page's body by default. */
  @Prop() modalTarget?: HTMLElement;
  /** Height of the picture in pixels. */
  @Prop() imgHeight = 88;
  /** Width of the picture in pixels. */
  @Prop() imgWidth = 88;

  private frame!: HTMLLxModalElement;
  private isLifted = false;

  componentDidRender() {
    if (this.isActive) this.create();
    else this.dismiss();
  }

  /** Shows the loader until `dismiss` is called, or until the next rendering, which applies `isActive` again. */
  @Method()
  async create(): Promise<void> {
    this.isLifted = true;
    this.frame.create();
  }

  /** Hides the loader. If the loader isn't shown, nothing changes. */
  @Method()
  async dismiss(): Promise<void> {
    if (this.isLifted) this.frame.dismiss();
    this.isLifted = false;
  }

  render() {
    return (
      <lx-modal ref={(frame) => (this.frame = frame!)} targetElement={this.modalTarget ?? document.body} holdsFocus={false}>
        <div class="cover" role="status">
          <img
            src={iconUrl(this.gifIcon, '.gif')}
            loading="lazy"
            style={{ height: `${this.imgHeight}px`, width: `${this.imgWidth}px` }}
            alt={this.text ? '' : words.loading}
          />
          <p>{this.text}</p>
        </div>
      </lx-modal>
    );
  }
}
