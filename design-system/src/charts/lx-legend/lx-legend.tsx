/*
 * Draws one row for each entry, in the order given, with a coloured dot, the value and its texts.
 * It keeps no state and calculates nothing, so sorting and number formats are up to the caller.
 */
import { Component, Prop, h } from '@stencil/core';

export interface LegendItem {
  color: string;
  /**
   * Written as it is, so a text can carry its own unit or format.
   */
  value: number | string;
  textTitle: string;
  textSubtitle?: string;
}

/** A simple legend with colours, values and texts. */
@Component({ tag: 'lx-legend', styleUrl: 'lx-legend.scss', shadow: true })
export class LxLegend {
  /** The entries. */
  @Prop() legendItems: LegendItem[] = [];
  /** Number of columns: 1 or 2. */
  @Prop() columnNumber = 1;

  /**
   * Only exactly 2 sets the class `two`; a 3 gives the same list as 1.
   */
  render() {
    return (
      <ul class={{ two: this.columnNumber === 2 }}>
        {this.legendItems?.map(({ color, value, textTitle, textSubtitle }) => (
          <li>
            <span class="dot" style={{ background: color }} />
            <span class="value">{value}</span>
            <span class="text">
              <span>{textTitle}</span>
              {textSubtitle && <span class="subtitle">{textSubtitle}</span>}
            </span>
          </li>
        ))}
      </ul>
    );
  }
}
