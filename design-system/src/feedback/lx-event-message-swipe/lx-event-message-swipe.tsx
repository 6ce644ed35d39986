import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import type { DayWords } from '../../shared/date-patterns';
import { resend } from '../../shared/events';
import { SwipeOption, optionButtons, swipeRow } from '../../shared/swipe-row';

/** An `lx-event-message` with buttons behind it, which appear after a swipe to the left. */
@Component({ tag: 'lx-event-message-swipe', styleUrl: 'lx-event-message-swipe.scss', shadow: true })
export class LxEventMessageSwipe {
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
  /** Whether the message is bookmarked. The bookmark is shown before an unread notification or a read event. */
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
  /** Shows the text of the message in black. */
  @Prop() black = false;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Has no effect. */
  @Prop() isRedTitle?: boolean;
  /** The buttons behind the row. */
  @Prop() itemOptions: SwipeOption[] = [];

  /** Sent when the row is tapped; the detail is the click event. */
  @Event() elementClickEvent!: EventEmitter<MouseEvent>;
  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() onClick!: EventEmitter<MouseEvent>;
  /** Sent when a button behind the row is tapped; `label` is the button's text. */
  @Event() onClickSwipe!: EventEmitter<{ event: MouseEvent; label: string; item: SwipeOption }>;

  render() {
    return swipeRow(
      <slot>
        <lx-event-message
          componentText={this.componentText || this.componentTitle}
          primaryTitle={this.primaryTitle}
          body={this.body}
          date={this.date}
          dateText={this.dateText}
          dateFormat={this.dateFormat}
          locale={this.locale}
          isNotification={this.isNotification}
          isUnread={this.isUnread}
          isImportant={this.isImportant}
          leftIconActive={this.leftIconActive}
          leftIcon={this.leftIcon}
          redDot={this.redDot}
          isIcon={this.isIcon}
          icon={this.icon}
          iconRight={this.iconRight}
          userLine={this.userLine}
          user={this.user}
          iconUser={this.iconUser}
          imageUser={this.imageUser}
          imagePath={this.imagePath}
          black={this.black}
          padding={this.padding}
          isRedTitle={this.isRedTitle}
          onElementClickEvent={resend(this.elementClickEvent)}
          onOnClick={resend(this.onClick)}
        />
      </slot>,
      optionButtons(this.itemOptions, this.onClickSwipe),
    );
  }
}
