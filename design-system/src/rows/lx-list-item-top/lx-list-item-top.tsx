import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { statusBadge } from '../../shared/row';
import { titleOf } from '../../shared/text';

/** The heading above a list. */
@Component({ tag: 'lx-list-item-top', styleUrl: 'lx-list-item-top.scss', shadow: true })
export class LxListItemTop {
  /** Title of the list. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Text after the title, such as the mark of a required answer. */
  @Prop() leftSecondaryText?: string;
  /** A small grey title, for a question or a label. */
  @Prop() small?: boolean;
  /** Line under the title. */
  @Prop() subtitle = '';
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge; the row writes "green" when there is none. */
  @Prop({ mutable: true }) badgeBgColor = '';
  /** Shows the icon. */
  @Prop() iconActive?: boolean;
  /** Name of the icon. */
  @Prop() icon?: string;
  /** Name of the tooltip's icon while it is open; it also takes the place of `icon`. */
  @Prop() iconOne = '';
  /** Name of the tooltip's icon while it is closed. */
  @Prop() iconTwo?: string;
  /** Shows the tooltip. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** The tooltip opens nothing: a tap on it sends `iconTap`. */
  @Prop() isEmitOnTooltipDifferent = false;

  /** The title, the badge or the icon was tapped; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped; the detail is the click. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** The tooltip was tapped where it opens nothing; the detail is the click. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  componentWillRender() {
    this.badgeBgColor ||= 'green';
  }

  render() {
    const title = titleOf(this.componentText, this.firstTitle);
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
