import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { readMoment, writeDate } from '../../shared/date-patterns';
import { RowTexts } from '../../shared/row';

export interface TaskType {
  typeText: string;
  /** "red", "blue" or "green". */
  color: string;
}

/** A task or a notification in a list, with title, types and time. */
@Component({ tag: 'lx-task-message', styleUrl: 'lx-task-message.scss', shadow: true })
export class LxTaskMessage {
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
  /** Date and time of the task, such as "2026-12-24T10:00", of which "10:00" is shown. A text that isn't a date is shown as it is. */
  @Prop() dateLabel?: string;
  /** Shows the time. */
  @Prop() showDateLabel?: boolean;
  /** Types of the task, shown as coloured labels. */
  @Prop() taskTypeArray?: TaskType[];
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the row is tapped; the detail is the click event. */
  @Event({ composed: false }) cardClick!: EventEmitter<MouseEvent>;

  @Element() private readonly host!: HTMLElement;

  private get time(): string | undefined {
    const moment = readMoment(this.dateLabel);
    return moment ? writeDate(moment, 'HH:mm') : this.dateLabel;
  }

  private renderPicture() {
    const { isNotification, profileImg } = this;
    if (isNotification) return this.isUnread && profileImg && <img class="picture dot" src={profileImg} alt="" />;
    if (this.showInitials) {
      return (
        <span class={`picture big initials ${this.avatarBgColor}`} aria-hidden="true">
          {this.initials.slice(0, 2)}
        </span>
      );
    }
    return profileImg && <img class={{ picture: true, big: !!this.showImage }} src={profileImg} alt="" />;
  }

  render() {
    return (
      <div
        class={{ item: true, tappable: true, padded: !!this.padding, notification: !!this.isNotification }}
        onClick={this.cardClick.emit}
      >
        {this.renderPicture()}
        <RowTexts host={this.host} isButton description="date">
          <span class="title">{this.text}</span>
          {this.subtext && <span class="subtitle">{this.subtext}</span>}
          {this.taskTypeArray && (
            <span class="chips">
              {this.taskTypeArray.map(({ typeText, color }) => (
                <span class={`chip ${color}`}>{typeText}</span>
              ))}
            </span>
          )}
        </RowTexts>
        {this.showDateLabel && (
          <span id="date" class="date">
            {this.time}
          </span>
        )}
      </div>
    );
  }
}
