import { Component, Event, EventEmitter, Method, State, h } from '@stencil/core';
import { between } from '../../shared/numbers';
import { followPan } from '../../shared/pan';

const NONE = '0s';

/** A track with a handle to swipe. A touch beside the handle does nothing. */
@Component({ tag: 'lx-sliding-button', styleUrl: 'lx-sliding-button.scss', shadow: true })
export class LxSlidingButton {
  /** The handle is being dragged; the detail holds its position in percent. */
  @Event() sliderMoved!: EventEmitter<{ slidedPercentage: number }>;
  /** The handle was released; the detail holds its position in percent. */
  @Event() sliderReleased!: EventEmitter<{ slidedPercentage: number }>;

  /** Position of the handle, in percent of the track. */
  @State() private place = 0;
  @State() private handleWidth = 0;
  @State() private transition = NONE;

  private track!: HTMLElement;
  private handle!: HTMLElement;
  private origin = 0;

  componentDidLoad() {
    this.handleWidth = this.handle.offsetWidth;
  }

  /** Moves the handle to a position in percent, with a CSS transition such as "0.1s ease". */
  @Method()
  async slideToPercentage(place: number, transition?: string): Promise<void> {
    this.handleWidth = this.handle.offsetWidth;
    this.transition = transition || NONE;
    this.place = this.origin = between(0, place, 100);
  }

  private readonly press = (event: PointerEvent) => {
    if (event.button) return;
    const placeAfter = (distance: number) =>
      between(0, this.origin + (100 * distance) / (this.track.offsetWidth - this.handle.offsetWidth), 100);
    followPan(event, {
      move: (distance) => {
        this.handleWidth = this.handle.offsetWidth;
        this.transition = NONE;
        this.place = placeAfter(distance);
        this.sliderMoved.emit({ slidedPercentage: this.place });
      },
      end: (distance) => {
        this.origin = placeAfter(distance);
        this.sliderReleased.emit({ slidedPercentage: this.origin });
      },
    });
  };

  render() {
    const style = { '--place': String(this.place / 100), '--handle': `${this.handleWidth}px`, '--transition': this.transition };
    return (
      <div class="track" style={style} ref={(element) => (this.track = element!)}>
        <div class="front">
          <slot name="frontline" />
        </div>
        <div class="handle" ref={(element) => (this.handle = element!)} onPointerDown={this.press}>
          <slot name="slider" />
        </div>
        <slot name="backline" />
      </div>
    );
  }
}
