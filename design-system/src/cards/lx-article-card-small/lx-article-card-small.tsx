import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { followBreakpoint } from '../../shared/breakpoints';
import { DayWords, dayText } from '../../shared/date-patterns';
import { actionLink } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { markButton } from '../../shared/mark-button';
import { RowTexts } from '../../shared/row';

/** An article in a list. On phones the card is what leads to it, on large screens its link. */
@Component({ tag: 'lx-article-card-small', styleUrl: 'lx-article-card-small.scss', shadow: true })
export class LxArticleCardSmall {
  /** Space around the content. */
  @Prop() padding?: boolean;
  @Prop() text?: string;
  /** Date of the article. */
  @Prop() textRight?: string;
  /** What the article is about. */
  @Prop() textLeft?: string;
  /** Address of the picture. */
  @Prop() imageCard?: string;
  /** Shows a bookmark in place of the link. */
  @Prop() showRightIcon?: boolean;
  /** The bookmark is set; the card turns it over itself. */
  @Prop({ mutable: true }) isMarked?: boolean;
  /** Address of the bookmark's picture while it is set. */
  @Prop() markedIcon = iconUrl('g58-favourite-full');
  /** Address of its picture otherwise. */
  @Prop() noMarkedIcon = iconUrl('g58-favourite');
  /** Space around the link. */
  @Prop() paddingIconLink?: boolean;
  /** Text of the link. */
  @Prop() textLink?: string;
  /** Name of the link's glyph. */
  @Prop() iconLink?: string;
  /** Big icon and text of the link. */
  @Prop() iconsize?: boolean;
  /** The link lies on a coloured ground. */
  @Prop() background?: boolean;
  /** How the date is written, such as "DD/MM/YYYY"; without it, the date stays as it is given. */
  @Prop() dateFormat = '';
  /** The words for today and yesterday. */
  @Prop() dateText: DayWords = { today: 'Today', yesterday: 'Yesterday' };
  /** Language of the date. */
  @Prop() locale = 'en';
  /** Two lines for the text on large screens, too. */
  @Prop() twoLineBig?: boolean;

  /** The card or its link was tapped; the detail is the click, or the event of the link. */
  @Event() clickEvent!: EventEmitter<Event>;
  /** The bookmark was tapped; on phones, `clickEvent` follows. */
  @Event() eventIcon1!: EventEmitter<{ event: MouseEvent; isMarked: boolean }>;

  /** The card itself takes taps. */
  @State() private isTappable = true;

  @Element() private readonly host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followBreakpoint((breakpoint) => (this.isTappable = breakpoint === 'S' || breakpoint === 'M'));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  private readonly mark = (event: MouseEvent) => {
    const isMarked = (this.isMarked = !this.isMarked);
    this.eventIcon1.emit({ event, isMarked });
  };

  private renderLink() {
    const { textLink: componentText, iconLink: icon, paddingIconLink: padding, background, iconsize } = this;
    return (
      (componentText || icon) && (
        <lx-responsive breakpoints={['L', 'XL']}>
          {actionLink({ componentText, icon, padding, background, iconsize }, this.clickEvent.emit)}
        </lx-responsive>
      )
    );
  }

  render() {
    const { imageCard, textLeft, textRight, dateFormat, isTappable } = this;
    const date = dateFormat ? dayText(textRight, this.dateText, dateFormat, this.locale) : textRight;
    return (
      <div class={{ card: true, padded: !!this.padding, tappable: isTappable }} onClick={isTappable ? this.clickEvent.emit : undefined}>
        {imageCard && <img class="picture" src={imageCard} alt="" />}
        <div class="column">
          <div id="line" class="line">
            {textLeft && <span class="text-left">{textLeft}</span>}
            {date && <span class="text-right">{date}</span>}
          </div>
          <div class="middle">
            <RowTexts host={this.host} isButton={isTappable} description="line">
              <span class={{ text: true, two: !!this.twoLineBig }}>{this.text}</span>
            </RowTexts>
            {this.showRightIcon &&
              markButton(this.isMarked, <img src={this.isMarked ? this.markedIcon : this.noMarkedIcon} alt="" />, this.mark)}
          </div>
          {!this.showRightIcon && this.renderLink()}
        </div>
      </div>
    );
  }
}
