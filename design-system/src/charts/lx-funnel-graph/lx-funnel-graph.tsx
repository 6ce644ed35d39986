import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { numberOf } from '../../shared/numbers';

export interface FunnelSection {
  /** Determines the order and the width of the section. */
  value: number;
  titleText?: string;
  /** Large text, such as a number. */
  bodyText?: string;
  /** Small text after `bodyText`. */
  bodyPercentageText?: string;
  percentageColor?: string;
  descriptionText?: string;
}

/** Widths of the largest and the smallest section, in percent of the drawing. */
const [TOP, BOTTOM] = [97.5, 25];

/** A funnel whose sections get smaller from top to bottom, with texts beside them. */
@Component({ tag: 'lx-funnel-graph', styleUrl: 'lx-funnel-graph.scss', shadow: true })
export class LxFunnelGraph {
  /** Shows the texts beside the sections. */
  @Prop() showLegend = true;
  /** The sections, in any order. */
  @Prop() legendData: FunnelSection[] = [];
  /** Colours of the sections, from the top. */
  @Prop() colorPattern: string[] = [];

  /** Sent when a section is tapped; the detail is the section, as in `legendData`. */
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
    // Distance between the left side of the drawing and the upper left corner of each section, in percent.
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
