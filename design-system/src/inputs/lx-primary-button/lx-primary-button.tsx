import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { platform } from '../../shared/platform';

/** A button for the main action of a page, or for a secondary one. A long text wraps onto several lines. */
@Component({ tag: 'lx-primary-button', styleUrl: 'lx-primary-button.scss', shadow: true })
export class LxPrimaryButton {
  /** Text of the button. */
  @Prop() text = 'Action Button';
  /** Disables the button. */
  @Prop() disabled = false;
  /**
   * `false` removes the space at the sides of a big button. A button that is neither big, medium nor small has colours only with `true`.
   */
  @Prop() padding?: boolean;
  /** The usual size: as wide as its parent, less the space that `padding` leaves at its sides. */
  @Prop() big = false;
  /** Makes the button as wide as its text, within limits. */
  @Prop() medium = false;
  /** Makes the button narrow, with a small text. */
  @Prop() small = false;
  /** Fills the button with the brand's colour, for the main action. */
  @Prop() redButton = false;
  /** Fills the button with white, for the main action on a coloured background. */
  @Prop() whiteButton = false;
  /** Outlines the button, for a secondary action. */
  @Prop() outlineButton = false;
  /** Outlines the button in white, for a secondary action on a coloured background. */
  @Prop() backgroundButton = false;
  /** Whether this button is the chosen one of several. Not set for an ordinary button. */
  @Prop() isChosen?: boolean;

  /** The button was tapped; the detail is the click event. */
  @Event({ composed: false }) buttonClicked!: EventEmitter<MouseEvent>;

  render() {
    const { padding, big, medium, small } = this;
    const hasColor = padding || big || medium || small;
    return (
      <div class={{ spaced: big && padding !== false }}>
        <button
          type="button"
          class={{
            medium,
            small,
            big,
            red: hasColor && this.redButton,
            white: hasColor && this.whiteButton,
            outline: hasColor && this.outlineButton,
            background: hasColor && this.backgroundButton,
            hoverable: !platform.mobile(),
          }}
          disabled={this.disabled}
          aria-pressed={this.isChosen?.toString()}
          onClick={this.buttonClicked.emit}
        >
          <span>{this.text}</span>
        </button>
      </div>
    );
  }
}
