import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { words } from '../../shared/words';

/** A tab for emergencies at the edge of the window. */
@Component({ tag: 'lx-emergency-button', styleUrl: 'lx-emergency-button.scss', shadow: true })
export class LxEmergencyButton {
  /** The text, seen at the right edge only. */
  @Prop() text?: string;
  /** CSS distance from the foot of the window. */
  @Prop() bottomPage?: string;
  /** "left" shows the icon at the left edge, "right" the text at the right one. */
  @Prop() buttonPosition = 'left';
  /** Name of the icon. */
  @Prop() icon?: string;

  /** The tab was tapped; the detail is the click. */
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
