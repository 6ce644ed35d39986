import { Component, Prop, h } from '@stencil/core';
import { arcs } from '../../shared/arcs';
import { iconUrl } from '../../shared/icons';
import { between, numberOf } from '../../shared/numbers';

/** A gauge that shows a percentage on a semicircle. */
@Component({ tag: 'lx-half-pie-chart', styleUrl: 'lx-half-pie-chart.scss', shadow: true })
export class LxHalfPieChart {
  /** First part of the line above the gauge. */
  @Prop() descriptionTitle = '';
  /** Second part of the line above the gauge, in the colour of the filled part. */
  @Prop() statusDescription = '';
  /** Text under the middle of the gauge. */
  @Prop() bodyTitle?: string;
  /** Shows the picture under the arc. */
  @Prop() showCentralIcon = false;
  /** Name of the picture under the arc. */
  @Prop() centralIcon?: string;
  /** Text under the left end of the arc. */
  @Prop() lowerValueText?: string;
  /** Text under the right end of the arc. */
  @Prop() higherValueText?: string;
  /** The percentage, from 0 to 100. */
  @Prop() graphValue?: number;
  /** Colour of the filled part. */
  @Prop() colorGraphPercentage?: string;

  render() {
    const { colorGraphPercentage: color } = this;
    const value = between(0, numberOf(this.graphValue), 100);
    return [
      <p class="description">
        {this.descriptionTitle} <span style={{ color }}>{this.statusDescription}</span>
      </p>,
      <div class="gauge">
        <svg viewBox="0 0 290 145" role="img" aria-label={`${value} %`}>
          {arcs(
            [
              { value, color },
              { value: 100 - value, color: '#CCCCCC' },
            ],
            { x: 145, y: 145, radius: 143, from: -90, to: 90 },
          )}
        </svg>
        {this.showCentralIcon && this.centralIcon && <img src={iconUrl(this.centralIcon)} alt="" />}
      </div>,
      <div class="texts">
        <span>{this.lowerValueText}</span>
        <span class="body">{this.bodyTitle}</span>
        <span>{this.higherValueText}</span>
      </div>,
    ];
  }
}
