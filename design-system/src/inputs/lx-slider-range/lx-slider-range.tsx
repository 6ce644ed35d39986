import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { formatValue, valueSlider } from '../../shared/value-slider';

/** A slider that picks a number. */
@Component({ tag: 'lx-slider-range', styleUrl: 'lx-slider-range.scss', shadow: true })
export class LxSliderRange {
  /** Lowest value. */
  @Prop() leftLabel = 0;
  /** Highest value. */
  @Prop() rightLabel = 1;
  /** Unit of the values. */
  @Prop() unit?: string;
  /** Values above 1 have another unit. */
  @Prop() isDoubleUnit?: boolean;
  /** That unit. */
  @Prop() secondUnit = '';
  /** The slider picks whole multiples of it. */
  @Prop() step?: number;
  /** Space around the slider. */
  @Prop() padding?: boolean;
  /** "left" writes the unit before the number. */
  @Prop() unitPosition?: string;
  /** The value stands in the middle. */
  @Prop() textCenter?: boolean;
  /** Value to begin with. */
  @Prop() initialValue?: number;

  /** The slider was moved to another value. */
  @Event() update!: EventEmitter<number>;
  /** The slider was touched, or has another value. */
  @Event() lxSlideChange!: EventEmitter<number>;

  @State() currentValue = 0;

  private readonly slider = valueSlider(this);

  componentWillLoad() {
    this.watcher(this.initialValue);
  }

  @Watch('initialValue')
  watcher(value: number | undefined) {
    this.slider.set(value || undefined);
  }

  /** Takes the value of a form. */
  @Method()
  async updateListByValue(value: unknown): Promise<void> {
    this.slider.set(value);
  }

  private textOf(value: number, isSecond: boolean): string {
    const unit = (this.isDoubleUnit && isSecond ? this.secondUnit : this.unit) ?? '';
    return this.unitPosition === 'left' ? `${unit}${formatValue(value)}\u00a0` : `${formatValue(value)}\u00a0${unit}`;
  }

  render() {
    const { currentValue } = this;
    const text = this.textOf(currentValue, currentValue > 1);
    return (
      <div class={{ padded: !!this.padding }}>
        <div class={{ value: true, centred: !!this.textCenter }}>{text}</div>
        {this.slider.render(undefined, text, <span class="round" />)}
        <div class="ends">
          <span>{this.textOf(this.leftLabel, false)}</span>
          <span>{this.textOf(this.rightLabel, true)}</span>
        </div>
      </div>
    );
  }
}
