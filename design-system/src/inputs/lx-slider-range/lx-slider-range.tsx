import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { formatValue, valueSlider } from '../../shared/value-slider';

/** A slider for a number. */
@Component({ tag: 'lx-slider-range', styleUrl: 'lx-slider-range.scss', shadow: true })
export class LxSliderRange {
  /** Lowest value. */
  @Prop() leftLabel = 0;
  /** Highest value. */
  @Prop() rightLabel = 1;
  /** Unit of the values. */
  @Prop() unit?: string;
  /** Uses `secondUnit` for values above 1, and for the highest value. */
  @Prop() isDoubleUnit?: boolean;
  /** Unit of values above 1. Needs `isDoubleUnit`. */
  @Prop() secondUnit = '';
  /** A touch or a drag selects multiples of this number; arrow keys add or subtract it. */
  @Prop() step?: number;
  /** Adds space around the slider. */
  @Prop() padding?: boolean;
  /** "left" shows the unit before the number. */
  @Prop() unitPosition?: string;
  /** Centres the value above the slider. */
  @Prop() textCenter?: boolean;
  /** Value at the start. */
  @Prop() initialValue?: number;

  /** Another value was selected by touching or dragging the slider. Keys only send `lxSlideChange`. */
  @Event() update!: EventEmitter<number>;
  /** The slider was touched, or another value was selected. */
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

  /** Sets the value, for example that of a form. */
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
