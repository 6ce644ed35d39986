/*
 * Lets the user choose a whole number from 0 to 10 on a sliding range whose handle rests only at
 * multiples of 10 percent. The range runs in manual mode: it reports touches and drags in percent,
 * and the handle moves when this component calls `slideToPercentage`. Touches, drags and keys all
 * go through `pick`, which stores the number, moves the handle and then emits `update`.
 */
import { Component, Event, EventEmitter, Prop, State, h } from '@stencil/core';

const SEGMENTS = Array.from({ length: 11 }, (_, segment) => segment);

/**
 * Rounds to the nearest number: 44 percent gives 4, and 45 gives 5.
 */
const segmentAt = (percent: number) => Math.round(percent / 10);

/** A slider for a whole number from 0 to 10. */
@Component({ tag: 'lx-slider', styleUrl: 'lx-slider.scss', shadow: true })
export class LxSlider {
  /** Adds space around the slider. */
  @Prop() padding?: boolean;
  /** Number at the start. */
  @Prop() initialValue = 0;
  /** Text at the left end that says what 0 means. */
  @Prop() leftLabel?: string;
  /** Text at the right end that says what 10 means. */
  @Prop() rightLabel?: string;

  /** Another number was selected. */
  @Event() update!: EventEmitter<number>;

  @State() selectedSegment = 0;

  private track!: HTMLLxSlidingRangeElement;

  componentWillLoad() {
    // Read once, so a later change of `initialValue` doesn't move the handle. A missing value
    // counts as 0.
    this.selectedSegment = this.initialValue || 0;
  }

  componentDidLoad() {
    // The track's reference exists only after the first render.
    this.snap();
  }

  /**
   * With `keepOrigin`, a drag in progress is still measured from where it began, not from the
   * rounded position.
   */
  private snap(keepOrigin?: boolean) {
    this.track.slideToPercentage(10 * this.selectedSegment, keepOrigin);
  }

  private pick(segment: number) {
    // The numbers equal their indices, so `in` is the range check: -1 and 11 are refused. Small
    // moves within one number emit nothing.
    if (segment === this.selectedSegment || !(segment in SEGMENTS)) return;
    // Must come before `snap`, which reads it.
    this.selectedSegment = segment;
    this.snap(true);
    this.update.emit(segment);
  }

  private readonly takeKey = (event: KeyboardEvent) => {
    const { selectedSegment: now } = this;
    const targets: Record<string, number> = {
      ArrowLeft: now - 1,
      ArrowDown: now - 1,
      ArrowRight: now + 1,
      ArrowUp: now + 1,
      Home: 0,
      End: 10,
    };
    if (!(event.key in targets)) return;
    // Also at the ends, where `pick` refuses the number, so that the keys don't scroll the page.
    event.preventDefault();
    this.pick(targets[event.key]);
  };

  render() {
    const { selectedSegment, leftLabel, rightLabel } = this;
    return (
      <div class={{ padded: !!this.padding }}>
        <div class="numbers" aria-hidden="true">
          {SEGMENTS.map((segment) => (
            <span class={{ chosen: !!segment && segment === selectedSegment }}>{segment}</span>
          ))}
        </div>
        <lx-sliding-range
          enableManualSlider
          ref={(track) => (this.track = track!)}
          onSliderMoved={({ detail }) => this.pick(segmentAt(detail.slidedPercentage))}
          onSliderReleased={() => this.snap(true)}
          onLineTouched={({ detail }) => this.pick(segmentAt(detail.clickedPercentage))}
        >
          <div slot="frontline" class="line full" />
          <div
            slot="slider"
            class="knob"
            role="slider"
            tabindex="0"
            aria-label={[leftLabel, rightLabel].filter(Boolean).join(' - ') || undefined}
            aria-valuemin="0"
            aria-valuemax="10"
            aria-valuenow={selectedSegment}
            onKeyDown={this.takeKey}
          >
            <span class="round" />
          </div>
          <div slot="backline" class="line" />
        </lx-sliding-range>
        <div class="ends">
          <span>{leftLabel}</span>
          <span>{rightLabel}</span>
        </div>
      </div>
    );
  }
}
