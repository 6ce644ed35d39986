import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';

/** A button for emergencies at the left or right edge of the window. */
@Component({ tag: 'lx-emergency-button', styleUrl: 'lx-emergency-button.scss', shadow: true })
export class LxEmergencyButton {
  /** Text of the button. At the left edge, only screen readers get it. */
  @Prop() text?: string;
  /** Distance from the bottom of the window, as a CSS length. */
  @Prop() bottomPage?: string;
  /** "left" shows the icon at the left edge, "right" the text at the right edge. */
  @Prop() buttonPosition = 'left';
  /** Name of the icon. */
  @Prop() icon?: string;

  /** Sent when the button is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  render() {
    const { text, icon, buttonPosition } = this;
    const isRight = buttonPosition === 'right';
    return (
      <button
        type="button"
        class={buttonPosition}
        style={{ bottom: this.bottomPage }}
        aria-label={isRight ? undefined : text || words.emergency}
        onClick={this.checkEvent.emit}
      >
        {isRight ? text : icon && <img src={iconUrl(icon)} alt="" />}
      </button>
    );
  }
}
