import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { iconUrl } from '../../shared/icons';
import { scrollToCentre } from '../../shared/scroll';

/**
 * Formats the amount for a locale, such as "de-DE". If the currency code is invalid, uses euros; if the locale is invalid, the browser's
 * language.
 */
function writeAmount(amount: number, country: string, currency: string): string {
  for (const [locale, unit] of [
    [country, currency],
    [country, 'EUR'],
    [undefined, currency],
  ]) {
    try {
      return amount.toLocaleString(locale, { style: 'currency', currency: unit });
    } catch {
      // The locale or the currency code is invalid, so the next variant is tried.
    }
  }
  return amount.toLocaleString(undefined, { style: 'currency', currency: 'EUR' });
}

/** An estimated price, with a button for the next step. Small screens show the button after a tap on the card. */
@Component({ tag: 'lx-estimate-quote', styleUrl: 'lx-estimate-quote.scss', shadow: true })
export class LxEstimateQuote {
  @Prop() textButton?: string;
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  @Prop() subtitle?: string;
  /** Code of the currency. */
  @Prop() currency = 'EUR';
  /** Name of the left icon. */
  @Prop() iconLeft?: string;
  /** The amount. */
  @Prop() total?: number;
  /** Adds space around the content. */
  @Prop() padding?: boolean;
  /** Locale whose rules are used to write the amount. */
  @Prop() country = 'de-DE';
  /** Shows the amount in a smaller text size. */
  @Prop() smallPurchase?: boolean;
  @Prop() disableButton?: boolean;
  /** Hides the button. */
  @Prop() noButtonConfiguration = false;
  /** Shows the button on small screens. A tap on the card sets this. */
  @Prop({ mutable: true }) showButton?: boolean;
  /** Shows the amount as a number without a currency. */
  @Prop() removeCurrency = false;

  /** Sent when the button is tapped; the detail is the button's event. */
  @Event() buttonClicked!: EventEmitter<CustomEvent<MouseEvent>>;

  @State() private isLargeWidthDevice = false;

  @Element() private readonly host!: HTMLElement;

  private stopFollowing?: () => void;

  connectedCallback() {
    this.stopFollowing = followLargeWindow(this.host, (isLarge) => (this.isLargeWidthDevice = isLarge));
  }

  disconnectedCallback() {
    this.stopFollowing?.();
  }

  /**
   * Shows the button on small screens. If the card is at the end of the surrounding element, also scrolls, so that the button is visible.
   */
  private readonly reveal = () => {
    if (this.isLargeWidthDevice || this.showButton) return;
    const { host } = this;
    const place = host.parentElement ?? (host.getRootNode() as ShadowRoot).host;
    const foot = place.getBoundingClientRect().top - place.scrollTop + place.scrollHeight;
    const room = foot - host.getBoundingClientRect().bottom;
    this.showButton = true;
    if (room <= 72) setTimeout(() => scrollToCentre(host, 'end'), 200);
  };

  private readonly press = (event: CustomEvent<MouseEvent>) => {
    this.showButton = true;
    this.buttonClicked.emit(event);
  };

  private renderLabels() {
    const title = this.componentText || this.componentTitle;
    const labels = [title, this.subtitle].filter(Boolean);
    return (
      labels.length > 0 && [
        <img src={iconUrl(this.iconLeft)} alt="" />,
        <div class={{ labels: true, both: labels.length > 1 }}>
          {labels.map((label) => (
            <p class="label">{label}</p>
          ))}
        </div>,
      ]
    );
  }

  private renderAmount() {
    const { total } = this;
    if (total == null || isNaN(total)) return;
    return (
      <p class={{ amount: true, small: !!this.smallPurchase }}>
        {this.removeCurrency ? String(total) : writeAmount(total, this.country, this.currency)}
      </p>
    );
  }

  /** Renders the button. While the button is hidden, the keyboard can still reach it, and the focus then shows it. */
  private renderButton() {
    return (
      <div class={{ action: true, unseen: !this.isLargeWidthDevice && !this.showButton }} onFocusin={this.reveal}>
        <lx-primary-button
          big
          whiteButton
          padding={false}
          disabled={!!this.disableButton}
          text={this.textButton}
          onButtonClicked={this.press}
        />
      </div>
    );
  }

  render() {
    const { isLargeWidthDevice: isLarge, noButtonConfiguration: hasNoButton } = this;
    return (
      <div
        class={{ card: true, large: isLarge, padded: !!this.padding, plain: hasNoButton, closed: !this.showButton }}
        onClick={this.reveal}
      >
        <div class="line">
          {this.renderLabels()}
          {this.renderAmount()}
          {isLarge && !hasNoButton && this.renderButton()}
          <slot />
          {!isLarge && !hasNoButton && this.renderButton()}
        </div>
      </div>
    );
  }
}
