import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';

/** A card that expands at a tap and then shows the page's own content. */
@Component({ tag: 'lx-interactive-card', styleUrl: 'lx-interactive-card.scss', shadow: true })
export class LxInteractiveCard {
  /** Title of the closed card. */
  @Prop() componentTopTitle?: string;
  /** Text of the open card. */
  @Prop() componentDownTitle?: string;
  /** Name of the closed card's picture. */
  @Prop() iconLeftClosed?: string;
  /** Name of the open card's picture. */
  @Prop() iconLeftOpened?: string;
  /** Name of the closed card's right icon in the icon font. */
  @Prop() iconClosed?: string;
  /** Name of the open card's right icon in the icon font. */
  @Prop() iconOpened?: string;
  @Prop({ mutable: true }) isOpen = false;
  /** Gives the card a shadow. */
  @Prop() shadowPresence?: boolean;
  /** Shows the picture at the left. */
  @Prop() isLeftIconPresent?: boolean;

  /** Sent when a tap opens or closes the card. */
  @Event() openCard!: EventEmitter<{ event: MouseEvent; action: 'open' | 'close' }>;

  private readonly toggle = (event: MouseEvent) => {
    this.isOpen = !this.isOpen;
    this.openCard.emit({ event, action: this.isOpen ? 'open' : 'close' });
  };

  render() {
    const { isOpen, componentTopTitle } = this;
    return (
      <div class={{ card: true, shadow: !!this.shadowPresence }}>
        <button type="button" aria-expanded={String(isOpen)} aria-label={isOpen ? componentTopTitle : undefined} onClick={this.toggle}>
          {this.isLeftIconPresent && <img src={iconUrl(isOpen ? this.iconLeftOpened : this.iconLeftClosed)} alt="" />}
          {!isOpen && <span class="title">{componentTopTitle}</span>}
          <lx-ionicon name={isOpen ? this.iconOpened : this.iconClosed} size="1.4rem" color="black" />
        </button>
        {isOpen && [<p class="text">{this.componentDownTitle}</p>, <slot />]}
      </div>
    );
  }
}
