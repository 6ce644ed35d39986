import { Component, Element, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';

export interface SectorLegendEntry {
  sectionTitle: string;
  /** Share of the total, a whole number. */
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
  /** The amount of each section, in the order of the legend. */
  sectionValueArray: number[];
}

/** Legend of a ring: the share of each section, or the details of the chosen one. */
@Component({ tag: 'lx-legend-sector-graph', styleUrl: 'lx-legend-sector-graph.scss', shadow: true })
export class LxLegendSectorGraph {
  /** The sections. */
  @Prop() legend: SectorLegendEntry[] = [];
  /** Lines between the rows in place of those between the columns. */
  @Prop() isDetailedConfig?: boolean;
  /** Details of the chosen section. */
  @Prop() detailedLegend: SectorDetailEntry[] = [];
  /** Its name. */
  @Prop() sectionName?: string;
  /** Its colour. */
  @Prop() dotColor?: string;
  /** A section is chosen. */
  @Prop() showSectionClicked?: boolean;
  /** The total and the amounts. */
  @Prop() graphInfo?: SectorGraphLegendInfo;
  /** Shows them, in a window that isn't large. */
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
