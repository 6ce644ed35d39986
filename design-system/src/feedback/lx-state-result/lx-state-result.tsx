import { Component, Prop, h } from '@stencil/core';

/** How something ended: a picture over a headline and a text. */
@Component({ tag: 'lx-state-result', styleUrl: 'lx-state-result.scss', shadow: true })
export class LxStateResult {
  /** Address of the picture. */
  @Prop() resultIcon?: string;
  /** The headline. */
  @Prop() text?: string;
  /** The text under it. */
  @Prop() subText?: string;
  /** The result lies on the page's own ground. */
  @Prop() isBackgroundTransparent = false;
  /** CSS colour of the headline. */
  @Prop() textColor = '';
  /** CSS colour of the text. */
  @Prop() subTextColor = '';

  render() {
    return (
      <div class={{ result: true, transparent: this.isBackgroundTransparent }}>
        <img src={this.resultIcon} alt="" />
        <div class="texts">
          <p class="text" style={{ color: this.textColor }}>
            {this.text}
          </p>
          <p class="sub-text" style={{ color: this.subTextColor }}>
            {this.subText}
          </p>
        </div>
      </div>
    );
  }
}
