import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { RowTexts, iconButton, rowIcon } from '../../shared/row';

/** A text with a number before it, and an icon that opens the section below. */
@Component({ tag: 'lx-list-item-counter-text', styleUrl: 'lx-list-item-counter-text.scss', shadow: true })
export class LxListItemCounterText {
  /** Number before the text. */
  @Prop() counter?: number;
  /** Text after the number. */
  @Prop() primaryText?: string;
  /** Shows an arrow as the icon, which points up while the section is open. */
  @Prop() isIonicon = false;
  /** URL of the icon, shown unless `isIonicon` is set. */
  @Prop() icon?: string;
  /** Whether the section below is open. The row changes this when a tap opens or closes the section. */
  @Prop({ mutable: true }) isOpen?: boolean;
  /** With `isIonicon`, lets a tap anywhere on the row open or close the section. */
  @Prop() isAllClickableIonicon?: boolean;
  /** CSS colour of the arrow. */
  @Prop() ioniconColor = 'var(--grey-13)';

  /** Sent when the row is tapped anywhere but on its icon; the detail is the click event. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the icon is tapped; the detail tells whether the section is now open. */
  @Event() rightIconClickEvent!: EventEmitter<{ isOpen: boolean }>;

  @Element() private readonly host!: HTMLElement;

  private readonly tapRow = (event: MouseEvent) => {
    if (this.isIonicon && this.isAllClickableIonicon) this.isOpen = !this.isOpen;
    this.checkEvent.emit(event);
  };

  private readonly tapIcon = (event: MouseEvent) => {
    event.stopPropagation();
    this.isOpen = !this.isOpen;
    this.rightIconClickEvent.emit({ isOpen: this.isOpen });
  };

  render() {
    const { isOpen, primaryText } = this;
    const arrow = this.isIonicon && (isOpen ? 'ios-arrow-up' : 'ios-arrow-down');
    return (
      <div class={{ item: true, tappable: !!this.isAllClickableIonicon }} onClick={this.tapRow}>
        <span class="counter">{this.counter}</span>
        <RowTexts host={this.host} isButton={!!this.isAllClickableIonicon} isExpanded={arrow ? !!isOpen : undefined}>
          <span class="text">{primaryText}</span>
        </RowTexts>
        {(arrow || this.icon) && iconButton(rowIcon(arrow, this.ioniconColor, this.icon), primaryText, this.tapIcon)}
      </div>
    );
  }
}
