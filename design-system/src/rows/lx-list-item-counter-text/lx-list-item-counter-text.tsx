import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { RowTexts, iconButton, rowIcon } from '../../shared/row';

/** A text with a number before it and an icon that opens what follows. */
@Component({ tag: 'lx-list-item-counter-text', styleUrl: 'lx-list-item-counter-text.scss', shadow: true })
export class LxListItemCounterText {
  /** The number. */
  @Prop() counter?: number;
  /** The text. */
  @Prop() primaryText?: string;
  /** The icon is an arrow that turns. */
  @Prop() isIonicon = false;
  /** Address of the icon, where it is no arrow. */
  @Prop() icon?: string;
  /** What follows is open; taps turn it over. */
  @Prop({ mutable: true }) isOpen?: boolean;
  /** With an arrow, the whole row opens and closes. */
  @Prop() isAllClickableIonicon?: boolean;
  /** CSS colour of the arrow. */
  @Prop() ioniconColor = 'var(--grey-13)';

  /** The row was tapped beside its icon; the detail is the click. */
  @Event() checkEvent!: EventEmitter<MouseEvent>;
  /** The icon was tapped; the detail tells whether what follows is open now. */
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
