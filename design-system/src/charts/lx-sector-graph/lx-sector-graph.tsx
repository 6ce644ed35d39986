import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { arcsOf, centreText, pointAt } from '../../shared/arcs';
import { followLargeWindow } from '../../shared/breakpoints';
import { numberOf, sharesOf, sumOf } from '../../shared/numbers';
import type { SectorDetailEntry, SectorGraphLegendInfo, SectorLegendEntry } from '../lx-legend-sector-graph/lx-legend-sector-graph';

export interface SectorGraphSection {
  /** Name of the section. */
  sectionTitle: string;
  /** Its amount; the shares come from the sum of all. */
  sectionPercentage: number;
  /** Address of a picture on its slice. */
  icon?: string;
  /** What its details tell. */
  detailsLegend?: SectorDetailEntry[];
}

export interface SectorGraphSlice {
  dataset: SectorGraphSection;
  color: string;
}

/** Pixels of the drawing. */
const SIZE = 158;
const [x, y] = [SIZE / 2, SIZE / 2];

/** Pixels by which a chosen slice grows beyond the others. */
const GROWTH = 6;
const PICTURE = 20;

const amountOf = ({ dataset }: SectorGraphSlice) => numberOf(dataset.sectionPercentage);

/** A ring with a slice for each section. */
@Component({ tag: 'lx-sector-graph', styleUrl: 'lx-sector-graph.scss', shadow: true })
export class LxSectorGraph {
  /** Space around the chart. */
  @Prop() padding = false;
  /** The sections. */
  @Prop() dataSet: SectorGraphSection[] = [];
  /** The colour of the section at the same place. */
  @Prop() colors: string[] = [];
  /** Id of the drawing. */
  @Prop() chartId = '';
  /** Adds a legend, which also shows the details of a chosen slice. */
  @Prop() legendVisible = false;
  /** Slices can be chosen. */
  @Prop() showDetails = false;
  /** The biggest slice comes first. */
  @Prop() isDataSorted = true;
  /** White gaps between the slices, and a detailed legend. */
  @Prop() isDetailedConfig = false;
  /** The legend shows the total and each amount. */
  @Prop() showTotal = false;
  /** What the total is. */
  @Prop() totalValueDescription?: string;
  /** Text in the hole; 0 shows nothing. */
  @Prop() initialCentralValue?: number | string;

  /** A slice was tapped; `index` is its place in the ring, and `isActive` tells whether it is chosen now. */
  @Event() dataClick!: EventEmitter<{ value: SectorGraphSlice; index: number; isActive: boolean }>;

  /** Place of the chosen slice in the ring; -1 for none. */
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

  /** A slice that can be chosen is a button. */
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
      onKeyDown: (event: KeyboardEvent) => {
        if (event.key !== 'Enter' && event.key !== ' ') return;
        event.preventDefault();
        this.choose(at);
      },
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
