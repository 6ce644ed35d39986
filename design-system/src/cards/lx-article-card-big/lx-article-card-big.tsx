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

/** An article with a picture, several pictures or a video, and what can be done with it. */
@Component({ tag: 'lx-article-card-big', styleUrl: 'lx-article-card-big.scss', shadow: true })
export class LxArticleCardBig {
  /** Space around the link. */
  @Prop() paddingIconLink?: boolean;
  /** Date of the article. */
  @Prop() textRight?: string;
  /** What the article is about. */
  @Prop() textLeft?: string;
  /** That text is red. */
  @Prop() isTextLeftRed?: boolean;
  /** Small title. */
  @Prop() isTextSmall = false;
  /** Small description. */
  @Prop() isBigTextSmall = false;
  /** Title. */
  @Prop() text?: string;
  /** Space around the texts. */
  @Prop() padding?: boolean;
  /** The link lies on a coloured ground. */
  @Prop() background?: boolean;
  /** Big icon and text of the link. */
  @Prop() iconsize?: boolean;
  /** Text of the link. */
  @Prop() textLink?: string;
  /** Name of the link's glyph. */
  @Prop() iconLink?: string;
  /** Address of the picture. */
  @Prop() imageCard?: string;
  /** Description. */
  @Prop() bigText?: string;
  /** Address of the first icon over the picture. */
  @Prop() icon1?: string;
  /** Address of the second icon over the picture. */
  @Prop() icon2?: string;
  /** How the date is written, such as "DD/MM/YYYY"; without it, the date stays as it is given. */
  @Prop() dateFormat = '';
  /** Shows the date. */
  @Prop() showDate = true;
  /** Sent with a tap on the card. */
  @Prop() cardId?: number;
  /** Shows a star. */
  @Prop() button = false;
  /** The star is set; the card turns it over itself. */
  @Prop({ mutable: true }) isMarked?: boolean;
  /** Language of the date. */
  @Prop() locale = 'en';
  /** The words for today and yesterday. */
  @Prop() dateText: DayWords = { yesterday: 'Yesterday', today: 'Today' };
  /** Shows a line under the texts. */
  @Prop() isDividerPresent?: boolean;
  /** Addresses of pictures to leaf through. */
  @Prop() imageCardArray?: string[];
  /** Text of the badge. */
  @Prop() badgeTitle?: string;
  /** Round corners. */
  @Prop() isRoundedCard?: boolean;
  /** The foot of the picture is slanted. */
  @Prop() isImageCut = true;
  /** Darkens the picture. */
  @Prop() enableShadowLayer = false;
  /** Colour of the badge. */
  @Prop() colorBadge?: string;
  /** Addresses of small pictures to tap under the texts. */
  @Prop() bottomImageArray?: string[];
  /** Address of the video, which shows when there is no picture. */
  @Prop() videoPath?: string;
  /** The picture and the texts have one height on all cards. */
  @Prop() isFixedHeightConfiguration?: boolean;
  /** The video is a page of a site with a player of its own. */
  @Prop() isYoutubeVideo?: boolean;

  /** The link or an icon over the picture was tapped; the detail is the link's event, or the click and "icon1" or "icon2". */
  @Event() checkEvent!: EventEmitter<CustomEvent<MouseEvent> | { event: MouseEvent; iconSelected: 'icon1' | 'icon2' }>;
  /** The card was tapped anywhere but on those icons and the star. */
  @Event() cardEvent!: EventEmitter<{ event: MouseEvent; cardId: number | undefined }>;
  /** A small picture was tapped; `index` is its place. `cardEvent` follows. */
  @Event() emitBottomIconEvent!: EventEmitter<{ event: MouseEvent; index: number }>;
  /** The star was tapped. */
  @Event() buttonEvent!: EventEmitter<{ event: MouseEvent; isMarked: boolean }>;

  @State() private isSmallWidthDevice = true;
  /** The video has not begun, or has ended; in between, its own controls show. */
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
