import { Component, Prop, h } from '@stencil/core';
import { numberOf, sumOf } from '../../shared/numbers';

export interface PercentagePart {
  /** Width of the part, in percent of the bar. */
  value: number;
  color: string;
}

/** A bar with coloured parts, and the sum of their percentages. */
@Component({ tag: 'lx-card-percentage', styleUrl: 'lx-card-percentage.scss', shadow: true })
export class LxCardPercentage {
  @Prop() padding?: boolean;
  /** Shows `topText`. */
  @Prop() topTextActive?: boolean;
  /** Shows the sum. */
  @Prop() bottomTextActive?: boolean;
  @Prop() topText?: string;
  @Prop() dataToSet: PercentagePart[] = [];

  render() {
    const parts = this.dataToSet ?? [];
    const sum = `${sumOf(parts.map(({ value }) => numberOf(value)))}%`;
    return (
      <div class={{ padded: !!this.padding }}>
        {this.topTextActive && <p class="top">{this.topText}</p>}
        <div class="bar" role="img" aria-label={sum}>
          {parts.map(({ value, color }) => (
            <span style={{ width: `${numberOf(value)}%`, background: color }} />
          ))}
        </div>
        {this.bottomTextActive && <p class="bottom">{sum}</p>}
      </div>
    );
  }
}
