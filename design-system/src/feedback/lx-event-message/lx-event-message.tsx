import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { DayWords, dayText } from '../../shared/date-patterns';
import { tap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';
import { titleOf } from '../../shared/text';

/** An event or a notification in a list. */
@Component({ tag: 'lx-event-message', styleUrl: 'lx-event-message.scss', shadow: true })
export class LxEventMessage {
  /** Title. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Line above the title of a notification. */
  @Prop() primaryTitle?: string;
  /** The text. */
  @Prop() body?: string;
  /** Date of the event. */
  @Prop() date?: string;
  /** The words for today and yesterday. */
  @Prop() dateText: DayWords = { today: 'Today', yesterday: 'Yesterday' };
  /** How earlier dates are written. */
  @Prop() dateFormat = 'DD/MM/Y';
  /** Language of the date. */
  @Prop() locale = 'en';
  /** It is a notification. */
  @Prop() isNotification?: boolean;
  /** Nobody has read it yet. */
  @Prop() isUnread?: boolean;
  /** It has a bookmark. */
  @Prop() isImportant?: boolean;
  /** Shows `leftIcon`. */
  @Prop() leftIconActive?: boolean;
  /** Name of the icon before an event. */
  @Prop() leftIcon?: string;
  /** Address of the dot before an unread notification. */
  @Prop() redDot?: string;
  /** Shows `icon`. */
  @Prop() isIcon?: boolean;
  /** Name of the icon of an event. */
  @Prop() icon?: string;
  /** Glyph at the right. */
  @Prop() iconRight?: string;
  /** Shows whom it is about. */
  @Prop() userLine?: boolean;
  /** Whom it is about. */
  @Prop() user?: string;
  /** Name of that person's picture. */
  @Prop() iconUser?: string;
  /** That picture has an address of its own. */
  @Prop() imageUser?: boolean;
  /** This is the address. */
  @Prop() imagePath = '';
  /** Tags in place of the text. */
  @Prop() infoTag?: string[];
  /** The text is black. */
  @Prop() black = false;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Has no effect. */
  @Prop() isRedTitle?: boolean;

  /** The row was tapped; the detail is the click. */
  @Event({ composed: false }) elementClickEvent!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; the detail is the click. */
  @Event({ composed: false }) onClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  /** Address of the one picture that tells of the state. */
  private get state(): string | undefined {
    const { isImportant, isNotification, isUnread } = this;
    if (isImportant) {
      if (!isNotification !== !isUnread) return undefined;
      return iconUrl(isNotification ? 'bookmarked-and-unread' : 'bookmark', '.png');
    }
    if (isNotification) return isUnread ? this.redDot : undefined;
    return this.leftIconActive ? iconUrl(this.leftIcon) : undefined;
  }

  private renderTags(tags: string[]) {
    return (
      <div class="tags">
        {tags.slice(0, 2).map((tag) => (
          <span class="tag">{tag}</span>
        ))}
        {tags.length > 2 && <span class="tag more">+{tags.length - 2}</span>}
      </div>
    );
  }

  render() {
    const { state, isNotification, iconRight } = this;
    const title = titleOf(this.componentText, this.componentTitle);
    return (
      <div
        class={{ message: true, tappable: true, padded: !!this.padding, notification: !!isNotification }}
        title=" "
        onClick={tap(this.elementClickEvent)}
      >
        <div class="head">
          <span class={{ state: true, important: !!this.isImportant }}>{state && <img src={state} alt="" />}</span>
          {this.isIcon && !isNotification && <img class="icon" src={iconUrl(this.icon)} alt="" />}
          <RowTexts host={this.host} isButton description="date">
            {isNotification && this.primaryTitle && <span class="primary">{this.primaryTitle}</span>}
            <span class="title">{title}</span>
          </RowTexts>
          <span id="date" class="date">
            {dayText(this.date, this.dateText, this.dateFormat, this.locale)}
          </span>
          {iconRight && (
            <button type="button" class="right" aria-label={title} onClick={tap(this.onClick, { stop: true })}>
              <lx-ionicon name={iconRight} size="2.4rem" color="#6e6f71" />
            </button>
          )}
        </div>
        {this.userLine && (
          <div class="line">
            <img src={this.imageUser ? this.imagePath : iconUrl(this.iconUser)} alt="" />
            <span class="user">{this.user}</span>
          </div>
        )}
        {this.infoTag ? this.renderTags(this.infoTag) : <p class={{ body: true, black: this.black }}>{this.body}</p>}
      </div>
    );
  }
}
