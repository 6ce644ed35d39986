import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { platform } from '../../shared/platform';

/** A button with its text, on as many lines as that takes: the main action of a screen, or a secondary one. */
@Component({ tag: 'lx-primary-button', styleUrl: 'lx-primary-button.scss', shadow: true })
export class LxPrimaryButton {
  /** Text of the button. */
  @Prop() text = 'Action Button';
  /** Takes no taps. */
  @Prop() disabled = false;
  /** With a size, `false` takes away the space beside a big button; without one, `true` is what gives the button its colours. */
  @Prop() padding?: boolean;
  /** As wide as its place. */
  @Prop() big = false;
  /** As wide as its text, within limits. */
  @Prop() medium = false;
  /** Narrow, with a small text. */
  @Prop() small = false;
  /** Filled: the main action. */
  @Prop() redButton = false;
  /** White: the main action on a coloured ground. */
  @Prop() whiteButton = false;
  /** Outlined: a secondary action. */
  @Prop() outlineButton = false;
  /** Outlined in white: a secondary action on a coloured ground. */
  @Prop() backgroundButton = false;
  /** One of several buttons of which one is chosen: whether it is this one. */
  @Prop() isChosen?: boolean;

  /** The button was tapped; the detail is the click. */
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
