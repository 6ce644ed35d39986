import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { tap } from '../../shared/events';
import { RowTexts, iconButton } from '../../shared/row';

/** An offer in short. */
@Component({ tag: 'lx-offer-card', styleUrl: 'lx-offer-card.scss', shadow: true })
export class LxOfferCard {
  @Prop() titleText?: string;
  @Prop() subtitle?: string;
  /** Four lines for the subtitle in place of two. */
  @Prop() isMoreSubtitleLine = false;
  /** Shows the left picture. */
  @Prop() iconLeftActive?: boolean;
  /** Address of the left picture. */
  @Prop() iconLeft?: string;
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** Name of the right glyph. */
  @Prop() iconRight?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The card was tapped anywhere but on its right icon; the detail is the click. */
  @Event() cardClick!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; the detail is the click. */
  @Event() iconRightClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  render() {
    const { titleText, iconRight } = this;
    return (
      <div class={{ item: true, tappable: true, padded: !!this.padding }} onClick={tap(this.cardClick)}>
        {this.iconLeftActive && <img class="left" src={this.iconLeft} alt="" />}
        <RowTexts host={this.host} isButton>
          <span class="title">{titleText}</span>
          <span class={{ subtitle: true, long: this.isMoreSubtitleLine }}>{this.subtitle}</span>
        </RowTexts>
        {this.iconRightActive &&
          iconButton(
            <lx-ionicon name={iconRight} color="var(--color-grey-400)" size="24px" />,
            titleText,
            tap(this.iconRightClick, { stop: true }),
          )}
      </div>
    );
  }
}
