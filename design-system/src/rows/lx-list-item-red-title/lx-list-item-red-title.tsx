import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { RowTexts, rowIcon, statusBadge } from '../../shared/row';

/** A title under its category, with further lines and a notice below. */
@Component({ tag: 'lx-list-item-red-title', styleUrl: 'lx-list-item-red-title.scss', shadow: true })
export class LxListItemRedTitle {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Line above the title. */
  @Prop() category?: string;
  /** Shows the title in the lighter font. */
  @Prop() fontRoman?: boolean;
  /** Cuts the title after two lines. */
  @Prop() isEllipsisActive?: boolean;
  /** Line under the title. */
  @Prop() thirdText = '';
  /** Grey line under `thirdText`. */
  @Prop() fourthText = '';
  /** Text of the notice below the other texts. */
  @Prop() notificationText?: string;
  /** CSS background of the notice. */
  @Prop() boxColorNotification?: string;
  /** CSS colour of the notice's text. */
  @Prop() notificationTextColor?: string;
  /** Has no effect: the row can always be tapped. */
  @Prop() isClickable?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() icon?: string;
  /** Shows the right icon. */
  @Prop() rightIconActive?: boolean;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIonicIcon = true;
  /** Name of the right icon in the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() icon1?: string;
  /** For a row that opens and closes a section: whether the section is open. */
  @Prop() isExpanded?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. If empty, the row sets it to "green". */
  @Prop({ mutable: true }) colorbadge = '';
  /** Shows the badge's text in grey. */
  @Prop() backgroundBadgeWhite?: boolean;

  /** Sent when the row is tapped; the detail is the click event, which the row keeps from reaching the page. */
  @Event({ composed: false }) itemClick!: EventEmitter<MouseEvent>;
  /** Sent after `itemClick` at each tap on the row; the detail is the click event. */
  @Event({ composed: false }) checkEvent!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  componentWillRender() {
    this.colorbadge ||= 'green';
  }

  private readonly tap = (event: MouseEvent) => {
    this.itemClick.emit(event);
    event.stopPropagation();
    this.checkEvent.emit(event);
  };

  private renderTexts() {
    return [
      <span class="category">{this.category}</span>,
      <span class={{ title: true, roman: !!this.fontRoman, cut: !!this.isEllipsisActive }}>{this.componentText || this.firstTitle}</span>,
      this.thirdText && <span class="third">{this.thirdText}</span>,
      this.fourthText && <span class="fourth">{this.fourthText}</span>,
      this.notificationText && (
        <span class="notification" style={{ background: this.boxColorNotification }}>
          <span style={{ color: this.notificationTextColor }}>{this.notificationText}</span>
        </span>
      ),
    ];
  }

  render() {
    const hasMoreLines = !!(this.thirdText || this.fourthText || this.notificationText);
    return (
      <div class={{ item: true, tappable: true, padded: !!this.padding, long: hasMoreLines }} onClick={this.tap}>
        {this.iconLeftActive && <img class="picture" src={iconUrl(this.icon)} alt="" />}
        <RowTexts host={this.host} hasBadge={this.badgeActive} isButton isExpanded={this.isExpanded}>
          {this.renderTexts()}
        </RowTexts>
        {this.badgeActive && statusBadge(this.badgetitle, this.colorbadge, { isTextGrey: this.backgroundBadgeWhite })}
        {this.rightIconActive && (
          <span class="icon">{rowIcon(this.isIonicIcon && this.icon1, 'var(--invision-check-1)', iconUrl(this.icon1))}</span>
        )}
      </div>
    );
  }
}
