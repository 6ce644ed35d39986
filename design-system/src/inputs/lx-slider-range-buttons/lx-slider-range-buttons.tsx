import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { formatValue, valueSlider } from '../../shared/value-slider';
import { words } from '../../shared/words';

/** A slider for a number, with a button at each end. */
@Component({ tag: 'lx-slider-range-buttons', styleUrl: 'lx-slider-range-buttons.scss', shadow: true })
export class LxSliderRangeButtons {
  /** Title above the slider. */
  @Prop() componentText = '';
  /** Lowest value. */
  @Prop() leftLabel = 0;
  /** Highest value. */
  @Prop() rightLabel = 1;
  /** Unit of the values. */
  @Prop() unit?: string;
  /** A touch or a drag selects multiples of this number; buttons and arrow keys add or subtract it. */
  @Prop() step?: number;
  /** Adds space around the slider. */
  @Prop() padding?: boolean;
  /** "left" shows the unit before the number. */
  @Prop() unitPosition?: string;
  /** Shows the value in the middle instead of above the handle. */
  @Prop() textCenter?: boolean;
  /** Value at the start. */
  @Prop() initialValue?: number;

  /** Another value was selected by touching or dragging the slider. Buttons and keys only send `lxSlideChange`. */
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

  private textOf(value: number): string {
    return this.unitPosition === 'left' ? `${this.unit ?? ''}${formatValue(value)}` : `${formatValue(value)}${this.unit ?? ''}`;
  }

  private renderValue(value: number) {
    const unit = this.unit && <span class="unit">{this.unit}</span>;
    const isBefore = this.unitPosition === 'left';
    return [isBefore && unit, formatValue(value), !isBefore && unit];
  }

  private renderButton(name: string, label: string, steps: number) {
    const isDisabled = !this.slider.canMove(steps);
    return (
      <button type="button" aria-label={label} aria-disabled={String(isDisabled)} onClick={() => this.slider.move(steps)}>
        <img src={iconUrl(isDisabled ? name : `${name}-red`)} alt="" />
      </button>
    );
  }

  render() {
    const { componentText, slider, currentValue } = this;
    return (
      <div class={{ padded: !!this.padding }}>
        {componentText && <div class="title">{componentText}</div>}
        <div class={{ values: true, centred: !!this.textCenter }}>
          <span class={{ value: true, before: this.unitPosition === 'left' }} style={{ '--place': String(slider.place() / 100) }}>
            {this.renderValue(currentValue)}
          </span>
        </div>
        <div class="control">
          {this.renderButton('minus-outline', words.less, -1)}
          {slider.render(componentText, this.textOf(currentValue), <img src={iconUrl('pointer-range')} alt="" />)}
          {this.renderButton('plus-outline', words.more, 1)}
        </div>
        <div class="ends">
          <span>{this.textOf(this.leftLabel)}</span>
          <span>{this.textOf(this.rightLabel)}</span>
        </div>
      </div>
    );
  }
}
