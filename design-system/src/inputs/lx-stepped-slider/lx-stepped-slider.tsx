import { Component, Event, EventEmitter, Prop, State, Watch, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { between } from '../../shared/numbers';
import { words } from '../../shared/words';

/** Tolerance for rounding errors in positions. */
const NOISE = 1e-9;

/** A slider between a few steps, each with a name. */
@Component({ tag: 'lx-stepped-slider', styleUrl: 'lx-stepped-slider.scss', shadow: true })
export class LxSteppedSlider {
  /** Names of the steps, from left to right. */
  @Prop() steps: string[] = [];
  /**
   * Fills the line from its middle. Without `initialIndex`, the handle also starts at the middle step or, if there is none, at the step
   * left of the middle.
   */
  @Prop() isStartFromCenter?: boolean;
  /** Index of the step at the start. 0 counts as not set. */
  @Prop() initialIndex?: number;
  /** Text under the left end. */
  @Prop() leftLabel?: string;
  /** Text under the right end. */
  @Prop() rightLabel?: string;

  /** The handle has reached another step, or was released between two steps; the detail is the index of the new or the nearest step. */
  @Event() update!: EventEmitter<number>;
  /** Sent after `update`; the detail is the index of the step. */
  @Event() lxSlideChange!: EventEmitter<number>;

  @State() private currentIndex = 0;
  /** Position of the handle at the start, in percent. */
  @State() private startingPercentage = 0;
  /** Position of the handle, in percent. */
  @State() private currentPercentage = 0;
  @State() private isDragged = false;

  private track?: HTMLLxSlidingRangeElement;

  componentWillLoad() {
    this.begin();
  }

  @Watch('isStartFromCenter')
  begin() {
    const { initialIndex: initial, last } = this;
    this.currentIndex = initial && initial > 0 && initial <= last ? initial : this.isStartFromCenter ? Math.floor(last / 2) : 0;
    this.rest();
    this.startingPercentage = this.currentPercentage;
  }

  private get last(): number {
    return Math.max(1, (this.steps?.length ?? 0) - 1);
  }

  private placeOf(step: number): number {
    return (100 * step) / this.last;
  }

  private rest() {
    this.currentPercentage = this.placeOf(this.currentIndex);
    this.track?.slideToPercentage(this.currentPercentage);
  }

  private tell(step: number) {
    this.currentIndex = step;
    this.update.emit(step);
    this.lxSlideChange.emit(step);
  }

  /**
   * Reports the furthest step that the handle has reached, counted from the left end, or from the middle if the line is filled from there.
   */
  private readonly drag = ({ detail: { slidedPercentage: place } }: CustomEvent<{ slidedPercentage: number }>) => {
    const { last } = this;
    const steps = (place / 100) * last;
    const below = Math.floor(steps + NOISE);
    const above = Math.ceil(steps - NOISE);
    const isLeftHalf = !!this.isStartFromCenter && place < 50;
    this.isDragged = true;
    this.currentPercentage = place;
    const step = between(0, isLeftHalf && above !== (last + 1) / 2 ? above : below, last);
    if (step !== this.currentIndex) this.tell(step);
  };

  private letGo(place: number) {
    this.isDragged = false;
    const steps = (place / 100) * this.last;
    if (Math.abs(steps - this.currentIndex) > NOISE) this.tell(Math.round(steps));
    this.rest();
  }

  private readonly takeKey = (event: KeyboardEvent) => {
    const { currentIndex: now, last } = this;
    const goals: Record<string, number> = {
      ArrowLeft: now - 1,
      ArrowDown: now - 1,
      ArrowRight: now + 1,
      ArrowUp: now + 1,
      Home: 0,
      End: last,
    };
    if (!(event.key in goals)) return;
    event.preventDefault();
    const goal = between(0, goals[event.key], last);
    if (goal !== now) this.tell(goal);
    this.rest();
  };

  private get fill(): string {
    const place = this.currentPercentage;
    const underHandle = (at: number) => `calc(var(--handle-size) / 2 + (100% - var(--handle-size)) * ${at / 100})`;
    const [from, to] = [Math.min(50, place), Math.max(50, place)].map(underHandle);
    const [empty, full] = ['var(--color-line)', 'var(--color-brand-primary-01)'];
    if (!this.isStartFromCenter) return `linear-gradient(90deg, ${full} ${underHandle(place)}, ${empty} 0)`;
    return `linear-gradient(90deg, ${empty} ${from}, ${full} 0 ${to}, ${empty} 0)`;
  }

  private isActive(place: number): boolean {
    const now = this.currentPercentage;
    return this.isStartFromCenter && now < 50 ? now < place : now > place;
  }

  render() {
    const { currentIndex, leftLabel, rightLabel } = this;
    const steps = this.steps ?? [];
    if (steps.length < 2) return;
    return [
      <div class="labels" aria-hidden="true">
        {steps.map((step, at) => (
          <span class={{ active: at === currentIndex }}>{step}</span>
        ))}
      </div>,
      <div class={{ track: true, dragged: this.isDragged }} style={{ '--fill': this.fill }}>
        <lx-sliding-range
          ref={(track) => (this.track = track)}
          initialPosition={this.startingPercentage}
          onSliderMoved={this.drag}
          onSliderReleased={({ detail }) => this.letGo(detail.slidedPercentage)}
          onLineTouched={({ detail }) => this.letGo(detail.clickedPercentage)}
        >
          <div
            slot="slider"
            class="knob"
            role="slider"
            tabindex="0"
            aria-label={[leftLabel, rightLabel].filter(Boolean).join(' - ') || words.value}
            aria-valuemin="0"
            aria-valuemax={this.last}
            aria-valuenow={currentIndex}
            aria-valuetext={steps[currentIndex]}
            onKeyDown={this.takeKey}
          >
            <img src={iconUrl('pointer-range')} alt="" />
          </div>
          <div slot="backline" class="line" />
        </lx-sliding-range>
        <div class="ticks">
          {steps.slice(1, -1).map((_, at) => {
            const place = this.placeOf(at + 1);
            return <span class={{ on: this.isActive(place) }} style={{ left: `${place}%` }} />;
          })}
        </div>
      </div>,
      <div class="ends">
        <span>{leftLabel}</span>
        <span>{rightLabel}</span>
      </div>,
    ];
  }
}
