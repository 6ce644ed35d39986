import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { followBreakpoint } from '../../shared/breakpoints';
import { carousel } from '../../shared/carousel';
import { DayWords, dayText } from '../../shared/date-patterns';
import { actionLink } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { markButton } from '../../shared/mark-button';
import { isStill } from '../../shared/motion';
import { RowTexts, iconButton } from '../../shared/row';
import { fill, words } from '../../shared/words';

/** An article with a picture, a carousel or a video, and optional actions. */
@Component({ tag: 'lx-article-card-big', styleUrl: 'lx-article-card-big.scss', shadow: true })
export class LxArticleCardBig {
  /** Adds space around the link. */
  @Prop() paddingIconLink?: boolean;
  /** Date of the article. */
  @Prop() textRight?: string;
  /** Topic of the article. */
  @Prop() textLeft?: string;
  /** Shows `textLeft` in red. */
  @Prop() isTextLeftRed?: boolean;
  /** Shows the title in a smaller font. */
  @Prop() isTextSmall = false;
  /** Shows the description in a smaller font. */
  @Prop() isBigTextSmall = false;
  /** Title. */
  @Prop() text?: string;
  /** Adds space around the texts. */
  @Prop() padding?: boolean;
  /** Whether the link is on a coloured background, on which its text is light. */
  @Prop() background?: boolean;
  /** Shows a larger icon and text in the link. */
  @Prop() iconsize?: boolean;
  /** Text of the link. */
  @Prop() textLink?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() iconLink?: string;
  /** URL of the picture. */
  @Prop() imageCard?: string;
  /** Description. */
  @Prop() bigText?: string;
  /** URL of the first icon over the picture. */
  @Prop() icon1?: string;
  /** URL of the second icon over the picture. */
  @Prop() icon2?: string;
  /** Format of the date, such as "DD/MM/YYYY"; without a format, the date is shown as given. */
  @Prop() dateFormat = '';
  /** Shows the date. */
  @Prop() showDate = true;
  /** Identifies the card in `cardEvent`. */
  @Prop() cardId?: number;
  /** Shows a star that marks the article as a favourite. */
  @Prop() button = false;
  /** Whether the star is set. A tap on the star changes the value. */
  @Prop({ mutable: true }) isMarked?: boolean;
  /** Language of the date. */
  @Prop() locale = 'en';
  /** Words shown in place of today's and yesterday's date, if `dateFormat` is set. */
  @Prop() dateText: DayWords = { yesterday: 'Yesterday', today: 'Today' };
  /** Shows a line under the texts. */
  @Prop() isDividerPresent?: boolean;
  /** URLs of the pictures in a carousel. */
  @Prop() imageCardArray?: string[];
  /** Text of the badge. */
  @Prop() badgeTitle?: string;
  /** Gives the card round corners. */
  @Prop() isRoundedCard?: boolean;
  /** Cuts the lower edge of the picture at an angle. */
  @Prop() isImageCut = true;
  /** Darkens the picture. */
  @Prop() enableShadowLayer = false;
  /** Colour of the badge. */
  @Prop() colorBadge?: string;
  /** URLs of small pictures under the texts, each of which is a button. */
  @Prop() bottomImageArray?: string[];
  /** URL of the video, which is shown only without `imageCard`. */
  @Prop() videoPath?: string;
  /** Gives the picture a fixed height and the texts a minimum height, so that cards side by side are aligned. */
  @Prop() isFixedHeightConfiguration?: boolean;
  /** Whether the video is a page with its own player, to be shown in a frame. */
  @Prop() isYoutubeVideo?: boolean;

  /**
   * Sent when the link or an icon over the picture is tapped. The detail is the link's event or, for an icon, the click event with "icon1"
   * or "icon2".
   */
  @Event() checkEvent!: EventEmitter<CustomEvent<MouseEvent> | { event: MouseEvent; iconSelected: 'icon1' | 'icon2' }>;
  /** Sent when the card is tapped, but not on an icon over the picture or on the star. */
  @Event() cardEvent!: EventEmitter<{ event: MouseEvent; cardId: number | undefined }>;
  /** Sent when a small picture under the texts is tapped; `index` counts from 0. `cardEvent` follows. */
  @Event() emitBottomIconEvent!: EventEmitter<{ event: MouseEvent; index: number }>;
  /** Sent when the star is tapped. */
  @Event() buttonEvent!: EventEmitter<{ event: MouseEvent; isMarked: boolean }>;

  @State() private isSmallWidthDevice = true;
  /** Whether the play button is shown: before the video starts and after its end. In between, the browser's controls are shown. */
  @State() private showVideoButton = true;

  @Element() private readonly host!: HTMLElement;

  private video!: HTMLVideoElement;
  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followBreakpoint((breakpoint) => (this.isSmallWidthDevice = breakpoint === 'S' || breakpoint === 'M'));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  private readonly tapCard = (event: MouseEvent) => this.cardEvent.emit({ event, cardId: this.cardId });

  private readonly mark = (event: MouseEvent) => {
    event.stopPropagation();
    const isMarked = (this.isMarked = !this.isMarked);
    this.buttonEvent.emit({ event, isMarked });
  };

  private readonly play = () => {
    this.video.play().catch((error: unknown) => {
      console.error('error ->', error);
      this.video.play().catch(() => undefined);
    });
  };

  private renderVideo(address: string) {
    const height = this.isSmallWidthDevice ? '144' : '237';
    if (this.isYoutubeVideo)
      return <iframe src={address} title={this.text || words.playVideo} width="100%" height={height} allowFullScreen />;
    return (
      <div class="video">
        <video
          width="400"
          height={height}
          autoplay={!isStill()}
          controls={!this.showVideoButton}
          playsInline
          ref={(video) => (this.video = video!)}
          onPlay={() => (this.showVideoButton = false)}
          onEnded={() => (this.showVideoButton = true)}
        >
          <source src={address} type="video/mp4" />
        </video>
        {this.showVideoButton && (
          <button type="button" class="play" aria-label={words.playVideo} onClick={this.play}>
            <img src={iconUrl('Play_Video')} alt="" />
          </button>
        )}
      </div>
    );
  }

  private renderMedia() {
    const { imageCard, videoPath, imageCardArray } = this;
    return (
      <div class="media" onClick={this.tapCard}>
        {imageCard ? (
          <div class={{ picture: true, cut: this.isImageCut, dark: this.enableShadowLayer }}>
            <img src={imageCard} alt="" />
          </div>
        ) : (
          videoPath && this.renderVideo(videoPath)
        )}
        {imageCardArray &&
          imageCardArray.length > 0 &&
          carousel({
            slides: imageCardArray.map((address) => <img class="slide" src={address} alt="" />),
            arrows: { size: '24px', color: 'white' },
            enablePagination: true,
          })}
        {(this.icon1 || this.icon2) && (
          <div class="icons">
            {(['icon1', 'icon2'] as const).map(
              (iconSelected, at) =>
                this[iconSelected] &&
                iconButton(<img src={this[iconSelected]} alt="" />, fill(words.action, { index: at + 1 }), (event) => {
                  event.stopPropagation();
                  this.checkEvent.emit({ event, iconSelected });
                }),
            )}
          </div>
        )}
      </div>
    );
  }

  private renderLabels(date: string | undefined) {
    const { badgeTitle, textLeft } = this;
    return (
      <span class="labels">
        {badgeTitle && <lx-badge isEllipsisActive badgeText={badgeTitle} widthVersion="normal" backgroundColor={this.colorBadge} />}
        {textLeft && (
          <span class="left" style={{ color: this.isTextLeftRed ? '#c5281c' : '#6e6f71' }}>
            {textLeft}
          </span>
        )}
        {this.showDate && date && <span class="right">{date}</span>}
      </span>
    );
  }

  private renderFoot(hasLink: boolean) {
    const { textLink: componentText, iconLink: icon, paddingIconLink: padding, background, iconsize, isMarked, bottomImageArray } = this;
    const glyph = isMarked ? 'star' : 'star-outline';
    return (
      <div class={{ foot: true, linked: hasLink }}>
        {hasLink &&
          actionLink({ componentText, icon, padding, background, iconsize }, (event) => {
            event.stopPropagation();
            this.checkEvent.emit(event);
          })}
        {bottomImageArray?.map((address, index) =>
          iconButton(<img src={address} alt="" />, fill(words.action, { index: index + 1 }), (event) =>
            this.emitBottomIconEvent.emit({ event, index }),
          ),
        )}
        {this.button && markButton(isMarked, <lx-ionicon name={glyph} size="22.2px" color={isMarked ? '#D70000' : ''} />, this.mark)}
      </div>
    );
  }

  render() {
    const { textRight, textLeft, text, bigText, dateFormat } = this;
    const hasLink = typeof this.textLink === 'string' && typeof this.iconLink === 'string';
    const date = dateFormat ? dayText(textRight, this.dateText, dateFormat, this.locale) : textRight;
    const hasTexts = !!(textRight || textLeft || text || bigText);
    return (
      <div class={{ card: true, tappable: true, rounded: !!this.isRoundedCard, fixed: !!this.isFixedHeightConfiguration }}>
        {this.renderMedia()}
        {(hasTexts || hasLink) && (
          <div class={{ body: true, padded: !!this.padding }} onClick={this.tapCard}>
            {hasTexts && (
              <RowTexts host={this.host} isButton>
                {(textRight || textLeft) && this.renderLabels(date)}
                {text && <span class={{ title: true, small: this.isTextSmall }}>{text}</span>}
                {bigText && <span class={{ description: true, small: this.isBigTextSmall }}>{bigText}</span>}
              </RowTexts>
            )}
            {this.isDividerPresent && <lx-divider hrShow fullWidth />}
            {this.renderFoot(hasLink)}
          </div>
        )}
      </div>
    );
  }
}
