import { Component, Event, EventEmitter, Prop, h } from '@stencil/core';
import { resend } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { swipeButton, swipeRow } from '../../shared/swipe-row';
import { titleOf } from '../../shared/text';

/** `lx-list-item-red-title` with a button behind it, which a swipe to the left reveals. */
@Component({ tag: 'lx-list-item-red-title-swipe', styleUrl: 'lx-list-item-red-title-swipe.scss', shadow: true })
export class LxListItemRedTitleSwipe {
  /** Title of the row. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** Line above the title. */
  @Prop() category?: string;
  /** Name of the left icon. */
  @Prop() icon?: string;
  /** Name of the right icon. */
  @Prop() icon1?: string;
  /** Shows the right icon. */
  @Prop() rightIconActive?: boolean;
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Shows the badge. */
  @Prop() badgeActive?: boolean;
  /** Text of the badge. */
  @Prop() badgetitle?: string;
  /** Colour of the badge. */
  @Prop() colorbadge?: string;
  /** Grey text in the badge. */
  @Prop() backgroundBadgeWhite?: boolean;
  /** Shows the left icon. */
  @Prop() iconLeftActive?: boolean;
  /** Title in the lighter font. */
  @Prop() fontRoman?: boolean;
  /** Line under the title. */
  @Prop() thirdText?: string;
  /** Grey line under that one. */
  @Prop() fourthText?: string;
  /** The right icon is a font icon. */
  @Prop() isIonicIcon = true;
  /** Text of the button. */
  @Prop() swipeButton?: string;
  /** Icon of the button. */
  @Prop() swipeIcon?: string;
  /** CSS background of the button. */
  @Prop() buttonColor?: string;

  /** The row was tapped; the detail is the click. */
  @Event() itemClick!: EventEmitter<MouseEvent>;
  /** Sent after `itemClick`, with the same click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The button was tapped; `action` is its text. */
  @Event() buttonEvent!: EventEmitter<{ event: MouseEvent; action: string | undefined }>;

  render() {
    return swipeRow(
      <slot>
        <lx-list-item-red-title
          componentText={titleOf(this.componentText, this.componentTitle)}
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
