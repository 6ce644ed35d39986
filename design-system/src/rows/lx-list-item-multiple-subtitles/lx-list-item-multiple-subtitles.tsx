import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { rowIcon, statusBadge } from '../../shared/row';

/** A title with a badge, and up to three lines under the title. */
@Component({ tag: 'lx-list-item-multiple-subtitles', styleUrl: 'lx-list-item-multiple-subtitles.scss', shadow: true })
export class LxListItemMultipleSubtitles {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** First line under the title. */
  @Prop() secondtitle?: string;
  /** Second line under the title. */
  @Prop() subtitle?: string;
  /** Last line, such as a date. */
  @Prop() date?: string;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. If empty, the row sets it: to "green" with `badgeStatus`, otherwise to "white". */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** Makes the row set an empty `badgeBgColor` to "green" rather than "white". */
  @Prop() badgeStatus?: boolean;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() iconLeft?: string;
  /** Shows the right icon. */
  @Prop() iconActive?: boolean;
  /** Name of the right icon in the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() icon?: string;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIonicIcon = true;
  /** Adds space around the content, and cuts a long title, `secondtitle` or `date`. */
  @Prop() padding?: boolean;

  /** Sent when an icon, the badge or a line under the title is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  componentWillRender() {
    this.badgeBgColor ||= this.badgeStatus ? 'green' : 'white';
  }

  render() {
    const title = this.componentText || this.firstTitle;
    const tap = this.checkEvent.emit;
    return (
      <div class={{ item: true, padded: !!this.padding }} title="">
        {this.iconLeftActive && <img class="picture" src={iconUrl(this.iconLeft)} alt="" onClick={tap} />}
        <span class="title">{title}</span>
        {this.badgeActive && statusBadge(this.badgetitle, this.badgeBgColor, { onClick: tap })}
        {this.iconActive && (
          <button type="button" class="icon" aria-label={title} onClick={tap}>
            {rowIcon(this.isIonicIcon && this.icon, 'var(--invision-check-1)', iconUrl(this.icon))}
          </button>
        )}
        <div class={{ lines: true, indented: !!this.iconLeftActive }}>
          <p class="second" onClick={tap}>
            {this.secondtitle}
          </p>
          {this.subtitle && (
            <p class="subtitle" onClick={tap}>
              {this.subtitle}
            </p>
          )}
          {this.date && (
            <p class="date" onClick={tap}>
              {this.date}
            </p>
          )}
        </div>
      </div>
    );
  }
}
