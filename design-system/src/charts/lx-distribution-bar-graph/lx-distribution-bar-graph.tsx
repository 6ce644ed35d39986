import { Component, Prop, h } from '@stencil/core';
import { numberOf, sharesOf } from '../../shared/numbers';

export interface DistributionItem {
  value: number;
  color: string;
  textTitle?: string;
  /** Line under the title in the legend; shown only with a `textTitle`. */
  textSubtitle?: string;
}

/** A bar in several parts, each as long as its share of the total. */
@Component({ tag: 'lx-distribution-bar-graph', styleUrl: 'lx-distribution-bar-graph.scss', shadow: true })
export class LxDistributionBarGraph {
  /** The parts. */
  @Prop() dataToSet?: DistributionItem[];
  /** First text under the bar. */
  @Prop() leftText = '';
  /** Second text under the bar. */
  @Prop() rightText = '';
  /** Shows `leftText` and `rightText`. */
  @Prop() showCentralText = false;
  /** Shows the legend. */
  @Prop() showLegend = false;

  render() {
    const items = this.dataToSet ?? [];
    const shares = sharesOf(items.map(({ value }) => numberOf(value)));
    const legend = items.map(({ color, value, textTitle = '', textSubtitle }) => ({
      color,
      value,
      textTitle,
      textSubtitle: textTitle ? textSubtitle : undefined,
    }));
    return [
      <div class="bar" role="img" aria-label={legend.map(({ textTitle, value }) => `${textTitle} ${value}`.trim()).join(', ')}>
        {items.map(({ color }, at) => (
          <span style={{ width: `${shares[at]}%`, background: color }} />
        ))}
      </div>,
      this.showCentralText && (
        <div class="texts">
          <span>{this.leftText}</span>
          <span>{this.rightText}</span>
        </div>
      ),
      this.showLegend && <lx-legend columnNumber={2} legendItems={legend} />,
    ];
  }
}
