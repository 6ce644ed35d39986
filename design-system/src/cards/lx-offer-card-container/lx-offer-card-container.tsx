import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { ownTap } from '../../shared/events';
import { RowTexts, iconButton } from '../../shared/row';

/** The coloured head of an offer, optionally with content that opens and closes. */
@Component({ tag: 'lx-offer-card-container', styleUrl: 'lx-offer-card-container.scss', shadow: true })
export class LxOfferCardContainer {
  /** "basic" shows the head alone; "complex" also shows the content and the bar that opens it. */
  @Prop() type?: string;
  /** Adds space around the content of the head and of the bar. */
  @Prop() padding?: boolean;
  /** Gives the card a shadow. */
  @Prop() shadowPresence?: boolean;
  /** Whether the content is open. */
  @Prop({ mutable: true }) isOpen?: boolean;
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** First text at the right. */
  @Prop() rightText?: string;
  /** Second text at the right. */
  @Prop() description?: string;
  /** Text of the bar while the content is closed. */
  @Prop() closedText?: string;
  /** Text of the bar while the content is open. */
  @Prop() openedText?: string;
  /** Name of the head's icon in the icon font. */
  @Prop() icon?: string;
  /** Name of the bar's icon while the content is closed, from the icon font. */
  @Prop() iconClosed?: string;
  /** Name of the bar's icon while the content is open, from the icon font. */
  @Prop() iconOpened?: string;

  /** Sent when the head is tapped, but not on its icon; the detail is the click event. */
  @Event() cardClick!: EventEmitter<MouseEvent>;
  /** Sent when the head's icon is tapped; the detail is the click event. */
  @Event() iconClick!: EventEmitter<MouseEvent>;
  /** Sent when a tap on the bar opens or closes the content. */
  @Event() readMoreClick!: EventEmitter<{ event: MouseEvent; action: 'open' | 'close' }>;

  @Element() private readonly host!: HTMLElement;

  private readonly toggle = (event: MouseEvent) => {
    this.isOpen = !this.isOpen;
    this.readMoreClick.emit({ event, action: this.isOpen ? 'open' : 'close' });
  };

  private renderHead() {
    const { description, icon, rightText } = this;
    const title = this.componentText || this.componentTitle;
    return (
      <div class={{ item: true, head: true, tappable: true, padded: !!this.padding }} onClick={this.cardClick.emit}>
        <RowTexts host={this.host} isButton description="right">
          <span class="title">{title}</span>
        </RowTexts>
        {(rightText || description) && (
          <div id="right" class="right">
            <p class="right-text">{rightText}</p>
            <p class="description">{description}</p>
          </div>
        )}
        {icon && iconButton(<lx-ionicon name={icon} size="32px" />, title, ownTap(this.iconClick))}
      </div>
    );
  }

  private renderContent() {
    return (
      <div id="content" class={{ content: true, open: !!this.isOpen }}>
        <div>
          <slot />
        </div>
      </div>
    );
  }

  private renderBar() {
    const { isOpen } = this;
    return (
      <button
        type="button"
        class={{ bar: true, opened: !!isOpen, padded: !!this.padding }}
        aria-expanded={String(!!isOpen)}
        aria-controls="content"
        onClick={this.toggle}
      >
        <lx-ionicon name={isOpen ? this.iconOpened : this.iconClosed} size="24px" />
        <span class="more">{isOpen ? this.openedText : this.closedText}</span>
      </button>
    );
  }

  render() {
    const isComplex = this.type === 'complex';
    return (
      <div class={{ card: true, complex: isComplex, shadow: !!this.shadowPresence }}>
        {(isComplex || this.type === 'basic') && this.renderHead()}
        {isComplex && [this.renderContent(), this.renderBar()]}
      </div>
    );
  }
}
