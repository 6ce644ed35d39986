import { Component, Listen, Prop, State, h } from '@stencil/core';
import type { DoughnutSlice } from '../lx-doughnut-graph/lx-doughnut-graph';

const GROUNDS = ['#e3d066', '#85a5b6', '#ababab'];

/** A summary of a trip: a ring chart, the duration, and three pictures with texts. */
@Component({ tag: 'lx-summary-details', styleUrl: 'lx-summary-details.scss', shadow: true })
export class LxSummaryDetails {
  /** Slices of the ring. */
  @Prop() canvasData?: DoughnutSlice[];
  /** Height of the ring in pixels. */
  @Prop() heightCanvas?: number;
  /** Width of the ring in pixels. Large windows add 10, and narrow ones halve it; the others use the ring's default width. */
  @Prop() widthCanvas?: number;
  /** Duration of the trip, such as "1:05:30". */
  @Prop() timeSpentOnTravel?: string;
  /** Text under the duration. */
  @Prop() timeSubtitle?: string;
  /** URL of the first picture. */
  @Prop() icon1 = '';
  /** URL of the second picture. */
  @Prop() icon2 = '';
  /** URL of the third picture. */
  @Prop() icon3 = '';
  /** Text under the first picture. */
  @Prop() textFirstIcon?: string;
  /** Text under the second picture. */
  @Prop() textSecondIcon?: string;
  /** Text under the third picture. */
  @Prop() textThirdIcon?: string;

  @State() private windowWidth = innerWidth;

  @Listen('resize', { target: 'window', passive: true })
  measure() {
    this.windowWidth = innerWidth;
  }

  private get ringWidth(): number | undefined {
    if (!this.widthCanvas) return undefined;
    if (this.windowWidth > 991) return this.widthCanvas + 10;
    return this.windowWidth < 430 ? this.widthCanvas / 2 : undefined;
  }

  render() {
    const icons = [
      [this.icon1, this.textFirstIcon],
      [this.icon2, this.textSecondIcon],
      [this.icon3, this.textThirdIcon],
    ];
    return (
      <div class="strip">
        <div>
          <lx-doughnut-graph small dataToSet={this.canvasData} heightCanvas={this.heightCanvas} widthCanvas={this.ringWidth} />
        </div>
        <div class="time">
          <span>{this.timeSpentOnTravel?.replace(/\d+/g, (part) => part.padStart(2, '0'))}</span>
          <span>{this.timeSubtitle}</span>
        </div>
        <div class="icons">
          {icons.map(([icon, text], at) => (
            <div>
              {icon && <img src={icon} alt="" style={{ background: GROUNDS[at] }} />}
              {text}
            </div>
          ))}
        </div>
      </div>
    );
  }
}
