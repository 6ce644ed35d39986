import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { arcsOf, centreText, pointAt } from '../../shared/arcs';
import { followLargeWindow } from '../../shared/breakpoints';
import { clickByKey } from '../../shared/events';
import { numberOf, sharesOf, sumOf } from '../../shared/numbers';
import type { SectorDetailEntry, SectorGraphLegendInfo, SectorLegendEntry } from '../lx-legend-sector-graph/lx-legend-sector-graph';

export interface SectorGraphSection {
  /** Name of the section. */
  sectionTitle: string;
  /** Amount of the section, from which its share of the total is calculated. */
  sectionPercentage: number;
  /** URL of a picture on the slice. */
  icon?: string;
  /** Details of the section, which the legend shows while the section is selected. */
  detailsLegend?: SectorDetailEntry[];
}

export interface SectorGraphSlice {
  dataset: SectorGraphSection;
  color: string;
}

/** Width and height of the drawing, in pixels. */
const SIZE = 158;
const [x, y] = [SIZE / 2, SIZE / 2];

/** Pixels by which the selected slice extends beyond the others. */
const GROWTH = 6;
const PICTURE = 20;

const amountOf = ({ dataset }: SectorGraphSlice) => numberOf(dataset.sectionPercentage);

/** A ring chart with a slice for each section. */
@Component({ tag: 'lx-sector-graph', styleUrl: 'lx-sector-graph.scss', shadow: true })
export class LxSectorGraph {
  /** Adds space around the chart. */
  @Prop() padding = false;
  /** The sections. */
  @Prop() dataSet: SectorGraphSection[] = [];
  /** Colours of the sections, in the order of `dataSet`. */
  @Prop() colors: string[] = [];
  /** Id of the drawing. */
  @Prop() chartId = '';
  /** Shows a legend with the share of each section or, while a slice is selected, with its details. */
  @Prop() legendVisible = false;
  /** Lets the customer select slices. */
  @Prop() showDetails = false;
  /** Sorts the slices by size, with the largest one first. */
  @Prop() isDataSorted = true;
  /** Adds white gaps between the slices, and lines between the rows of the legend. */
  @Prop() isDetailedConfig = false;
  /** Shows the total and the amounts in the legend, unless the window is large. */
  @Prop() showTotal = false;
  /** Text below the total in the legend. */
  @Prop() totalValueDescription?: string;
  /** Text in the middle of the ring; the number 0 shows nothing. */
  @Prop() initialCentralValue?: number | string;

  /** Sent when a slice is tapped; `index` is its position in the ring, and `isActive` tells whether the slice is selected now. */
  @Event() dataClick!: EventEmitter<{ value: SectorGraphSlice; index: number; isActive: boolean }>;

  /** Position of the selected slice in the ring; -1 for none. */
  @State() selected = -1;
  @State() isLarge = false;

  @Element() readonly host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLarge = isLarge));
  }

  disconnectedCallback() {
    this.stopFollowing!();
  }

  private get slices(): SectorGraphSlice[] {
    const slices = (this.dataSet ?? []).map((dataset, at) => ({ dataset, color: this.colors?.[at] })).filter(({ dataset }) => dataset);
    return this.isDataSorted ? slices.sort((one, other) => amountOf(other) - amountOf(one)) : slices;
  }

  private choose(index: number) {
    const isActive = this.selected !== index;
    this.selected = isActive ? index : -1;
    this.dataClick.emit({ value: this.slices[index], index, isActive });
  }

  private get legend(): SectorLegendEntry[] {
    const shares = sharesOf(this.slices.map(amountOf));
    return this.slices.map(({ dataset: { sectionTitle }, color }, at) => ({
      sectionTitle,
      sectionPercentage: Math.round(shares[at]),
      color,
    }));
  }

  private get legendInfo(): SectorGraphLegendInfo {
    const sectionValueArray = this.slices.map(amountOf);
    return { totalValue: sumOf(sectionValueArray), totalValueDescription: this.totalValueDescription, sectionValueArray };
  }

  /** Renders the ring. Slices that can be selected are buttons. */
  private renderRing(names: string[]) {
    const { slices, selected, showDetails, isDetailedConfig, initialCentralValue } = this;
    const outer = SIZE / 2 - (showDetails ? GROWTH : 0);
    const inner = outer / 2;
    const circle = { x, y, radius: (outer + inner) / 2 };
    const values = slices.map(amountOf);
    const grown = arcsOf(values, { ...circle, radius: circle.radius + GROWTH / 2 });
    const button = (at: number) => ({
      role: 'button',
      tabindex: 0,
      'aria-pressed': String(at === selected),
      'aria-label': names[at],
      onClick: () => this.choose(at),
      onKeyDown: clickByKey,
    });
    const ring = arcsOf(values, circle);
    return [
      ring.map(
        (arc, at) =>
          arc && (
            <path
              class="slice"
              d={at === selected ? grown[at]!.d : arc.d}
              stroke={slices[at].color}
              stroke-width={outer - inner + (at === selected ? GROWTH : 0)}
              {...(showDetails ? button(at) : {})}
            />
          ),
      ),
      isDetailedConfig &&
        ring.filter(Boolean).length > 1 &&
        ring.map((arc) => {
          const ends = arc && [inner, outer + GROWTH].map((radius) => pointAt({ x, y, radius }, arc.start).join(' '));
          return ends && <path class="gap" d={`M ${ends.join(' L ')}`} />;
        }),
      ring.map((arc, at) => {
        const { icon } = slices[at].dataset;
        const [left, top] = arc?.middle.map((place) => place - PICTURE / 2) ?? [];
        return arc && icon && <image href={icon} x={left} y={top} width={PICTURE} height={PICTURE} />;
      }),
      initialCentralValue && centreText(String(initialCentralValue), circle, 2 * inner),
    ];
  }

  private renderLegend() {
    const chosen = this.slices[this.selected];
    return (
      <lx-legend-sector-graph
        legend={this.legend}
        detailedLegend={chosen?.dataset.detailsLegend ?? []}
        isDetailedConfig={this.isDetailedConfig}
        sectionName={chosen?.dataset.sectionTitle}
        showSectionClicked={!!chosen}
        graphInfo={this.legendInfo}
        showTotal={this.showTotal}
        dotColor={chosen?.color}
      />
    );
  }

  render() {
    const names = this.legend.map(({ sectionTitle, sectionPercentage }) => `${sectionTitle ?? ''} ${sectionPercentage} %`.trim());
    return (
      <div class={{ graph: true, padded: this.padding, large: this.isLarge }}>
        <div class={{ chart: true, tappable: this.showDetails }}>
          <svg
            id={this.chartId || undefined}
            viewBox={`0 0 ${SIZE} ${SIZE}`}
            width={SIZE}
            height={SIZE}
            role={this.showDetails ? 'group' : 'img'}
            aria-label={[this.initialCentralValue, ...names].filter(Boolean).join(', ')}
          >
            {this.renderRing(names)}
          </svg>
        </div>
        {this.legendVisible && this.renderLegend()}
      </div>
    );
  }
}
