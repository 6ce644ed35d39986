import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { numberOf } from '../../shared/numbers';

export interface FunnelSection {
  /** Orders the sections and gives them their widths. */
  value: number;
  titleText?: string;
  /** Large figure. */
  bodyText?: string;
  /** Small text after the figure. */
  bodyPercentageText?: string;
  percentageColor?: string;
  descriptionText?: string;
}

/** Widths of the largest and the smallest section, in percent of the drawing. */
const [TOP, BOTTOM] = [97.5, 25];

/** A funnel whose sections grow smaller from the top, each with its texts beside it. */
@Component({ tag: 'lx-funnel-graph', styleUrl: 'lx-funnel-graph.scss', shadow: true })
export class LxFunnelGraph {
  /** Shows the texts. */
  @Prop() showLegend = true;
  /** The sections, in any order. */
  @Prop() legendData: FunnelSection[] = [];
  /** The colours, from the top. */
  @Prop() colorPattern: string[] = [];

  /** A section was tapped; the detail is its record. */
  @Event() chartClick!: EventEmitter<FunnelSection>;

  private renderTexts(section: FunnelSection) {
    return (
      <div class="texts">
        <span class="title">{section.titleText}</span>
        <span class="body">
          {section.bodyText}
          <span class="percentage" style={{ color: section.percentageColor }}>
            {section.bodyPercentageText}
          </span>
        </span>
        <span class="description">{section.descriptionText}</span>
      </div>
    );
  }

  render() {
    const sections = [...(this.legendData ?? [])].sort((one, other) => numberOf(other.value) - numberOf(one.value));
    const values = sections.map(({ value }) => numberOf(value));
    const [most, least] = [values[0], values.at(-1)!];
    // How far a section's edge is from the left.
    const edges = values.map((value) => 100 - (most > least ? BOTTOM + ((value - least) / (most - least)) * (TOP - BOTTOM) : TOP));
    return (
      <ul>
        {sections.map((section, at) => (
          <li>
            <button
              type="button"
              aria-label={[section.titleText, section.bodyText ?? section.value].filter(Boolean).join(' ')}
              onClick={() => this.chartClick.emit(section)}
            >
              <span
                class="shape"
                style={{
                  background: this.colorPattern?.[at],
                  clipPath: `polygon(${edges[at]}% 0, 100% 0, 100% 100%, ${edges[at + 1] ?? edges[at]}% 100%)`,
                }}
              />
            </button>
            {this.showLegend && this.renderTexts(section)}
          </li>
        ))}
      </ul>
    );
  }
}
