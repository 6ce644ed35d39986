import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** Milliseconds between the unlocking and the moment when the handle begins to slide back. */
const STAY = 250;

/** A button for emergencies. It has to be swiped, so that an accidental touch doesn't call for help. */
@Component({ tag: 'lx-emergency-button-swipe', styleUrl: 'lx-emergency-button-swipe.scss', shadow: true })
export class LxEmergencyButtonSwipe {
  /** Adds space around the button. */
  @Prop() padding?: boolean;
  /** Text of the button. */
  @Prop() text?: string;
  /** Name of the icon on the handle. */
  @Prop() iconSwipe?: string;
  /** Takes the colours from the variables `--lx-emergency-button-swipe-white-…`, which the page has to set. */
  @Prop() isBackgroundWhite?: boolean;

  /** Sent when the handle is released after at least half the way, or activated by keyboard; `event` is the event that caused this. */
  @Event() unlocked!: EventEmitter<{ eventName: 'end'; event: Event }>;

  private track!: HTMLLxSlidingButtonElement;

  private unlock(event: Event) {
    this.unlocked.emit({ eventName: 'end', event });
    this.track.slideToPercentage(100, '0.1s ease');
    setTimeout(() => this.track.slideToPercentage(0, '0.25s ease'), STAY);
  }

  private readonly release = (event: CustomEvent<{ slidedPercentage: number }>) => {
    if (event.detail.slidedPercentage >= 50) this.unlock(event);
    else this.track.slideToPercentage(0, '0.1s ease');
  };

  /** The keyboard or a screen reader unlocks with a single press; a tap doesn't. */
  private readonly press = (event: MouseEvent) => event.detail || this.unlock(event);

  render() {
    const { text, iconSwipe } = this;
    return (
      <div class={{ padded: !!this.padding, white: !!this.isBackgroundWhite }}>
        <lx-sliding-button ref={(track) => (this.track = track!)} onSliderReleased={this.release}>
          <div slot="frontline" class="line front" aria-hidden="true">
            <span>{text}</span>
          </div>
          <button slot="slider" type="button" aria-label={text} onClick={this.press}>
            {iconSwipe && <img src={iconUrl(iconSwipe)} alt="" draggable={false} />}
          </button>
          <div slot="backline" class="line" aria-hidden="true">
            <span>{text}</span>
          </div>
        </lx-sliding-button>
      </div>
    );
  }
}
