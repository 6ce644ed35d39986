import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { resend } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { swipeButton, swipeRow } from '../../shared/swipe-row';

/** `lx-list-item-red-title` with a button behind it, which a swipe to the left reveals. */
@Component({ tag: 'lx-list-item-red-title-swipe', styleUrl: 'lx-list-item-red-title-swipe.scss', shadow: true })
export class LxListItemRedTitleSwipe {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Text shown in place of the title. */
  @Prop() componentText?: string;
  /** Line above the title. */
  @Prop() category?: string;
  /** Name of the left icon. */
  @Prop() icon?: string;
  /** Name of the right icon in the icon font, or of a picture if `isIonicIcon` is false. */
  @Prop() icon1?: string;
  /** Shows the right icon. */
  @Prop() rightIconActive?: boolean;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. */
  @Prop() colorbadge?: string;
  /** Shows the badge's text in grey. */
  @Prop() backgroundBadgeWhite?: boolean;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Shows the title in the lighter font. */
  @Prop() fontRoman?: boolean;
  /** Line under the title. */
  @Prop() thirdText?: string;
  /** Grey line under `thirdText`. */
  @Prop() fourthText?: string;
  /** Whether the right icon comes from the icon font. */
  @Prop() isIonicIcon = true;
  /** Text of the button behind the row. */
  @Prop() swipeButton?: string;
  /** Name of the icon on the button behind the row. */
  @Prop() swipeIcon?: string;
  /** CSS background of the button behind the row. */
  @Prop() buttonColor?: string;

  /** Sent when the row is tapped; the detail is the click event. */
  @Event() itemClick!: EventEmitter<MouseEvent>;
  /** Sent after `itemClick` at each tap on the row; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the button behind the row is tapped; `action` is the button's text. */
  @Event() buttonEvent!: EventEmitter<{ event: MouseEvent; action: string | undefined }>;

  render() {
    return swipeRow(
      <slot>
        <lx-list-item-red-title
          componentText={this.componentText || this.componentTitle}
          category={this.category}
          icon={this.icon}
          icon1={this.icon1}
          rightIconActive={this.rightIconActive}
          padding={this.padding}
          badgeActive={this.badgeActive}
          badgetitle={this.badgetitle}
          colorbadge={this.colorbadge}
          backgroundBadgeWhite={this.backgroundBadgeWhite}
          iconLeftActive={this.iconLeftActive}
          fontRoman={this.fontRoman}
          thirdText={this.thirdText}
          fourthText={this.fourthText}
          isIonicIcon={this.isIonicIcon}
          onItemClick={resend(this.itemClick)}
          onCheckEvent={resend(this.checkEvent)}
        />
      </slot>,
      swipeButton({
        color: this.buttonColor,
        icon: this.swipeIcon && <img src={iconUrl(this.swipeIcon)} alt="" />,
        label: this.swipeButton,
        onClick: (event) => this.buttonEvent.emit({ event, action: this.swipeButton }),
      }),
    );
  }
}
