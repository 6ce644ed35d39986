import { EventEmitter, h } from '@stencil/core';
import { between } from './numbers';
import { words } from './words';

/** An element with a slider for a number. */
interface ValueSlider {
  leftLabel: number;
  rightLabel: number;
  step?: number;
  initialValue?: number;
  currentValue: number;
  update: EventEmitter<number>;
  lxSlideChange: EventEmitter<number>;
}

/** Formats a number as "12,345": without decimals, and the same in every language. */
export const formatValue = (value: number | undefined): string =>
  (value || 0).toLocaleString('en', { maximumFractionDigits: 0, signDisplay: 'negative' });

/** Reads the number that a form sets. A text counts only with its whole part, such as 12 for "12.7". */
function numberIn(value: unknown): number {
  const number = typeof value === 'number' || (typeof value === 'string' && value.trim()) ? Number(value) : NaN;
  const whole = typeof value === 'string' ? parseInt(value) : NaN;
  return Number.isNaN(number) || Number.isNaN(whole) ? number : whole;
}

/** Keeps the value of a slider, and draws the slider's track. */
export function valueSlider(slider: ValueSlider) {
  let track: HTMLLxSlidingRangeElement | undefined;
  let firstPlace = 0;

  const step = () => slider.step || 1;
  const lowest = () => slider.leftLabel || 0;
  const highest = () => slider.rightLabel || 0;

  const place = () => {
    const span = highest() - lowest();
    return span ? (100 * (slider.currentValue - lowest())) / span : 0;
  };

  /**
   * Returns the value at a position in percent: a multiple of the step or an end of the slider, without the rounding errors of binary
   * fractions.
   */
  const valueAt = (percent: number) => {
    const value = lowest() + (percent * (highest() - lowest())) / 100;
    return between(lowest(), Number((Math.trunc(Number((value / step()).toPrecision(12))) * step()).toPrecision(12)), highest());
  };

  const take = (value: number) => {
    slider.currentValue = value;
    slider.update.emit(value);
    slider.lxSlideChange.emit(value);
  };

  const self = {
    /** Returns the position of the value, in percent. */
    place,

    /** Sets the value, and moves it to the nearest end if it is outside the slider. Anything that isn't a number sets the lowest value. */
    set(value: unknown) {
      const number = numberIn(value);
      slider.currentValue = Number.isNaN(number) ? lowest() : between(lowest(), number, highest());
      // Needed even if the value is the same: a drag may have left the handle at another position.
      if (track) track.slideToPercentage(place());
      else firstPlace = place();
    },

    /** Returns whether the value can move by this number of steps. */
    canMove: (steps: number) => {
      const value = slider.currentValue + steps * step();
      return value >= lowest() && value <= highest();
    },

    move(steps: number) {
      if (!self.canMove(steps)) return;
      self.set(Number((slider.currentValue + steps * step()).toPrecision(12)));
      slider.lxSlideChange.emit(slider.currentValue);
    },

    takeKey(event: KeyboardEvent) {
      const steps: Record<string, number> = { ArrowLeft: -1, ArrowDown: -1, ArrowRight: 1, ArrowUp: 1 };
      const ends: Record<string, number> = { Home: lowest(), End: highest() };
      if (event.key in steps) {
        self.move(steps[event.key]);
      } else if (event.key in ends) {
        self.set(ends[event.key]);
        slider.lxSlideChange.emit(slider.currentValue);
      } else {
        return;
      }
      event.preventDefault();
    },

    /** Draws the track with its handle. Screen readers read `name` and `text`; `knob` is the look of the handle. */
    render: (name: string | undefined, text: string, knob?: Element) => (
      <lx-sliding-range
        ref={(element) => (track = element)}
        initialPosition={firstPlace}
        onSliderMoved={({ detail }) => {
          const value = valueAt(detail.slidedPercentage);
          if (value !== slider.currentValue) take(value);
        }}
        onLineTouched={({ detail }) => {
          const value = valueAt(detail.clickedPercentage);
          slider.lxSlideChange.emit(slider.currentValue);
          if (value !== slider.currentValue) take(value);
        }}
      >
        <div slot="frontline" class="line full" />
        <div
          slot="slider"
          class="knob"
          role="slider"
          tabindex="0"
          aria-label={name || words.value}
          aria-valuemin={lowest()}
          aria-valuemax={highest()}
          aria-valuenow={slider.currentValue}
          aria-valuetext={text}
          onKeyDown={self.takeKey}
        >
          {knob}
        </div>
        <div slot="backline" class="line" />
      </lx-sliding-range>
    ),
  };
  return self;
}
