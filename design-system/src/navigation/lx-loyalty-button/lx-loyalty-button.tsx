import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A framed button on a coloured background, with a title and a loyalty benefit such as points. */
@Component({ tag: 'lx-loyalty-button', styleUrl: 'lx-loyalty-button.scss', shadow: true })
export class LxLoyaltyButton {
  /** Title of the button. */
  @Prop() titleText = '';
  /** File name, with its extension, of a picture that replaces the second text. */
  @Prop() icon = '';
  /** Second text, in a larger font. */
  @Prop() secondaryText = '';
  /** Makes the button smaller; has no effect with `isLoyaltyConfiguration`. */
  @Prop() isSmallSize?: boolean;
  /** Puts the second text below the title. */
  @Prop() isLoyaltyConfiguration = false;

  /** The button was tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  render() {
    const size = this.isLoyaltyConfiguration ? 'stacked' : this.isSmallSize ? 'small' : 'standard';
    return (
      <button type="button" class={size} onClick={(event) => this.checkEvent.emit(event)}>
        <span class="title">{this.titleText}</span>
        {this.icon ? <img src={iconUrl(this.icon, '')} alt="" /> : <span class="second">{this.secondaryText}</span>}
      </button>
    );
  }
}
