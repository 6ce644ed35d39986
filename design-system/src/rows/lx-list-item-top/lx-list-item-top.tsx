import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { statusBadge } from '../../shared/row';

/** The heading above a list. */
@Component({ tag: 'lx-list-item-top', styleUrl: 'lx-list-item-top.scss', shadow: true })
export class LxListItemTop {
  /** Title of the list. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Text after the title, such as the mark of a required field. */
  @Prop() leftSecondaryText?: string;
  /** Shows the title small and grey, as a question or a label rather than a heading. */
  @Prop() small?: boolean;
  /** Line under the title. */
  @Prop() subtitle = '';
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. If empty, the row sets it to "green". */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** Shows the icon. */
  @Prop() iconActive?: boolean;
  /** Name of the icon. */
  @Prop() icon?: string;
  /** Name of the tooltip's icon while the tooltip is open. Also shown in place of `icon`. */
  @Prop() iconOne = '';
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** Shows the tooltip. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Makes the tooltip send `iconTap` instead of opening. */
  @Prop() isEmitOnTooltipDifferent = false;

  /** Sent when the title, the badge or the icon is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  componentWillRender() {
    this.badgeBgColor ||= 'green';
  }

  render() {
    const title = this.componentText || this.firstTitle;
    const Title = this.small ? 'p' : 'h2';
    const tap = this.checkEvent.emit;
    return (
      <div class={{ heading: true, padded: !!this.padding, detailed: !!this.subtitle }} title=" ">
        <div class="line">
          <Title class={this.small ? 'small' : 'big'} onClick={tap}>
            {title}
            {this.leftSecondaryText && <span>{this.leftSecondaryText}</span>}
          </Title>
          {this.badgeActive && statusBadge(this.badgetitle, this.badgeBgColor, { widthVersion: 'normal', onClick: tap })}
          {this.iconActive && (
            <button type="button" aria-label={title} onClick={tap}>
              <img src={iconUrl(this.iconOne || this.icon)} alt="" />
            </button>
          )}
          {this.tooltipActive && helpTooltip(this)}
        </div>
        {this.subtitle && <p class="subtitle">{this.subtitle}</p>}
      </div>
    );
  }
}
