import { Component, Prop, h } from '@stencil/core';
import { fillBar } from '../../shared/fill-bar';
import { numberOf } from '../../shared/numbers';

/** A bar with up to three texts below. The right text has another colour when the bar is full. */
@Component({ tag: 'lx-completion-bar', styleUrl: 'lx-completion-bar.scss', shadow: true })
export class LxCompletionBar {
  /** Adds space around the content. */
  @Prop() padding = false;
  /** Filled part of the bar, in percent. */
  @Prop() barValue?: number;
  /** Colour of the filled part. */
  @Prop() barColor?: string;
  /** Shows the texts below the bar. */
  @Prop() belowTextsActive = false;
  /** Text at the left. */
  @Prop() textLeft?: string;
  /** Text in the middle. */
  @Prop() textCentral?: string;
  /** Text at the right. */
  @Prop() textRight?: string;

  render() {
    const { textLeft, textCentral, textRight } = this;
    const value = numberOf(this.barValue);
    const isPair = !!textCentral && !textLeft !== !textRight;
    return (
      <div class={{ padded: this.padding }}>
        {fillBar(value, this.barColor, textLeft)}
        {this.belowTextsActive && (
          <div class={{ texts: true, even: !isPair }}>
            {textLeft && <span>{textLeft}</span>}
            {textCentral && <span class="central">{textCentral}</span>}
            {textRight && <span class={{ right: true, min: value < 100, max: value === 100 }}>{textRight}</span>}
          </div>
        )}
      </div>
    );
  }
}
