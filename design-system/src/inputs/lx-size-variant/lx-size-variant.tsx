import { Component, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { words } from '../../shared/words';

/** A number with two buttons that increase or decrease it by one. */
@Component({ tag: 'lx-size-variant', styleUrl: 'lx-size-variant.scss', shadow: true })
export class LxSizeVariant {
  /** Text that says what is counted. */
  @Prop() descriptionText?: string;
  /** Number at the start. */
  @Prop() startValue = 1;
  /** Lowest number. */
  @Prop() minValue = 1;
  /** Highest number. */
  @Prop() maxValue = 999;
  /** Shows numbers below ten without a leading zero. */
  @Prop() isZeroNotPresent?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the number changes, and when `startValue` is outside the limits and has to be corrected; the detail is the new number. */
  @Event() valueChanged!: EventEmitter<number>;

  @State() private currentValue = 1;

  componentWillLoad() {
    this.begin();
  }

  @Watch('startValue')
  @Watch('minValue')
  @Watch('maxValue')
  begin() {
    this.currentValue = Math.max(this.minValue, Math.min(this.startValue, this.maxValue));
    if (this.currentValue !== this.startValue) this.valueChanged.emit(this.currentValue);
  }

  private hasNext(step: number): boolean {
    return step < 0 ? this.currentValue > this.minValue : this.currentValue < this.maxValue;
  }

  private move(step: number) {
    if (!this.hasNext(step)) return;
    this.currentValue += step;
    this.valueChanged.emit(this.currentValue);
  }

  private renderButton(icon: string, label: string, step: number) {
    return (
      <button type="button" aria-label={label} aria-disabled={String(!this.hasNext(step))} onClick={() => this.move(step)}>
        <lx-ionicon name={icon} size="2.9rem" />
      </button>
    );
  }

  render() {
    const { currentValue, isZeroNotPresent } = this;
    const digits = String(Math.abs(currentValue)).padStart(isZeroNotPresent ? 1 : 2, '0');
    return (
      <div class={{ stepper: true, padded: !!this.padding }} role="group" aria-label={this.descriptionText}>
        <span class="description">{this.descriptionText}</span>
        <div class="steps">
          {this.renderButton('ios-remove-circle-outline', words.less, -1)}
          <span class="value" aria-live="polite">
            {currentValue < 0 ? `-${digits}` : digits}
          </span>
          {this.renderButton('ios-add-circle-outline', words.more, 1)}
        </div>
      </div>
    );
  }
}
