import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { rowIcon, statusBadge } from '../../shared/row';
import { titleOf } from '../../shared/text';

/** A title with its badge, and up to three lines under it. */
@Component({ tag: 'lx-list-item-multiple-subtitles', styleUrl: 'lx-list-item-multiple-subtitles.scss', shadow: true })
export class LxListItemMultipleSubtitles {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Second line. */
  @Prop() secondtitle?: string;
  /** Third line. */
  @Prop() subtitle?: string;
  /** Last line. */
  @Prop() date?: string;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge; the row writes one when there is none. */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** The colour that the row writes is "green" in place of "white". */
  @Prop() badgeStatus?: boolean;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() iconLeft?: string;
  /** Shows the right icon. */
  @Prop() iconActive?: boolean;
  /** Name of the right icon. */
  @Prop() icon?: string;
  /** The right icon is a font icon. */
  @Prop() isIonicIcon = true;
  /** Space around the content, and shorter lines. */
  @Prop() padding?: boolean;

  /** An icon, the badge or a line under the title was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;

  componentWillRender() {
    this.badgeBgColor ||= this.badgeStatus ? 'green' : 'white';
  }

  render() {
    const title = titleOf(this.componentText, this.firstTitle);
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
