import { Component, Prop, h } from '@stencil/core';

/** A fund, with its colour in the chart, its name, its share and its value. */
@Component({ tag: 'lx-static-items', styleUrl: 'lx-static-items.scss', shadow: true })
export class LxStaticItems {
  /** Name of the fund. */
  @Prop() componentTitle?: string;
  /** First line under the name. */
  @Prop() firstSubtitle?: string;
  /** Second line under the name. */
  @Prop() secondSubtitle?: string;
  /** Share or change, after `secondSubtitle`. */
  @Prop() percentage?: string;
  /** CSS colour of the percentage. */
  @Prop() percentageColor?: string;
  /** Value of the fund. */
  @Prop() valueFund?: string;
  /** Line under the value. */
  @Prop() valueFundString?: string;
  /** CSS colour of the dot. */
  @Prop() color?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  render() {
    return (
      <div class={{ fund: true, padded: !!this.padding }}>
        <span class="dot" style={{ backgroundColor: this.color }} />
        <div class="texts">
          <p class="title">{this.componentTitle}</p>
          <p class="first">{this.firstSubtitle}</p>
          <p class="second">
            {this.secondSubtitle}{' '}
            <span class="percentage" style={{ color: this.percentageColor }}>
              {this.percentage}
            </span>
          </p>
        </div>
        <div class="right">
          <p class="value">{this.valueFund}</p>
          <p class="under">{this.valueFundString}</p>
        </div>
      </div>
    );
  }
}
