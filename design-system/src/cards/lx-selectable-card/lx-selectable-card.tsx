import { Component, Element, Event, EventEmitter, Prop, h } from '@stencil/core';
import { actionLink, ownTap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';
import { words } from '../../shared/words';

export interface CardChoice {
  /** "checkbox" or "radio". */
  type?: string;
  checked?: boolean;
  disabled?: boolean;
  /** The id of the native control. */
  id?: string;
}

const ICON_COLORS: Record<string, string> = {
  purple: '#B6ABC9',
  blue: '#7C98B1',
  yellow: '#F4E07C',
  'light-blue': '#72CDB9',
  aqua: '#7CB1AF',
  orange: '#FF9F00',
  red: '#F1644A',
  green: '#7ED321',
};

/** A card that can be selected, or a card with a link. In a carousel, a card with a link can also be closed. */
@Component({ tag: 'lx-selectable-card', styleUrl: 'lx-selectable-card.scss', shadow: true })
export class LxSelectableCard {
  /** Title of the card. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of the title. */
  @Prop() componentText?: string;
  /** First text under the title. */
  @Prop() subtitle?: string;
  /** Second text under the title. */
  @Prop() subtitle2?: string;
  /** Name of the picture, or its URL if that begins with "http". */
  @Prop() image = '';
  /** URL of the picture, in place of `image`. */
  @Prop() urlImage = '';
  /** Shows the badge, unless the card has a `checkbox`. */
  @Prop() status?: boolean;
  /** Name of a picture in the badge. */
  @Prop() exclamationIcon?: string;
  /** Text of the badge. */
  @Prop() badgeTitle?: string;
  /** Colour of the badge. */
  @Prop() colorBadge?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() linkIcon?: string;
  /** Text of the link. */
  @Prop() linkText?: string;
  /** Gives the card a shadow. */
  @Prop() cardActive?: boolean;
  /** Makes this a card to select. Each choice replaces this object with a new one. */
  @Prop({ mutable: true }) checkbox?: CardChoice;
  /** Hides the close button of a card in a carousel. */
  @Prop() hideCloseIcon?: boolean;
  /** Whether the card is in a carousel, where a card without `checkbox` has a round picture and a close button. */
  @Prop() isCarouselCard?: boolean;
  /** Gives a card in a carousel a coloured background. */
  @Prop() coloredBackground?: boolean;
  /** Name of the colour behind the round picture, unless `coloredBackground` is set. A change after the card has loaded has no effect. */
  @Prop() leftIconColor?: string;
  /** Allows more than two lines of `subtitle`. */
  @Prop() isThreelineConfiguration = false;
  /** Text with the estimated time. */
  @Prop() estimateTimeLabel?: string;

  /** Sent when the card is tapped, but not on a part with an event of its own, such as the link; the detail is the click event. */
  @Event({ composed: false }) cardEvent!: EventEmitter<MouseEvent>;
  /** Sent when the link or the badge is tapped; the detail is the click event. */
  @Event({ composed: false }) linkEvent!: EventEmitter<MouseEvent>;
  /** Sent when the close button is tapped; the detail is the click event. */
  @Event({ composed: false }) closeEvent!: EventEmitter<MouseEvent>;
  /** Sent when the card is selected or unselected. */
  @Event({ composed: false }) checkboxEvent!: EventEmitter<{ event: MouseEvent; checked: boolean }>;
  /** Sent when the card is selected or unselected, after `checkboxEvent`; the detail is the new state. */
  @Event() lxClick!: EventEmitter<boolean>;

  @Element() host!: HTMLElement;

  private control?: HTMLInputElement;
  private iconColor = '';

  componentWillLoad() {
    this.iconColor = ICON_COLORS[this.leftIconColor ?? ''] ?? ICON_COLORS['purple'];
  }

  // The control always shows the state in `checkbox`, even if the page resets it right after a tap.
  componentDidRender() {
    if (this.control) this.control.checked = !!this.checkbox?.checked;
  }

  private readonly choose = (event: MouseEvent) => {
    const choice = this.checkbox!;
    const checked = choice.type === 'radio' || !choice.checked;
    if (!Object.isFrozen(choice)) choice.checked = checked;
    this.checkbox = { ...choice, checked };
    this.checkboxEvent.emit({ event, checked });
    this.lxClick.emit(checked);
  };

  private get subtitleLines(): string {
    const isLong = this.isThreelineConfiguration;
    if (!this.isCarouselCard) return this.checkbox ? 'one' : isLong ? 'three' : 'two';
    if (!this.subtitle2) return this.linkText ? 'three' : 'five';
    return isLong ? '' : 'two';
  }

  private renderPicture() {
    if (this.isCarouselCard && this.checkbox) return;
    const address = this.urlImage || (this.image?.startsWith('http') ? this.image : iconUrl(this.image));
    const picture = <img src={address} alt="" />;
    if (!this.isCarouselCard) return picture;
    return (
      <span class="round" style={{ background: this.coloredBackground ? undefined : this.iconColor }}>
        {picture}
      </span>
    );
  }

  /** Renders the control. The space around the control can be tapped, too. */
  private renderControl({ type, id, disabled }: CardChoice) {
    return (
      (type === 'checkbox' || type === 'radio') && (
        <label class="control" onClick={(event) => event.stopPropagation()}>
          <input
            type={type}
            id={id}
            disabled={disabled}
            aria-labelledby="title"
            ref={(control) => (this.control = control)}
            onClick={this.choose}
          />
        </label>
      )
    );
  }

  private renderTexts() {
    return (
      <div class="body">
        <RowTexts host={this.host} isButton={!this.checkbox} description="subtitle badge">
          <span id="title" class="title">
            {this.componentText || this.componentTitle}
          </span>
        </RowTexts>
        <div id="subtitle">
          {this.subtitle && <p class={`subtitle ${this.subtitleLines}`}>{this.subtitle}</p>}
          {this.subtitle2 && <p class="second">{this.subtitle2}</p>}
          {this.estimateTimeLabel && <p class="time">{this.estimateTimeLabel}</p>}
        </div>
        {this.linkText && this.renderLink()}
      </div>
    );
  }

  private renderLink() {
    const color = this.coloredBackground ? 'white' : '';
    return actionLink({ componentText: this.linkText, icon: this.linkIcon, colorText: color, colorIcon: color }, ({ detail }) =>
      ownTap(this.linkEvent)(detail),
    );
  }

  private renderClose() {
    return (
      <button type="button" class="close" aria-label={words.close} aria-describedby="title" onClick={ownTap(this.closeEvent)}>
        <lx-ionicon name="ion-ios-close-circle-outline" size="29px" color={this.coloredBackground ? '#FFFFFF' : '#6f7072'} />
      </button>
    );
  }

  private renderBadge() {
    return (
      <lx-badge
        id="badge"
        badgeText={this.badgeTitle}
        badgeImage={iconUrl(this.exclamationIcon)}
        widthVersion="header"
        backgroundColor={this.colorBadge}
        onClick={ownTap(this.linkEvent)}
      />
    );
  }

  render() {
    const { checkbox, isCarouselCard } = this;
    return (
      <div
        class={{
          card: true,
          carousel: !!isCarouselCard,
          coloured: !!isCarouselCard && !!this.coloredBackground,
          choice: !!checkbox,
          chosen: !!checkbox?.checked,
          shadow: !!this.cardActive,
          tappable: true,
        }}
        title=" "
        onClick={this.cardEvent.emit}
      >
        {this.renderPicture()}
        {this.renderTexts()}
        {checkbox && this.renderControl(checkbox)}
        {isCarouselCard && !checkbox && !this.hideCloseIcon && this.renderClose()}
        {!checkbox && this.badgeTitle && this.status && this.renderBadge()}
      </div>
    );
  }
}
