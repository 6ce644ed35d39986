import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { minutesOf } from '../../shared/dates';
import { between } from '../../shared/numbers';
import { words } from '../../shared/words';

/** Converts quarters of an hour to a time such as "9:15". */
const textOf = (quarters: number) => `${Math.floor(quarters / 4)}:${String((quarters % 4) * 15).padStart(2, '0')}`;

/** Converts a time to quarters of an hour. "24:00" is allowed, too, as the end of the day. */
const quartersOf = (time: string) => (time === '24:00' ? 96 : Math.floor(minutesOf(time) / 15) || 0);

/** A slider with two handles for the start and the end of a time range, in quarters of an hour. */
@Component({ tag: 'lx-slider-range-2', styleUrl: 'lx-slider-range-2.scss', shadow: true })
export class LxSliderRange2 {
  /** Adds space around the slider. */
  @Prop() padding?: boolean;
  /** Earliest time, "H:mm". Read only when the element loads. */
  @Prop() minRange!: string;
  /** Latest time, "H:mm". Read only when the element loads. */
  @Prop() maxRange!: string;

  /** Sent when another range is selected; both times are "H:mm". */
  @Event() eventRangeHour!: EventEmitter<{ minHours: string; maxHours: string }>;

  /** Start and end of the range, in quarters of an hour. */
  @State() private ends = [0, 1];

  private track!: HTMLLxSlidingRangeElement;
  private first = 0;
  private last = 1;

  componentWillLoad() {
    this.first = quartersOf(this.minRange);
    this.last = Math.max(this.first + 1, quartersOf(this.maxRange));
    this.ends = [this.first, this.last];
  }

  private pick(at: number, quarters: number) {
    const goal = between(this.first, quarters, this.last);
    if (goal !== this.ends[at]) {
      this.ends = this.ends.map((end, place) => (place === at ? goal : end));
      const [minHours, maxHours] = this.ends.map(textOf);
      this.eventRangeHour.emit({ minHours, maxHours });
    }
    this.track.slideToPercentage((100 * (goal - this.first)) / (this.last - this.first), true, at === 1);
  }

  private place(percent: number, isSecond?: boolean) {
    this.pick(isSecond ? 1 : 0, this.first + Math.round((percent / 100) * (this.last - this.first)));
  }

  private takeKey(event: KeyboardEvent, at: number) {
    const [from, to] = this.ends;
    const steps: Partial<Record<string, number>> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };
    const step = steps[event.key];
    if (!step) return;
    event.preventDefault();
    // Prevents the handles from crossing.
    this.pick(at, at ? Math.max(from, to + step) : Math.min(to, from + step));
  }

  private renderKnob(at: number) {
    return (
      <div
        slot={at ? 'second-slider' : 'slider'}
        class="knob"
        role="slider"
        tabindex="0"
        aria-label={at ? words.until : words.from}
        aria-valuemin={this.first}
        aria-valuemax={this.last}
        aria-valuenow={this.ends[at]}
        aria-valuetext={textOf(this.ends[at])}
        onKeyDown={(event) => this.takeKey(event, at)}
      >
        <span class="round" />
      </div>
    );
  }

  render() {
    const [from, to] = this.ends.map(textOf);
    return (
      <div class={{ padded: !!this.padding }}>
        <div class="range">
          {from} - {to}
        </div>
        <lx-sliding-range
          enableManualSlider
          enableSecondSlider
          ref={(track) => (this.track = track!)}
          onSliderMoved={({ detail }) => this.place(detail.slidedPercentage, detail.isSecondSlider)}
          onSliderReleased={({ detail }) => this.place(detail.slidedPercentage, detail.isSecondSlider)}
          onLineTouched={({ detail }) => this.place(detail.clickedPercentage, detail.isSecondSlider)}
        >
          <div slot="frontline" class="line" />
          <div slot="second-frontline" class="line" />
          {this.renderKnob(0)}
          {this.renderKnob(1)}
          <div slot="backline" class="line between" />
        </lx-sliding-range>
      </div>
    );
  }
}
