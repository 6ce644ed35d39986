import { Component, Prop, h } from '@stencil/core';
import { fillBar } from '../../shared/fill-bar';
import { between, numberOf } from '../../shared/numbers';

/** A thin bar with a label at each corner. */
@Component({ tag: 'lx-progress-bar', styleUrl: 'lx-progress-bar.scss', shadow: true })
export class LxProgressBar {
  /** Adds space around the content. */
  @Prop() padding = false;
  /** Label above, at the left. */
  @Prop() topLeftLabel?: string;
  /** Label above, at the right. */
  @Prop() topRightLabel?: string;
  /** Label below, at the left. */
  @Prop() bottomLeftLabel?: string;
  /** Label below, at the right. */
  @Prop() bottomRightLabel?: string;
  /** Colour of `topLeftLabel`. */
  @Prop() topLeftLabelColor?: string;
  /** Colour of `topRightLabel`. */
  @Prop() topRightLabelColor?: string;
  /** Colour of `bottomLeftLabel`. */
  @Prop() bottomLeftLabelColor?: string;
  /** Colour of `bottomRightLabel`. */
  @Prop() bottomRightLabelColor?: string;
  /** Filled part of the bar, in percent. */
  @Prop() progressBar?: number;
  /** Colour of the filled part. */
  @Prop() progressBarColor?: string;
  /** Background of the element. */
  @Prop() backgroundColor?: string;

  private renderLabels(side: 'top' | 'bottom') {
    return (
      <div class="labels">
        <span style={{ color: this[`${side}LeftLabelColor`] }}>{this[`${side}LeftLabel`]}</span>
        <span style={{ color: this[`${side}RightLabelColor`] }}>{this[`${side}RightLabel`]}</span>
      </div>
    );
  }

  render() {
    return (
      <div class={{ padded: this.padding }} style={{ background: this.backgroundColor }}>
        {this.renderLabels('top')}
        {fillBar(between(0, numberOf(this.progressBar), 100), this.progressBarColor, this.topLeftLabel)}
        {(this.bottomLeftLabel || this.bottomRightLabel) && this.renderLabels('bottom')}
      </div>
    );
  }
}
