import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { readMoment, writeDate } from '../../shared/date-patterns';
import { tap } from '../../shared/events';
import { RowTexts } from '../../shared/row';

export interface TaskType {
  typeText: string;
  /** "red", "blue" or "green". */
  color: string;
}

/** A task in a list: for whom, what and when. */
@Component({ tag: 'lx-task-message', styleUrl: 'lx-task-message.scss', shadow: true })
export class LxTaskMessage {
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

  /** The task was tapped; the detail is the click. */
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
        onClick={tap(this.cardClick)}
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
