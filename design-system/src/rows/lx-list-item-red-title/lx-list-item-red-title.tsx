import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { iconUrl } from '../../shared/icons';
import { RowTexts, rowIcon, statusBadge } from '../../shared/row';
import { titleOf } from '../../shared/text';

/** A title under its category, with further lines and a notice. */
@Component({ tag: 'lx-list-item-red-title', styleUrl: 'lx-list-item-red-title.scss', shadow: true })
export class LxListItemRedTitle {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) firstTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Line above the title. */
  @Prop() category?: string;
  /** Title in the lighter font. */
  @Prop() fontRoman?: boolean;
  /** Cuts the title after two lines. */
  @Prop() isEllipsisActive?: boolean;
  /** Line under the title. */
  @Prop() thirdText = '';
  /** Grey line under that one. */
  @Prop() fourthText = '';
  /** Text of the notice under the texts. */
  @Prop() notificationText?: string;
  /** CSS background of the notice. */
  @Prop() boxColorNotification?: string;
  /** CSS colour of the notice's text. */
  @Prop() notificationTextColor?: string;
  /** Has no effect: every row takes taps. */
  @Prop() isClickable?: boolean;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Name of the left icon. */
  @Prop() icon?: string;
  /** Shows the right icon. */
  @Prop() rightIconActive?: boolean;
  /** The right icon is a font icon. */
  @Prop() isIonicIcon = true;
  /** Name of the right icon. */
  @Prop() icon1?: string;
  /** Whether the row has opened what follows it, where it opens something. */
  @Prop() isExpanded?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge; the row writes "green" when there is none. */
  @Prop({ mutable: true }) colorbadge = '';
  /** Grey text in the badge. */
  @Prop() backgroundBadgeWhite?: boolean;

  /** The row was tapped; the detail is the click, which goes no further than the row. */
  @Event({ composed: false }) itemClick!: EventEmitter<MouseEvent>;
  /** Sent after `itemClick`, with the same click. */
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
      <span class={{ title: true, roman: !!this.fontRoman, cut: !!this.isEllipsisActive }}>
        {titleOf(this.componentText, this.firstTitle)}
      </span>,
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
