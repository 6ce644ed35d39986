import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** Milliseconds that the handle stays at its end. */
const STAY = 250;

/** A button for emergencies: it is swiped, so that no touch by chance calls for help. */
@Component({ tag: 'lx-emergency-button-swipe', styleUrl: 'lx-emergency-button-swipe.scss', shadow: true })
export class LxEmergencyButtonSwipe {
  /** Space around the button. */
  @Prop() padding?: boolean;
  /** The text. */
  @Prop() text?: string;
  /** Name of the icon on the handle. */
  @Prop() iconSwipe?: string;
  /** The page around it is white. */
  @Prop() isBackgroundWhite?: boolean;

  /** The handle was swiped half the way or more, or pressed by the keyboard; `event` is what has told of it. */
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

  /** The keyboard and screen readers press it without a pointer. */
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
