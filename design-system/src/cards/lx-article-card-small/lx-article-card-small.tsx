import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { followBreakpoint } from '../../shared/breakpoints';
import { DayWords, dayText } from '../../shared/date-patterns';
import { actionLink } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { markButton } from '../../shared/mark-button';
import { RowTexts } from '../../shared/row';

/** An article in a list. On small screens the whole card can be tapped, on large ones only its link or its bookmark. */
@Component({ tag: 'lx-article-card-small', styleUrl: 'lx-article-card-small.scss', shadow: true })
export class LxArticleCardSmall {
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  @Prop() text?: string;
  /** Date of the article. */
  @Prop() textRight?: string;
  /** Topic of the article. */
  @Prop() textLeft?: string;
  /** URL of the picture. */
  @Prop() imageCard?: string;
  /** Shows a bookmark in place of the link. */
  @Prop() showRightIcon?: boolean;
  /** Whether the bookmark is set. A tap on the bookmark changes the value. */
  @Prop({ mutable: true }) isMarked?: boolean;
  /** URL of the bookmark's icon while the bookmark is set. */
  @Prop() markedIcon = iconUrl('g58-favourite-full');
  /** URL of the bookmark's icon while the bookmark isn't set. */
  @Prop() noMarkedIcon = iconUrl('g58-favourite');
  /** Adds space around the link. */
  @Prop() paddingIconLink?: boolean;
  /** Text of the link. */
  @Prop() textLink?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() iconLink?: string;
  /** Shows a larger icon and text in the link. */
  @Prop() iconsize?: boolean;
  /** Whether the link is on a coloured background, on which its text is light. */
  @Prop() background?: boolean;
  /** Format of the date, such as "DD/MM/YYYY"; without a format, the date is shown as given. */
  @Prop() dateFormat = '';
  /** Words shown in place of today's and yesterday's date, if `dateFormat` is set. */
  @Prop() dateText: DayWords = { today: 'Today', yesterday: 'Yesterday' };
  /** Language of the date. */
  @Prop() locale = 'en';
  /** Allows two lines of text on large screens, too. */
  @Prop() twoLineBig?: boolean;

  /** Sent when the card or its link is tapped; the detail is the click event or the link's event. */
  @Event() clickEvent!: EventEmitter<Event>;
  /** Sent when the bookmark is tapped; on small screens, `clickEvent` follows. */
  @Event() eventIcon1!: EventEmitter<{ event: MouseEvent; isMarked: boolean }>;

  /** Whether the card itself can be tapped, as on small screens. */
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
