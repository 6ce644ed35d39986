import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { DayWords, dayText } from '../../shared/date-patterns';

/** A comment. It can show the comment that it answers, and a link to reply. */
@Component({ tag: 'lx-user-comment', styleUrl: 'lx-user-comment.scss', shadow: true })
export class LxUserComment {
  /** Name of the writer. */
  @Prop() userName?: string;
  /** Text of the comment. */
  @Prop() userComment?: string;
  /** Date of the comment. */
  @Prop() commentDate?: string;
  /** Shows the date. */
  @Prop() commentDateActive?: boolean;
  /** Pattern for dates other than today and yesterday. Without a pattern, all dates are shown unchanged. */
  @Prop() dateFormat = 'dd MMM hh:mm';
  /** Language of the date. */
  @Prop() languageDate = 'en';
  /** Words that replace the dates of today and yesterday. */
  @Prop() dateText: DayWords = { today: 'Today', yesterday: 'Yesterday' };
  /** Shows the writer's picture. */
  @Prop() profileIconActive?: boolean;
  /** URL of the writer's picture. */
  @Prop() profileIcon?: string;
  /** Shows the comment that this one answers. */
  @Prop() replyActive?: boolean;
  /** Text of the comment that this one answers. */
  @Prop() replyComment?: string;
  /** Shows the picture of the answered comment's writer. */
  @Prop() replyIconActive?: boolean;
  /** URL of the picture of the answered comment's writer. */
  @Prop() replyIcon?: string;
  /** Text of the link to reply. */
  @Prop() reply?: string;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the writer's picture is tapped; the detail is the click event. */
  @Event() profileIconClicked!: EventEmitter<MouseEvent>;
  /** Sent when the link to reply is tapped; the detail is the click event. */
  @Event() replyClicked!: EventEmitter<MouseEvent>;

  render() {
    const { commentDate, dateFormat } = this;
    return (
      <div class={{ 'row-of-comment': true, padded: !!this.padding }}>
        {this.profileIconActive && (
          <button type="button" class="person" aria-label={this.userName} onClick={this.profileIconClicked.emit}>
            <img src={this.profileIcon} alt="" />
          </button>
        )}
        <div class="texts">
          <div class="head">
            <span class="name">{this.userName}</span>
            {this.commentDateActive && (
              <span class="date">{dateFormat ? dayText(commentDate, this.dateText, dateFormat, this.languageDate) : commentDate}</span>
            )}
          </div>
          {this.replyActive && (
            <div class="quoted">
              {this.replyIconActive && <img src={this.replyIcon} alt="" />}
              <span class="quote">{this.replyComment}</span>
            </div>
          )}
          <div class="comment">{this.userComment}</div>
          {this.reply && (
            <button type="button" class="reply" onClick={this.replyClicked.emit}>
              {this.reply}
            </button>
          )}
        </div>
      </div>
    );
  }
}
