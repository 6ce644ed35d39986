import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';

/** A title with an underlined notice at its right. */
@Component({ tag: 'lx-list-item-2', styleUrl: 'lx-list-item-2.scss', shadow: true })
export class LxListItem2 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Shows the notice. */
  @Prop() isActive?: boolean;
  /** Text of the notice. */
  @Prop() alerttext?: string;
  /** Shows the icon. */
  @Prop() iconActive?: boolean;
  /** Name of the icon. */
  @Prop() icon?: string;
  /** Shows the tooltip. */
  @Prop() tooltipActive?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while the tooltip is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** Makes the tooltip send `iconTap` instead of opening. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the title, the notice or the icon is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  render() {
    const title = this.componentText || this.componentTitle;
    const tap = this.checkEvent.emit;
    return (
      <div class={{ item: true, padded: !!this.padding }}>
        <span class="title" onClick={tap}>
          {title}
        </span>
        {this.isActive && (
          <button type="button" class="notice" onClick={tap}>
            {this.alerttext}
          </button>
        )}
        {this.iconActive && (
          <button type="button" class="icon" aria-label={title} onClick={tap}>
            <img src={iconUrl(this.icon)} alt="" />
          </button>
        )}
        {this.tooltipActive && helpTooltip(this)}
      </div>
    );
  }
}
