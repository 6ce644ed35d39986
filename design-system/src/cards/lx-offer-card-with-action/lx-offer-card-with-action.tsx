import { Component, Element, Event, EventEmitter, Method, Prop, h } from '@stencil/core';
import { actionLink, ownTap } from '../../shared/events';
import { iconUrl } from '../../shared/icons';
import { RowTexts } from '../../shared/row';

/** An offer or a service, with a link. */
@Component({ tag: 'lx-offer-card-with-action', styleUrl: 'lx-offer-card-with-action.scss', shadow: true })
export class LxOfferCardWithAction {
  /** "classic" starts with a picture, "teaser" with a title on a coloured band. */
  @Prop() type = 'classic';
  /** Small line above the title. */
  @Prop() topText?: string;
  /** Title of a classic card. */
  @Prop({ attribute: 'title' }) componentTitle?: string;
  /** Shown in place of a classic card's title. */
  @Prop() componentText?: string;
  /** A reward, shown as large text. On large screens, it makes a classic card wider. */
  @Prop() rewardText?: string;
  /** Description of a classic card. */
  @Prop() subtitle?: string;
  /** Line under the description, such as the last day of the offer. */
  @Prop() subtitle2?: string;
  /** Name of the picture. */
  @Prop() image = '';
  /** Text of a classic card's badge. */
  @Prop() badgeTitle?: string;
  /** Colour of the badge. */
  @Prop() colorBadge?: string;
  /** Name of the link's icon in the icon font. */
  @Prop() linkIcon?: string;
  /** Text of the link. */
  @Prop() linkText?: string;
  /** Gives a classic card a shadow. */
  @Prop() cardActive?: boolean;
  /** Adds space around the content of a classic card. */
  @Prop() padding?: boolean;
  /** Title on a teaser's band. */
  @Prop() topTitle?: string;
  /** Text under the title on a teaser's band. */
  @Prop() topSubtitle?: string;
  /** Shows the picture on a teaser's band. */
  @Prop() isRightIconPresent?: boolean;
  /** Title of a teaser. */
  @Prop() bodyTitle?: string;
  /** Description of a teaser. */
  @Prop() bodyDescriptionText?: string;
  /**
   * Cuts the description after a fixed number of lines, instead of showing as many as fit. Without `areWidthAndHeightAuto`, the description
   * is always cut.
   */
  @Prop() isEllipsisPresent = true;
  /** Fits the size of the card to its place and its content. */
  @Prop() areWidthAndHeightAuto?: boolean;
  /** Enlarges the shadow while the card is hovered. */
  @Prop() isBoxShadowOnHoverPresent?: boolean;

  /** Sent when the card is tapped; the detail is the click event. */
  @Event({ composed: false }) cardEvent!: EventEmitter<MouseEvent>;
  /** Sent when the link or the badge is tapped; the detail is the click event. */
  @Event({ composed: false }) linkEvent!: EventEmitter<MouseEvent>;

  @Element() host!: HTMLElement;

  private description?: HTMLElement;
  private readonly observer = new ResizeObserver(() => this.fitLines());

  connectedCallback() {
    this.observer.observe(this.host);
  }

  disconnectedCallback() {
    this.observer.disconnect();
  }

  componentDidRender() {
    this.fitLines();
  }

  /** Counts again how many lines of the description fit. */
  @Method()
  async updateSize() {
    this.fitLines();
  }

  /** Limits the description to the lines that fit into a place of fixed height. To measure them, the whole text is shown first. */
  private fitLines() {
    if (!this.description || this.isEllipsisPresent || !this.areWidthAndHeightAuto) return;
    const { style, parentElement: room } = this.description;
    style.webkitLineClamp = 'initial';
    if (room!.scrollHeight <= room!.clientHeight) return;
    const lines = Math.floor(room!.clientHeight / parseFloat(getComputedStyle(this.description).lineHeight));
    style.webkitLineClamp = String(lines || 'initial');
  }

  private renderPicture() {
    return <img src={iconUrl(this.image)} alt="" />;
  }

  private renderTop() {
    return (
      <div class="top">
        {this.renderPicture()}
        {this.badgeTitle && (
          <lx-badge
            id="badge"
            badgeText={this.badgeTitle}
            backgroundColor={this.colorBadge}
            isEllipsisActive
            onClick={ownTap(this.linkEvent)}
          />
        )}
      </div>
    );
  }

  private renderBand() {
    return (
      <div class="band">
        <div>
          <p class="band-title">{this.topTitle}</p>
          <p class="band-text">{this.topSubtitle}</p>
        </div>
        {this.isRightIconPresent && this.renderPicture()}
      </div>
    );
  }

  render() {
    const { type, rewardText, linkText, linkIcon } = this;
    const isClassic = type === 'classic';
    const isTeaser = type === 'teaser';
    const title = isClassic ? this.componentText || this.componentTitle : isTeaser && this.bodyTitle;
    const description = isClassic ? this.subtitle : isTeaser && this.bodyDescriptionText;
    const isFree = !!this.areWidthAndHeightAuto;
    return (
      <div
        class={{
          card: true,
          [type]: isClassic || isTeaser,
          shadow: !!this.cardActive,
          padded: !!this.padding,
          rewarding: !!rewardText,
          free: isFree,
          liftable: !!this.isBoxShadowOnHoverPresent,
          tappable: true,
        }}
        title=" "
        onClick={this.cardEvent.emit}
      >
        {isClassic ? this.renderTop() : this.renderBand()}
        <div class="body">
          <RowTexts host={this.host} isButton description="description badge">
            {this.topText && <span class="top-text">{this.topText}</span>}
            {title && <span class="title">{title}</span>}
            {rewardText && <span class="reward">{rewardText}</span>}
          </RowTexts>
          {description && (
            <div id="description" class="room">
              <p class={{ description: true, short: !isFree || this.isEllipsisPresent }} ref={(text) => (this.description = text)}>
                {description}
              </p>
            </div>
          )}
          {this.subtitle2 && <p class="expiry">{this.subtitle2}</p>}
          {(linkText || linkIcon) &&
            actionLink({ componentText: linkText, icon: linkIcon }, ({ detail }) => ownTap(this.linkEvent)(detail))}
        </div>
      </div>
    );
  }
}
