import { Component, Prop, h } from '@stencil/core';
import { fillBar } from '../../shared/fill-bar';
import { numberOf, sumOf } from '../../shared/numbers';

export interface ComparisonItem {
  /** Length of the bar, in percent of the space for it. */
  value: number;
  color: string;
}

/** Two values, shown as bars that grow from the middle to both sides. */
@Component({ tag: 'lx-card-comparison', styleUrl: 'lx-card-comparison.scss', shadow: true })
export class LxCardComparison {
  /** Title. */
  @Prop() topText?: string;
  /** Values of the left side, usually one. */
  @Prop() leftDataSet: ComparisonItem[] = [];
  /** Values of the right side, usually one. */
  @Prop() rightDataSet: ComparisonItem[] = [];
  /** Shows the bar on the left side. */
  @Prop() isLeftLabelPresent = false;
  /** Shows the bar on the right side. */
  @Prop() isRightLabelPresent = false;
  /** Text of a side without a bar. */
  @Prop() defaultTextNoBar?: string;
  /** Adds space around the content. */
  @Prop() padding = false;

  private renderSide(side: 'left' | 'right', items: ComparisonItem[], isPresent: boolean) {
    if (!isPresent) {
      return (
        <div class={`side ${side}`}>
          <div class="track" />
          <span class="none">{this.defaultTextNoBar}</span>
        </div>
      );
    }
    const sum = `${sumOf(items.map(({ value }) => numberOf(value)))}%`;
    const texts = items.map(({ color }) => (
      <span class="percentage" style={{ color }}>
        {sum}
      </span>
    ));
    const bars = items.map(({ value, color }) => fillBar(numberOf(value), color, this.topText));
    return <div class={`side ${side}`}>{side === 'left' ? [texts, bars] : [bars, texts]}</div>;
  }

  render() {
    return (
      <div class={{ padded: this.padding }}>
        <div class="title">{this.topText}</div>
        <div class="sides">
          {this.renderSide('left', this.leftDataSet ?? [], this.isLeftLabelPresent)}
          {this.renderSide('right', this.rightDataSet ?? [], this.isRightLabelPresent)}
        </div>
      </div>
    );
  }
}
