import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';

/** Height of three lines of the description, in rem. */
const CLOSED_HEIGHT = 6.6;

/** A hint, which can be opened if its text is long. */
@Component({ tag: 'lx-tip-information', styleUrl: 'lx-tip-information.scss', shadow: true })
export class LxTipInformation {
  @Prop() titleText?: string;
  @Prop() description?: string;
  /** URL of the picture. */
  @Prop() primaryIcon?: string;
  /** Text of the link that opens and closes the hint, shown in capitals. */
  @Prop() showMoreText?: string;
  /** URL of the link's icon while the hint is closed. */
  @Prop() showMoreIconClose?: string;
  /** URL of the link's icon while the hint is open. */
  @Prop() showMoreIconOpen?: string;
  /** Shows the link for a short text, too. */
  @Prop() showMoreActive = false;

  /** Sent when a tap opens or closes the hint. */
  @Event() openCard!: EventEmitter<{ event: MouseEvent; action: 'open' | 'close' }>;

  @State() private isOpen = false;
  @State() private isLong = false;

  @Element() private readonly host!: HTMLElement;

  private text?: HTMLElement;
  private readonly observer = new ResizeObserver(() => this.measure());

  connectedCallback() {
    this.observer.observe(this.host);
  }

  disconnectedCallback() {
    this.observer.disconnect();
  }

  componentDidRender() {
    this.measure();
  }

  private measure() {
    const rem = parseFloat(getComputedStyle(document.documentElement).fontSize);
    this.isLong = !!this.text && this.text.scrollHeight > CLOSED_HEIGHT * rem;
  }

  private readonly toggle = (event: MouseEvent) => {
    this.isOpen = !this.isOpen;
    this.openCard.emit({ event, action: this.isOpen ? 'open' : 'close' });
  };

  render() {
    const { isOpen, titleText, description, primaryIcon, showMoreText } = this;
    const canToggle = !!showMoreText && (this.showMoreActive || this.isLong);
    return (
      <div class={{ box: true, openable: canToggle, open: isOpen }}>
        {primaryIcon && <img class="picture" src={primaryIcon} alt="" />}
        <div class="texts">
          {titleText && <p class="title">{titleText}</p>}
          {description && (
            <p id="description-content" class="description" ref={(text) => (this.text = text)}>
              {description}
            </p>
          )}
        </div>
        {canToggle && (
          <button type="button" class="more" aria-expanded={String(isOpen)} onClick={this.toggle}>
            {showMoreText.toUpperCase()}
            <img src={isOpen ? this.showMoreIconOpen : this.showMoreIconClose} alt="" />
          </button>
        )}
      </div>
    );
  }
}
