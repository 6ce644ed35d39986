import { Component, Element, Event, EventEmitter, Prop, State, h } from '@stencil/core';
import { followLargeWindow } from '../../shared/breakpoints';
import { iconUrl } from '../../shared/icons';
import { scrollToCentre } from '../../shared/scroll';
import { titleOf } from '../../shared/text';

/** The amount as it is written there; in euros where the currency is unknown, and in the customer's own way where the country is. */
function writeAmount(amount: number, country: string, currency: string): string {
  for (const [locale, unit] of [
    [country, currency],
    [country, 'EUR'],
  ]) {
    try {
      return amount.toLocaleString(locale, { style: 'currency', currency: unit });
    } catch {
      // The next one is known better.
    }
  }
  return amount.toLocaleString(undefined, { style: 'currency', currency: 'EUR' });
}

/** What something will cost, and the button that goes on from there. On phones it shows after a tap on the card. */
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
  /** Space around the content. */
  @Prop() padding?: boolean;
  /** Language and country by whose rules the amount is written. */
  @Prop() country = 'de-DE';
  /** Smaller letters for the amount. */
  @Prop() smallPurchase?: boolean;
  @Prop() disableButton?: boolean;
  /** There is no button. */
  @Prop() noButtonConfiguration = false;
  /** Small screens show the button. */
  @Prop({ mutable: true }) showButton?: boolean;
  /** Shows the amount as a plain number. */
  @Prop() removeCurrency = false;

  /** The button was tapped; the detail is its event. */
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

  /** What follows in the page may hide the button: with little room left under the card, the card moves up. */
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
    const title = titleOf(this.componentText, this.componentTitle);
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

  /** Where it is out of sight, the keyboard still finds it, and then it shows. */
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
