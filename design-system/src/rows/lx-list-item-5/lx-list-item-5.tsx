import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { helpTooltip } from '../../shared/help-tooltip';
import { iconUrl } from '../../shared/icons';
import { rowIcon } from '../../shared/row';

/** The heading of a section, or a value under its label. */
@Component({ tag: 'lx-list-item-5', styleUrl: 'lx-list-item-5.scss', shadow: true })
export class LxListItem5 {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Small text above the title. */
  @Prop() subtitle?: string;
  /** Shows `subtitle` under the title. */
  @Prop() isTitleReversed = false;
  /** Shows the title as the grey heading of a section. */
  @Prop() titleGray?: boolean;
  /** Shows the tooltip. */
  @Prop() isTooltip?: boolean;
  /** Text of the tooltip. */
  @Prop() tooltipText?: string;
  /** Name of the tooltip's icon while the tooltip is open. */
  @Prop() iconOne?: string;
  /** Name of the tooltip's icon while the tooltip is closed. */
  @Prop() iconTwo?: string;
  /** Makes the tooltip send `iconTap` instead of opening. */
  @Prop() isEmitOnTooltipDifferent = false;
  /** Shows the right icon. */
  @Prop() iconRight?: boolean;
  /** Name of the right icon. */
  @Prop() icon1?: string;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIcon1Ionicon = false;
  /** CSS colour of the right font icon. */
  @Prop() icon1IoniconColor?: string;
  /** For a row that opens and closes a section: whether the section is open. */
  @Prop() isExpanded?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;

  /** Sent when the right icon is tapped; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped, unless `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() tooltipClick!: EventEmitter<MouseEvent>;
  /** Sent when the tooltip is tapped while `isEmitOnTooltipDifferent` is set; the detail is the click event. */
  @Event() iconTap!: EventEmitter<MouseEvent>;

  render() {
    const title = this.componentText || this.componentTitle;
    const Title = this.titleGray ? 'h2' : 'p';
    return (
      <div class={{ item: true, heading: !!this.titleGray, padded: !!this.padding }} title=" ">
        <div class={{ texts: true, reversed: this.isTitleReversed }}>
          {this.subtitle && <p class="subtitle">{this.subtitle}</p>}
          <Title class={this.titleGray ? 'section' : 'title'}>{title}</Title>
        </div>
        {this.isTooltip && helpTooltip(this)}
        {this.iconRight && (
          <button type="button" class="icon" aria-label={title} aria-expanded={this.isExpanded?.toString()} onClick={this.checkEvent.emit}>
            {rowIcon(this.isIcon1Ionicon && this.icon1, this.icon1IoniconColor ?? 'var(--invision-check-1)', iconUrl(this.icon1), '2.4rem')}
          </button>
        )}
      </div>
    );
  }
}
