import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A framed button on a coloured ground: a title, and what a loyal customer has, such as points. */
@Component({ tag: 'lx-loyalty-button', styleUrl: 'lx-loyalty-button.scss', shadow: true })
export class LxLoyaltyButton {
  /** Title of the button. */
  @Prop() titleText = '';
  /** File name of a picture in place of the second text, with its extension. */
  @Prop() icon = '';
  /** Second text, larger. */
  @Prop() secondaryText = '';
  /** Smaller; without effect where the texts stand under each other. */
  @Prop() isSmallSize?: boolean;
  /** The second text stands under the title. */
  @Prop() isLoyaltyConfiguration = false;

  /** The button was tapped; the detail is the click. */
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
