import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { NameBox, RowTexts, initials, rowBackground, rowIcon, statusBadge } from '../../shared/row';
import { tappableIcon } from '../../shared/tappable-icon';
import { titleOf } from '../../shared/text';

/** A document, a partner or a category, with a picture at its left and what can be done at its right. */
@Component({ tag: 'lx-list-item-black-title-2', styleUrl: 'lx-list-item-black-title-2.scss', shadow: true })
export class LxListItemBlackTitle2 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Footnote mark after the title. */
  @Prop() titleAdditionalScript?: string;
  /** Line under the title. */
  @Prop() subtitle = '';
  /** Cuts the subtitle after three lines in place of two. */
  @Prop() isThreeLineSubtitle?: boolean;
  /** White texts, for a menu on a dark ground. */
  @Prop() whiteFont?: boolean;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** "transparent", "grey" or "white"; the style decides otherwise. */
  @Prop() colorBg?: string;
  /** Shows the left picture. */
  @Prop() iconLeftActive?: boolean;
  /** Address of the left picture. */
  @Prop() icon?: string;
  /** The left picture is a big circle. */
  @Prop() imageBigSize?: boolean;
  /** Shows the initials in place of the left picture. */
  @Prop() isNameBox?: boolean;
  /** The initials. */
  @Prop() nameBox: NameBox = { firstLetter: '', secondLetter: '', isBoxRed: true };
  /** Address of the wide picture. */
  @Prop() image?: string;
  /** Side of the wide picture: "left", or "right" in place of the right icon. */
  @Prop() imagePosition = 'left';
  /** Shows the right icon. */
  @Prop() iconRightActive?: boolean;
  /** The right icon is the font icon `icon1`. */
  @Prop() ionicIcon?: boolean;
  /** Name of the right font icon. */
  @Prop() icon1?: string;
  /** Address of the right icon. */
  @Prop() icon2?: string;
  /** What a tap on the right icon does, in words, where that isn't what the row does: it makes the icon a button of its own. */
  @Prop() rightIconAction?: string;
  /** Whether the row has opened what follows it, where it opens something. */
  @Prop() isExpanded?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge; the row writes one when there is none. */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** The colour that the row writes is "green" in place of "white". */
  @Prop() badgeStatus?: boolean;

  /** The texts were tapped; the detail is the click. */
  @Event() textEvent!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; the detail is the click. */
  @Event() rightIconEvent!: EventEmitter<MouseEvent>;
  /** The row was tapped anywhere, after the event of the part; the detail is the click. */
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
    const title = titleOf(this.componentText, this.componentTitle);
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
