import { Component, Prop, h } from '@stencil/core';
import { arcs, centreText } from '../../shared/arcs';
import { numberOf, sharesOf } from '../../shared/numbers';

export interface DoughnutSlice {
  data: number;
  color: string;
}

/** Centre line of the ring, in a drawing that is 100 wide. */
const CIRCLE = { x: 50, y: 50, radius: 40 };
const HOLE = 60;

/** A small ring chart with the share of the largest slice in the middle. */
@Component({ tag: 'lx-doughnut-graph', styleUrl: 'lx-doughnut-graph.scss', shadow: true })
export class LxDoughnutGraph {
  /** The slices. */
  @Prop() dataToSet?: DoughnutSlice[];
  /** Height in pixels. */
  @Prop() heightCanvas = 72;
  /** Width in pixels. */
  @Prop() widthCanvas = 137;
  /** Centres the ring in the element, without changing its size. */
  @Prop() small = false;
  /** Centres the ring in the element, without changing its size. */
  @Prop() medium = false;
  /** Centres the ring in the element, without changing its size. */
  @Prop() large = false;
  /** Text in the middle of the ring; by default, the share of the largest slice. */
  @Prop() initialCentralValue?: number | string;

  render() {
    const slices = this.dataToSet ?? [];
    const share = Math.max(0, ...sharesOf(slices.map(({ data }) => numberOf(data))));
    const text = String(this.initialCentralValue || Math.round(share));
    return (
      <div class={{ box: this.small || this.medium || this.large }}>
        <svg viewBox="0 0 100 100" width={this.widthCanvas ?? 137} height={this.heightCanvas ?? 72} role="img" aria-label={text}>
          {arcs(
            slices.map(({ data, color }) => ({ value: data, color })),
            CIRCLE,
          )}
          {centreText(text, CIRCLE, HOLE)}
        </svg>
      </div>
    );
  }
}
