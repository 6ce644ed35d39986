import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { ownTap } from '../../shared/events';
import { RowTexts, iconButton } from '../../shared/row';

/** An offer with a title and a short text. */
@Component({ tag: 'lx-offer-card', styleUrl: 'lx-offer-card.scss', shadow: true })
export class LxOfferCard {
  @Prop() titleText?: string;
  @Prop() subtitle?: string;
  /** Allows four lines for the subtitle on large screens, instead of two. */
  @Prop() isMoreSubtitleLine = false;
  /** Shows the left picture. */
  @Prop() iconLeftActive?: boolean;
  /** URL of the left picture. */
  @Prop() iconLeft?: string;
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** Name of the right icon in the icon font. */
  @Prop() iconRight?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the card is tapped, but not on its right icon; the detail is the click event. */
  @Event() cardClick!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() iconRightClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  render() {
    const { titleText, iconRight } = this;
    return (
      <div class={{ item: true, tappable: true, padded: !!this.padding }} onClick={this.cardClick.emit}>
        {this.iconLeftActive && <img class="left" src={this.iconLeft} alt="" />}
        <RowTexts host={this.host} isButton>
          <span class="title">{titleText}</span>
          <span class={{ subtitle: true, long: this.isMoreSubtitleLine }}>{this.subtitle}</span>
        </RowTexts>
        {this.iconRightActive &&
          iconButton(<lx-ionicon name={iconRight} color="var(--color-grey-400)" size="24px" />, titleText, ownTap(this.iconRightClick))}
      </div>
    );
  }
}
