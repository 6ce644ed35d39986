import { Component, Prop, h } from '@stencil/core';
import { arcs } from '../../shared/arcs';

export interface SemicircleSlice {
  value: number;
  color: string;
  /** Name of the slice in the legend. */
  textTitle: string;
}

/** Half a ring chart, with two texts in the middle. */
@Component({ tag: 'lx-semicircle-chart', styleUrl: 'lx-semicircle-chart.scss', shadow: true })
export class LxSemicircleChart {
  /** The slices, from the left. */
  @Prop() dataToSet: SemicircleSlice[] = [];
  /** First text in the middle. */
  @Prop() textTitle = '';
  /** Second text in the middle. */
  @Prop() textSubtitle = '';
  /** Shows the legend. */
  @Prop() showLegend = false;
  /** Shows the two texts in the middle. */
  @Prop() showCentralText = false;
  /** Adds space around the chart. */
  @Prop() padding = false;

  render() {
    const slices = this.dataToSet ?? [];
    return (
      <div class={{ padded: this.padding, 'with-legend': this.showLegend }}>
        <div class="chart">
          <svg viewBox="0 0 200 100" role="img" aria-label={slices.map(({ textTitle, value }) => `${textTitle ?? ''} ${value}`).join(', ')}>
            {arcs(slices, { x: 100, y: 100, radius: 96, from: -90, to: 90 })}
          </svg>
          {this.showCentralText && (
            <div class="texts">
              <span class="title">{this.textTitle}</span>
              <span>{this.textSubtitle}</span>
            </div>
          )}
        </div>
        {this.showLegend && <lx-legend legendItems={slices.map(({ color, value, textTitle }) => ({ color, value, textTitle }))} />}
      </div>
    );
  }
}
