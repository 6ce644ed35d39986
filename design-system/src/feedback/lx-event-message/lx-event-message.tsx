import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { DayWords, dayText } from '../../shared/date-patterns';
import { ownTap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';

/** An event or a notification in a list. */
@Component({ tag: 'lx-event-message', styleUrl: 'lx-event-message.scss', shadow: true })
export class LxEventMessage {
  /** Title, unless `componentText` is set. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Title that replaces `title`. */
  @Prop() componentText?: string;
  /** Line above the title of a notification. */
  @Prop() primaryTitle?: string;
  /** Text of the message. */
  @Prop() body?: string;
  /** Date of the event. */
  @Prop() date?: string;
  /** Words that replace the dates of today and yesterday. */
  @Prop() dateText: DayWords = { today: 'Today', yesterday: 'Yesterday' };
  /** Pattern for dates other than today and yesterday. */
  @Prop() dateFormat = 'DD/MM/Y';
  /** Language of the date. */
  @Prop() locale = 'en';
  /** Whether the row is a notification, not an event. */
  @Prop() isNotification?: boolean;
  /** Whether the message is unread. */
  @Prop() isUnread?: boolean;
  /** Whether the message has a bookmark. */
  @Prop() isImportant?: boolean;
  /** Shows `leftIcon` before an event that has no bookmark. */
  @Prop() leftIconActive?: boolean;
  /** Name of the small icon at the left of an event. */
  @Prop() leftIcon?: string;
  /** URL of the dot before an unread notification. */
  @Prop() redDot?: string;
  /** Shows `icon` before the title of an event. */
  @Prop() isIcon?: boolean;
  /** Name of the bigger icon before the title of an event. */
  @Prop() icon?: string;
  /** Name of the icon at the right, from the icon font. */
  @Prop() iconRight?: string;
  /** Shows the person whom the message is about. */
  @Prop() userLine?: boolean;
  /** Name of the person whom the message is about. */
  @Prop() user?: string;
  /** Name of the person's picture; not used with `imageUser`. */
  @Prop() iconUser?: string;
  /** Shows the person's picture from `imagePath` instead of `iconUser`. */
  @Prop() imageUser?: boolean;
  /** URL of the person's picture; only used with `imageUser`. */
  @Prop() imagePath = '';
  /** Tags shown in place of the text: the first two, and the number of the others. */
  @Prop() infoTag?: string[];
  /** Shows the text in black. */
  @Prop() black = false;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Has no effect. */
  @Prop() isRedTitle?: boolean;

  /** Sent when the row is tapped; the detail is the click event. */
  @Event({ composed: false }) elementClickEvent!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event({ composed: false }) onClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  /** URL of the picture before the title, such as a bookmark or the dot of an unread notification. */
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
    const title = this.componentText || this.componentTitle;
    return (
      <div
        class={{ message: true, tappable: true, padded: !!this.padding, notification: !!isNotification }}
        title=" "
        onClick={this.elementClickEvent.emit}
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
            <button type="button" class="right" aria-label={title} onClick={ownTap(this.onClick)}>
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
