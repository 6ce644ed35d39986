import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { pictureByType } from '../../shared/picture-by-type';
import { RowTexts, iconButton } from '../../shared/row';
import { fill, words } from '../../shared/words';

/** A tile of a menu. It stands for a single entry, a group of entries (drawn as a pile), a blocked entry, or a piece of news. */
@Component({ tag: 'lx-multiple-card', styleUrl: 'lx-multiple-card.scss', shadow: true })
export class LxMultipleCard {
  @Prop() padding?: boolean;
  /** "single", "single-blocked", "multiple" (the top of a pile) or "news". */
  @Prop() cardType = 'single';
  @Prop() componentTitle?: string;
  @Prop() componentSubtitle?: string;
  @Prop() subtitleColor?: string;
  /** Name of the picture, or its URL if `imageType` is "fullPath". */
  @Prop() imageSrc?: string;
  /** "fullPath" if `imageSrc` is a URL. With any other value, `imageSrc` is the name of a picture. */
  @Prop() imageType = 'imageName';
  /** Small icon in the corner. A piece of news doesn't show it, and a blocked tile shows a lock instead. */
  @Prop() additionalIcon?: string;
  /** What `additionalIcon` is: "iconName" for an icon of the icon font, "fullPath" for a URL, "imageName" for the name of a picture. */
  @Prop() additionalIconType = 'imageName';
  /** Colour of `additionalIcon` if it comes from the icon font, and of the lock on a blocked tile. */
  @Prop() additionalIconColor = '#666666';

  /** Sent when the tile is tapped; the detail is the click event. */
  @Event({ composed: false }) cardClick!: EventEmitter<MouseEvent>;
  /** Sent when the close button of a piece of news is tapped. */
  @Event({ composed: false }) deleteNewsCardClick!: EventEmitter<void>;

  @Element() private readonly host!: HTMLElement;

  private readonly deleteNews = (event: MouseEvent) => {
    event.stopPropagation();
    this.deleteNewsCardClick.emit();
  };

  private renderCorner() {
    if (this.cardType === 'news') {
      const cross = <lx-ionicon name="ios-close" size="3rem" color="var(--lx-multiple-card-news-card-remove-icon-color)" />;
      return iconButton(cross, fill(words.removeFile, { name: this.componentTitle }), this.deleteNews, 'cross');
    }
    const isBlocked = this.cardType === 'single-blocked';
    const icon = isBlocked ? 'lx-i-locked' : this.additionalIcon;
    const glyph = { size: '1.7rem', color: this.additionalIconColor };
    return icon && <span class="corner">{pictureByType(isBlocked ? 'iconName' : this.additionalIconType, icon, glyph)}</span>;
  }

  render() {
    const { cardType, componentSubtitle, imageSrc } = this;
    const isNews = cardType === 'news';
    return (
      <div
        class={{
          tile: true,
          tappable: true,
          padded: !!this.padding,
          news: isNews,
          blocked: cardType === 'single-blocked',
          pile: cardType === 'multiple',
        }}
        onClick={this.cardClick.emit}
      >
        <img class="picture" src={this.imageType === 'fullPath' ? imageSrc : iconUrl(imageSrc)} alt="" />
        <RowTexts host={this.host} isButton isDisabled={cardType === 'single-blocked'}>
          <span class="title">{this.componentTitle}</span>
          {componentSubtitle && (
            <span class="subtitle" style={{ color: this.subtitleColor }}>
              {isNews ? componentSubtitle : componentSubtitle.toLocaleUpperCase()}
            </span>
          )}
        </RowTexts>
        {this.renderCorner()}
      </div>
    );
  }
}
