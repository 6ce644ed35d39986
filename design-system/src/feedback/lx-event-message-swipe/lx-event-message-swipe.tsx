import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import type { DayWords } from '../../shared/date-patterns';
import { resend } from '../../shared/events';
import { SwipeOption, optionButtons, swipeRow } from '../../shared/swipe-row';
import { titleOf } from '../../shared/text';

/** `lx-event-message` with buttons behind it, which a swipe to the left reveals. */
@Component({ tag: 'lx-event-message-swipe', styleUrl: 'lx-event-message-swipe.scss', shadow: true })
export class LxEventMessageSwipe {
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
  /** The text is black. */
  @Prop() black = false;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Has no effect. */
  @Prop() isRedTitle?: boolean;
  /** The buttons behind the row. */
  @Prop() itemOptions: SwipeOption[] = [];

  /** The row was tapped; the detail is the click. */
  @Event() elementClickEvent!: EventEmitter<MouseEvent>;
  /** The right icon was tapped; the detail is the click. */
  @Event() onClick!: EventEmitter<MouseEvent>;
  /** A button behind the row was tapped; `label` is its text. */
  @Event() onClickSwipe!: EventEmitter<{ event: MouseEvent; label: string; item: SwipeOption }>;

  render() {
    return swipeRow(
      <slot>
        <lx-event-message
          componentText={titleOf(this.componentText, this.componentTitle)}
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
