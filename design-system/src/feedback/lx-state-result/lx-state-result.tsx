import { Component, Prop, h } from '@stencil/core';

/** The result of an action: a picture above a headline and a text. */
@Component({ tag: 'lx-state-result', styleUrl: 'lx-state-result.scss', shadow: true })
export class LxStateResult {
  /** URL of the picture. */
  @Prop() resultIcon?: string;
  /** Text of the headline. */
  @Prop() text?: string;
  /** Text below the headline. */
  @Prop() subText?: string;
  /** Removes the element's own background. */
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
