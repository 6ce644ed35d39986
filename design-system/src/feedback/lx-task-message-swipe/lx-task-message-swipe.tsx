import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { resend } from '../../shared/events';
import { SwipeOption, optionButtons, swipeRow } from '../../shared/swipe-row';
import type { TaskType } from '../lx-task-message/lx-task-message';

/** `lx-task-message` with buttons behind it, which a swipe to the left reveals. */
@Component({ tag: 'lx-task-message-swipe', styleUrl: 'lx-task-message-swipe.scss', shadow: true })
export class LxTaskMessageSwipe {
  /** Title. */
  @Prop() text?: string;
  /** Text under the title. */
  @Prop() subtext?: string;
  /** Address of the person's picture, or of the dot before an unread notification. */
  @Prop() profileImg?: string;
  /** The picture is round. */
  @Prop() showImage?: boolean;
  /** Shows initials in place of the picture. */
  @Prop() showInitials?: boolean;
  /** The initials: two letters. */
  @Prop() initials = '';
  /** "red" or "grey": the ground of the initials. */
  @Prop() avatarBgColor = 'grey';
  /** It is a notification. */
  @Prop() isNotification?: boolean;
  /** Nobody has read it yet. */
  @Prop() isUnread?: boolean;
  /** Time of the task. */
  @Prop() dateLabel?: string;
  /** Shows the time. */
  @Prop() showDateLabel?: boolean;
  /** What kind of task it is. */
  @Prop() taskTypeArray?: TaskType[];
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** The buttons behind the row. */
  @Prop() taskOptions: SwipeOption[] = [];

  /** The task was tapped; the detail is the click. */
  @Event({ composed: false }) cardEvent!: EventEmitter<MouseEvent>;
  /** A button behind the row was tapped; `label` is its text. */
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
