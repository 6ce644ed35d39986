import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { resend } from '../../shared/events';
import { SwipeOption, optionButtons, swipeRow } from '../../shared/swipe-row';
import type { TaskType } from '../lx-task-message/lx-task-message';

/** An `lx-task-message` with buttons behind it, which appear after a swipe to the left. */
@Component({ tag: 'lx-task-message-swipe', styleUrl: 'lx-task-message-swipe.scss', shadow: true })
export class LxTaskMessageSwipe {
  /** Title. */
  @Prop() text?: string;
  /** Text below the title. */
  @Prop() subtext?: string;
  /** URL of the person's picture, or of the dot before an unread notification. */
  @Prop() profileImg?: string;
  /** Shows the person's picture bigger and round. */
  @Prop() showImage?: boolean;
  /** Shows initials instead of the picture. */
  @Prop() showInitials?: boolean;
  /** Initials of the person; only the first two letters are shown. */
  @Prop() initials = '';
  /** Background of the initials: "red" or "grey". */
  @Prop() avatarBgColor = 'grey';
  /** Whether the row is a notification, not a task. */
  @Prop() isNotification?: boolean;
  /** Whether the notification is unread. */
  @Prop() isUnread?: boolean;
  /** Time of the task. */
  @Prop() dateLabel?: string;
  /** Shows the time. */
  @Prop() showDateLabel?: boolean;
  /** Types of the task, shown as coloured labels. */
  @Prop() taskTypeArray?: TaskType[];
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** The buttons behind the row. */
  @Prop() taskOptions: SwipeOption[] = [];

  /** Sent when the task is tapped; the detail is the click event. */
  @Event({ composed: false }) cardEvent!: EventEmitter<MouseEvent>;
  /** Sent when a button behind the row is tapped; `label` is the button's text. */
  @Event() onClickSwipe!: EventEmitter<{ event: MouseEvent; label: string; item: SwipeOption }>;

  render() {
    return swipeRow(
      <slot>
        <lx-task-message
          text={this.text}
          subtext={this.subtext}
          profileImg={this.profileImg}
          showImage={this.showImage}
          showInitials={this.showInitials}
          initials={this.initials}
          avatarBgColor={this.avatarBgColor}
          isNotification={this.isNotification}
          isUnread={this.isUnread}
          dateLabel={this.dateLabel}
          showDateLabel={this.showDateLabel}
          taskTypeArray={this.taskTypeArray}
          padding={this.padding}
          onCardClick={resend(this.cardEvent)}
        />
      </slot>,
      optionButtons(this.taskOptions, this.onClickSwipe),
    );
  }
}
