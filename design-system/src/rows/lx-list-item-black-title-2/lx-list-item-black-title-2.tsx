import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { NameBox, RowTexts, initials, rowBackground, rowIcon, statusBadge } from '../../shared/row';
import { tappableIcon } from '../../shared/tappable-icon';

/** A document, a partner or a category, with a picture at the left, and a badge and an icon at the right. */
@Component({ tag: 'lx-list-item-black-title-2', styleUrl: 'lx-list-item-black-title-2.scss', shadow: true })
export class LxListItemBlackTitle2 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Footnote mark after the title. */
  @Prop() titleAdditionalScript?: string;
  /** Line under the title. */
  @Prop() subtitle = '';
  /** Cuts the subtitle after three lines rather than two. */
  @Prop() isThreeLineSubtitle?: boolean;
  /** Shows white texts, for a menu on a dark background, and makes the row a button. */
  @Prop() whiteFont?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Background: "transparent", "grey" or "white"; by default, the one that the style sheet sets. */
  @Prop() colorBg?: string;
  /** Shows the left picture. */
  @Prop() iconLeftActive?: boolean;
  /** URL of the left picture. */
  @Prop() icon?: string;
  /** Shows the left picture as a big circle. */
  @Prop() imageBigSize?: boolean;
  /** Shows the initials in place of the left picture, unless `imageBigSize` is set. */
  @Prop() isNameBox?: boolean;
  /** Initials, shown with `isNameBox`. */
  @Prop() nameBox: NameBox = { firstLetter: '', secondLetter: '', isBoxRed: true };
  /** URL of the wide picture. */
  @Prop() image?: string;
  /** Position of the wide picture: "left", or "right" in place of the right icon. */
  @Prop() imagePosition = 'left';
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** Shows `icon1`, from the icon font, as the right icon. */
  @Prop() ionicIcon?: boolean;
  /** Name of the right icon in the icon font. */
  @Prop() icon1?: string;
  /** URL of the right icon. */
  @Prop() icon2?: string;
  /** Describes the right icon to screen readers, and makes it a button of its own, for an action that differs from the row's. */
  @Prop() rightIconAction?: string;
  /** For a row that opens and closes a section: whether the section is open. */
  @Prop() isExpanded?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. If empty, the row sets it: to "green" with `badgeStatus`, otherwise to "white". */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** Makes the badge green instead of white if `badgeBgColor` is empty. */
  @Prop() badgeStatus?: boolean;

  /** Sent when the texts are tapped; the detail is the click event. */
  @Event() textEvent!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() rightIconEvent!: EventEmitter<MouseEvent>;
  /** Sent at each tap on the row, after `textEvent` or `rightIconEvent`; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  componentWillRender() {
    this.badgeBgColor ||= this.badgeStatus ? 'green' : 'white';
  }

  private renderPicture() {
    return this.isNameBox && !this.imageBigSize ? (
      initials(this.nameBox)
    ) : (
      <img class={{ picture: true, big: !!this.imageBigSize }} src={this.icon} alt="" />
    );
  }

  private renderImage(position: string) {
    return this.image && this.imagePosition === position && <img class="image" src={this.image} alt="" />;
  }

  render() {
    const title = this.componentText || this.componentTitle;
    const hasRightIcon = !!this.iconRightActive && this.imagePosition === 'left';
    const isButton = hasRightIcon || !!this.whiteFont;
    return (
      <div
        class={{
          item: true,
          padded: !!this.padding,
          [rowBackground(this.colorBg)]: true,
          tappable: isButton,
          light: !!this.whiteFont,
        }}
        title=" "
        onClick={this.checkEvent.emit}
      >
        {this.iconLeftActive && this.renderPicture()}
        {this.renderImage('left')}
        <RowTexts
          host={this.host}
          hasBadge={this.badgeActive}
          isButton={isButton}
          isExpanded={this.isExpanded}
          onClick={this.textEvent.emit}
        >
          <span class="title">
            {title}
            {this.titleAdditionalScript && [' ', <span class="script">{this.titleAdditionalScript}</span>]}
          </span>
          {this.subtitle && <span class={{ subtitle: true, three: !!this.isThreeLineSubtitle }}>{this.subtitle}</span>}
        </RowTexts>
        {this.badgeActive && statusBadge(this.badgetitle, this.badgeBgColor)}
        {hasRightIcon &&
          tappableIcon(
            rowIcon(this.ionicIcon && this.icon1, 'var(--invision-check-1)', this.icon2),
            this.rightIconAction,
            this.rightIconEvent,
          )}
        {this.renderImage('right')}
      </div>
    );
  }
}
