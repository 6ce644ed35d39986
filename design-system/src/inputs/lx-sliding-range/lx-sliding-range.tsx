import { Component, Event, EventEmitter, Method, Prop, State, Watch, h } from '@stencil/core';
import { followPan } from '../../shared/pan';

const within = (percent: number) => Math.min(100, Math.max(0, percent));

/**
 * The track of a slider with one or two handles. It positions the slotted line, its filled parts and the handles, and reports the positions
 * of the handles in percent.
 */
@Component({ tag: 'lx-sliding-range', styleUrl: 'lx-sliding-range.scss', shadow: true })
export class LxSlidingRange {
  /** Leaves it to the page to move the touched handle, with `slideToPercentage`. */
  @Prop() enableManualSlider?: boolean;
  /** Position of the first handle, in percent. */
  @Prop() initialPosition = 0;
  /** Shows the second handle. */
  @Prop() enableSecondSlider?: boolean;

  /** A handle is being dragged, or pushed by the other one; the detail holds its position in percent. */
  @Event() sliderMoved!: EventEmitter<{ slidedPercentage: number; isSecondSlider?: true }>;
  /** A drag has ended; the detail holds the position of the handle in percent. */
  @Event() sliderReleased!: EventEmitter<{ slidedPercentage: number; isSecondSlider?: true }>;
  /** The track was touched. Sent before any drag, but not for a finger that scrolls the page. */
  @Event() lineTouched!: EventEmitter<{ clickedPercentage: number; isSecondSlider?: true }>;

  /** Positions of both handles, in percent. */
  @State() places = [0, 100];
  @State() sliderWidth = '0px';

  private row!: HTMLElement;
  private readonly handles: (HTMLElement | undefined)[] = [];
  /** Positions from which the drags of both handles are measured. */
  private readonly origins = [0, 100];

  componentWillLoad() {
    this.handleCurrentValue(this.initialPosition);
  }

  componentDidLoad() {
    this.measure();
  }

  @Watch('initialPosition')
  handleCurrentValue(place: number) {
    this.put(0, Number(place) || 0);
  }

  /** Moves a handle to a position in percent. A drag in progress is then measured from there, except with `keepOrigin`. */
  @Method()
  async slideToPercentage(place: number, keepOrigin?: boolean, isSecond?: boolean): Promise<void> {
    const at = isSecond && this.enableSecondSlider ? 1 : 0;
    this.measure();
    this.put(at, place);
    if (!keepOrigin) this.origins[at] = within(place);
  }

  private measure() {
    this.sliderWidth = `${this.handles[0]!.offsetWidth}px`;
  }

  private put(at: number, place: number) {
    this.places = this.places.map((old, other) => (other === at ? within(place) : old));
  }

  private readonly touch = (event: PointerEvent) => {
    if (event.button) return;
    let at = 0;
    const { places } = this;
    followPan(event, {
      press: () => (at = this.choose(event.clientX)),
      cancel: () => (this.origins[at] = places[at]),
      move: (distance) => this.drag(at, this.placeAfter(at, distance)),
      end: (distance) => {
        this.origins[at] = this.placeAfter(at, distance);
        this.sliderReleased.emit({ slidedPercentage: this.origins[at], ...this.nameOf(at) });
      },
    });
  };

  /**
   * Moves the nearer handle to the touched position, unless `enableManualSlider` is set. Reports the touch and returns the index of the
   * handle.
   */
  private choose(x: number): number {
    this.measure();
    const { left, width } = this.row.getBoundingClientRect();
    const place = within((100 * (x - left - 1 - this.handles[0]!.offsetWidth / 2)) / width);
    const [first, second] = this.places;
    const at = this.enableSecondSlider && place - first > second - place ? 1 : 0;
    if (!this.enableManualSlider) this.put(at, place);
    this.origins[at] = place;
    this.lineTouched.emit({ clickedPercentage: place, ...this.nameOf(at) });
    return at;
  }

  private nameOf(at: number): { isSecondSlider?: true } {
    return at ? { isSecondSlider: true } : {};
  }

  private placeAfter(at: number, distance: number): number {
    const way = this.row.offsetWidth + this.handles[0]!.offsetWidth - this.handles[at]!.offsetWidth;
    return within(this.origins[at] + (100 * distance) / way);
  }

  private drag(at: number, place: number) {
    if (!this.enableManualSlider) this.put(at, place);
    const other = 1 - at;
    if (at ? place < this.places[0] : place > this.places[1]) {
      this.put(other, place);
      this.origins[other] = place;
      this.sliderMoved.emit({ slidedPercentage: place, ...this.nameOf(other) });
    }
    this.sliderMoved.emit({ slidedPercentage: place, ...this.nameOf(at) });
  }

  private renderHandle(at: number, slot: string) {
    return (
      <div class="handle" style={{ left: `${this.places[at]}%` }} ref={(handle) => (this.handles[at] = handle)}>
        <slot name={slot} />
      </div>
    );
  }

  render() {
    const [first, second] = this.places;
    return (
      <div class="way" style={{ '--handle': this.sliderWidth }} ref={(row) => (this.row = row!)} onPointerDown={this.touch}>
        <div class="fill" style={{ width: `calc(${first}% + var(--handle) / 2)` }}>
          <slot name="frontline" />
        </div>
        <div class="fill second" style={{ width: `calc(${100 - second}% + var(--handle) / 2)` }}>
          <slot name="second-frontline" />
        </div>
        {this.enableSecondSlider && this.renderHandle(1, 'second-slider')}
        {this.renderHandle(0, 'slider')}
        <div class="backline">
          <slot name="backline" />
        </div>
      </div>
    );
  }
}
