import { Component, Element, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';

export interface SectorLegendEntry {
  sectionTitle: string;
  /** Share of the total in percent, as a whole number. */
  sectionPercentage: number;
  color: string;
}

export interface SectorDetailEntry {
  detailTitle: string;
  detailValue: string | number;
}

export interface SectorGraphLegendInfo {
  totalValue: number;
  totalValueDescription?: string;
  /** Amounts of the sections, in the order of the legend. */
  sectionValueArray: number[];
}

/** Legend of a ring chart, with the share of each section or the details of the selected one. */
@Component({ tag: 'lx-legend-sector-graph', styleUrl: 'lx-legend-sector-graph.scss', shadow: true })
export class LxLegendSectorGraph {
  /** The sections. */
  @Prop() legend: SectorLegendEntry[] = [];
  /** Draws lines between the rows of the legend instead of between its columns. */
  @Prop() isDetailedConfig?: boolean;
  /** Details of the selected section. */
  @Prop() detailedLegend: SectorDetailEntry[] = [];
  /** Name of the selected section. */
  @Prop() sectionName?: string;
  /** Colour of the selected section. */
  @Prop() dotColor?: string;
  /** Shows the details of the selected section in place of the shares. */
  @Prop() showSectionClicked?: boolean;
  /** Total and amounts of the sections. */
  @Prop() graphInfo?: SectorGraphLegendInfo;
  /** Shows the total and the amounts, unless the window is large. */
  @Prop() showTotal?: boolean;

  @State() isLargeWidthDevice = false;

  @Element() private readonly host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLargeWidthDevice = isLarge));
  }

  disconnectedCallback() {
    this.stopFollowing!();
  }

  private get hasAmounts(): boolean {
    return !!this.showTotal && !this.isLargeWidthDevice;
  }

  private renderTotal({ totalValue, totalValueDescription }: SectorGraphLegendInfo) {
    return (
      <div class="total">
        <div class="sum">{totalValue}</div>
        {totalValueDescription && <div>{totalValueDescription}</div>}
      </div>
    );
  }

  private renderSummary() {
    const { legend, graphInfo, hasAmounts } = this;
    const isDetailed = this.isDetailedConfig || this.showTotal;
    const columns = hasAmounts || legend.length <= 2 ? 2 : 3;
    return (
      <ul class={{ columns: true, three: columns === 3, parted: !isDetailed }}>
        {legend.map(({ sectionTitle, sectionPercentage, color }, at) => (
          <li class={{ lined: !!isDetailed && at >= columns }}>
            <div class="title">
              <span class="dot" style={{ background: color }} />
              <span>{sectionTitle}</span>
              {hasAmounts && <span class="amount">{graphInfo?.sectionValueArray[at]}</span>}
            </div>
            <div class="value">{sectionPercentage} %</div>
          </li>
        ))}
      </ul>
    );
  }

  private renderDetails() {
    return [
      <div class="title">
        <span class="dot" style={{ background: this.dotColor }} />
        <span>{this.sectionName}</span>
      </div>,
      <dl class="columns parted">
        {this.detailedLegend.map(({ detailTitle, detailValue }, at) => (
          <div class={{ lined: at >= 2 }}>
            <dt>{detailTitle}</dt>
            <dd class="value">{detailValue}</dd>
          </div>
        ))}
      </dl>,
    ];
  }

  render() {
    const { graphInfo, hasAmounts, showSectionClicked } = this;
    return (
      <div class="legend" aria-live="polite">
        {hasAmounts && !!graphInfo?.totalValue && this.renderTotal(graphInfo)}
        {!showSectionClicked && !!this.legend?.length && this.renderSummary()}
        {showSectionClicked && !!this.detailedLegend?.length && this.renderDetails()}
      </div>
    );
  }
}
