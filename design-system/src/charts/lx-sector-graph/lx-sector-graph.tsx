import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import type { ChartConfiguration, ChartDataset } from 'chart.js';
import { followLargeWindow } from '../../shared/breakpoints';
import { chartBase } from '../../shared/chart';
import type { RingExtras } from '../../shared/chart-library';
import { numberOf, sharesOf, sumOf } from '../../shared/numbers';
import type { SectorDetailEntry, SectorGraphLegendInfo, SectorLegendEntry } from '../lx-legend-sector-graph/lx-legend-sector-graph';

export interface SectorGraphSection {
  /** Name of the section; no two have the same. */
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

/** Pixels of the drawing; the ring is as thick as its hole is wide, from the centre. */
const SIZE = 158;
const CENTRE = 40;

/** Pixels that a slice needs around the ring to grow. */
const ROOM = 6;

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

  /** Title of the chosen slice. */
  @State() selected = '';
  @State() isLarge = false;

  @Element() readonly host!: HTMLElement;

  canvas?: HTMLCanvasElement;
  private readonly chart = chartBase(this);
  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLarge = isLarge));
    this.chart.draw();
  }

  componentDidRender() {
    this.chart.draw();
  }

  disconnectedCallback() {
    this.stopFollowing!();
    this.chart.end();
  }

  private get slices(): SectorGraphSlice[] {
    const slices = (this.dataSet ?? []).map((dataset, at) => ({ dataset, color: this.colors?.[at] })).filter(({ dataset }) => dataset);
    return this.isDataSorted ? slices.sort((one, other) => amountOf(other) - amountOf(one)) : slices;
  }

  private get selectedIndex(): number {
    return this.selected ? this.slices.findIndex(({ dataset }) => dataset.sectionTitle === this.selected) : -1;
  }

  get chartConfig(): ChartConfiguration<'doughnut'> {
    const { slices, initialCentralValue, showDetails } = this;
    const ring: ChartDataset<'doughnut'> & RingExtras = {
      data: slices.map(amountOf),
      backgroundColor: slices.map(({ color }) => color),
      borderWidth: this.isDetailedConfig ? 2 : 0,
      grown: this.selectedIndex,
      pictures: slices.map(({ dataset }) => dataset.icon),
      centre: initialCentralValue ? String(initialCentralValue) : '',
    };
    return {
      type: 'ring' as 'doughnut',
      data: { datasets: [ring] },
      options: {
        responsive: false,
        cutout: `${100 - (100 * CENTRE) / (SIZE / 2)}%`,
        layout: { padding: showDetails ? ROOM : 0 },
      },
    };
  }

  private readonly tap = (event: MouseEvent) => {
    const index = this.showDetails ? this.chart.itemAt(event)?.index : undefined;
    if (index !== undefined) this.choose(index);
  };

  private choose(index: number) {
    const value = this.slices[index];
    const { sectionTitle } = value.dataset;
    const isActive = this.selected !== sectionTitle;
    this.selected = isActive ? sectionTitle : '';
    this.dataClick.emit({ value, index, isActive });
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

  /** For the keyboard, which reaches no slice of a drawing: each shows its name while it has the focus. */
  private renderButtons(names: string[]) {
    return (
      <div class="slices">
        {names.map((name, index) => (
          <button type="button" aria-pressed={String(index === this.selectedIndex)} onClick={() => this.choose(index)}>
            {name}
          </button>
        ))}
      </div>
    );
  }

  private renderLegend() {
    const chosen = this.slices[this.selectedIndex];
    return (
      <lx-legend-sector-graph
        legend={this.legend}
        detailedLegend={chosen?.dataset.detailsLegend ?? []}
        isDetailedConfig={this.isDetailedConfig}
        sectionName={this.selected}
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
          <canvas
            id={this.chartId || undefined}
            ref={(canvas) => (this.canvas = canvas)}
            width={SIZE}
            height={SIZE}
            role="img"
            onClick={this.tap}
            aria-label={[this.initialCentralValue, ...names].filter(Boolean).join(', ')}
          />
          {this.showDetails && this.renderButtons(names)}
        </div>
        {this.legendVisible && this.renderLegend()}
      </div>
    );
  }
}
