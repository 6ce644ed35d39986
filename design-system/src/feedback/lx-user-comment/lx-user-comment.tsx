import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { DayWords, dayText } from '../../shared/date-patterns';

/** One comment, with what it answers and a link to answer it. */
@Component({ tag: 'lx-user-comment', styleUrl: 'lx-user-comment.scss', shadow: true })
export class LxUserComment {
  /** Who has written it. */
  @Prop() userName?: string;
  /** The comment. */
  @Prop() userComment?: string;
  /** Its date. */
  @Prop() commentDate?: string;
  /** Shows the date. */
  @Prop() commentDateActive?: boolean;
  /** How dates before yesterday are written; without it, each date stays as it is. */
  @Prop() dateFormat = 'dd MMM hh:mm';
  /** Language of the date. */
  @Prop() languageDate = 'en';
  /** The words for today and yesterday. */
  @Prop() dateText: DayWords = { today: 'Today', yesterday: 'Yesterday' };
  /** Shows the picture of who has written it. */
  @Prop() profileIconActive?: boolean;
  /** Address of that picture. */
  @Prop() profileIcon?: string;
  /** Shows the comment that this one answers. */
  @Prop() replyActive?: boolean;
  /** That comment. */
  @Prop() replyComment?: string;
  /** Shows the picture of who has written that one. */
  @Prop() replyIconActive?: boolean;
  /** Address of that picture. */
  @Prop() replyIcon?: string;
  /** Text of the link to answer. */
  @Prop() reply?: string;
  /** Space around the content. */
  @Prop() padding?: boolean;

  /** The picture was tapped; the detail is the click. */
  @Event() profileIconClicked!: EventEmitter<MouseEvent>;
  /** The link to answer was tapped; the detail is the click. */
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
