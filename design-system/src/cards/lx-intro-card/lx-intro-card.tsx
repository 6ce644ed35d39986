import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { ownTap } from '../../shared/events';
import { RowTexts, iconButton } from '../../shared/row';

/** A line of text to tap, between two optional icons. */
@Component({ tag: 'lx-intro-card', styleUrl: 'lx-intro-card.scss', shadow: true })
export class LxIntroCard {
  @Prop() textTitle?: string;
  @Prop() showLeftIcon?: boolean;
  @Prop() showRightIcon?: boolean;
  /** Name of the left icon in the icon font, or the URL of a picture. */
  @Prop() iconLeft = '';
  @Prop() iconLeftColor = '#7ED321';
  /** Whether `iconLeft` is a URL. */
  @Prop() isIconLeftImg?: boolean;
  /** Name of the right icon in the icon font. */
  @Prop() iconRight = '';
  /** Shows a higher card with a bigger picture. */
  @Prop() isImgBig = false;

  /** Sent when the card is tapped, but not on its right icon; the detail is the click event. */
  @Event() cardClickEvent!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() clickEvent!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  render() {
    const { iconLeft, textTitle } = this;
    return (
      <div class={{ card: true, tappable: true, big: this.isImgBig }} onClick={this.cardClickEvent.emit}>
        {this.showLeftIcon && (
          <span class="left">
            {this.isIconLeftImg ? <img src={iconLeft} alt="" /> : <lx-ionicon name={iconLeft} size="1.6rem" color={this.iconLeftColor} />}
          </span>
        )}
        <RowTexts host={this.host} isButton>
          <span class="title">{textTitle}</span>
        </RowTexts>
        {this.showRightIcon &&
          iconButton(<lx-ionicon name={this.iconRight} size="2.15rem" color="#6F7072" />, textTitle, ownTap(this.clickEvent), 'right')}
      </div>
    );
  }
}
