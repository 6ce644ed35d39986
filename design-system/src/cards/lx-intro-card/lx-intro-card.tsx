import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { tap } from '../../shared/events';
import { RowTexts, iconButton } from '../../shared/row';

/** One line that leads somewhere, between two icons. */
@Component({ tag: 'lx-intro-card', styleUrl: 'lx-intro-card.scss', shadow: true })
export class LxIntroCard {
  @Prop() textTitle?: string;
  @Prop() showLeftIcon?: boolean;
  @Prop() showRightIcon?: boolean;
  /** Glyph at the left, or the address of a picture. */
  @Prop() iconLeft = '';
  @Prop() iconLeftColor = '#7ED321';
  /** `iconLeft` is an address. */
  @Prop() isIconLeftImg?: boolean;
  /** Glyph at the right. */
  @Prop() iconRight = '';
  /** A higher card with a bigger picture. */
  @Prop() isImgBig = false;

  /** The detail is the click. */
  @Event() cardClickEvent!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; the detail is the click. */
  @Event() clickEvent!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  render() {
    const { iconLeft, textTitle } = this;
    return (
      <div class={{ card: true, tappable: true, big: this.isImgBig }} onClick={tap(this.cardClickEvent)}>
        {this.showLeftIcon && (
          <span class="left">
            {this.isIconLeftImg ? <img src={iconLeft} alt="" /> : <lx-ionicon name={iconLeft} size="1.6rem" color={this.iconLeftColor} />}
          </span>
        )}
        <RowTexts host={this.host} isButton>
          <span class="title">{textTitle}</span>
        </RowTexts>
        {this.showRightIcon &&
          iconButton(
            <lx-ionicon name={this.iconRight} size="2.15rem" color="#6F7072" />,
            textTitle,
            tap(this.clickEvent, { stop: true }),
            'right',
          )}
      </div>
    );
  }
}
