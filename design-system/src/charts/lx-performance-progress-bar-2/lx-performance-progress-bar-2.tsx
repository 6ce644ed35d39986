import { Component, Prop, h } from '@stencil/core';
import { fillBar } from '../../shared/fill-bar';
import { iconUrl } from '../../shared/icons';

/** Shows progress on a thin bar, below a title and a percentage. */
@Component({ tag: 'lx-performance-progress-bar-2', styleUrl: 'lx-performance-progress-bar-2.scss', shadow: true })
export class LxPerformanceProgressBar2 {
  /** Adds space around the content. */
  @Prop() padding = false;
  /** Name of the picture. */
  @Prop() icon?: string;
  /** Title, unless `componentText` is set. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  /** Text at the right of the title, in the colour of the bar. */
  @Prop() percentageLabel?: string;
  /** Width of the filled part, such as "60%". */
  @Prop() progressBarValue = '0%';
  /** Colour of the filled part. */
  @Prop() progressBarColor?: string;

  render() {
    const { progressBarColor: color } = this;
    const title = this.componentText || this.componentTitle;
    return (
      <div class={{ padded: this.padding, line: true }} title=" ">
        {this.icon && <img src={iconUrl(this.icon)} alt="" />}
        <div>
          <div class="head">
            <span class="texts">{title}</span>
            {this.percentageLabel && <span style={{ color }}>{this.percentageLabel}</span>}
          </div>
          {fillBar(this.progressBarValue, color, title)}
        </div>
      </div>
    );
  }
}
